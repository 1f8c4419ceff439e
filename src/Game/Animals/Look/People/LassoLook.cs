namespace Trovano;

/// <summary>A lasso: the loop, and the rope from the hand to it.</summary>
public static class LassoLook
{
    const float LoopRadius = 0.95f;

    /// <summary>The loop is a drop with the knot at its point. That stays towards the camera, or the rope would be seen through the loop.</summary>
    static readonly Vector3 knotAt = new(0, -0.2f, -1.35f * LoopRadius);

    /// <summary>Out over the throwing arm, where it hides neither the hat nor the steed's head.</summary>
    static readonly Vector3 swungOut = new(-0.75f, 0.3f, 0.5f);

    /// <summary>
    /// Asleep: "jointHand" and "jointLoop" are the two ends of the rope, to be placed by whoever throws it. The loop turns
    /// while the animator's "isSpin" is set.
    /// </summary>
    public static GameObject Build(Skin? skin = null, Colour? rope = null)
    {
        var lasso = new GameObject("Lasso_poly");
        var hand = lasso.Add(new GameObject("jointHand"));
        var loop = lasso.Add(new GameObject("jointLoop"));
        var ring = loop.Add(new GameObject("loop"));
        ring.Add<MeshRenderer>(r => (r.Mesh, r.Skin) = (ModelStore.Get("lasso", "", Loop).Mesh, skin ?? Skin.Of("rope", "#c08c50", "#ac7844")));
        var knot = ring.Add(new GameObject("knot") { LocalPosition = knotAt });
        lasso.Add<Engine.Rope>(r =>
        {
            (r.From, r.To, r.Slack) = (hand, knot, 0.1f);
            // A little darker than any sand, to be seen in the few frames of a throw.
            (r.Colour, r.Radius) = (rope ?? Colour.Hex("#c08c50"), 0.048f);
        });
        lasso.Add<Animator>(a => a.Controller = Spinning());
        return lasso;
    }

    /// <summary>For a rider who is only shown: a lasso below it whose rope ends in its hand.</summary>
    public static GameObject PutInHand(GameObject rider)
    {
        var hand = rider.All<RigSocket>(hidden: true).First(static socket => socket.Object.Name == "joint_Bottom").Object;
        var lasso = rider.Add(Build());
        lasso.Get<Engine.Rope>()!.From = hand;
        return lasso;
    }

    static Model Loop()
    {
        const int twists = 36;
        const float thickness = 0.045f;
        var clay = new MeshBuilder { Softness = 0.8f };
        var rings = new Ring[twists + 1];
        for (int i = 0; i <= twists; i++)
        {
            float round = i / (float)twists, pointed = MathF.Pow(MathF.Abs(1 - 2 * round), 5);
            // A rope that turns never lies flat.
            var circle = new Vector3(Wave.Sin(round), 0.07f * Wave.Sin(2 * round), -Wave.Cos(round)) * LoopRadius;
            rings[i] = new(Vector3.Lerp(circle, knotAt, pointed), thickness, thickness, Slot: i % 2);
        }
        clay.Loft(rings, 0, Vector3.UnitY, 0, 0);
        clay.Gem(knotAt, new(0.1f, 0.09f, 0.12f), 1);
        return new(clay.Build("lasso"));
    }

    static AnimatorController Spinning()
    {
        var controller = new AnimatorController();
        var layer = controller.Layer();
        layer.State("still", new("still", 1, true) { Pose = static (animator, _, _) => Swing(animator, 0, 0) });
        layer.State("spinning", new("spinning", 1, true) { Pose = static (animator, phase, share) => Swing(animator, phase, share) }, speed: 1.6f);
        layer.When("still", "spinning", "isSpin", true).When("spinning", "still", "isSpin", false);
        return controller;
    }

    /// <summary>The loop circles, and leans outwards as it goes.</summary>
    static void Swing(Animator animator, float phase, float share)
    {
        const float circle = 0.3f, leanDegrees = 11, turnDegrees = 22, outwardDegrees = -30;
        if (animator.Object.Find("jointLoop/loop") is not { } loop) return;
        float aside = Wave.Sin(phase), ahead = Wave.Cos(phase);
        loop.LocalPosition = (swungOut + new Vector3(aside, 0, ahead) * circle) * share;
        loop.LocalEuler = new Vector3(-leanDegrees * (ahead + 0.6f), outwardDegrees + turnDegrees * aside, leanDegrees * aside) * share;
    }
}
