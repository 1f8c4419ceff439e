namespace Trovano;

/// <summary>How a picture is cut into about this many pieces, and the order in which they are found.</summary>
sealed class PieceCut
{
    /// <summary>How far the order strays from beginning at the edge, in pieces.</summary>
    const float Mess = 2.4f;

    public int Pieces { get; }
    public int Columns { get; }
    public int Rows { get; }

    /// <summary>The turn in which each piece is found. Pieces count row by row from the lowest row.</summary>
    public int[] Turn { get; }

    /// <summary>The places where two pieces meet.</summary>
    public List<Joint> Joints { get; } = [];

    /// <param name="Middle">The middle of their common side, in pieces from the lower left corner.</param>
    /// <param name="Knob">The direction of the knob: to the other piece, or back to the first.</param>
    public readonly record struct Joint(int One, int Other, Vector2 Middle, Vector2 Knob);

    /// <param name="shape">The width of the picture divided by its height.</param>
    public PieceCut(int pieces, float shape)
    {
        Pieces = pieces;
        Columns = Math.Max(1, (int)MathF.Round(MathF.Sqrt(pieces * shape)));
        Rows = Math.Max(1, (int)MathF.Round((float)pieces / Columns));
        Turn = new int[Columns * Rows];
        var dice = new Dice((ulong)pieces);
        foreach (var (turn, piece) in Enumerable.Range(0, Turn.Length).OrderBy(piece => FromTheEdge(piece) + dice.Value * Mess).Index()) Turn[piece] = turn;
        for (int piece = 0; piece < Turn.Length; piece++)
        {
            var (row, column) = Math.DivRem(piece, Columns);
            if (column + 1 < Columns) Joints.Add(new(piece, piece + 1, new(column + 1, row + 0.5f), Vector2.UnitX * Side()));
            if (row + 1 < Rows) Joints.Add(new(piece, piece + Columns, new(column + 0.5f, row + 1), Vector2.UnitY * Side()));
        }

        float Side() => dice.Chance(0.5f) ? 1 : -1;
    }

    int FromTheEdge(int piece)
    {
        var (row, column) = Math.DivRem(piece, Columns);
        return Math.Min(Math.Min(row, Rows - 1 - row), Math.Min(column, Columns - 1 - column));
    }
}
