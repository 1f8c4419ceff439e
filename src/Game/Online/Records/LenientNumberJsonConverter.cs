using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>Reads a whole number from 5, "5" or 5.8. Anything that is no number gives 0.</summary>
public sealed class LenientNumberJsonConverter : JsonConverter<int>
{
    public override int Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        double.TryParse(Json.TextOf(JsonNode.Parse(ref reader)), CultureInfo.InvariantCulture, out double number) ? int.CreateSaturating(number) : 0;

    public override void Write(Utf8JsonWriter writer, int value, JsonSerializerOptions options) => writer.WriteNumberValue(value);
}
