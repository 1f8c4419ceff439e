namespace Trovano;

/// <summary>A world as its file tells it: content/Worlds/AREA/World.json, with a file for each zone in the folder beside it.</summary>
sealed record WorldPlan
{
    /// <summary>The scenery that it is made of.</summary>
    public required string Place { get; init; }

    /// <summary>Letters that a world doesn't tell mean what they mean in another one, and so does its first piece.</summary>
    public string? Borrows { get; init; }

    /// <summary>In the order of a run.</summary>
    [Filled] public required string[] Zones { get; init; }

    /// <summary>The first piece of every run; a world that borrows may leave it to the other one.</summary>
    public PiecePlan? Start { get; init; }

    /// <summary>Large props that the world is known by. One stands on a bank of each piece, by turns.</summary>
    public string[] Sights { get; init; } = [];

    /// <summary>What the letters in the drawings of its pieces stand for. Zones can add their own.</summary>
    public ThingPlan[] Things { get; init; } = [];

    /// <summary>The letters that are painted over the ground of its pieces. Zones can add their own.</summary>
    public Dictionary<string, SurfacePlan> Surfaces { get; init; } = [];

    /// <summary>What lies and stands about by chance in the zones that tell nothing of their own.</summary>
    public Scattered Decoration { get; init; } = new();
    public Scattered Obstacles { get; init; } = new();

    /// <summary>The world whose things this one borrows; else this one itself.</summary>
    public WorldPlan Lender => Borrows is null ? this : Of(Borrows);

    public static WorldPlan Of(string area) => plans(area);

    static readonly Func<string, WorldPlan> plans = Memo.UntilCleanUp(static area => Content.Read<WorldPlan>($"Worlds/{area}/World"));
}
