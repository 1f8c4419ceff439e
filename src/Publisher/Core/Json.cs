using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Publisher;

/// <summary>Reads and writes JSON. It is written without spaces, and when it is read it may contain comments.</summary>
static class Json
{
    static readonly JsonSerializerOptions options = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        IncludeFields = true,
        AllowDuplicateProperties = false,
        Converters = { new JsonStringEnumConverter(JsonNamingPolicy.CamelCase) },
    };

    static readonly JsonSerializerOptions forPeople = new(options) { WriteIndented = true };

    public static string Write(JsonNode node) => node.ToJsonString(options);
    public static JsonNode? ToNode(object? value) => value as JsonNode ?? JsonSerializer.SerializeToNode(value, options);
    public static string WriteForPeople<T>(T value) => JsonSerializer.Serialize(value, forPeople);

    public static T? Read<T>(string text)
    {
        try { return JsonSerializer.Deserialize<T>(text, options); }
        // Thrown if a key appears twice in a JsonObject.
        catch (ArgumentException error) { throw new JsonException(error.Message, error); }
    }

    /// <summary>Reads an object. Null if the text is anything else.</summary>
    public static JsonObject? Object(string? text)
    {
        if (string.IsNullOrWhiteSpace(text)) return null;
        try { return Read<JsonObject>(text); }
        catch (JsonException) { return null; }
    }
}
