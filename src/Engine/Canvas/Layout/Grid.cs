namespace Engine;

/// <summary>Puts its children into rows of equal cells, in reading order: in Arabic from the right.</summary>
public sealed class Grid : LayoutGroup
{
    /// <summary>How many cells a row has. 0 puts as many into it as fit.</summary>
    public int Columns;

    /// <summary>
    /// The size of a cell. If the width is 0 the columns share the box's width, and if the height is 0 the <see cref="Rows"/> share its height.
    /// </summary>
    public Vector2 Cell;

    public int Rows = 1;

    /// <summary>If the last row is not full, its cells become wider and fill it.</summary>
    public bool FillsLastRow;

    public float RowGap;

    internal override float WantedWidth() => Margin.Size.X + Math.Max(1, Columns) * (Cell.X + Gap) - Gap;

    internal override float WantedHeight(float width)
    {
        int columns = ColumnsIn(width), rows = (CountCells() + columns - 1) / columns;
        return Margin.Size.Y + MathF.Max(0, rows * (Cell.Y + RowGap) - RowGap);
    }

    int CountCells()
    {
        int count = 0;
        foreach (var _ in Cells) count++;
        return count;
    }

    int ColumnsIn(float width) =>
        Columns > 0 ? Columns : Math.Max(1, (int)((width - Margin.Size.X + Gap + 0.5f) / MathF.Max(1, Cell.X + Gap)));

    internal override void Arrange(Vector2 size)
    {
        int columns = ColumnsIn(size.X), place = 0;
        float room = size.X - Margin.Size.X;
        float width = Cell.X > 0 ? Cell.X : (room - Gap * (columns - 1)) / columns;
        float height = Cell.Y > 0 ? Cell.Y : (size.Y - Margin.Size.Y - RowGap * (Rows - 1)) / Rows;
        float all = columns * (width + Gap) - Gap, left = Margin.Left + (room - all) * Align.Part.X;
        int count = CountCells(), last = FillsLastRow ? count % columns : 0;
        foreach (var child in Cells)
        {
            float wide = place < count - last ? width : (all - Gap * (last - 1)) / last, before = left + place % columns * (wide + Gap);
            Put(child, size, Texts.RightToLeft ? size.X - before - wide : before, Margin.Top + place / columns * (height + RowGap), wide, height);
            place++;
        }
    }
}
