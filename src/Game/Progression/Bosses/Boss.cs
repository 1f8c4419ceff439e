namespace Trovano;

/// <summary>
/// A boss as described by its file in content/Bosses: its animal, its stretch of track, and how it can be caught. On the track the letter @ stands
/// for the boss.
/// </summary>
sealed record Boss
{
    public const char Letter = '@';

    /// <summary>The boss's number. It is part of its mission's saved id, so it must not change.</summary>
    [Between(0, 99)] public required int Number { get; init; }

    public required Area World { get; init; }

    /// <summary>The zone that gives the track its land, light and scenery.</summary>
    public required string Zone { get; init; }

    public required GenusName Animal { get; init; }

    /// <summary>The id of the variant that the player gets for his zoo.</summary>
    public required string Prize { get; init; }

    /// <summary>The id of the variant in which the boss comes back for a day.</summary>
    public string? Visitor { get; init; }

    /// <summary>The animal on which the player begins the hunt.</summary>
    public required string Mount { get; init; }

    /// <summary>How many times larger the boss is than others of its species.</summary>
    [Between(1, 3)] public float Size { get; init; } = 1.6f;

    /// <summary>If true, the boss stays where it stands. Others run off as soon as the player comes near.</summary>
    public bool Waits { get; init; }

    /// <summary>The numbers in which the boss differs from its species during a run.</summary>
    public ContentPart? Run { get; init; }

    public HerdRow[] Herd { get; init; } = [];

    [Between(3, 60)] public float MetresPerAnimal { get; init; } = 12;

    public ThingPlan[] Things { get; init; } = [];
    public required PiecePlan Start { get; init; }
    public Dictionary<string, PiecePlan> Pieces { get; init; } = [];

    /// <summary>A hint how to catch it, by language.</summary>
    public Dictionary<string, string> Trick { get; init; } = [];

    // Kept in a field, because the zoo asks for it a thousand times a second.
    public string Skin => field ??= Animal.Name + BossBook.Ending;
    public string? VisitorTemplate => Visitor is null ? null : Visitor + BossBook.Ending;
    public string TrickTerm => "bossTrick" + Number;
}
