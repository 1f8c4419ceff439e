namespace Trovano;

/// <summary>The ways in which young animals hop; each species keeps to one of them.</summary>
public sealed class HopManager : Singleton<HopManager>
{
    static readonly Curve arc = new((0, 0), (0.5f, 1), (1, 0)), stretch = new((0, 0.82f), (0.15f, 1.12f), (0.5f, 1), (0.85f, 1.1f), (1, 0.82f));

    public Hop[] hop =
    [
        new("trot", new((0, 0), (0.5f, 0.35f), (1, 0)), new((0, 0.94f), (0.5f, 1.04f), (1, 0.94f)), 3.4f, 4),
        new("bounce", arc, stretch, 2.1f, 8),
        new("waddle", new((0, 0), (0.25f, 0.14f), (0.5f, 0), (0.75f, 0.14f), (1, 0)), new((0, 1), (1, 1)), 1.9f, 12),
        new("gallop", new((0, 0), (0.4f, 0.7f), (1, 0)), stretch, 2.8f, 6),
        new("flutter", new((0, 0.9f), (0.5f, 1.4f), (1, 0.9f)), new((0, 1), (0.5f, 1.05f), (1, 1)), 1.2f, 5, neverStopMoving: true),
    ];
}
