namespace Trovano;

/// <summary>Settings of a festival that has a controller of its own instead of the common one.</summary>
public interface IGenericSeasonalEventSpecialEventBaseSettings;

/// <summary>Settings of the Christmas festival with its sleighs.</summary>
public sealed class SpecialEventChristmas2Settings : IGenericSeasonalEventSpecialEventBaseSettings
{
    public string? CaptureFillColor, CaptureIconColor, ChinaTokenIconPath, DoublePresentsIconPath;
    public float? MaximumSleighDistance, SleighChanceMultiplierIncrease;
    public int? MinimumPresentsCollectedForAd;
}

/// <summary>Asks for the controller whose theme is used in every world, whatever else runs.</summary>
public sealed class SpecialEventWorldThemeAllAreasSettings : IGenericSeasonalEventSpecialEventBaseSettings;

/// <summary>Settings for a controller that this version doesn't have.</summary>
public sealed record UnknownSettings(string Name) : IGenericSeasonalEventSpecialEventBaseSettings;
