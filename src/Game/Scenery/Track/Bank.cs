namespace Trovano;

/// <summary>
/// What lies beside the track: a shelf of turf that ends in a cut towards the lane, and the land that rises behind it.
/// Its rows say what stands there: x counts away from the track, y up from the land, z along the tile.
/// In a row that says "fromLip", x counts from the lip of the turf, wherever that strays.
/// </summary>
sealed record Bank
{
    /// <summary>Height of the turf above the lane, and how far it reaches into the track where tiles meet.</summary>
    [Between(0.02, 1)]
    public float Shelf { get; init; } = 0.3f;

    [Between(0.5, 10)]
    public float Reach { get; init; } = 1.6f;

    /// <summary>How far its lip strays between the ends of a tile, as a share of the reach.</summary>
    [Between(0, 2)]
    public float Strays { get; init; } = 1.5f;

    /// <summary>The land's height at distances from the edge.</summary>
    public Slope Land { get; init; } = Slope.Parse("0 0.3, 4 2.4, 9 3.3, 24 4.2, 55 6");

    /// <summary>How much the land rolls between its ends.</summary>
    [Between(0, 8)]
    public float Rolls { get; init; } = 1.2f;

    /// <summary>Turf, its lip, its cut side, and the land behind.</summary>
    public string[] Colours { get; init; } = ["grass", "lip", "cut", "grassDark"];

    /// <summary>A strip of water: from where to where, and its height. A land that dips below it makes the shore.</summary>
    public Vector3? Water { get; init; }

    /// <summary>A beach along the near edge of that water: the colours of dry land, wet land and foam.</summary>
    public string[] Beach { get; init; } = [];

    public PropRow[] Rows { get; init; } = [];
}
