namespace Trovano;

/// <summary>Which surface lies on each cell of a drawn piece. Rows count from the near end.</summary>
sealed class SurfaceMap
{
    readonly char[,] cells;
    readonly IReadOnlyDictionary<char, SurfacePlan> surfaces;
    readonly int middle;
    readonly float[] climbs;

    /// <summary>The letters for plain ground, and for the land beside the track.</summary>
    public const char Ground = '.', Bank = '#';

    public int Rows { get; }
    public int Columns { get; }
    public int Tiles => Rows / PiecePlan.RowsOfATile;

    /// <summary>The drop that lies below the piece's bridges.</summary>
    public SurfacePlan? Drop { get; }

    public SurfaceMap(PiecePlan piece, IReadOnlyDictionary<char, SurfacePlan> surfaces)
    {
        this.surfaces = surfaces;
        (Rows, Columns, middle, climbs) = (piece.Plan.Length, piece.Plan[0].Length, piece.Middle, piece.Climbs);
        cells = new char[Rows, Columns];
        for (int row = 0; row < Rows; row++)
        {
            string line = piece.Plan[Rows - 1 - row];
            int from = 0, to = Columns;
            while (from < to && line[from] is '#' or '=') from++;
            while (to > from && line[to - 1] is '#' or '=') to--;
            for (int column = 0; column < Columns; column++)
                cells[row, column] = column < from || column >= to ? Bank
                    : surfaces.ContainsKey(line[column]) ? line[column]
                    : Under(line[column], row, column);
        }
        Drop = surfaces.Values.FirstOrDefault(static surface => surface.Does == SurfaceEffect.Drop);
    }

    /// <summary>The ground below a thing. It is the surface to its left, if a thing can stand on that, and otherwise plain ground.</summary>
    char Under(char letter, int row, int column) =>
        letter != Ground && column > 0 && Surface(row, column - 1) is { Does: not (SurfaceEffect.Drop or SurfaceEffect.Wall) }
            ? cells[row, column - 1] : Ground;

    public bool IsEmpty => !cells.Cast<char>().Any(surfaces.ContainsKey);

    public bool HasWalls => cells.Cast<char>().Any(letter => surfaces.GetValueOrDefault(letter) is { Does: SurfaceEffect.Wall });

    public char At(int row, int column) =>
        column < 0 || column >= Columns ? Bank : row < 0 || row >= Rows ? Ground : cells[row, column];

    public SurfacePlan? Surface(int row, int column) => surfaces.GetValueOrDefault(At(row, column));

    public SurfacePlan? Wall(int row, int column) => Surface(row, column) is { Does: SurfaceEffect.Wall } wall ? wall : null;

    /// <summary>The lower of two levels: below a bridge that is the drop, and below a wall the plain ground.</summary>
    public SurfacePlan? Below(int row, int column) =>
        Surface(row, column) is { Does: not SurfaceEffect.Wall } surface ? surface.IsBridge ? Drop : surface : null;

    /// <summary>Whether the road seems to go down there.</summary>
    public bool Falls(int row)
    {
        int tile = row / PiecePlan.RowsOfATile;
        return climbs.ElementAtOrDefault(tile) < climbs.ElementAtOrDefault(tile - 1);
    }

    public float X(int column) => (column - Columns / 2) * PiecePlan.Width - middle;
    public static float Z(int row) => row * PiecePlan.Length;

    /// <summary>Whether a place has no painted surface, so that decoration can lie there.</summary>
    public bool IsPlain(float x, float z)
    {
        var (row, column) = CellAt(x, z);
        return At(row, column) is Ground or Bank;
    }

    /// <summary>The height on which a thing stands there: lower than the track on water and in hollows.</summary>
    public float HeightUnder(Vector3 thing)
    {
        var (row, column) = CellAt(thing.X, thing.Z);
        return Surface(row, column)?.Height ?? 0;
    }

    public SurfacePlan? WallAt(float x, float z)
    {
        var (row, column) = CellAt(x, z);
        return Wall(row, column);
    }

    (int Row, int Column) CellAt(float x, float z) => ((int)MathF.Floor(z / PiecePlan.Length), (int)MathF.Floor((x + middle) / PiecePlan.Width + Columns / 2f));

    /// <summary>Joins all cells of a kind into few boxes: rows that begin and end at the same columns become one.</summary>
    public IEnumerable<CellBox> Boxes(Func<int, int, bool> wanted)
    {
        var open = new List<CellBox>();
        for (int row = 0; row <= Rows; row++)
        {
            var runs = new List<(int From, int To)>();
            for (int column = 0; row < Rows && column < Columns; column++)
            {
                if (!wanted(row, column)) continue;
                int from = column;
                while (column + 1 < Columns && wanted(row, column + 1)) column++;
                runs.Add((from, column + 1));
            }
            for (int i = open.Count - 1; i >= 0; i--)
            {
                if (runs.Remove((open[i].Left, open[i].Right))) continue;
                yield return open[i] with { End = row };
                open.RemoveAt(i);
            }
            foreach (var (from, to) in runs) open.Add(new(row, 0, from, to));
        }
    }
}

/// <summary>A range of rows and columns of a drawing. Start and Left are the first, End and Right the ones behind the last.</summary>
readonly record struct CellBox(int Start, int End, int Left, int Right);
