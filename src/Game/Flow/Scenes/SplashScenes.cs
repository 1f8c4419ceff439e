using static Engine.Anchor;

namespace Trovano;

sealed class SplashScenes : Scenes
{
    [Scene]
    void FirstPicture()
    {
        OstrixPrivacyPolicy.CountAsAnswered();
        Show(Resources.Build("Scenes/Splash")!);
        Seconds = 2.5f;
    }

    /// <summary>The title in each script, as it is shown over the first picture and over the zoo.</summary>
    [Scene]
    void Titles()
    {
        string[] titles = ["intro/3D_LOGO_INTRO_en", "intro/3D_LOGO_INTRO_ru", "zoo/3D_LOGO_ZOO_jp", "intro/3D_LOGO_INTRO_zh-CN", "zoo/3D_LOGO_ZOO_zh-TW"];
        var page = Kit.Box("Titles").Fill().And<SplashPicture>();
        foreach (var (i, title) in titles.Index())
            page.Add(Kit.Box(title).At(Top, 0, -40 - i * 245, 700, 190).With(Resources.Build("Ostrix/Prefabs/UI/" + title)));
        Show(new GameObject("canvas").And<Canvas>().With(page));
        Seconds = 1;
    }
}
