namespace Trovano;

/// <summary>A stretch of a place with a face of its own.</summary>
sealed record Zone
{
    public Colours Colours { get; init; } = new();

    /// <summary>The prop that is its horizon, its file of light and the particles in its air, where they are not those of the place.</summary>
    public string? Horizon { get; init; }
    public string? Light { get; init; }
    public string[]? Weather { get; init; }

    /// <summary>What its ground sounds like below hooves.</summary>
    public Footing? Steps { get; init; }

    /// <summary>What lies on every 8 by 16 metres of the lane: x goes from -4 to 4, z from 0 to 16.</summary>
    public PropRow[] Ground { get; init; } = [];

    /// <summary>Beside the track where its edge is high, and where it is low.</summary>
    public Bank High { get; init; } = new();
    public Bank Low { get; init; } = new();

    /// <summary>With what it leaves untold taken from the land of its place.</summary>
    public Zone On(Zone land) => this with
    {
        Steps = Steps ?? land.Steps,
        Ground = Ground.Length > 0 ? Ground : land.Ground,
        High = High.Rows.Length > 0 ? High : land.High,
        Low = Low.Rows.Length > 0 ? Low : land.Low,
    };
}
