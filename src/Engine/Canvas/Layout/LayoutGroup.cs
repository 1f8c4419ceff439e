namespace Engine;

public readonly record struct Margin(float Left, float Top, float Right, float Bottom)
{
    public static implicit operator Margin(float all) => new(all, all, all, all);

    public float Wide => Left + Right;
    public float High => Top + Bottom;
}

/// <summary>Places the children of its object, one after another.</summary>
public abstract class LayoutGroup : Component
{
    public float Gap;
    public Margin Margin;

    /// <summary>Where the children stand when they do not fill the box.</summary>
    public Anchor Align = Anchor.TopLeft;
}

/// <summary>Side by side. A child of width 0 takes what is left over, one of height 0 the row's height.</summary>
public sealed class Row : LayoutGroup;

/// <summary>One below the other. A child of height 0 takes what is left over, one of width 0 the column's width.</summary>
public sealed class Column : LayoutGroup;

/// <summary>In rows of equal cells.</summary>
public sealed class Grid : LayoutGroup
{
    public int Columns = 2;

    /// <summary>A width of 0 divides the box's width among the columns.</summary>
    public Vector2 Cell;

    public float RowGap;
}
