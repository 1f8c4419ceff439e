namespace Trovano;

/// <summary>A zone as its file describes it. Its name is also that of its land in the scenery.</summary>
sealed record ZonePlan
{
    /// <summary>The key of its title among the texts.</summary>
    public required string Title { get; init; }

    [Filled] public required HerdRow[] Herd { get; init; }

    /// <summary>
    /// Metres from one herd animal to the next. The herd comes in waves: the distance changes between this and three times as much.
    /// </summary>
    [Between(3, 60)]
    public float MetresPerAnimal { get; init; } = 12;

    public Scattered? Decoration { get; init; }
    public Scattered? Obstacles { get; init; }

    /// <summary>Its own colours for dust, leaves and splinters. The others follow from its land.</summary>
    public Dictionary<string, Colour> Effects { get; init; } = [];

    /// <summary>Large props beside the track. If there are none, those of the world are used.</summary>
    public string[] Sights { get; init; } = [];

    public ThingPlan[] Things { get; init; } = [];
    public Dictionary<string, SurfacePlan> Surfaces { get; init; } = [];

    /// <summary>The piece with the gate that leads on into the next zone.</summary>
    public PiecePlan? Gate { get; init; }

    /// <summary>The drawn pieces by their names. Each level of the airship opens more of them, in this order.</summary>
    public Dictionary<string, PiecePlan> Pieces { get; init; } = [];

    public static ZonePlan Of(string area, string zone) => plans($"{area}/Zones/{zone}");

    static readonly Func<string, ZonePlan> plans = Memo.UntilCleanUp(static zone => Content.Read<ZonePlan>("Worlds/" + zone));
}

/// <summary>Props that are scattered by chance over the cells of a grid.</summary>
sealed record Scattered
{
    [Between(0, 1)]
    public float Chance { get; init; }

    /// <summary>The size of a cell in metres.</summary>
    [Between(1, 30)]
    public float Grid { get; init; } = 6;

    /// <summary>The least distance along the track from one prop to the next, in metres.</summary>
    public float Apart { get; init; }

    public string[] Props { get; init; } = [];
}
