using System.Text.Json;
using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>Reads the switch of a feature: only "on" means yes, so that no feature is opened by a mistake.</summary>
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
