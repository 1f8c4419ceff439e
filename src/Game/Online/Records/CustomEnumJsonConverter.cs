using System.Text.Json;
using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>Reads an enum's name without regard to capitals. An unknown one gives the first member, so that a newer server can add some.</summary>
public sealed class CustomEnumJsonConverter<T> : JsonConverter<T> where T : struct, Enum
{
    static readonly T lowest = Enum.GetValues<T>()[0];

    public override bool HandleNull => true;

    public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        if (reader.TokenType == JsonTokenType.String) return Enum.TryParse(reader.GetString(), ignoreCase: true, out T value) ? value : lowest;
        reader.Skip();
        return lowest;
    }

    public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => writer.WriteNumberValue(Convert.ToInt32(value));
}
