namespace Trovano;

/// <summary>The rider with everything that belongs to him: his body, his lasso, and the ring that tells how far it reaches.</summary>
static class RiderTemplate
{
    /// <summary>Half the width of the reach of a lasso of size 1.</summary>
    const float Reach = 6;

    [Template("Scene/Player")]
    static GameObject Build()
    {
        var rider = new GameObject("Player") { Layer = Layers.Player };
        var body = rider.Add(RiderLook.Build());
        var moves = rider.Add<Animator>(a => a.Controller = RiderMoves.Controller());
        var range = rider.Add(Range());
        var rope = rider.Add(Line());
        rider.Add<Collider>(c => (c.Centre, c.Size, c.IsTrigger) = (new(0, 1, 0), new(1, 1.6f, 1), true));
        rider.Add<Player>(p =>
        {
            (p.anim, p.defaultController) = (moves, moves.Controller);
            (p.offset, p.model, p.hipsTransform) = (body, body.Find("ctrl_main"), body.Find("ctrl_main/ctrl_hips"));
            (p.landingRange, p.rope) = (range.Get<LandingRange>(), rope.Get<Rope>());
        });
        return rider;
    }

    static GameObject Range()
    {
        var range = new GameObject("LandingRange") { On = false };
        range.Add<Collider>(c => (c.Size, c.IsTrigger) = (new(2 * Reach, 40, 2 * Reach), true));
        range.Add<LandingRange>();
        var place = range.Add(new GameObject("Player_LassoPos"));
        place.Add<Lasso>();
        place.Add(new GameObject("lassoRing"));
        return range;
    }

    static GameObject Line()
    {
        var rope = new GameObject("Rope");
        var lasso = rope.Add(LassoLook.Build());
        rope.Add<Rope>(r => (r.meshObject, r.jointHand, r.jointLoop, r.lassoaAnimator) =
            (lasso, lasso.Find("jointHand"), lasso.Find("jointLoop"), lasso.Get<Animator>()));
        return rope;
    }
}
