using static Engine.Anchor;

namespace Trovano;

/// <summary>A moving picture of the player's own rider on the last steed of the ride, in front of a round piece of sky.</summary>
static class LapOfHonour
{
    const float MetresPerSecond = 9, RiderHeight = 2.7f, FlyingHeight = 1.2f, Bobbing = 1.7f;

    /// <summary>How many times larger the picture is than the disc, so that hat and tail can reach beyond it.</summary>
    const float Overhang = 1.4f;

    /// <summary>The room for rider and steed, as shares of the picture's size.</summary>
    const float Width = 0.9f, Height = 0.75f;

    static readonly Vector3 towardsThePlayer = new(0, 226, 0);

    public static GameObject Build(string name, float size)
    {
        var land = Kit.Box("Land").Fill(6, 6, 6, 6).And<ClipBox>(c => c.Radius = size / 2).With(
            Kit.Panel("Sky", Look.Picture).Fill(),
            Kit.Panel("Hill", Look.Chosen, Hue.Green, size).At(Bottom, 0, -size * 1.72f, size * 2, size * 2));
        var pair = Film.Of("Pair", size * Overhang, Pair, static f => (f.Metres, f.TurnedDegrees, f.Pixels) = (Film.Height, 0, 480));
        return Kit.Panel(name, Look.Plain, radius: size / 2).Sized(size, size).With(land, pair.At(Centre));
    }

    static GameObject Pair() => new GameObject("pair").With(Player.Existing?.steed.Live?.animalVariantMeta is { } animal ? Mounted(animal) : Alone());

    /// <summary>Shows only the rider, if he fell while he was in the air.</summary>
    static GameObject Alone()
    {
        var rider = Rider(RiderMoves.Controller());
        rider.Get<Animator>()!.SetTrigger("isRewardJump");
        return Fitted(rider, new(default, new(0, RiderHeight * 1.3f, 0)), new(0, 195, 0));
    }

    static GameObject Mounted(AnimalVariantMetaBase animal)
    {
        // Animals of a group run like the species whose body they have.
        string species = AnimalTemplates.SpeciesOf(animal.id) ?? animal.genusName.Name;
        var steed = AnimalLook.Build(species, animal.id);
        var gallop = steed.Get<Animator>()!;
        gallop.Controller = AnimalMoves.InTheRun(species);
        gallop.SetFloat("runAnimScale", AnimalMoves.CyclesPerMetre(species) * MetresPerSecond);
        gallop.SetTrigger("isLandedOn");
        var seat = steed.Find("playerJoint")!.Add(Rider(RiderMoves.On(species))).Get<Animator>()!;
        seat.SetBool("isRunning", true);
        // The lasso hand swings without a lasso, so it seems to wave.
        seat.SetBool("isReadyToJump", true);
        var shape = AnimalLook.Shape(species);
        var bounds = steed.Get<MeshRenderer>()!.Mesh!.Bounds.With(shape.Seat + new Vector3(0, RiderHeight, 0));
        if (shape.Gait == Gait.Fly) bounds = bounds.With(new Vector3(0, -FlyingHeight, 0)).With(new Vector3(0, bounds.Max.Y + Bobbing, 0));
        // What lives in the ocean swims high above the ground, also here.
        bounds = bounds.With(new Vector3(0, bounds.Max.Y + shape.Hover, 0));
        return Fitted(steed, bounds, towardsThePlayer);
    }

    static GameObject Rider(AnimatorController moves)
    {
        var own = PlayerCustomizer.Instance;
        return OwnRider.Build(HatManager.Instance.hatList.ElementAtOrDefault(own.randomHatIsActive ? own.currentRandomHatID : own.hatIndex), moves);
    }

    /// <summary>Scales a model so that small and large animals fill the same room.</summary>
    static GameObject Fitted(GameObject model, Bounds bounds, Vector3 turn)
    {
        model.LocalEuler = turn;
        var seen = bounds.Through(Matrix4x4.CreateFromQuaternion(model.LocalRotation));
        float size = MathF.Min(Width / seen.Size.X, Height / seen.Size.Y);
        (model.LocalScale, model.LocalPosition) = (new(size), new(-seen.Centre.X * size, -seen.Min.Y * size, 0));
        return model;
    }
}
