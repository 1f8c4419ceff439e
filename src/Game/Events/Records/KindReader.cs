using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>
/// Reads records of several kinds: "$type" names the kind, wherever it stands. A value that does not fit its field leaves the field at its
/// default. Only the kinds in this list are ever made, so that a text from outside cannot create any other class.
/// </summary>
static class KindReader
{
    const string Kind = "$type";

    static readonly Type[] known =
    [
        typeof(OnlineSpecialEventData), typeof(GenericSeasonalOnlineSpecialEventData),
        typeof(SpecialEventChristmas2Settings), typeof(SpecialEventWorldThemeAllAreasSettings),
        typeof(ImageHeaderTabsTopMenuUILayout), typeof(BannerHeaderTabsBottomMenuUILayout), typeof(PicturesMenuUILayout),
        typeof(DefaultInfoUILayout), typeof(GenericOnboardingInfoUILayout),
        typeof(GenericSeasonalGiftDataConfig), typeof(GenericSeasonalGiftRewardData),
    ];

    static readonly JsonSerializerOptions options = new()
    {
        IncludeFields = true, PropertyNameCaseInsensitive = true, NumberHandling = JsonNumberHandling.AllowReadingFromString,
        Converters =
        {
            new JsonStringEnumConverter(), new OfKind<IGenericSeasonalEventSpecialEventBaseSettings>(), new OfKind<MenuUILayout>(), new OfKind<InfoUILayout>()
        },
    };

    /// <summary>Reads the kind that the record names, or else the one that the caller asks for.</summary>
    public static T Read<T>(JsonObject record) where T : class, new() => (T)Read(record, KindOf<T>(record) ?? typeof(T));

    static object Read(JsonObject record, Type type)
    {
        var written = WithoutNothings(record);
        while (true)
        {
            try { return written.Deserialize(type, options)!; }
            catch (JsonException error) when (error.Path is ['$', '.', .. var path] && written.Remove(path.Split('.', '[')[0])) { }
        }
    }

    static Type? KindOf<T>(JsonObject record) =>
        record[Kind]?.ToString().Split(',')[0].Trim() is { } name ? Array.Find(known, type => type.Name == name && typeof(T).IsAssignableFrom(type)) : null;

    /// <summary>A null in a record means nothing: the field keeps its default.</summary>
    static JsonObject WithoutNothings(JsonObject record)
    {
        var told = new JsonObject();
        foreach (var (name, value) in record)
            if (value is not null && name != Kind) told[name] = value.DeepClone();
        return told;
    }

    sealed class OfKind<T> : JsonConverter<T> where T : class
    {
        public override T? Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) => JsonNode.Parse(ref reader) switch
        {
            JsonObject record when KindOf<T>(record) is { } type => (T)KindReader.Read(record, type),
            // An unknown controller must not fall back to the usual one: it would run the event by other rules.
            JsonObject record when typeof(T).IsAssignableFrom(typeof(UnknownSettings)) => (T)(object)new UnknownSettings(record[Kind]?.ToString() ?? ""),
            _ => null,
        };

        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => throw new NotSupportedException("records are only read");
    }
}
