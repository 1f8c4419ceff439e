using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>
/// Values that the publisher can change without a new version of the game. They come from the editable file OnlineParameters.json and from one
/// file for each feature in the folder Online. They are computed whenever the game asks, so that they are right on every day.
/// </summary>
public sealed class OnlineParameters
{
    const string Festivals = "Special_Event_Data";

    readonly Dictionary<string, JsonNode?> values = [];
    readonly HashSet<string> changed = [];
    readonly Func<DateTime> now;
    readonly Func<int> playersDay;
    readonly Action<string> complain;

    internal OnlineParameters(IEnumerable<Dictionary<string, JsonNode?>> files, bool isChina, Func<DateTime> now, Func<int> playersDay, Action<string> complain)
    {
        (this.now, this.playersDay, this.complain) = (now, playersDay, complain);
        foreach (var file in files)
            if (isChina || !file.ContainsKey(Notation.China))
                foreach (var (key, value) in file) values[key] = value;
    }

    /// <summary>Changes a value until the game ends. The file stays as it is.</summary>
    public void Change(string key, string text)
    {
        values[key] = text;
        changed.Add(key);
    }

    /// <summary>The value as text. Records are written as JSON.</summary>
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

    /// <summary>The festival that is on. Passes are in the same list but do not count as festivals.</summary>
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
