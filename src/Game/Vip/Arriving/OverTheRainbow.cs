namespace Trovano;

/// <summary>The arrival of the unicorn: a rainbow is built from the sky down, plank by plank. She gallops over it and leaps the fence at its end.</summary>
sealed class OverTheRainbow : Component
{
    const int Planks = 34;
    const float GallopSeconds = 2.1f, LeapSeconds = 0.5f, StrideSeconds = 0.42f;

    /// <summary>
    /// How far ahead of her hooves the planks are laid, as a part of the way; how long each takes to fall into place; and how many seconds the last
    /// ones stay.
    /// </summary>
    const float Ahead = 0.3f, Falling = 0.16f, StaysSeconds = 1.4f;

    /// <summary>All of these are measured from where she will stand.</summary>
    static readonly Vector3 sky = new(-12, 41, 42), bend = new(-16, 15, 20), end = new(-8, 5, 7), leap = new(-4, 11, 3);

    /// <summary>Where the camera looks, measured from the pen.</summary>
    public static readonly Vector3 Middle = new(-9, 0, 13);

    readonly List<GameObject> planks = [];
    float laid, gone;

    public static Steps Bring(ZooEnclosureSection pen, ZooAnimal newcomer)
    {
        var (home, body) = (newcomer.LocalPosition, newcomer.Object);
        var rainbow = pen.Object.Add(new GameObject("rainbow") { LocalPosition = home }).Add<OverTheRainbow>();
        var unicorn = newcomer.Get<Animal>()!;
        var (moves, atHome) = (unicorn.anim!, unicorn.anim!.Controller);
        moves.Controller = AnimalSpawner.Instance.LoadAnimalAnimation(unicorn.animalVariantMeta!, AnimalAnimationType.game);
        moves.SetFloat("runAnimScale", 1 / StrideSeconds);
        var dust = body.Add(new GameObject("stardust")).Add<Particles>(static p => p.Style = ParticleStyle.Of("Stardust"));
        body.On = false;
        AudioGlobal.Rainbow();
        for (var time = new TweenTime(GallopSeconds, default, unscaled: true); time.Next() && newcomer.Alive;)
        {
            float way = MathF.Max(0, time.Part * (1 + Ahead) - Ahead);
            rainbow.laid = time.Part * (1 + Ahead);
            body.On = way > 0;
            (newcomer.LocalPosition, body.LocalRotation) = (home + At(way), Angles.Looking(At(way + 0.01f) - At(way)));
            yield return NextFrame;
        }
        if (!newcomer.Alive) yield break;
        moves.SetTrigger("forceBuck");
        rainbow.Run(Auto.RotateTo(body, Angles.FromEuler(0, body.LocalEuler.Y, 0), LeapSeconds / 2));
        yield return All(Auto.CurveTo(body, home + leap, home, LeapSeconds));
        moves.Controller = atHome;
        dust.Stop();
        rainbow.Run(rainbow.Vanish());
    }

    static Vector3 At(float way)
    {
        float left = 1 - way;
        return left * left * sky + 2 * left * way * bend + way * way * end;
    }

    public override void OnStart()
    {
        for (int i = 0; i < Planks; i++)
        {
            float way = (i + 0.5f) / Planks;
            var plank = Object.Add(ShipParts.Shadowless(Scenery.Build(ShipParts.Place, "rainbow", "rainbowPlank")));
            (plank.LocalPosition, plank.LocalRotation, plank.LocalScale) = (At(way), Angles.Looking(At(way + 0.01f) - At(way)), default);
            planks.Add(plank);
        }
        OnUpdate();
    }

    /// <summary>Lets each plank fall into its place, and later disappear.</summary>
    public override void OnUpdate()
    {
        for (int i = 0; i < planks.Count; i++)
        {
            float way = (i + 0.5f) / planks.Count, there = Wave.Ramp(0, Falling, laid - way) * (1 - Wave.Ramp(0, Falling, gone - way));
            planks[i].LocalScale = new(there);
            planks[i].LocalPosition = At(way) + new Vector3(0, 6 * (1 - Wave.Ramp(0, Falling, laid - way)), 0);
        }
    }

    Steps Vanish()
    {
        for (var time = new TweenTime(StaysSeconds, default, unscaled: true); time.Next();)
        {
            gone = time.Part * (1 + Falling);
            yield return NextFrame;
        }
        Object.Destroy();
    }
}
