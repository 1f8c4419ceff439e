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
            TitleLogo.Build(),
            Kit.Bar("Bar", 0, Hue.Gold, " ").Wide(Bottom, 190, 46, 110, 110)));
}
