using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// The title screen, and what the player sees while the zoo is loaded: the same picture as on the splash screen, and a loading bar.
/// </summary>
static class StartScreen
{
    /// <summary>
    /// How much of the bar the splash screen fills before the game's scene goes on with it. To the player it is one bar; it shows no
    /// numbers, because they begin again in the middle.
    /// </summary>
    internal const float PartOfTheSplash = 0.5f;

    internal static GameObject Bar(float from, float to)
    {
        var bar = Kit.Bar("Bar", 0, Hue.Gold, " ").Set<Bar>(b => (b.Section, b.Part) = ((from, to), 0));
        bar.Find("Text")!.On = false;
        return bar;
    }

    [Template("HUD/Start")]
    static GameObject Build() => Kit.Box("Start").Fill().With(
        Kit.Box("Backing").Fill().And<SplashPicture>().Hidden().Is(out GameObject backing),
        Kit.Box("Steps").Fill().With(
            Kit.Box("Picture").Fill().And<SplashPicture>(),
            Bar(PartOfTheSplash, 1).Wide(Bottom, 190, 46, 110, 110).Is(out Bar steps).Is(out Text count)),
        TitleLogo.Build<LogoZooController>().ShownIn(HudStates.AppOpen, HudStates.CharacterSelect).Is(out GameObject title))
        .PartsFor<StartScreenManager>(start => (start.splashBacking, start.title, start.loadingStepBar, start.loadingStepText) =
            (backing, title, steps, count));

    /// <summary>A health notice that games in Chinese show while they load.</summary>
    [Template("Ostrix/Prefabs/UI/Disclaimer")]
    static GameObject Advice() => Kit.Box("Disclaimer").Wide(Bottom, 600, 248).And<TextEnableDecideByLanguage>().With(
        Kit.Panel("Ground", Look.Glass, radius: 30).Fill(130, 50, 130, 36).With(
            Kit.Text("Words", "", Theme.Small.In(Colour.White), wraps: true).Term("disclaimer").Fill(20, 8, 20, 8)));
}
