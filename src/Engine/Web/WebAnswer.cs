using System.Text;

namespace Engine;

/// <summary>The answer of a server. If none was reached, the status is 0 and Trouble says why.</summary>
public sealed record WebAnswer(int Status, byte[] Body, string Trouble = "")
{
    public WebAnswer(int status, string text) : this(status, Encoding.UTF8.GetBytes(text)) { }

    /// <summary>The length of the whole answer in bytes, even if only its size was asked for.</summary>
    public long Length { get; init; } = Body.Length;

    public bool Good => Status is >= 200 and < 300;
    public string Text => Encoding.UTF8.GetString(Body);

    internal static WebAnswer None(string trouble) => new(0, [], trouble);
}
