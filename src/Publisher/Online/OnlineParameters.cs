using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>
/// Values that the publisher can change without a new version of the game: the editable file OnlineParameters.json, and one file
/// a feature in the folder Online. They are written anew for each question, so a day that begins brings its own.
/// </summary>
public sealed class OnlineParameters
{
    const string Festivals = "Special_Event_Data";

    readonly Dictionary<string, JsonNode?> values = [];
    readonly HashSet<string> changed = [];
    readonly Func<DateTime> now;
    readonly Func<int> playersDay;
    readonly Action<string> complain;

    /// <summary>A file that says "@closed" belongs to a feature that players cannot see yet.</summary>
    internal OnlineParameters(IEnumerable<Dictionary<string, JsonNode?>> files, bool isChina, Func<DateTime> now, Func<int> playersDay, Action<string> complain)
    {
        (this.now, this.playersDay, this.complain) = (now, playersDay, complain);
        foreach (var file in files)
            if (!file.ContainsKey(Notation.Closed) && (isChina || !file.ContainsKey(Notation.China)))
                foreach (var (key, value) in file) values[key] = value;
    }

    /// <summary>Until the game ends; the file keeps its value.</summary>
    public void Change(string key, string text)
    {
        values[key] = text;
        changed.Add(key);
    }

    /// <summary>Records stand in the file as they are and reach the game as text.</summary>
    public string Text(string key, string otherwise) => Value(key) switch
    {
        null => otherwise,
        JsonValue value => value.ToString(),
        var record => Json.Write(record),
    };

    public bool Flag(string key, bool otherwise) =>
        Value(key) is JsonValue value && bool.TryParse(value.ToString(), out bool flag) ? flag : otherwise;

    JsonNode? Value(string key)
    {
        var value = values.GetValueOrDefault(key);
        if (value is not (JsonObject or JsonArray) || changed.Contains(key)) return value;
        try { return new Timetable(now(), playersDay(), RunningFestival()).Write(value); }
        catch (Exception error) when (error is FormatException or InvalidOperationException)
        {
            complain($"{key}: {error.Message}");
            return null;
        }
    }

    /// <summary>Passes run beside a festival and are none.</summary>
    Festival? RunningFestival()
    {
        if (values.GetValueOrDefault(Festivals) is not JsonArray festivals) return null;
        var table = new Timetable(now(), playersDay(), null);
        foreach (var record in festivals.OfType<JsonObject>())
            if (record.ContainsKey("EventType") && Timetable.RunningTimes(record, now()) is { } times
                && table.Write(record) is JsonObject written && (string?)written["open"] == "on" && (string?)written["eventId"] is { } id)
                return new(id, times);
        return null;
    }
}
