namespace Trovano;

/// <summary>A world as its file tells it: content/Worlds/AREA/World.json, with a file for each zone in the folder beside it.</summary>
sealed record WorldPlan
{
    /// <summary>The scenery that it is made of.</summary>
    public required string Place { get; init; }

    /// <summary>In the order of a run.</summary>
    public required string[] Zones { get; init; }

    /// <summary>The first piece of every run.</summary>
    public required PiecePlan Start { get; init; }

    /// <summary>What the letters in the drawings of its pieces stand for. Zones can add their own.</summary>
    public ThingPlan[] Things { get; init; } = [];

    public static WorldPlan Of(string area) => Content.Read<WorldPlan>($"Worlds/{area}/World");
}
