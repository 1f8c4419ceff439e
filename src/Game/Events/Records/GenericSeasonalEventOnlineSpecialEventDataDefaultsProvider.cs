/*
 * Supplies the records from which the gaps in a festival's own record are filled. Each instance
 * parses the JSON list again and finds a look by its EventType, while the content check walks the
 * same file and throws at a text key that doesn't exist.
 */
using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>The usual look of each kind of festival. Read anew for each record, because parts of it become part of the record.</summary>
public sealed class GenericSeasonalEventOnlineSpecialEventDataDefaultsProvider
{
    const string File = "Events/UsualLooks";

    readonly List<GenericSeasonalOnlineSpecialEventData> defaults = [.. Json.Parse(Content.Text(File))!.AsArray()
        .Select(static look => KindReader.Read<GenericSeasonalOnlineSpecialEventData>((JsonObject)look!))];

    /// <summary>Reads the looks once in the background, because the first time is slow.</summary>
    public static Task ReadAhead() => Task.Run(static () => new GenericSeasonalEventOnlineSpecialEventDataDefaultsProvider());

    /// <summary>
    /// Null if the record has no kind or no look is of that kind; of two looks for one kind, the
    /// first wins. The caller gets the instance's own object, not a copy.
    /// </summary>
    public GenericSeasonalOnlineSpecialEventData? GetDefaultsForEventId(GenericSeasonalOnlineSpecialEventData data) =>
        data.EventType is { } type ? defaults.Find(look => look.EventType == type) : null;

    [ContentCheck(File + ".json")]
    static void Check(string path)
    {
        string file = Content.File(path)!;
        // The lines are kept so that an error can tell where the key stands. FindIndex counts from
        // 0, so 1 is added.
        string[] lines = System.IO.File.ReadAllLines(file);
        foreach (var look in Json.Parse(string.Join('\n', lines))!.AsArray().OfType<JsonObject>())
            foreach (var (name, value) in Texts(look))
                if (IsText(name) && !Engine.Texts.Terms.Contains(value))
                    throw new ContentError(Content.NameOf(file), Array.FindIndex(lines, line => line.Contains($"\"{value}\"")) + 1,
                        $"no text \"{value}\"{Nearest.Question(value, Engine.Texts.Terms)}");
    }

    static bool IsText(string name) =>
        name.EndsWith("Text", StringComparison.Ordinal) || name.EndsWith("Title", StringComparison.Ordinal) || name.EndsWith("Key", StringComparison.Ordinal);

    /// <summary>
    /// Goes down into records inside the look, such as a menu layout, but skips lists, numbers and
    /// booleans.
    /// </summary>
    static IEnumerable<(string Name, string Value)> Texts(JsonObject record)
    {
        foreach (var (name, value) in record)
            if (value is JsonObject inner)
                foreach (var text in Texts(inner)) yield return text;
            else if (value is JsonValue written && written.TryGetValue(out string? text)) yield return (name, text);
    }
}
