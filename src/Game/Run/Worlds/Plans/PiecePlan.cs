namespace Trovano;

/// <summary>
/// A drawn piece of track, seen from above with its far end on top. A letter is 2 metres wide and 4 long. `#` is high land beside the
/// track, `=` low land, a dot is free ground. The edges are read every 16 metres, and may move by 2 or 4 metres in between.
/// </summary>
sealed record PiecePlan
{
    public const int Width = 2, Length = 4, RowsOfATile = 4;

    public required string[] Plan { get; init; }

    /// <summary>When set, the piece is never laid mirrored.</summary>
    public bool Straight { get; init; }

    /// <summary>
    /// Which variant of the bank stands beside each tile, from the near end on. Without this they are drawn by chance, and a farm may get
    /// four barns in a row.
    /// </summary>
    [Between(0, Scenery.WallVariants - 1)] public int[] Banks { get; init; } = [];

    /// <summary>
    /// How many metres the road has climbed at the end of each tile, from the near end on. It only looks so: the track itself is flat.
    /// </summary>
    [Between(-24, 24)] public float[] Climbs { get; init; } = [];

    /// <summary>How many metres the road has wound to the right at the end of each tile. It only looks so: the track itself is straight.</summary>
    [Between(-24, 24)] public float[] Winds { get; init; } = [];

    public int Tiles => Plan.Length / RowsOfATile;

    /// <summary>A row of the drawing, counted from the near end.</summary>
    string Row(int row) => Plan[Plan.Length - 1 - row];

    /// <summary>
    /// The edge at the start of a tile; one tile more than there are gives the end of the piece. The piece begins with the middle of its
    /// track at 0.
    /// </summary>
    public PlannedEdge EdgeAt(int tile, bool isLeft)
    {
        var drawn = DrawnEdge(tile, isLeft);
        return drawn with { X = drawn.X - Middle };
    }

    internal int Middle => (DrawnEdge(0, isLeft: true).X + DrawnEdge(0, isLeft: false).X) / 2;

    PlannedEdge DrawnEdge(int tile, bool isLeft)
    {
        string row = Row(Math.Min(tile * RowsOfATile, Plan.Length - 1));
        int land = 0;
        while (land < row.Length && row[isLeft ? land : row.Length - 1 - land] is '#' or '=') land++;
        int x = row.Length / 2 - land;
        return new((isLeft ? -x : x) * Width, row[isLeft ? 0 : ^1] == '#');
    }

    public static bool IsLand(char letter) => letter is '#' or '=' or '.' or ' ';

    /// <summary>Every thing that is drawn on the track, with its place.</summary>
    public IEnumerable<(char Letter, Vector3 At)> Things(string surfaces = "")
    {
        int middle = Middle;
        for (int row = 0; row < Plan.Length; row++)
        {
            string line = Row(row);
            for (int column = 0; column < line.Length; column++)
                if (!IsLand(line[column]) && !surfaces.Contains(line[column]))
                    yield return (line[column], new((column + 0.5f - line.Length / 2) * Width - middle, 0, (row + 0.5f) * Length));
        }
    }

    /// <summary>The reason why the piece cannot be built, or null if it can.</summary>
    public string? Fault()
    {
        if (Plan.Length == 0 || Plan.Length % RowsOfATile != 0) return $"{Plan.Length} rows are no whole number of tiles; each has {RowsOfATile}";
        if (Array.Find(Plan, row => row.Length != Plan[0].Length || row.Length % 2 != 0) is { } odd)
            return $"the row \"{odd}\" is not as wide as the others, or has no middle";
        for (int tile = 0; tile < Tiles; tile++)
            foreach (bool isLeft in (ReadOnlySpan<bool>)[true, false])
                if (WallBetween(EdgeAt(tile, isLeft), EdgeAt(tile + 1, isLeft), isLeft) is null)
                    return $"the {(isLeft ? "left" : "right")} edge moves too far in tile {tile + 1} from below; 2 letters are the most, and none where the land changes its height";
        return null;
    }

    public static WallKind? WallBetween(PlannedEdge from, PlannedEdge to, bool isLeft) => (from.Up, to.Up, isLeft ? from.X - to.X : to.X - from.X) switch
    {
        (true, true, 0) => WallKind.Straight,
        (true, true, 2) => WallKind.Widen2,
        (true, true, 4) => WallKind.Widen4,
        (true, true, -2) => WallKind.Narrow2,
        (true, true, -4) => WallKind.Narrow4,
        (false, false, 0) => WallKind.StraightLow,
        (false, false, 2) => WallKind.Widen2Low,
        (false, false, 4) => WallKind.Widen4Low,
        (false, false, -2) => WallKind.Narrow2Low,
        (false, false, -4) => WallKind.Narrow4Low,
        (false, true, 0) => WallKind.LoToHi,
        (true, false, 0) => WallKind.HiToLo,
        _ => null,
    };
}

/// <summary>The edge of the track: its distance from the middle, and whether the land beyond it is high.</summary>
readonly record struct PlannedEdge(int X, bool Up);
