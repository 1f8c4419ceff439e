namespace Trovano;

/// <summary>A lasso: the loop, and the rope from the hand to it.</summary>
public static class LassoLook
{
    const float LoopRadius = 1.05f;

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
        ring.Add<MeshRenderer>(r => (r.Mesh, r.Skin) = (ModelStore.Get("lasso", "", Loop).Mesh, skin ?? Skin.Of("rope", "#b9783a", "#8a5428")));
        var knot = ring.Add(new GameObject("knot") { LocalPosition = new(LoopRadius, 0, 0) });
        lasso.Add<Engine.Rope>(r =>
        {
            (r.From, r.To, r.Slack) = (hand, knot, 0.15f);
            // Darker than any sand, and thick enough to be seen in the few frames of a throw.
            (r.Colour, r.Radius) = (rope ?? Colour.Hex("#b9783a"), 0.075f);
        });
        lasso.Add<Animator>(a => a.Controller = Spinning());
        return lasso;
    }

    static Model Loop()
    {
        const int corners = 20;
        var clay = new MeshBuilder();
        var path = new Vector3[corners + 2];
        var radii = new float[path.Length];
        for (int i = 0; i < path.Length; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / corners);
            // A rope that turns never lies flat.
            path[i] = new(cosine * LoopRadius, 0.09f * MathF.Sin(i * MathF.Tau / corners * 2), sine * LoopRadius);
            radii[i] = 0.06f;
        }
        clay.Tube(path, radii, 0, Vector3.UnitY, 0, 0, 0.55f);
        clay.Gem(path[0], new(0.1f, 0.1f, 0.13f), 1);
        return new(clay.Build("lasso"));
    }

    static AnimatorController Spinning()
    {
        var controller = new AnimatorController();
        var layer = controller.Layer();
        layer.State("still", new("still", 1, true));
        layer.State("spinning", new("spinning", 1, true)
        {
            Pose = static (animator, phase, share) =>
            {
                if (animator.Object.Find("jointLoop/loop") is { } loop)
                    loop.LocalEuler = new(9 * Wave.Sin(phase) * share, 360 * phase, 9 * Wave.Cos(phase) * share);
            },
        }, speed: 1.6f);
        layer.When("still", "spinning", "isSpin", true).When("spinning", "still", "isSpin", false);
        return controller;
    }
}
