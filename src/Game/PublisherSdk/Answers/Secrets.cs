using System.Text.RegularExpressions;

namespace Trovano;

static partial class Secrets
{
    /// <summary>Replaces the tokens in a text, so that nobody who reads a log can sign in with them.</summary>
    public static string Mask(string text) => Token().Replace(text, "$1\"***\"");

    [GeneratedRegex("""("\w*token\w*"\s*:\s*)"(?:[^"\\]|\\.)*"?""", RegexOptions.IgnoreCase)]
    private static partial Regex Token();
}
