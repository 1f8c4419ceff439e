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
    /// <summary>The template of a head that replaces the usual one.</summary>
    public string? HeaderPrefabPath { get; set; }
}

/// <summary>For the festival of pictures: its first tab shows them instead of a shop for tokens.</summary>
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
