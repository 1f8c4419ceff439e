using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>A whole number, however it is written: 5, "5" or 5.8. Whatever is no number is 0.</summary>
public sealed class LenientNumberJsonConverter : JsonConverter<int>
{
    public override int Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        double.TryParse(Json.TextOf(JsonNode.Parse(ref reader)), CultureInfo.InvariantCulture, out double number) ? int.CreateSaturating(number) : 0;

    public override void Write(Utf8JsonWriter writer, int value, JsonSerializerOptions options) => writer.WriteNumberValue(value);
}
