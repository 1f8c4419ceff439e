namespace Engine;

/// <summary>In rows of equal cells, as one reads.</summary>
public sealed class Grid : LayoutGroup
{
    /// <summary>0 puts as many into a row as fit.</summary>
    public int Columns;

    /// <summary>A width of 0 divides the box's width among the columns.</summary>
    public Vector2 Cell;

    public float RowGap;

    internal override float WantedWidth() => Margin.Size.X + Math.Max(1, Columns) * (Cell.X + Gap) - Gap;

    internal override float WantedHeight(float width)
    {
        int count = 0, columns = ColumnsIn(width);
        foreach (var _ in Cells) count++;
        int rows = (count + columns - 1) / columns;
        return Margin.Size.Y + MathF.Max(0, rows * (Cell.Y + RowGap) - RowGap);
    }

    int ColumnsIn(float width) =>
        Columns > 0 ? Columns : Math.Max(1, (int)((width - Margin.Size.X + Gap + 0.5f) / MathF.Max(1, Cell.X + Gap)));

    internal override void Arrange(Vector2 size)
    {
        int columns = ColumnsIn(size.X), place = 0;
        float room = size.X - Margin.Size.X;
        float width = Cell.X > 0 ? Cell.X : (room - Gap * (columns - 1)) / columns;
        float left = Margin.Left + (room - columns * (width + Gap) + Gap) * Align.Part.X;
        foreach (var child in Cells)
        {
            Put(child, size, left + place % columns * (width + Gap), Margin.Top + place / columns * (Cell.Y + RowGap), width, Cell.Y);
            place++;
        }
    }
}
