using static Engine.Anchor;

namespace Trovano;

/// <summary>A moving picture of the player's own rider on the last steed of the ride, in front of a round piece of sky.</summary>
public sealed class LapOfHonour : Component
{
    const float MetresPerSecond = 9, RiderHeight = 2.7f, FlyingHeight = 1.2f, Bobbing = 1.7f;

    /// <summary>How many times larger the picture is than the disc, so that hat and tail can reach beyond it.</summary>
    const float Overhang = 1.4f;

    /// <summary>Shares of the picture's size: the room for rider and steed, and how high above the lower edge they run.</summary>
    const float Width = 0.9f, Height = 0.75f, GroundAt = 0.19f;

    const int Pixels = 480;

    /// <summary>Far below the world, where no other camera sees them.</summary>
    static readonly Vector3 stagePlace = new(0, -3000, 0);

    static readonly Vector3 towardsThePlayer = new(0, 226, 0);

    GameObject? stage;
    Texture? picture;

    public static GameObject Build(string name, float size)
    {
        var land = Kit.Box("Land").Fill(6, 6, 6, 6).And<ClipBox>(c => c.Radius = size / 2).With(
            Kit.Panel("Sky", Look.Picture).Fill(),
            Kit.Panel("Hill", Look.Chosen, Hue.Green, size).At(Bottom, 0, -size * 1.72f, size * 2, size * 2));
        return Kit.Panel(name, Look.Plain, radius: size / 2).Sized(size, size)
            .With(land, Kit.Icon("Pair", "pawPrint", size * Overhang).At(Centre).And<LapOfHonour>());
    }

    // The rider and his steed are filmed into a picture. As objects in front of the canvas they would be seen through every window and wipe.
    public override void OnEnable()
    {
        var pair = Player.Existing?.steed.Live?.animalVariantMeta is { } animal ? Mounted(animal) : Alone();
        foreach (var moves in pair.All<Animator>(hidden: true)) moves.RealTime = true;
        picture = new(Pixels, Pixels);
        Get<Image>()!.Sprite = new(picture);
        stage = Scene.Add(new GameObject("lap of honour") { LocalPosition = stagePlace }.With(pair, Eye(picture)));
    }

    public override void OnDisable()
    {
        stage.Live?.DestroyNow();
        picture?.Release();
    }

    /// <summary>A camera that sees a square of one metre.</summary>
    static GameObject Eye(Texture into) => new GameObject("camera") { LocalPosition = new(0, 0.5f - GroundAt, -2) }.And<Camera>(c =>
    {
        (c.Target, c.Clear, c.Background, c.Light) = (into, ClearMode.Colour, Colour.Clear, Lighting.Of("Portrait"));
        (c.Orthographic, c.OrthographicSize, c.Far, c.Depth) = (true, 0.5f, 4, -1);
    });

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
