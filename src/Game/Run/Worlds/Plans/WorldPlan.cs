namespace Trovano;

/// <summary>A world as its file describes it: content/Worlds/AREA/World.json. Each zone has a file of its own in the folder beside it.</summary>
sealed record WorldPlan
{
    /// <summary>The place of the scenery that the world is made of.</summary>
    public required string Place { get; init; }

    /// <summary>Another world whose letters this one can use, and whose first piece, if it has none of its own.</summary>
    public string? Borrows { get; init; }

    /// <summary>The zones in the order of a run.</summary>
    [Filled] public required string[] Zones { get; init; }

    /// <summary>The first piece of every run. Null takes that of the world it borrows from.</summary>
    public PiecePlan? Start { get; init; }

    /// <summary>Large props in the landscape by which the player knows the world. One stands beside each piece, by turns.</summary>
    public string[] Sights { get; init; } = [];

    /// <summary>What the letters in the drawings of its pieces stand for. Zones can add their own.</summary>
    public ThingPlan[] Things { get; init; } = [];

    /// <summary>The letters that are painted over the ground of its pieces. Zones can add their own.</summary>
    public Dictionary<string, SurfacePlan> Surfaces { get; init; } = [];

    /// <summary>What is scattered by chance in zones that have no such list of their own.</summary>
    public Scattered Decoration { get; init; } = new();
    public Scattered Obstacles { get; init; } = new();

    /// <summary>The world that this one borrows from, or itself.</summary>
    public WorldPlan Lender => Borrows is null ? this : Of(Borrows);

    public static WorldPlan Of(string area) => plans(area);

    static readonly Func<string, WorldPlan> plans = Memo.UntilCleanUp(static area => Content.Read<WorldPlan>($"Worlds/{area}/World"));
}
