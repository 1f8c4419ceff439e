using System.Text.RegularExpressions;

namespace Trovano;

static partial class Secrets
{
    /// <summary>Whoever reads a log must not be able to log in with it.</summary>
    public static string Mask(string text) => Token().Replace(text, "$1\"***\"");

    [GeneratedRegex("""("\w*token\w*"\s*:\s*)"(?:[^"\\]|\\.)*"?""", RegexOptions.IgnoreCase)]
    private static partial Regex Token();
}
