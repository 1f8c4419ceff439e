using static Engine.Anchor;

namespace Trovano;

/// <summary>What the player sees during a ride: the metres, his purse when coins come in, and the pause button.</summary>
static class RunScreen
{
    [Template("HUD/Run")]
    static GameObject Build() => Kit.Box("Run").Fill().ShownIn(HudStates.GameStart).With(
        Kit.Text("Distance", "0", Theme.Hero.At(76)).At(Top, 0, -22, 300, 84).And<CanvasGroup>().And<ClearsTheSign>().Is(out Text metres),
        Kit.Box("Purse").At(TopLeft, 32, -34, 170, 96).Outermost().And<Entrance>().Hidden().Is(out GameObject purse).With(
            Resources.Build("HUD/CoinCounter")?.At(TopLeft),
            Kit.Box("coinDisplay").At(BottomLeft, 0, 0, 130, 40).Is(out GameObject brought)),
        Kit.RoundButton("Pause", Hue.Blue, "pause", 84).At(TopRight, -18, -18).Outermost().Is(out GameObject pause))
        .And<ShownWhile>(s => (s.Part, s.Rule) = (pause, static () => GM.Existing?.MayPause == true))
        .PartsFor<GM>(game => game.distance = metres)
        .PartsFor<UIController>(hud => (hud.inGameMoney, hud.pauseButton) = (purse, pause))
        .PartsFor<UIControllerManager>(back => back.runCoinPlace = brought);

    /// <summary>The way back to the zoo before a ride has begun. This button has no face: only the back key presses it.</summary>
    [Template("HUD/MissionScreenStart")]
    static GameObject BuildWayHome() =>
        Kit.Box("MissionScreenStart").Fill().With(Kit.Box("EverythingBelow").Fill().With(Kit.Box("ZooButton").Fill().Is(out GameObject home)))
            .PartsFor<UIControllerManager>(back => back.goZooButoon = home);
}
