using static Engine.Anchor;

namespace Trovano;

/// <summary>The game's name in heavy golden letters. It stands at the same place from the first picture until the zoo is entered.</summary>
static class TitleLogo
{
    const float Width = 700, IconSize = 150;

    /// <summary>One for each writing in which the title has letters of its own.</summary>
    static readonly string[] languages = ["en", "ja", "ru", "zh-CN", "zh-TW"];

    /// <summary>From below, so that one sees how thick the letters are.</summary>
    static readonly PortraitView fromBelow = new(Yaw: 0, Pitch: -16, HeadOnly: false, Pixels: 1024, Outline: 0.9f, Room: 1.06f);

    /// <summary>With the controller that hangs the player's own writing into it.</summary>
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

    /// <summary>For the first picture of every later start.</summary>
    public static void Keep()
    {
        foreach (string language in languages) Portraits.Keep(NameOf(language), WordOf(language), Model(language), fromBelow);
    }

    static GameObject Model(string language) => TitleModel.Build(WordOf(language), language);
    static string WordOf(string language) => Texts.Get("GameTitle", language) ?? GameInfo.Name;
    static string NameOf(string language) => "title-picture-" + language;
}
