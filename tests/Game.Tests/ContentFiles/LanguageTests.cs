/*
 * Compares the texts of all languages with the English ones, which are the measure of what has to
 * exist. One test compares the files under Texts/en with their counterparts, the other searches
 * all JSON files for texts that stand beside their translations. Both decide with Tells and list
 * everything that is missing in one failure.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Game.Tests.ContentFiles;

/// <summary>A missing text is shown in English, which nobody but that language's players would notice.</summary>
public class LanguageTests
{
    static readonly JsonDocumentOptions reading = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    /// <summary>
    /// For "Texts/en/Shop.json" and "de" the counterpart is "Texts/de/Shop.json". If that file is
    /// missing, each of its texts is reported.
    /// </summary>
    [Fact]
    public void Every_language_has_every_text() => None(
        from file in Engine.Content.Matching("Texts/en/*.json")
        from language in Languages.All
        let own = file.Replace("/en/", $"/{language}/")
        // The edition for China has its own texts in a table, and this file is their translation.
        where own != "Texts/zh-CN/ChinaTable.json"
        let told = Engine.Content.File(own) is null ? null : Read(own)
        from text in Read(file)!.AsObject()
        where !Tells(told?[text.Key], text.Value!)
        select $"{own} lacks \"{text.Key}\"");

    [Fact]
    public void What_a_file_tells_in_English_it_tells_in_every_language() => None(
        from file in Engine.Content.Matching("**/*.json")
        from language in Lacking(Read(file)).Distinct()
        select $"{file}: {language}");

    static void None(IEnumerable<string> missing) => Assert.True(!missing.Any(), "\n" + string.Join("\n", missing));

    static JsonNode? Read(string file) => JsonNode.Parse(Engine.Content.Text(file)!, documentOptions: reading);

    /// <summary>
    /// The order of the cases matters. An object with an English entry, such as { "en": "Hat",
    /// "de": "Hut" }, is taken as one text, yields the languages it lacks and is not searched
    /// further. If the English entry is a list, the object is searched like any other. Plain values
    /// yield nothing.
    /// </summary>
    static IEnumerable<string> Lacking(JsonNode? node) => node switch
    {
        JsonArray list => list.SelectMany(Lacking),
        JsonObject told when told[Languages.First] is { } english and not JsonArray => Languages.All.Where(language => !Tells(told[language], english)),
        JsonObject parts => parts.SelectMany(part => Lacking(part.Value)),
        _ => [],
    };

    /// <summary>
    /// A text with several forms needs all of them: if English has "name" and "plural", a
    /// translation with only "name" fails. Fields that only the translation has are ignored.
    /// </summary>
    static bool Tells(JsonNode? text, JsonNode english) =>
        text is not null && (english is not JsonObject fields || fields.All(field => Tells(text[field.Key], field.Value!)));
}
