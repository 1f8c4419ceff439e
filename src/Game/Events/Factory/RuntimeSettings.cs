/*
 * Holds settings in the form in which SpecialEventSettingsProcessor copies them into a controller.
 * It matches each property to a controller field by exact name and type, and skips null, so a
 * value missing here leaves the template's own.
 */
namespace Trovano;

/// <summary>The settings for the Christmas festival's controller, with their pictures loaded.</summary>
public sealed class SpecialEventChristmas2RuntimeSettings(SpecialEventChristmas2Settings? settings)
{
    const string Pictures = "Events/GenericSeasonalEvent/Textures/";

    /// <summary>
    /// Renaming a property here silently stops its value from being copied.
    /// </summary>
    public int? minimumPresentsCollectedForAd { get; } = settings?.MinimumPresentsCollectedForAd;
    public string? captureIconColor { get; } = settings?.CaptureIconColor;
    public string? captureFillColor { get; } = settings?.CaptureFillColor;
    public float? maximumSleighDistance { get; } = settings?.MaximumSleighDistance;
    public float? sleighChanceMultiplierIncrease { get; } = settings?.SleighChanceMultiplierIncrease;
    public Sprite? chinaTokenIcon { get; } = Picture(settings?.ChinaTokenIconPath);
    public Sprite? doublePresentsIcon { get; } = Picture(settings?.DoublePresentsIconPath);

    /// <summary>
    /// Paths are relative to Pictures. A null or empty one loads nothing and gives null.
    /// </summary>
    static Sprite? Picture(string? path) => path is null or "" ? null : Resources.Load<Sprite>(Pictures + path);
}

/// <summary>
/// It has no properties, so the copying loop finds nothing to change in the controller.
/// </summary>
public sealed class SpecialEventWorldThemeAllAreasRuntimeSettings;
