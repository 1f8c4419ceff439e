/*
 * Assembles the rider as a tree of objects and hands its parts to the Player component. Build adds
 * body, animator, lasso ring, rope and shadow first, because Player's fields are filled from them;
 * the remaining helpers are called while those fields are set and hang their effects on the same
 * rider. Most parts that show up just at times start switched off, and Player turns them on when
 * their moment comes. Range and Line attach their result to nothing themselves, so the caller has
 * to add it to a parent.
 */
namespace Trovano;

/// <summary>Builds the rider with all that belongs to him: his body, his lasso, and the ring that shows how far it reaches.</summary>
static class RiderTemplate
{
    [Template("Scene/Player")]
    static GameObject Build()
    {
        var feel = RunFeel.Tuned;
        var rider = new GameObject("Player") { Layer = Layers.Player };
        var body = rider.Add(RiderLook.Build());
        var moves = rider.Add<Animator>(a => a.Controller = RiderMoves.Controller());
        var range = rider.Add(Range(feel.Lasso));
        var rope = rider.Add(Line());
        // Starts hidden; PlaceShadow shows it while the rider is aloft with ground below him.
        var shadow = rider.Add(new GameObject("blobShadow") { On = false }.And<Disc>(static d => (d.Size, d.Opacity) = (new(1.3f, 1.3f), 0.7f)));
        rider.Add(TargetMark.Build());
        rider.Add(AngerSteam.Build());
        // Reaches from 0.2 to 1.8 above the rider's origin. Animals are missing from the layers,
        // because the lasso's own collider in Range feels those.
        rider.Add<Collider>(c => (c.Centre, c.Size, c.IsTrigger, c.Feels) =
            (new(0, 1, 0), new(1, 1.6f, 1), true, Layers.Obstacle | Layers.SideObstacle | Layers.TrickZone));
        rider.Add<RiderThrill>();
        // Comes after the parts it refers to. The numbers for aim and shockwave are copied here,
        // so a later change to RunFeel.Tuned does not reach them, unlike SafeSeconds, which is
        // read at each landing. The hips serve as shadowTarget too, which keeps the shadow under a
        // body that lies stretched out.
        rider.Add<Player>(p =>
        {
            (p.anim, p.defaultController) = (moves, moves.Controller);
            (p.offset, p.model, p.hipsTransform, p.shadowTarget) =
                (body, body.Find("ctrl_main"), body.Find("ctrl_main/ctrl_hips"), body.Find("ctrl_main/ctrl_hips"));
            (p.landingRange, p.rope, p.blobShadow, p.aiAvoider) = (range.Get<LandingRange>(), rope.Get<Rope>(), shadow, rider.Add(Room()));
            (p.autoAimRadius, p.autoAimDistance, p.autoAimMaxAngle, p.autoAimCompensationAmount) =
                (feel.Aim.Radius, feel.Aim.Distance, feel.Aim.MaxDegrees, feel.Aim.Share);
            (p.shockwaveRadius, p.maxShockwaveForce, p.minShockwaveForce) = (feel.Shockwave.Radius, feel.Shockwave.NearForce, feel.Shockwave.FarForce);
            (p.effectStartLanding, p.effectShockwave) = (EffectTemplates.Of("ShockwaveLarge"), EffectTemplates.Of("Shockwave"));
            (p.burnPFXStage1, p.burnPFXStage2, p.burnPFXStage3, p.burnPFXExtinguish) =
                (Flames(rider, 12, 0.8f), Flames(rider, 16, 1), Flames(rider, 20, 1.25f), Steam(rider));
            (p.boostPfx, p.bubblePFX) = ([Glitter(rider)], Breath(rider));
            (p.igniteEffectPrefab, p.extinguishEffectPrefab, p.reviveEffectPrefab) =
                (EffectTemplates.Of("Ignite"), EffectTemplates.Of("Extinguish"), EffectTemplates.Of("Upgrade"));
            (p.effectMountedCrash, p.effectJumpCrash) = (EffectTemplates.Of("MountedCrash"), EffectTemplates.Of("Landing"));
            (p.effectAnimalSmashStart, p.effectAnimalSmashPoof) = (EffectTemplates.Of("AnimalSmashed"), EffectTemplates.Of("Bounce"));
        });
        return rider;
    }

