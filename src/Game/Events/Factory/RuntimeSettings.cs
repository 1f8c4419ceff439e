namespace Trovano;

/// <summary>What the Christmas festival's controller is told.</summary>
public sealed class SpecialEventChristmas2RuntimeSettings(SpecialEventChristmas2Settings? settings)
{
    const string Pictures = "Events/GenericSeasonalEvent/Textures/";

    static Sprite? Picture(string? path) => path is null or "" ? null : Resources.Load<Sprite>(Pictures + path);
}

public sealed class SpecialEventWorldThemeAllAreasRuntimeSettings;
