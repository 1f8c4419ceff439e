namespace Trovano;

/// <summary>A part of a place with a look of its own.</summary>
sealed record Zone
{
    public Colours Colours { get; init; } = new();

    /// <summary>The prop for its horizon, its file of light and the particles in its air. Null takes those of the place.</summary>
    public string? Horizon { get; init; }
    public string? Light { get; init; }
    public string[]? Weather { get; init; }

    /// <summary>The kind of its ground, which decides how steps sound.</summary>
    public Footing? Steps { get; init; }

    /// <summary>What lies on the track. The rows describe 8 by 16 metres, which are repeated: x goes from -4 to 4, z from 0 to 16.</summary>
    public PropRow[] Ground { get; init; } = [];

    /// <summary>The land beside the track, where the track's edge is high and where it is low.</summary>
    public Bank High { get; init; } = new();
    public Bank Low { get; init; } = new();

    public Bank Bank(bool isHigh) => isHigh ? High : Low;

    /// <summary>This zone, with everything that it lacks taken from the land of its place.</summary>
    public Zone On(Zone land) => this with
    {
        Steps = Steps ?? land.Steps,
        Ground = Ground.Length > 0 ? Ground : land.Ground,
        High = High.Rows.Length > 0 ? High : land.High,
        Low = Low.Rows.Length > 0 ? Low : land.Low,
    };
}
