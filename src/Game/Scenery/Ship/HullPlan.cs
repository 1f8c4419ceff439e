namespace Trovano;

/// <summary>
/// The ship's hull. A section is 28 metres long: first a lane across the ship, then the pens. Its origin is that of the section; the bow
/// has the origin of the last section, and the stern that of the first.
/// </summary>
sealed record HullPlan
{
    [Filled(2)] public required HullBand[] Bands { get; init; }

    /// <summary>In metres, from the middle to the rail.</summary>
    [Between(20, 40)]
    public float HalfWidth { get; init; } = 26;

    /// <summary>Where a section begins and ends along the ship, from its origin.</summary>
    public Vector2 Section { get; init; } = new(-12, 16);

    /// <summary>How far the bow and the stern reach beyond the sections, and how much of that keeps the full width.</summary>
    [Between(0.1, 200)] public float Bow { get; init; } = 32;
    [Between(0.1, 200)] public float Stern { get; init; } = 24;
    public float FullWidth { get; init; } = 8;

    /// <summary>2 is an ellipse. Higher numbers are blunter.</summary>
    [Between(0.1, 200)] public float BowRoundness { get; init; } = 2.1f;
    [Between(0.1, 200)] public float SternRoundness { get; init; } = 3.6f;

    [Between(0.5, 6)]
    public float Plank { get; init; } = 2;

    public static HullPlan Of(string place) => plans(place);

    static readonly Func<string, HullPlan> plans = Memo.Of<string, HullPlan>(static place => Content.Read<HullPlan>($"Places/{place}/Hull"));
}
