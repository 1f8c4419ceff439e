namespace Trovano;

/// <summary>A stretch of a place with a face of its own.</summary>
sealed record Zone
{
    public Colours Colours { get; init; } = new();

    /// <summary>Spots on the ground for every 16 of track: x goes from -1 at the left edge to 1 at the right one.</summary>
    public PropRow[] Ground { get; init; } = [];

    /// <summary>Beside the track where its edge is high, and where it is low.</summary>
    public Bank High { get; init; } = new();
    public Bank Low { get; init; } = new();
}
