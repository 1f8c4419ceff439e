using System.Globalization;
using System.Text;

namespace Publisher;

/// <summary>
/// Cleans what players write for others to read: names, and descriptions of clans. Only letters, digits and plain signs are kept. So no name
/// can be invisible, change its colour or reading direction, or reach beyond its line.
/// </summary>
static class Words
{
    const int MostMarks = 2;

    /// <summary>The signs that text tags and the language in front of a name consist of. In a name they are replaced by similar ones.</summary>
    const string Tags = "<>[]", Plain = "‹›()";

    public static string Clean(string written)
    {
        var clean = new StringBuilder(written.Length);
        int marks = 0;
        foreach (var letter in written.EnumerateRunes())
        {
            var kind = Rune.GetUnicodeCategory(letter);
            marks = IsMark(kind) ? marks + 1 : 0;
            if (Rune.IsWhiteSpace(letter))
            {
                if (clean.Length > 0 && clean[^1] != ' ') clean.Append(' ');
            }
            else if (Tags.IndexOf((char)letter.Value) is >= 0 and var tag && letter.IsBmp) clean.Append(Plain[tag]);
            else if (IsSeen(kind) && marks <= MostMarks && (marks == 0 || clean.Length > 0)) clean.Append(letter);
        }
        return clean.ToString().TrimEnd();
    }

    /// <summary>Makes names comparable that look alike: upper and lower case, spaces and signs make no difference.</summary>
    public static string Fold(string name) =>
        string.Concat(name.EnumerateRunes().Where(Rune.IsLetterOrDigit).Select(static letter => Rune.ToUpperInvariant(letter).ToString()));

    /// <summary>
    /// Whether this can be the name of a picture. Other players' games will look for a file of that name, so it must not contain anything else.
    /// </summary>
    public static bool IsPicture(string id) => id.All(char.IsAsciiLetterOrDigit);

    /// <summary>Whether this can be the code of a language, such as "pt-BR". It stands in front of names.</summary>
    public static bool IsLanguage(string code) => code.All(static letter => char.IsAsciiLetterOrDigit(letter) || letter == '-');

    static bool IsMark(UnicodeCategory kind) => kind is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark;

    static bool IsSeen(UnicodeCategory kind) => kind <= UnicodeCategory.SpacingCombiningMark
        || kind is UnicodeCategory.DecimalDigitNumber
            or >= UnicodeCategory.ConnectorPunctuation and <= UnicodeCategory.OtherPunctuation or UnicodeCategory.MathSymbol;
}
