using static Engine.Anchor;

namespace Trovano;

/// <summary>Over the wipe while the zoo is being made ready: the same evening as before, and the steps that are done.</summary>
static class StartScreen
{
    [Template("HUD/Start")]
    static GameObject Build() => Kit.Box("Start").Fill().With(
        Kit.Box("Backing").Fill().And<SplashPicture>().Hidden(),
        Kit.Box("Steps").Fill().With(
            Kit.Box("Picture").Fill().And<SplashPicture>(),
            Kit.Bar("Bar", 0, Hue.Gold, " ").Wide(Bottom, 190, 46, 110, 110)),
        TitleLogo.Build<LogoZooController>().ShownIn("UI_appOpen", "UI_characterSelect"));

    /// <summary>Games in Chinese open with this advice.</summary>
    [Template("Ostrix/Prefabs/UI/Disclaimer")]
    static GameObject Advice() => Kit.Box("Disclaimer").Wide(Bottom, 600, 248).And<TextEnableDecideByLanguage>().With(
        Kit.Panel("Ground", Look.Glass, radius: 30).Fill(130, 50, 130, 36).With(
            Kit.Text("Words", "", Theme.Small.In(Colour.White), wraps: true).Term("disclaimer").Fill(20, 8, 20, 8)));
}
