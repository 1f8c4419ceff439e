namespace Trovano;

/// <summary>
/// A thing that stands in a place, as a content file describes it: its shape in rows, what one bumps into, and what it
/// means for a run.
/// </summary>
sealed record Prop
{
    /// <summary>Which colours of the place its rows name.</summary>
    public Paint Paint { get; init; } = Paint.Land;

    [Filled] public required PropRow[] Shape { get; init; }

    /// <summary>How many different ones there are; a single crate looks like every other.</summary>
    [Between(1, 12)]
    public int Variants { get; init; } = 1;

    /// <summary>How far shadows of its own reach into its folds; 0 for what hangs in the air, which has no ground to darken it.</summary>
    [Between(0, 8)]
    public float Shadows { get; init; } = 1.4f;

    /// <summary>Large in the picture even from far away, so it keeps all its faces there.</summary>
    public bool Large { get; init; }

    /// <summary>What one bumps into; none for decoration.</summary>
    public PropBody[] Solid { get; init; } = [];

    /// <summary>The strength an animal needs to smash it; 0 for what nobody smashes.</summary>
    [Between(0, 10)]
    public int Strength { get; init; }

    public ObstacleType Kind { get; init; } = ObstacleType.Rock;

    /// <summary>Too high to jump over.</summary>
    public bool High { get; init; }

    /// <summary>Lies on the track as it was drawn; other things are turned by quarters as chance has it.</summary>
    public bool KeepsTurn { get; init; }

    /// <summary>Where an animal can wait on it.</summary>
    public Vector3? Perch { get; init; }

    /// <summary>Reaches from bank to bank, so it stands in the middle of the track wherever it was drawn in its row.</summary>
    public bool Spans { get; init; }

    /// <summary>Where festivals hang a wreath on its door, or a garland in its gate.</summary>
    public Vector3? Wreath { get; init; }
    public Vector3? Garland { get; init; }
}
