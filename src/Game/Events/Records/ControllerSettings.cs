namespace Trovano;

/// <summary>Asks for a controller of its own instead of the one that festivals share, and tells it its values.</summary>
public interface IGenericSeasonalEventSpecialEventBaseSettings;

/// <summary>The Christmas festival, with sleighs.</summary>
public sealed class SpecialEventChristmas2Settings : IGenericSeasonalEventSpecialEventBaseSettings
{
    public string? CaptureFillColor, CaptureIconColor, ChinaTokenIconPath, DoublePresentsIconPath;
    public float? MaximumSleighDistance, SleighChanceMultiplierIncrease;
    public int? MinimumPresentsCollectedForAd;
}

/// <summary>Its dress is worn in every world, whatever else runs.</summary>
public sealed class SpecialEventWorldThemeAllAreasSettings : IGenericSeasonalEventSpecialEventBaseSettings;

/// <summary>Settings for a controller that this version doesn't have.</summary>
public sealed record UnknownSettings(string Name) : IGenericSeasonalEventSpecialEventBaseSettings;
