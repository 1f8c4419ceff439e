using System.Text.Json;
using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>Features are opened by the word "on" and by nothing else, so that no slip opens one by chance.</summary>
public sealed class OnOffJsonConverter : JsonConverter<bool>
{
    public override bool HandleNull => true;

    public override bool Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        if (reader.TokenType == JsonTokenType.String) return reader.GetString()!.Equals("on", StringComparison.OrdinalIgnoreCase);
        reader.Skip();
        return false;
    }

    public override void Write(Utf8JsonWriter writer, bool value, JsonSerializerOptions options) => writer.WriteStringValue(value ? "on" : "off");
}
