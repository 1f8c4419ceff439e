using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>The publisher's settings for themes.</summary>
public sealed class ThemeOnlineData
{
    /// <summary>Whether zoo themes may show their effect in front of the airship.</summary>
    [JsonPropertyName("ship_ribbon_effect"), JsonConverter(typeof(CustomBooleanJsonConverter))]
    public bool shipRibbonEffect;

    /// <summary>Names of the world themes that are active from the start, with commas between them.</summary>
    public string zoneEffect = "";

    public static ThemeOnlineData Create()
    {
        string text = OnlineParameter.GetThemeConfig();
        // Usually the publisher has no settings for themes, which is no error.
        if (text == "") return new();
        if (Json.Read<ThemeOnlineData>(text) is { } told) return told;
        Log.Error("Error ThemeOnlineData");
        return new();
    }
}
