namespace Trovano;

/// <summary>How a festival's page is arranged, and the picture at its head.</summary>
public abstract class MenuUILayout
{
    public string? HeaderImage { get; set; }
}

public sealed class BannerHeaderTabsBottomMenuUILayout : MenuUILayout
{
    public string? HeaderBannerImage { get; set; }
    public string? HeaderBannerColorHex { get; set; }
    public bool? ShowBorder { get; set; }
    public string? BorderColorHex { get; set; }
}

public sealed class ImageHeaderTabsTopMenuUILayout : MenuUILayout
{
    /// <summary>A head of its own in place of the usual one.</summary>
    public string? HeaderPrefabPath { get; set; }
}

/// <summary>Pictures hang on its first sheet, in place of what is exchanged.</summary>
public sealed class PicturesMenuUILayout : MenuUILayout;

/// <summary>How the page with the rules is arranged.</summary>
public abstract class InfoUILayout
{
    public string? PrefabPath { get; set; }
}

public sealed class DefaultInfoUILayout : InfoUILayout;

/// <summary>Tells the rules in four pictures.</summary>
public sealed class GenericOnboardingInfoUILayout : InfoUILayout
{
    public string? ImageTopLeft { get; set; }
    public string? ImageTopRight { get; set; }
    public string? ImageCenter { get; set; }
    public string? ImageBottomCenter { get; set; }
}
