using static Engine.Anchor;

namespace Trovano;

/// <summary>The game's name in heavy golden letters. It stays at the same place from the first picture until the player enters the zoo.</summary>
static class TitleLogo
{
    const float Width = 700, IconSize = 150;

    /// <summary>The languages whose title has letters of its own.</summary>
    static readonly string[] languages = ["en", "ja", "ru", "zh-CN", "zh-TW"];

    /// <summary>Seen from below, so that the thickness of the letters shows.</summary>
    static readonly PortraitView fromBelow = new(Yaw: 0, Pitch: -16, HeadOnly: false, Pixels: 1024, Outline: 0.9f, Room: 1.06f);

    /// <summary><typeparamref name="T"/> adds the title in the player's language.</summary>
    public static GameObject Build<T>() where T : Component, new() => Kit.Box("title_logo").At(Centre, 0, 260, Width, 190).And<T>();

    [Template("Ostrix/Prefabs/UI/intro/3D_LOGO_INTRO_{language}")]
    static GameObject Intro(string language) => Behind(Kit.Icon("Lasso", "lasso", IconSize), language);

    [Template("Ostrix/Prefabs/UI/zoo/3D_LOGO_ZOO_{language}")]
    static GameObject Zoo(string language) => Behind(Kit.Icon("Airship", "airship", IconSize), language);

    static GameObject Behind(GameObject icon, string language)
    {
        if (language == "jp") language = "ja";
        var letters = Portraits.Kept(NameOf(language), WordOf(language)) ?? Portraits.Of(NameOf(language), () => Model(language), fromBelow);
        float height = Width * letters.Texture!.Height / letters.Texture.Width;
        var picture = Kit.Icon("Letters", "map").Sized(Width, height).At(Centre).Set<Image>(i => (i.Sprite, i.Stretched) = (letters, true));
        return Kit.Box("Logo").Fill().With(icon.At(TopRight, -8, 84), picture);
    }

    /// <summary>Saves pictures of all titles, so that later starts needn't make them.</summary>
    public static void Keep()
    {
        foreach (string language in languages) Portraits.Keep(NameOf(language), WordOf(language), Model(language), fromBelow);
    }

    static GameObject Model(string language) => TitleModel.Build(WordOf(language), language);
    static string WordOf(string language) => Texts.Get("GameTitle", language) ?? GameInfo.Name;
    static string NameOf(string language) => "title-picture-" + language;
}
