namespace Trovano;

/// <summary>
/// The land beside the track: a shelf of turf that ends in a step down to the track, and behind it the land, which rises. Its rows say
/// what stands there: x counts away from the track, y up from the land, and z along the tile. In a row with the word "fromLip", x
/// counts from the edge of the turf, wherever that is.
/// </summary>
sealed record Bank
{
    /// <summary>The height of the turf above the track, and how far it reaches into the track where tiles meet.</summary>
    [Between(0.02, 1)]
    public float Shelf { get; init; } = 0.3f;

    [Between(0.5, 10)]
    public float Reach { get; init; } = 1.6f;

    /// <summary>How far the edge of the turf moves in and out between the ends of a tile, as a share of the reach.</summary>
    [Between(0, 2)]
    public float Strays { get; init; } = 1.5f;

    /// <summary>The height of the land at some distances from the track's edge.</summary>
    public Slope Land { get; init; } = Slope.Parse("0 0.3, 4 2.4, 9 3.3, 24 4.2, 55 6");

    /// <summary>
    /// How high the wall at the track's edge is: as high as most of what stands there. A rider who flies over it comes down on the land.
    /// </summary>
    [Between(1.5, 6)]
    public float Wall { get; init; } = 1.5f;

    /// <summary>How much the land goes up and down within a tile.</summary>
    [Between(0, 8)]
    public float Rolls { get; init; } = 1.2f;

    /// <summary>The colours of the turf, its edge, its side, and the land behind it.</summary>
    public string[] Colours { get; init; } = ["grass", "lip", "cut", "grassDark"];

    /// <summary>A strip of water: where it begins, where it ends, and its height. Land that is lower than that makes the shore.</summary>
    public Vector3? Water { get; init; }

    /// <summary>The colours of a beach along the near edge of the water: dry land, wet land and foam. Without colours there is no beach.</summary>
    public string[] Beach { get; init; } = [];

    public PropRow[] Rows { get; init; } = [];
}
