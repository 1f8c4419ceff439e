using static Engine.Anchor;

namespace Trovano;

/// <summary>Over the wipe while the zoo is being made ready: the same evening as before, and the steps that are done.</summary>
static class StartScreen
{
    /// <summary>So much of the bar is full when the scene changes. For the player it is one bar, and he reads no numbers on it: they begin anew.</summary>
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
        .PartsFor<StartScreenManager>(start => (start.splashBacking, start.title, start.loadingStepBar, start.loadingStepText) = (backing, title, steps, count));

    /// <summary>Games in Chinese open with this advice.</summary>
    [Template("Ostrix/Prefabs/UI/Disclaimer")]
    static GameObject Advice() => Kit.Box("Disclaimer").Wide(Bottom, 600, 248).And<TextEnableDecideByLanguage>().With(
        Kit.Panel("Ground", Look.Glass, radius: 30).Fill(130, 50, 130, 36).With(
            Kit.Text("Words", "", Theme.Small.In(Colour.White), wraps: true).Term("disclaimer").Fill(20, 8, 20, 8)));
}
