namespace Trovano;

/// <summary>
/// A boss as its file in content/Bosses tells it: who it is, the stretch of track that is made for it, and how it can be caught.
/// On the track the letter @ is the boss itself.
/// </summary>
sealed record Boss
{
    public const char Letter = '@';

    /// <summary>Its place among the bosses, and part of what is saved of its mission.</summary>
    [Between(0, 99)] public required int Number { get; init; }

    public required Area World { get; init; }

    /// <summary>Whose land, light and scenery the track has.</summary>
    public required string Zone { get; init; }

    public required GenusName Animal { get; init; }

    /// <summary>The skin that it wears, and that lives in the zoo once it is caught.</summary>
    public required string Prize { get; init; }

    /// <summary>The skin in which it comes back for a day.</summary>
    public string? Visitor { get; init; }

    /// <summary>The animal on which the hunt begins.</summary>
    public required string Mount { get; init; }

    /// <summary>How many times as large as others of its species.</summary>
    [Between(1, 3)] public float Size { get; init; } = 1.6f;

    /// <summary>Stays where it stands, and where it was left; the others run on as soon as somebody comes near.</summary>
    public bool Waits { get; init; }

    /// <summary>What it does differently from its species in a run.</summary>
    public ContentPart? Run { get; init; }

    public HerdRow[] Herd { get; init; } = [];

    [Between(3, 60)] public float MetresPerAnimal { get; init; } = 12;

    public ThingPlan[] Things { get; init; } = [];
    public required PiecePlan Start { get; init; }
    public Dictionary<string, PiecePlan> Pieces { get; init; } = [];

    /// <summary>How it can be caught, by language.</summary>
    public Dictionary<string, string> Trick { get; init; } = [];

    // The zoo asks for it a thousand times a second.
    public string Skin => field ??= Animal.Name + BossBook.Ending;
    public string? VisitorTemplate => Visitor is null ? null : Visitor + BossBook.Ending;
    public string TrickTerm => "bossTrick" + Number;
}