    /// <summary>Keeps the herd away from the steed while the rider waits for his start. It is 10 metres high, because some steeds are tall.</summary>
    static GameObject Room() => new GameObject("room") { Layer = Layers.RaycastObstacle, On = false }
        .And<Collider>(static c => (c.Centre, c.Size, c.IsTrigger) = (new(0, -3, 0), new(3, 10, 5), true));

    /// <summary>The flames of one stage of burning. Those of the stages before go on below them.</summary>
    static Particles Flames(GameObject rider, float rate, float size)
    {
        // Parent of both the tongues and the particles, so switching this one object shows or
        // hides the whole stage.
        var flames = rider.Add(new GameObject("flames") { LocalPosition = new(0, 0.3f, -0.1f), On = false });
        var tongues = flames.Add(ShipParts.Shadowless(Scenery.Build(ShipParts.Place, "fire", "riderFlames")));
        tongues.Add<AutoMover>(m =>
        {
            // Larger flames swing more slowly: a round takes 0.4 seconds at size 0.8 and 0.625 at
            // size 1.25. The two scales below trade width for height, so a tongue gets thinner as
            // it stretches.
            m.Swing(new(0, 14, 5), roundSeconds: 0.5f * size);
            (m.fromScale, m.toScale) = (new Vector3(1.05f, 0.85f, 1.05f) * size, new Vector3(0.95f, 1.15f, 0.95f) * size);
        });
        return flames.Add<Particles>(p => (p.Style, p.Rate) = (ParticleStyle.Of("Burning"), rate));
    }

    /// <summary>
    /// StartBoost switches the object on and restarts the stream; StopBoost hides it again.
    /// </summary>
    static Particles Glitter(GameObject rider) =>
        rider.Add(new GameObject("boost") { On = false }).Add<Particles>(static p => p.Style = ParticleStyle.Of("Boost"));

    /// <summary>
    /// This object is not hidden like the other effects, so PlaysWhenShown has to be false, or
    /// bubbles would rise without StartAirBubbles having asked for them.
    /// </summary>
    static Particles Breath(GameObject rider) => rider.Add(new GameObject("bubbles") { LocalPosition = new(0, 1.2f, 0.4f) })
        .Add<Particles>(static p => (p.Style, p.PlaysWhenShown) = (ParticleStyle.Of("Bubbles"), false));

    static Particles Steam(GameObject rider) =>
        rider.Add(new GameObject("steam") { LocalPosition = new(0, 0.8f, 0), On = false }).Add<Particles>(static p => p.Style = ParticleStyle.Of("Poof"));

    /// <summary>The lasso's reach. It is a tall cylinder, so that only the distance on the ground counts, however high the rider flies.</summary>
    internal static GameObject Range(LassoFeel feel, Colour? calm = null)
    {
        // Shifted along the track by Ahead, so the lasso reaches Reach + Ahead to the front but
        // Reach - Ahead to the back. It starts off, since a rider in the saddle has nothing to
        // catch; FlyOn switches it on again after a missed landing.
        var range = new GameObject("LandingRange") { On = false, LocalPosition = new(0, 0, feel.Ahead) };
        // The radius gives the width, so Size carries just the height.
        range.Add<Collider>(c => (c.Shape, c.Radius, c.Size, c.IsTrigger, c.Feels) = (Shape.Capsule, feel.Reach, new(0, feel.Height, 0), true, Layers.Animal));
        range.Add<LandingRange>();
        var place = range.Add(new GameObject("Player_LassoPos"));
        place.Add<Lasso>();
        // Drawn with the same Reach as the collider above. Change both together, or the ring would
        // promise animals that the lasso does not feel.
        place.Add(LassoRing.Build(feel.Reach, calm));
        return range;
    }

    /// <summary>
    /// The name chooses look and sound together, so both must be asked for with the same one.
    /// </summary>
    internal static GameObject Line(string name = LassoLook.Usual)
    {
        var rope = new GameObject("Rope");
        var lasso = rope.Add(LassoLook.Build(name));
        // The joints are looked up by name in the built lasso, so each look has to contain
        // jointHand and jointLoop, with the Animator on its topmost object.
        rope.Add<Rope>(r => (r.meshObject, r.jointHand, r.jointLoop, r.lassoaAnimator, r.sound) =
            (lasso, lasso.Find("jointHand"), lasso.Find("jointLoop"), lasso.Get<Animator>(), LassoLook.StyleOf(name).Sound));
        return rope;
    }
}
