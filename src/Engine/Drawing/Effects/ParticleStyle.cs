namespace Engine;

/// <summary>How the particles of one kind look and move; a file in content/Particles. Lengths are metres, ways lie in the object's space.</summary>
public sealed record ParticleStyle : IShared
{
    public ParticleShape Shape { get; init; } = ParticleShape.Puff;
    public Matter Matter { get; init; } = Matter.Dust;

    /// <summary>Each particle takes one of them.</summary>
    [Filled] public Colour[] Colours { get; init; } = [Colour.White];

    /// <summary>Over its life, from 0 to 1.</summary>
    public Curve Opacity { get; init; } = new((0, 1), (1, 0));
    public Curve Growth { get; init; } = new((0, 1));

    [Between(0, 10_000)] public float Size { get; init; } = 0.5f;

    /// <summary>Sizes, lifetimes and speeds vary by these shares to both sides.</summary>
    [Between(0, 1)] public float SizeVaries { get; init; } = 0.3f;
    [Between(0, 1)] public float LifetimeVaries { get; init; } = 0.3f;
    [Between(0, 1)] public float SpeedVaries { get; init; } = 0.3f;

    /// <summary>Longer or flatter than the shape is made.</summary>
    public Vector3 Stretch { get; init; } = Vector3.One;

    [Between(0.01, 600)] public float Lifetime { get; init; } = 1;

    /// <summary>For how many seconds new ones come; then it ends, or begins anew.</summary>
    [Between(0.01, 600)] public float Duration { get; init; } = 1;
    public bool Loops { get; init; }

    /// <summary>New ones in a second, on each metre of the way, and at once at the beginning.</summary>
    [Between(0, 10_000)] public float Rate { get; init; }
    [Between(0, 10_000)] public float PerMetre { get; init; }
    [Between(0, 10_000)] public int Burst { get; init; }

    /// <summary>Half the size of the room that they start in.</summary>
    public Vector3 Room { get; init; }

    /// <summary>They start left and right by turns, at the room's edges, as feet do.</summary>
    public bool Steps { get; init; }

    public float Speed { get; init; } = 1;
    public Vector3 Way { get; init; } = Vector3.UnitY;

    /// <summary>The share of its object's own speed that it takes along: dust hangs at the heels of what runs.</summary>
    public float Carried { get; init; }

    /// <summary>0 keeps to the way, 180 flies off to all sides.</summary>
    [Between(0, 180)] public float SpreadDegrees { get; init; } = 30;

    /// <summary>Metres a second, each second, downwards; smoke has less than none.</summary>
    [Signed] public float Gravity { get; init; }

    /// <summary>The share of its speed that is lost in a second, roughly.</summary>
    [Between(0, 10_000)] public float Drag { get; init; }

    /// <summary>How far it swings to the sides, like a leaf that falls.</summary>
    public float Sway { get; init; }

    [Signed] public float SpinDegrees { get; init; }

    /// <summary>Points where it flies; otherwise it lies as chance has it.</summary>
    public bool Aims { get; init; }

    /// <summary>Lies as its object does, for prints on the ground.</summary>
    public bool Lies { get; init; }

    /// <summary>Comes to rest at the height of the world's ground.</summary>
    public bool Lands { get; init; }

    /// <summary>Moves with its object instead of staying behind in the world.</summary>
    public bool Follows { get; init; }

    static readonly Func<string, ParticleStyle> styles = Memo.UntilCleanUp(static name => Content.Read<ParticleStyle>($"Particles/{name}"));

    public static ParticleStyle Of(string name) => styles(name);

    [ContentCheck("Particles/*.json")]
    static void Check(string path) => Content.Read<ParticleStyle>(path);
}
