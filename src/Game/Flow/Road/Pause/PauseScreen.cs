using static Engine.Anchor;

namespace Trovano;

/// <summary>Over a run that stands still, and the seconds before it goes on.</summary>
static class PauseScreen
{
    [Template("HUD/PauseMenu")]
    static GameObject Menu()
    {
        var screen = Kit.Dialog("PauseMenu", "", Hue.Blue, 560, 500).Term("pauseTitle").Hidden();
        var pause = screen.Add<UIPause>();
        screen.Find("Panel")!.With(
            Kit.Text("Metres", "", Theme.Head.At(64)).At(Top, 0, -72, 460, 76).And<RunMetres>(),
            Kit.Text("About", "", Theme.Body.In(Theme.QuietInk)).Term("pauseSoFar").At(Top, 0, -146, 460, 34),
            Kit.Button("Resume", Hue.Green, "", "play", style: Theme.Big).Term("pauseResume").Main().At(Bottom, 0, 156, 420, 124).OnClick(pause, static p => p.UICallback_Resume()),
            Kit.Row("Others", 18, Centre).At(Bottom, 0, 42, 420, 92).With(
                Kit.Button("Zoo", Hue.Pale, "", "home", style: Theme.Label.At(28)).Term("pauseZoo").OnClick(pause, static p => p.UICallback_GameToZoo()),
                Kit.Button("Selfie", Hue.Blue, "", "cameraSign", style: Theme.Label.At(28)).Term("pauseSelfie").OnClick(pause, static p => p.UICallback_SelfieBegin())));
        return screen;
    }

    [Template("HUD/PauseCountdown")]
    static GameObject Countdown() => Kit.Text("PauseCountdown", "", Theme.Hero.At(240)).At(Top, 0, -190, 400, 280).Hidden();
}
