using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>Reads texts from outside the game. Whatever is missing or of the wrong type gives an empty text, 0 or false.</summary>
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

    /// <summary>Null for anything but an object.</summary>
    public static JsonObject? Object(string? text) => Parse(text) as JsonObject;

    public static JsonNode? Parse(string? text)
    {
        if (string.IsNullOrWhiteSpace(text)) return null;
        try { return JsonNode.Parse(text, documentOptions: reading); }
        catch (JsonException) { return null; }
    }

    /// <summary>Reads a record by the names of its fields; null if the text does not fit it.</summary>
    public static T? Read<T>(string? text) where T : class
    {
        if (string.IsNullOrWhiteSpace(text)) return null;
        try { return JsonSerializer.Deserialize<T>(text, options); }
        catch (JsonException) { return null; }
    }

    /// <summary>Reads a record by the names of its fields. A field with an invalid value keeps its default.</summary>
    public static T Fill<T>(string? text) where T : new()
    {
        var written = Object(text);
        while (written is not null)
        {
            try { return written.Deserialize<T>(options) ?? new(); }
            // If an inner record has an invalid value, the whole inner record is left out.
            catch (JsonException error) when (error.Path is ['$', '.', .. var field] && written.Remove(field.Split('.', '[')[0])) { }
        }
        return new();
    }

    public static JsonNode? ToNode(object record) => JsonSerializer.SerializeToNode(record, options);

    public static string Write<T>(T record) => JsonSerializer.Serialize(record, options);

    /// <summary>A value as plain text; objects and lists as JSON.</summary>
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

        /// <summary>True if the field is "on", which is how the publisher writes yes.</summary>
        public bool IsOn(string key) => record.Text(key) == "on";

        public bool Flag(string key) => bool.TryParse(record.Text(key), out bool value) && value;
    }
}
