using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>Texts from outside the game. Whatever is missing or of the wrong kind reads as empty, 0 or false.</summary>
public static class Json
{
    static readonly JsonDocumentOptions reading = new()
    {
        CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true, AllowDuplicateProperties = false,
    };

    static readonly JsonSerializerOptions options = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        NumberHandling = JsonNumberHandling.AllowReadingFromString,
        IncludeFields = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
    };

    /// <summary>None for anything but an object.</summary>
    public static JsonObject? Object(string? text) => Parse(text) as JsonObject;

    public static JsonNode? Parse(string? text)
    {
        if (string.IsNullOrWhiteSpace(text)) return null;
        try { return JsonNode.Parse(text, documentOptions: reading); }
        catch (JsonException) { return null; }
    }

    /// <summary>A record filled by the names of its fields; none for a text that does not fit it.</summary>
    public static T? Read<T>(string? text) where T : class
    {
        if (string.IsNullOrWhiteSpace(text)) return null;
        try { return JsonSerializer.Deserialize<T>(text, options); }
        catch (JsonException) { return null; }
    }

    /// <summary>A record filled by the names of its fields. A value that does not fit its field leaves that at its default.</summary>
    public static T Fill<T>(string? text) where T : new()
    {
        var written = Object(text);
        while (written is not null)
        {
            try { return written.Deserialize<T>(options) ?? new(); }
            // Of a record within the record, all of that.
            catch (JsonException error) when (error.Path is ['$', '.', .. var field] && written.Remove(field.Split('.', '[')[0])) { }
        }
        return new();
    }

    public static JsonNode? ToNode(object record) => JsonSerializer.SerializeToNode(record, options);

    public static string Write<T>(T record) => JsonSerializer.Serialize(record, options);

    /// <summary>A value as plain text; records as JSON.</summary>
    public static string TextOf(JsonNode? value) => value switch
    {
        null => "",
        JsonValue => value.ToString(),
        _ => Write(value),
    };

    extension(JsonObject record)
    {
        public string Text(string key) => TextOf(record[key]);

        public int Whole(string key, int otherwise = 0) =>
            int.TryParse(record.Text(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out int value) ? value : otherwise;

        /// <summary>The publisher's word for yes.</summary>
        public bool IsOn(string key) => record.Text(key) == "on";

        public bool Flag(string key) => bool.TryParse(record.Text(key), out bool value) && value;
    }
}
