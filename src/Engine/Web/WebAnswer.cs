using System.Text;

namespace Engine;

/// <summary>What came back. A request that reached nobody has the status 0 and says what the trouble was.</summary>
public sealed record WebAnswer(int Status, byte[] Body, string Trouble = "")
{
    public WebAnswer(int status, string text) : this(status, Encoding.UTF8.GetBytes(text)) { }

    /// <summary>Bytes that the whole answer has, also where only its size was asked for.</summary>
    public long Length { get; init; } = Body.Length;

    public bool Good => Status is >= 200 and < 300;
    public string Text => Encoding.UTF8.GetString(Body);

    internal static WebAnswer None(string trouble) => new(0, [], trouble);
}
