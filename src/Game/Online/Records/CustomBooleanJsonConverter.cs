using System.Text.Json;
using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>Reads a yes or no. "true", "yes", "on", "y" and 1 mean yes; any other text, false and null mean no.</summary>
public sealed class CustomBooleanJsonConverter : JsonConverter<bool>
{
    public override bool HandleNull => true;

    public override bool Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        switch (reader.TokenType)
        {
            case JsonTokenType.String: return reader.GetString()!.Trim().ToLowerInvariant() is "true" or "yes" or "on" or "y" or "1";
            case JsonTokenType.False or JsonTokenType.Null: return false;
            default: reader.Skip(); return true;
        }
    }

    public override void Write(Utf8JsonWriter writer, bool value, JsonSerializerOptions options) => writer.WriteBooleanValue(value);
}
