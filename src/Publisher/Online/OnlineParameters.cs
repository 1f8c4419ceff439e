using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>Values that the publisher can change without a new version of the game: the editable file OnlineParameters.json.</summary>
public sealed class OnlineParameters
{
    readonly Dictionary<string, JsonNode?> values;

    internal OnlineParameters(Dictionary<string, JsonNode?> values) => this.values = values;

    /// <summary>Until the game ends; the file keeps its value.</summary>
    public void Change(string key, string text) => values[key] = text;

    /// <summary>Records stand in the file as they are and reach the game as text.</summary>
    public string Text(string key, string otherwise) => values.GetValueOrDefault(key) switch
    {
        null => otherwise,
        JsonValue value => value.ToString(),
        var record => Json.Write(record),
    };

    public bool Flag(string key, bool otherwise) =>
        values.GetValueOrDefault(key) is JsonValue value && bool.TryParse(value.ToString(), out bool flag) ? flag : otherwise;
}
