using static Engine.Anchor;

namespace Trovano;

/// <summary>Over the wipe while the zoo is being made ready: the same evening as before, and the steps that are done.</summary>
static class StartScreen
{
    [Template("HUD/Start")]
    static GameObject Build() => Kit.Box("Start").Fill().With(
        Kit.Box("Backing").Fill().And<SplashPicture>().Hidden().Is(out GameObject backing),
        Kit.Box("Steps").Fill().With(
            Kit.Box("Picture").Fill().And<SplashPicture>(),
            Kit.Bar("Bar", 0, Hue.Gold, " ").Wide(Bottom, 190, 46, 110, 110).Is(out Bar steps).Is(out Text count)),
        TitleLogo.Build<LogoZooController>().ShownIn(HudStates.AppOpen, HudStates.CharacterSelect).Is(out GameObject title))
        .PartsFor<StartScreenManager>(start => (start.splashBacking, start.title, start.loadingStepBar, start.loadingStepText) = (backing, title, steps, count));

    /// <summary>Games in Chinese open with this advice.</summary>
    [Template("Ostrix/Prefabs/UI/Disclaimer")]
    static GameObject Advice() => Kit.Box("Disclaimer").Wide(Bottom, 600, 248).And<TextEnableDecideByLanguage>().With(
        Kit.Panel("Ground", Look.Glass, radius: 30).Fill(130, 50, 130, 36).With(
            Kit.Text("Words", "", Theme.Small.In(Colour.White), wraps: true).Term("disclaimer").Fill(20, 8, 20, 8)));
}
