using static Engine.Anchor;

namespace Trovano;

/// <summary>Over the wipe while the zoo is being made ready: the same evening as before, and the steps that are done.</summary>
static class StartScreen
{
    [Template("HUD/Start")]
    static GameObject Build() => Kit.Box("Start").Fill().With(
        Kit.Box("Backing").Fill().And<SplashPicture>().Hidden(),
        Kit.Box("Steps").Fill().Hidden().With(
            Kit.Box("Picture").Fill().And<SplashPicture>(),
            Kit.Text("title_logo", GameInfo.Name, Theme.Hero.At(128) with { Arc = 900 }).At(Centre, 0, 260, 700, 190),
            Kit.Bar("Bar", 0, Hue.Gold, " ").Wide(Bottom, 240, 46, 110, 110)));
}
