/*
 * Builds the sign as a world-space canvas with a hidden value row and an arrow, and animates both
 * through the one controller held in moves. Build only assembles the parts. After that, canAfford,
 * cannotAfford, addMoney and addZeroMoney pick a state, whose pose goes through Show to turn the
 * sign and switch its parts.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The sign over a pen. It turns to the camera.</summary>
static class EnclosureSign
{
    const float Height = 9, MetresPerUnit = 0.06f, PopSeconds = 1.4f, BobSeconds = 1.2f, BobHeight = 8, RiseHeight = 70;

    static readonly PerGame<AnimatorController> moves = new(Moves);

    public static GameObject Build(Vector3 middle, string icon = "coin")
    {
        var sign = Kit.Box("sign").Sized(160, 140).And<Canvas>(static c => c.Space = CanvasSpace.World).With(
            Kit.Row("value", 4).At(Centre, 0, 0, 150, 60).Hidden().With(
                Kit.Icon(icon, icon, 52).Sized(52, 52),
                Kit.Text("text", "", Theme.Number.At(46)).Sized(86, 56).BestFit()),
            Kit.Icon("arrow", "upgrade", 62).At(Centre, 0, 0));
        sign.Layer = Layers.Default;
        sign.LocalScale = new(MetresPerUnit);
        sign.LocalPosition = middle + new Vector3(0, Height, 0);
        return sign.And<Animator>(static a => a.Controller = moves.Value);
    }

    static AnimatorController Moves()
    {
        var controller = new AnimatorController();
        var layer = controller.Layer();
        layer.State("cannotAfford", new("cannotAfford", 1, true) { Pose = static (a, _, _) => Show(a, value: false, arrow: false) });
        layer.State("canAfford", new("canAfford", BobSeconds, true)
        {
            Pose = static (a, seconds, _) =>
            {
                // A selected pen needs no arrow: its price is in the inspector, and the player wants to see the animals.
                Show(a, value: false, arrow: !(ZooAirshipManager.Instance.GetAirship()?.selectedEnclosure.Alive ?? false));
                // Starts at 0, peaks at 8 units (0.48 metres) after 0.6 seconds and is back at 0
                // after 1.2, so the loop has no jump.
                a.Object.Find("arrow")!.Rect.AnchoredPosition = new(0, BobHeight * MathF.Abs(MathF.Sin(seconds / BobSeconds * MathF.PI)));
            },
        });
        // Both pops end in cannotAfford, which hides both parts, so the arrow stays away until
        // canAfford is set again.
        foreach (string pop in (string[])["addMoney", "addZeroMoney"])
        {
            layer.State(pop, new(pop, PopSeconds) { Pose = static (a, seconds, _) => Rise(a, seconds / PopSeconds) });
            layer.On(pop, pop, 0).After(pop, "cannotAfford", 0);
        }
        layer.On("canAfford", "canAfford", 0).On("cannotAfford", "cannotAfford", 0);
        return controller;
    }

    /// <summary>
    /// Sets both parts on every call, so nothing stays visible from the state before.
    /// </summary>
    static void Show(Animator a, bool value, bool arrow)
    {
        a.Object.LocalRotation = Angles.Looking(ZooView.Way);
        a.Object.Find("value")!.On = value;
        a.Object.Find("arrow")!.On = arrow;
    }

    /// <summary>
    /// The value grows during the first quarter and shrinks during the last fifth: at part 0.9 its
    /// scale is 0.5.
    /// </summary>
    static void Rise(Animator a, float part)
    {
        Show(a, value: true, arrow: false);
        var value = a.Object.Find("value")!;
        value.Rect.AnchoredPosition = new(0, RiseHeight * Ease.CubeOut(part));
        value.LocalScale = new(Ease.BackOut(Math.Clamp(part * 4, 0, 1)) * Math.Clamp((1 - part) * 5, 0, 1));
    }
}
