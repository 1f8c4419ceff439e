/*
 * Builds the menu and the countdown label as hidden templates and hands their parts to
 * UIController, where GM finds them. Presses go to the UIPause on the menu, which passes them on
 * to GM or opens the settings.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The pause menu, and the countdown before the ride goes on.</summary>
static class PauseScreen
{
    /// <summary>
    /// MissionsBeside also uses AboveTheMissions, to put the panel back at this height when the
    /// missions are not beside it.
    /// </summary>
    const float Height = 580, AboveTheMissions = 70;

    [Template("HUD/PauseMenu")]
    static GameObject Menu()
    {
        // With these numbers the middle is 640 + 70 = 710, and the range given to InWide runs from
        // 370 to 1050: the panel's 580 and 50 more at either end.
        const float middle = 640 + AboveTheMissions;
        var screen = Kit.Dialog("PauseMenu", "", Hue.Blue, 660, Height).Term("pauseTitle")
            .InWide(Left, middle - Height / 2 - 50, middle + Height / 2 + 50).Hidden();
        var pause = screen.Add<UIPause>();
        screen.Find("Panel")!.Set<Entrance>(static e => e.TakesRoom = false).At(Centre, 0, AboveTheMissions).With(
            Kit.Picture("Steed", "buffalo", 168).Wide(Top, -76, 196, 40, 40).With(
                Kit.Text("Metres", "", Theme.Head.At(60)).At(Right, -16, 22, 310, 76).And<RunMetres>(),
                Kit.Text("About", "", Theme.Body.In(Hue.Blue.Ink)).Term("pauseSoFar").At(Right, -16, -34, 310, 34)),
            Kit.Button("Resume", Hue.Green, "", "play", style: Theme.Big).Term("pauseResume").Main().At(Bottom, 0, 156, 566, 120)
                .OnClick(pause, static p => p.UICallback_Resume()),
            Kit.Row("Others", 18, Centre).At(Bottom, 0, 40, 580, 92).With(
                Kit.Button("Zoo", Hue.Pale, "", "home").Term("pauseZoo").OnlyOnceSeen()
                    .OnClick(pause, static p => p.UICallback_GameToZoo()).Is(out GameObject zoo),
                Kit.Button("Selfie", Hue.Blue, "", "camera").Term("pauseSelfie").Sized(186, 0)
                    .OnClick(pause, static p => p.UICallback_SelfieBegin()).Is(out GameObject selfie),
                Kit.RoundButton("Settings", Hue.Pale, "gear", 92).OnClick(pause, static p => p.UICallback_Settings())));
        // Found by its path, so the names Panel, Steed and Icon must stay as they are.
        // MissionsBeside looks for Panel by name too.
        screen.Find("Panel/Steed/Icon")!.At(Left, 18).Add<SteedPicture>();
        // GM.Pause turns the zoo and selfie buttons on or off at each pause, so it needs them
        // apart from the screen.
        return screen.PartsFor<UIController>(hud => (hud.pauseMenu, hud.pauseZooButton, hud.pauseSelfieButton) = (screen, zoo, selfie));
    }

    /// <summary>
    /// GM.ShowAnew turns the label off and on for each number, and CountDown hides it at the end.
    /// </summary>
    [Template("HUD/PauseCountdown")]
    static GameObject Countdown() =>
        Kit.Text("PauseCountdown", "", Theme.Hero.At(240) with { LineWidth = 12, Drop = 12 }).At(Centre, 0, 380, 400, 280).And<Entrance>().Hidden()
            .Is(out Text seconds).PartsFor<UIController>(hud => hud.pauseCountdown = seconds);
}
