namespace Trovano;

/// <summary>What the publisher says about themes.</summary>
public sealed class ThemeOnlineData
{
    /// <summary>Whether zoo themes may put their effect on the airship.</summary>
    public bool shipRibbonEffect;

    /// <summary>Names of world themes that are worn at once, with commas between them.</summary>
    public string zoneEffect = "";

    public static ThemeOnlineData Create()
    {
        string text = OnlineParameter.GetThemeConfig();
        // Silence is the ordinary case, and no error.
        if (text == "") return new();
        if (Json.Read<ThemeOnlineData>(text) is { } told) return told;
        Log.Error("Error ThemeOnlineData");
        return new();
    }
}
