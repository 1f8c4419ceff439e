namespace Trovano;

/// <summary>
/// A thing that stands in a place, as a content file describes it: its shape in rows, what the rider bumps
/// into, and what it means for a ride.
/// </summary>
sealed record Prop
{
    /// <summary>The sixteen colours from which its rows choose.</summary>
    public Paint Paint { get; init; } = Paint.Land;

    [Filled] public required PropRow[] Shape { get; init; }

    /// <summary>How many different versions there are. Things like crates all look the same and need only one.</summary>
    [Between(1, 12)]
    public int Variants { get; init; } = 1;

    /// <summary>How far its own shadows darken its folds, in metres. 0 for things that hang in the air, where no ground darkens them.</summary>
    [Between(0, 8)]
    public float Shadows { get; init; } = 1.4f;

    /// <summary>True if it is large in the picture even from far away, so that it keeps all its faces there.</summary>
    public bool Large { get; init; }

    /// <summary>The solid parts that the rider bumps into; none for decoration.</summary>
    public PropBody[] Solid { get; init; } = [];

    /// <summary>The strength that an animal needs to smash it; 0 if it cannot be smashed.</summary>
    [Between(0, 10)]
    public int Strength { get; init; }

    public ObstacleType Kind { get; init; } = ObstacleType.Rock;

    /// <summary>True if it is too high to jump over.</summary>
    public bool High { get; init; }

    /// <summary>True if it is never turned. Other things on the track are turned by a random number of quarters.</summary>
    public bool KeepsTurn { get; init; }

    /// <summary>The place where an animal can wait on top of it; null if there is none.</summary>
    public Vector3? Perch { get; init; }

    /// <summary>True if it reaches from bank to bank. Then it stands in the middle of the track, wherever its row places it.</summary>
    public bool Spans { get; init; }

    /// <summary>Where festivals hang a wreath on its door, and a garland in its gate.</summary>
    public Vector3? Wreath { get; init; }
    public Vector3? Garland { get; init; }
}
