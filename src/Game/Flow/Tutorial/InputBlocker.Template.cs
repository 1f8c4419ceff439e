using static Engine.Anchor;

namespace Trovano;

public sealed partial class InputBlocker
{
    [Template("HUD/InputBlocker")]
    static GameObject Build()
    {
        var (left, right) = (Band("Left"), Band("Right"));
        var (top, bottom) = (Band("Top"), Band("Bottom"));
        var ring = Kit.Box("AnimalRing").At(Centre, 0, 0, 300, 300).Hidden().With(
            Frame("left", new(0, 0.5f), new(0, 0.5f), new(1, 0.5f), new(3000, 6000)),
            Frame("right", new(1, 0.5f), new(1, 0.5f), new(0, 0.5f), new(3000, 6000)),
            Frame("top", new(0, 1), new(1, 1), new(0.5f, 0), new(0, 6000)),
            Frame("bot", new(0, 0), new(1, 0), new(0.5f, 1), new(0, 6000)),
            Kit.Box("Glow").Fill(-30, -30, -30, -30).And<RingBar>(static r => r.Width = 18).And<Breathing>());
        var finger = Kit.Icon("Finger", "hand", 170).At(Centre).Set<UIRect>(static r => r.Pivot = new(0.3f, 0.95f)).Hidden();
        return Kit.Box("InputBlocker").Fill().Hidden().With(left, right, top, bottom, ring, finger).And<InputBlocker>(m =>
        {
            (m.leftBlocker, m.rightBlocker, m.topBlocker, m.botBlocker) = (left.Rect, right.Rect, top.Rect, bottom.Rect);
            (m.animalRing, m.tutorialFinger) = (ring.Rect, finger.Rect);
        });
    }

    /// <summary>Above the bands: what is lifted here can be touched.</summary>
    [Template("HUD/AlwaysPressable")]
    static GameObject BuildLayer() => Kit.Box("AlwaysPressable").Fill();

    static GameObject Band(string name) => Kit.TouchArea(name).Fill();

    static GameObject Frame(string name, Vector2 from, Vector2 to, Vector2 pivot, Vector2 size) => Kit.Panel(name, Look.Plain).Tinted(Theme.Ink.WithAlpha(0.62f)).Set<Panel>(static p => p.TakesTouches = false).Set<UIRect>(r =>
        (r.AnchorMin, r.AnchorMax, r.Pivot, r.AnchoredPosition, r.SizeDelta) = (from, to, pivot, Vector2.Zero, size));

    public override void OnCreate()
    {
        canvasRect = Object.Parent?.Rect;
        alwaysPressable = Object.Parent?.Find("AlwaysPressable")?.Rect;
    }
}
