namespace Engine;

/// <summary>
/// How the particles of one kind look and move, read from a file in content/Particles. Lengths are metres, directions are those of the object.
/// </summary>
public sealed record ParticleStyle : IShared
{
    public ParticleShape Shape { get; init; } = ParticleShape.Puff;
    public Matter Matter { get; init; } = Matter.Dust;

    /// <summary>Each particle gets one of these colours.</summary>
    [Filled] public Colour[] Colours { get; init; } = [Colour.White];

    /// <summary>The opacity over the particle's life. Time 0 is its birth, 1 its end.</summary>
    public Curve Opacity { get; init; } = new((0, 1), (1, 0));
    public Curve Growth { get; init; } = new((0, 1));

    [Between(0, 10_000)] public float Size { get; init; } = 0.5f;

    /// <summary>By which part sizes, lifetimes and speeds vary, up and down.</summary>
    [Between(0, 1)] public float SizeVaries { get; init; } = 0.3f;
    [Between(0, 1)] public float LifetimeVaries { get; init; } = 0.3f;
    [Between(0, 1)] public float SpeedVaries { get; init; } = 0.3f;

    /// <summary>Makes the shape longer or flatter.</summary>
    public Vector3 Stretch { get; init; } = Vector3.One;

    [Between(0.01, 600)] public float Lifetime { get; init; } = 1;

    /// <summary>For how many seconds new particles appear. Then the effect ends, or begins anew if it loops.</summary>
    [Between(0.01, 600)] public float Duration { get; init; } = 1;
    public bool Loops { get; init; }

    /// <summary>How many particles appear each second, on each metre that the object moves, and at once at the beginning.</summary>
    [Between(0, 10_000)] public float Rate { get; init; }
    [Between(0, 10_000)] public float PerMetre { get; init; }
    [Between(0, 10_000)] public int Burst { get; init; }

    /// <summary>Half the size of the box in which particles start.</summary>
    public Vector3 Room { get; init; }

    /// <summary>Whether particles start alternately at the left and the right side of the box, as footprints do.</summary>
    public bool Steps { get; init; }

    public float Speed { get; init; } = 1;
    public Vector3 Way { get; init; } = Vector3.UnitY;

    /// <summary>The part of its object's own speed that a particle keeps. Dust of a running animal stays close to its heels with it.</summary>
    public float Carried { get; init; }

    /// <summary>How far particles stray from the direction: 0 not at all, 180 in all directions.</summary>
    [Between(0, 180)] public float SpreadDegrees { get; init; } = 30;

    /// <summary>The downward acceleration in metres per second squared. Smoke has a negative one, so it rises.</summary>
    [Signed] public float Gravity { get; init; }

    /// <summary>Roughly the part of its speed that a particle loses each second.</summary>
    [Between(0, 10_000)] public float Drag { get; init; }

    /// <summary>How far a particle swings to the sides, like a falling leaf.</summary>
    public float Sway { get; init; }

    [Signed] public float SpinDegrees { get; init; }

    /// <summary>Whether a particle points in the direction in which it flies. Otherwise it is turned at random.</summary>
    public bool Aims { get; init; }

    /// <summary>Whether a particle is turned as its object is. For prints on the ground.</summary>
    public bool Lies { get; init; }

    /// <summary>Whether a particle comes to rest on the ground.</summary>
    public bool Lands { get; init; }

    /// <summary>Whether a particle moves with its object instead of staying behind.</summary>
    public bool Follows { get; init; }

    static readonly Func<string, ParticleStyle> styles = Memo.UntilCleanUp(static name => Content.Read<ParticleStyle>($"Particles/{name}"));

    public static ParticleStyle Of(string name) => styles(name);

    [ContentCheck("Particles/*.json")]
    static void Check(string path) => Content.Read<ParticleStyle>(path);
}
