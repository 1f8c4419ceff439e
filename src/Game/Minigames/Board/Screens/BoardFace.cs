namespace Trovano;

/// <summary>Draws the wooden board with its light and dark squares. A stud at the end of each line shines once the line's prize was taken.</summary>
sealed class BoardFace : Graphic
{
    public const float Square = 146, Rim = 22, Across = Square * ChessboardMissionCtr.Side + 2 * Rim;
    const float Stud = 8;

    static readonly Colour light = Colour.Hex("fff4dc"), dark = Colour.Hex("e3b27c"),
        wood = Colour.Hex("a8673a"), woodBelow = Colour.Hex("7c4526"), hole = Colour.Hex("5c3019");

    public IReadOnlyList<BoardLine> Lines = [];
    public readonly HashSet<BoardLine> Shining = [];

    /// <summary>The middle of a cell, measured from the middle of the board.</summary>
    public static Vector2 PlaceOf(int cell)
    {
        const float middle = (ChessboardMissionCtr.Side - 1) / 2f;
        var (row, column) = Math.DivRem(cell - ChessboardMissionCtr.FirstCell, ChessboardMissionCtr.Side);
        return new((column - middle) * Square, (middle - row) * Square);
    }

    /// <summary>The place on the rim where a line ends.</summary>
    public static Vector2 EndOf(BoardLine line)
    {
        var (last, way) = (PlaceOf(line.Cells[^1]), PlaceOf(line.Cells[^1]) - PlaceOf(line.Cells[0]));
        return last + new Vector2(MathF.Sign(way.X), MathF.Sign(way.Y)) * (Square + Rim - (line.IsDiagonal ? 8 : 0)) / 2;
    }

    protected override void Draw(Pen pen)
    {
        pen.Shadow(pen.Box.Moved(0, -8), 30, 14, Colour.Hex("3b235266"));
        pen.Fill(pen.Box, 30, wood, woodBelow, hole, 4, new(5, 0.35f, 2));
        var inside = pen.Box.Shrunk(Rim);
        pen.Fill(inside.Shrunk(-4), 8, hole);
        for (int cell = 0; cell < ChessboardMissionCtr.Cells; cell++)
        {
            var (row, column) = Math.DivRem(cell, ChessboardMissionCtr.Side);
            pen.Plain(new(inside.X + column * Square, inside.Y + row * Square, Square, Square), (row + column) % 2 == 0 ? dark : light);
        }
        foreach (var line in Lines)
        {
            var at = new Rectangle(pen.Box.Centre + EndOf(line) - new Vector2(Stud), new(2 * Stud));
            bool shines = Shining.Contains(line);
            pen.Fill(at, Stud, shines ? Hue.Gold.Top : hole, shines ? Hue.Gold.Bottom : hole, edge: hole, edgeWidth: 2);
        }
    }
}
