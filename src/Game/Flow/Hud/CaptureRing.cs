/*
 * Builds the indicator that stands in the world near the rider, and the animator that opens and
 * closes it. Build puts concentric rings around a heart and hands the heart, the text and the two
 * fillable rings to RadialIndicator. During a run UIController moves the indicator and sets the
 * animator's bool from showCaptureRing, which switches between the two states in Moves.
 */
using static Engine.Anchor;

namespace Trovano;

static class CaptureRing
{
    /// <summary>The size of one unit of the ring in metres.</summary>
    const float Unit = 0.076f;

    [Template("Ostrix/Prefabs/UI/RadialIndicator")]
    static GameObject Build()
    {
        // Sizes are in ring units: 15 units at 0.076 make this one 1.14 metres wide.
        var ground = Ring("Ground", 15, 4, Theme.Ink, 1);
        var groove = Ring("Groove", 13.6f, 2.6f, Theme.QuietInk, 1);
        // White and Colour start with nothing filled, so only the groove shows at first.
        var white = Ring("White", 13.6f, 2.6f, Colour.White, 0);
        var colour = Ring("Colour", 13.6f, 2.6f, Colour.White, 0).Set<RingFill>(static r => r.PaleStart = 0.45f);
        var middle = Ring("Middle", 7.4f, 3.7f, Theme.Cream, 1);
        var heart = Kit.Icon("Heart", "heart", 8).At(Centre).And<HeartBeat>(h => h.Ring = white.Get<RingFill>()!);
        var length = Kit.Text("Length", "", Theme.Title.At(50), Left).At(Centre, 0, 0, 200, 60).Hidden();
        var ring = Kit.Box("Ring").At(Centre, 0, 0, 18, 18).With(ground, groove, white, colour, middle, heart);
        var indicator = Kit.Box("RadialIndicator").Sized(40, 40);
        // In the world, and not on the glass.
        (indicator.LocalScale, indicator.Layer) = (new(Unit), Layers.Mark);
        return indicator.And<Canvas>(static c => (c.Space, c.InFront) = (CanvasSpace.World, true)).With(ring, length)
            .And<Animator>(static a => (a.Controller, a.RealTime) = (Moves(), true))
            .And<RadialIndicator>(r =>
            {
                (r.icon, r.jumpDistText) = (heart.Get<Image>(), length.Get<Text>());
                (r.radiusWhite, r.radiusColor) = (white.Get<RingFill>(), colour.Get<RingFill>());
            });
    }

    static GameObject Ring(string name, float size, float width, Colour colour, float part) =>
        Kit.Box(name).At(Centre, 0, 0, size, size).And<RingFill>(r => (r.Width, r.Colour, r.Part) = (width, colour, part));

    /// <summary>The ring springs open when an animal can be caught.</summary>
    static AnimatorController Moves()
    {
        var controller = new AnimatorController();
        controller.Parameters["reset"] = controller.Parameters["resetWarning"] = 0;
        var layer = controller.Layer();
        // The share runs the size backwards here: 0.25 gives 0.75, and 1 gives 0. In "capturing"
        // it is the size itself.
        layer.State("hidden", new("hidden", 1, true) { Pose = static (animator, _, share) => Size(animator, 1 - share) });
        layer.State("capturing", new("capturing", 1, true) { Pose = static (animator, _, share) => Size(animator, share) });
        layer.When("hidden", "capturing", UIController.animBoolRadialCapturing, true, 0.2f);
        layer.When("capturing", "hidden", UIController.animBoolRadialCapturing, false, 0.12f);
        return controller;

        // Child 0 is the ring because Build adds it before the length text. Swapping them would
        // scale the text instead.
        static void Size(Animator animator, float size) => animator.Object.Child(0).LocalScale = new(size);
    }
}
