using System.Text;

namespace Engine;

/// <summary>Refuses texts with letters that the game's fonts cannot show.</summary>
public static class LetterChecks
{
    [ContentCheck("Texts/*.json"), ContentCheck("Texts/*/*.json")]
    static void Check(string file)
    {
        string language = Path.GetFileNameWithoutExtension(file.Split('/')[1]);
        var texts = Content.Read<Dictionary<string, string>>(file);
        foreach (var (term, text) in texts) Check(texts, term, text, language);
    }

    /// <summary>For a text in any record: refuses letters that no font can show, and names the line of the field.</summary>
    public static void Check(object record, string field, string text, string language)
    {
        foreach (var letter in text.EnumerateRunes())
            if (!Rune.IsControl(letter) && !CanShow(letter.Value, language))
                throw Content.Wrong(record, field, $"no font has the letter \"{letter}\" (U+{letter.Value:X4}) of \"{text}\"");
    }

    public static bool CanShow(int letter, string language) =>
        FontFamily.Of(Lettering.Heading).For(letter, language).Font.Has(letter) && FontFamily.Of(Lettering.Body).For(letter, language).Font.Has(letter);
}
