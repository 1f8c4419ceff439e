using System.Globalization;
using System.Text;

namespace Publisher;

/// <summary>
/// What players write for others to read: names, and what a clan says of itself. Only letters, figures and plain signs come
/// through, so that no name can hide, turn a line round, colour it, or grow out of its row.
/// </summary>
static class Words
{
    const int MostMarks = 2;

    /// <summary>Tags of texts, and the language in front of a name: in a name these are written otherwise.</summary>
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

    /// <summary>Two names that look alike are one: large and small letters, spaces and signs make no difference.</summary>
    public static string Fold(string name) => string.Concat(name.EnumerateRunes().Where(Rune.IsLetterOrDigit).Select(static letter => Rune.ToUpperInvariant(letter).ToString()));

    /// <summary>Others' games look for the picture of this name, so it must be nothing but one.</summary>
    public static bool IsPicture(string id) => id.All(char.IsAsciiLetterOrDigit);

    /// <summary>It is written in front of names: "pt-BR".</summary>
    public static bool IsLanguage(string code) => code.All(static letter => char.IsAsciiLetterOrDigit(letter) || letter == '-');

    static bool IsMark(UnicodeCategory kind) => kind is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark;

    static bool IsSeen(UnicodeCategory kind) => kind <= UnicodeCategory.SpacingCombiningMark
        || kind is UnicodeCategory.DecimalDigitNumber or >= UnicodeCategory.ConnectorPunctuation and <= UnicodeCategory.OtherPunctuation or UnicodeCategory.MathSymbol;
}
