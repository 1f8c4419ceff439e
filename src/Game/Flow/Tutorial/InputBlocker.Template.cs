/*
 * Builds the mask and the layer for lifted controls, and hands the mask's parts to the
 * InputBlocker component. Blocking and darkening are separate: four clear bands catch touches,
 * while the ring's frames and Spotlight only draw around the opening. The component later moves
 * the bands' anchors and the ring to fit the target.
 */
using static Engine.Anchor;

namespace Trovano;

public sealed partial class InputBlocker
{
    const float FingerSize = 130, FingerGap = 30;

    static readonly Colour Darkness = Colour.Hex("2a1a6c").WithAlpha(0.55f);

    [Template("HUD/InputBlocker")]
    static GameObject Build()
    {
        var (left, right) = (Band("Left"), Band("Right"));
        var (top, bottom) = (Band("Top"), Band("Bottom"));
        // Each frame is anchored to one edge of the ring and grows outwards from it, so moving or
        // resizing the ring carries the darkness along. The 300 by 300 size lasts only until
        // Surround sets another.
        var ring = Kit.Box("AnimalRing").At(Centre, 0, 0, 300, 300).And<KeyPlace>().Hidden().With(
            Frame("left", new(0, 0.5f), new(0, 0.5f), new(1, 0.5f), new(3000, 6000)),
            Frame("right", new(1, 0.5f), new(1, 0.5f), new(0, 0.5f), new(3000, 6000)),
            Frame("top", new(0, 1), new(1, 1), new(0.5f, 0), new(0, 6000)),
            Frame("bot", new(0, 0), new(1, 0), new(0.5f, 1), new(0, 6000)),
            Kit.Box("Light").Fill().And<Spotlight>(static s => s.Colour = Darkness));
        var plate = Kit.Panel("Plate", Look.Plain, radius: 30).Tinted(Theme.Cream).At(Centre).Hidden();
        // Turned so that it points down.
        var hand = Kit.Icon("Hand", "hand", FingerSize).At(Centre, PressingHand.Fingertip.X * FingerSize, PressingHand.Fingertip.Y * FingerSize + FingerGap);
        hand.LocalEuler = new(0, 0, 180);
        var finger = Kit.Box("Finger").At(Centre, 0, 0, 0, 0).Hidden().With(hand);
        return Kit.Box("InputBlocker").Fill().Hidden().With(left, right, top, bottom, ring, plate, finger).And<InputBlocker>(m =>
        {
            (m.leftBlocker, m.rightBlocker, m.topBlocker, m.botBlocker) = (left.Rect, right.Rect, top.Rect, bottom.Rect);
            (m.animalRing, m.tutorialFinger, m.plate) = (ring.Rect, finger.Rect, plate.Rect);
        });
    }

    /// <summary>Lies above the mask: a control that is moved here can be touched.</summary>
    [Template("HUD/AlwaysPressable")]
    static GameObject BuildLayer() => Kit.Box("AlwaysPressable").Fill();

    static GameObject Band(string name) => Kit.Panel(name, Look.Plain).Tinted(Colour.Clear).Fill();

    /// <summary>
    /// Takes no touches, or it would block input itself.
    /// </summary>
    static GameObject Frame(string name, Vector2 from, Vector2 to, Vector2 pivot, Vector2 size) =>
        Kit.Panel(name, Look.Plain).Tinted(Darkness).Set<Panel>(static p => p.TakesTouches = false).Set<UIRect>(r =>
            (r.AnchorMin, r.AnchorMax, r.Pivot, r.AnchoredPosition, r.SizeDelta) = (from, to, pivot, Vector2.Zero, size));

    public override void OnCreate()
    {
        canvasRect = Object.Rect;
        // The layer is looked up by name under the same parent, so it must already be there when
        // this component is created.
        alwaysPressable = Object.Parent?.Find("AlwaysPressable")?.Rect;
    }
}
