/*
 * Builds the wipe hidden, with clouds and a hint card on it, and hands its graphic and hint text
 * to UIController, where WipeCard reads them.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The coloured wipe that covers everything while the game changes places.</summary>
static class WipeScreen
{
    /// <summary>
    /// WipeCard needs the CanvasGroup on its own object. The hint starts empty, which WipeCard
    /// treats as no cover.
    /// </summary>
    [Template("HUD/Wipe")]
    static GameObject Build() => Kit.Panel("Wipe", Look.Plain, radius: 0).Everywhere().And<Curtain>().Hidden().Is(out Graphic wipe).With(
        Kit.Box("Clouds").Fill().And<PassingClouds>(),
        Kit.Panel("Card", Look.PlainCloth).At(Centre, 0, 0, 620, 270).And<CanvasGroup>().And<WipeCard>().With(
            Kit.Icon("Lasso", "lasso", 150).At(Top, 0, 84),
            Kit.Text("Hint", "", Theme.Head.At(32), wraps: true).BestFit().Fill(40, 62, 40, 28).Is(out Text hint)))
        .PartsFor<UIController>(hud => (hud.screenWipe, hud.hintText) = (wipe, hint));
}
