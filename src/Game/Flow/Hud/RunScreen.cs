using static Engine.Anchor;

namespace Trovano;

/// <summary>What a rider sees at the edges: how far it went, the purse whenever coins come in, and the way to pause.</summary>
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

    /// <summary>Before a ride begins the back key alone leads home: the button is there, but has no face.</summary>
    [Template("HUD/MissionScreenStart")]
    static GameObject BuildWayHome() => Kit.Box("MissionScreenStart").Fill().With(Kit.Box("EverythingBelow").Fill().With(Kit.Box("ZooButton").Fill().Is(out GameObject home)))
        .PartsFor<UIControllerManager>(back => back.goZooButoon = home);
}
