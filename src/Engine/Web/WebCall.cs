using System.Text;

namespace Engine;

/// <summary>What is asked of a server.</summary>
public sealed record WebCall(string Method, Uri Address, IReadOnlyDictionary<string, string> Headers, byte[] Body)
{
    public string Text => Encoding.UTF8.GetString(Body);
}
