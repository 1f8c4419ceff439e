namespace Trovano;

/// <summary>A lasso: the loop, and the rope from the hand to it.</summary>
public static class LassoLook
{
    const float LoopRadius = 0.95f;

    /// <summary>
    /// The loop has the shape of a drop, with the knot at its point. The knot stays towards the camera, or the rope would be seen through
    /// the loop.
    /// </summary>
    static readonly Vector3 knotAt = new(0, -0.2f, -1.35f * LoopRadius);

    /// <summary>The loop turns to the side, above the throwing arm, where it hides neither the hat nor the steed's head.</summary>
    static readonly Vector3 swungOut = new(-0.75f, 0.3f, 0.5f);

    public const string Usual = "lasso1001";

    public static string[] All => Content.Names("People/Lassos");

    public static LassoStyle StyleOf(string name) => Content.Read<LassoStyle>("People/Lassos/" + name);

    /// <summary>
    /// Builds a lasso for a template. "jointHand" and "jointLoop" are the two ends of the rope; the class that throws it must place them.
    /// The loop turns while the animator's "isSpin" is set.
    /// </summary>
    public static GameObject Build(string name = Usual)
    {
        var style = StyleOf(name);
        var lasso = new GameObject("Lasso_poly");
        var hand = lasso.Add(new GameObject("jointHand"));
        var loop = lasso.Add(new GameObject("jointLoop"));
        var ring = loop.Add(Ring(name, style));
        var knot = ring.Add(new GameObject("knot") { LocalPosition = knotAt });
        if (style.Particles != "") ring.Add(new GameObject("pfx").And<Particles>(p => p.Style = ParticleStyle.Of(style.Particles)));
        lasso.Add<Engine.Rope>(r => (r.From, r.To, r.Slack, r.Colour, r.Radius) = (hand, knot, 0.1f, style.Rope, style.RopeRadius));
        lasso.Add<Animator>(a => a.Controller = Spinning(style));
        return lasso;
    }

    /// <summary>A picture of the loop alone, as it lies on the ground.</summary>
    public static Sprite Picture(string name) => Portraits.Of("lasso " + name, () => Ring(name, StyleOf(name)), fromAbove);

    static readonly PortraitView fromAbove = new(Yaw: 12, Pitch: 58, HeadOnly: false, Outline: 2.6f);

    /// <summary>No shadow falls on it, as on its rider. So no camera takes it for scenery and makes a hole in it to see him.</summary>
    static GameObject Ring(string name, LassoStyle style) => new GameObject("loop").And<MeshRenderer>(r => (r.Mesh, r.Skin, r.ReceivesShadow) =
        (ModelStore.Get(name, Content.Recipe("People/Lassos/" + name), () => Loop(name, style)).Mesh, style.Colours.ToSkin(name), false));

    /// <summary>Gives a lasso to a rider who is only shown. Its rope begins in the rider's hand.</summary>
    public static GameObject PutInHand(GameObject rider)
    {
        var hand = rider.All<RigSocket>(hidden: true).First(static socket => socket.Object.Name == "joint_Bottom").Object;
        var lasso = rider.Add(Build());
        lasso.Get<Engine.Rope>()!.From = hand;
        return lasso;
    }

    static Model Loop(string name, LassoStyle style)
    {
        const int twists = 36;
        var clay = new MeshBuilder { Softness = 0.8f };
        var rings = new Ring[twists + 1];
        for (int i = 0; i <= twists; i++)
            rings[i] = new(Along(style, i / (float)twists), style.Thickness, style.Thickness, Slot: (int)(i % 2 == 0 ? Pigment.Main : Pigment.Accent));
        clay.Loft(rings, 0, Vector3.UnitY, 0, 0);
        clay.Gem(knotAt, new(0.1f, 0.09f, 0.12f), (int)Pigment.Accent);
        // There is no charm at the knot, where the rope begins.
        for (int i = 0; i < style.Charms; i++)
        {
            float round = (i + 0.5f) / style.Charms;
            LassoCharms.Hang(clay, style, Along(style, round), yawDegrees: -360 * round);
        }
        return new(clay.Build(name));
    }

    /// <summary>A point of the loop. It goes up and down a little, like a real rope that turns.</summary>
    static Vector3 Along(LassoStyle style, float round)
    {
        float pointed = MathF.Pow(MathF.Abs(1 - 2 * round), 5), outwards = 1 + style.Depth * Wave.Cos(round * style.Points + 0.5f);
        var circle = new Vector3(Wave.Sin(round) * outwards, 0.07f * Wave.Sin(2 * round), -Wave.Cos(round) * outwards) * LoopRadius;
        return Vector3.Lerp(circle, knotAt, pointed);
    }

    static AnimatorController Spinning(LassoStyle style)
    {
        var controller = new AnimatorController();
        var layer = controller.Layer();
        layer.State("still", new("still", 1, true) { Pose = (animator, _, _) => Swing(animator, style, 0, 0) });
        layer.State("spinning",
            new("spinning", 1, true) { Pose = (animator, phase, share) => Swing(animator, style, phase, share) }, speed: style.TurnsASecond);
        layer.When("still", "spinning", "isSpin", true).When("spinning", "still", "isSpin", false);
        return controller;
    }

    /// <summary>The loop circles overhead and leans outwards.</summary>
    static void Swing(Animator animator, LassoStyle style, float phase, float share)
    {
        const float turnDegrees = 22, outwardDegrees = -30;
        if (animator.Object.Find("jointLoop/loop") is not { } loop) return;
        float aside = Wave.Sin(phase), ahead = Wave.Cos(phase);
        loop.LocalPosition = (swungOut + new Vector3(aside, 0, ahead) * style.Circle) * share;
        loop.LocalEuler = new Vector3(-style.LeanDegrees * (ahead + 0.6f), outwardDegrees + turnDegrees * aside, style.LeanDegrees * aside) * share;
    }
}
