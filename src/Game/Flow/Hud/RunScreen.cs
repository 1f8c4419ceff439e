using static Engine.Anchor;

namespace Trovano;

/// <summary>What a rider sees at the edges: how far it went, and the way to pause.</summary>
static class RunScreen
{
    [Template("HUD/Run")]
    static GameObject Build()
    {
        var distance = Kit.Text("Distance", "0", Theme.Hero.At(76)).At(Top, 0, -22, 300, 84);
        return Kit.Box("Run").Fill().And<HudScreen>(static s => s.ShownIn = ["UI_gameStart"]).With(
            distance,
            Kit.RoundButton("Pause", Hue.Blue, "pause", 84).At(TopRight, -18, -18));
    }
}
