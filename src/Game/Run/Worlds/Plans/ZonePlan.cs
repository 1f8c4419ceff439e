namespace Trovano;

/// <summary>A zone as its file tells it. Its name is that of the land it has in the scenery.</summary>
sealed record ZonePlan
{
    /// <summary>The term under which its title stands among the texts.</summary>
    public required string Title { get; init; }

    [Filled] public required HerdRow[] Herd { get; init; }

    /// <summary>From one herd animal to the next; the herd swings between this and three times as much.</summary>
    [Between(3, 60)]
    public float MetresPerAnimal { get; init; } = 12;

    public Scattered? Decoration { get; init; }
    public Scattered? Obstacles { get; init; }

    /// <summary>Colours of dust, leaves and splinters.</summary>
    public Dictionary<string, Colour> Effects { get; init; } = [];

    /// <summary>Large props beside its track, where they are not those of the world.</summary>
    public string[] Sights { get; init; } = [];

    public ThingPlan[] Things { get; init; } = [];
    public Dictionary<string, SurfacePlan> Surfaces { get; init; } = [];

    /// <summary>The piece with the gate that leads on into the next zone.</summary>
    public PiecePlan? Gate { get; init; }

    /// <summary>A growing airship opens them from the first to the last.</summary>
    public Dictionary<string, PiecePlan> Pieces { get; init; } = [];

    public static ZonePlan Of(string area, string zone) => plans($"{area}/Zones/{zone}");

    static readonly Func<string, ZonePlan> plans = Memo.UntilCleanUp(static zone => Content.Read<ZonePlan>("Worlds/" + zone));
}

/// <summary>Props that lie about by chance, in the cells of a grid.</summary>
sealed record Scattered
{
    [Between(0, 1)]
    public float Chance { get; init; }

    /// <summary>Metres of a cell.</summary>
    [Between(1, 30)]
    public float Grid { get; init; } = 6;

    /// <summary>The least distance along the track from one to the next.</summary>
    public float Apart { get; init; }

    public string[] Props { get; init; } = [];
}
