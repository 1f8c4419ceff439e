/*
 * Compares a file of texts with the English texts from all their files, and throws at the first
 * term that English lacks, repeats, or fills with other values.
 */
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>Checks that translations have the same terms as the English texts, and the same values to fill in.</summary>
static partial class TextChecks
{
    [ContentCheck("Texts/*.json"), ContentCheck("Texts/*/*.json")]
    static void Check(string file)
    {
        var texts = Content.Read<Dictionary<string, string>>(file);
        var english = new Dictionary<string, (string Text, string File)>(StringComparer.OrdinalIgnoreCase);
        // The first text of a repeated term counts. The repeat is refused only when the file that
        // holds it is checked, not when a translation is.
        foreach (string own in Texts.FilesOf(Languages.First))
            foreach (var (term, text) in Content.Read<Dictionary<string, string>>(own))
                if (!english.TryAdd(term, (text, own)) && Content.File(file) == Content.File(own))
                    throw Content.Wrong(texts, term, $"\"{term}\" stands in {english[term].File} too");

        foreach (var (term, text) in texts)
        {
            if (!english.TryGetValue(term, out var original)) throw Content.Unknown("English text", term, english.Keys, texts);
            if (ValuesIn(text) is var asked && asked != ValuesIn(original.Text))
                throw Content.Wrong(texts, term, $"\"{term}\" asks for {Named(asked)}; did you mean {Named(ValuesIn(original.Text))}, as in English?");
        }
    }

    static string Named(string values) => values == "" ? "no values" : values;

    /// <summary>
    /// Sorted and without repeats, so a translation may reorder its values: "{1} of {0}, {1}" gives
    /// "{0 {1".
    /// </summary>
    static string ValuesIn(string text) => string.Join(" ", Value().Matches(text).Select(m => m.Value).Distinct().Order(StringComparer.Ordinal));

    /// <summary>
    /// Stops before the closing brace or format, so {0} and {0:N0} count as the same value.
    /// </summary>
    [GeneratedRegex(@"\{\d+")]
    private static partial Regex Value();
}
