namespace Engine;

/// <summary>One below the other. A child of height 0 takes what is left over, one of width 0 the column's width.</summary>
public sealed class Column : LayoutGroup
{
    internal override float WantedWidth()
    {
        float wide = 0;
        foreach (var child in Cells) wide = MathF.Max(wide, Wanted.Width(child));
        return wide + Margin.Size.X;
    }

    internal override float WantedHeight(float width)
    {
        float high = Margin.Size.Y - Gap;
        foreach (var child in Cells) high += Wanted.Height(child, WidthOf(child, width - Margin.Size.X)) + Gap;
        return MathF.Max(high, 0);
    }

    internal override void Arrange(Vector2 size)
    {
        var room = size - Margin.Size;
        float own = -Gap, shares = 0;
        foreach (var child in Cells)
        {
            float height = Wanted.Height(child, WidthOf(child, room.X));
            own += height + Gap;
            shares += Wanted.Share(child, height);
        }
        float top = Margin.Top, free = MathF.Max(0, room.Y - own);
        if (shares == 0) top += free * (1 - Align.Part.Y);
        foreach (var child in Cells)
        {
            float width = WidthOf(child, room.X), height = Wanted.Height(child, width), share = Wanted.Share(child, height);
            if (share > 0) height += free * share / shares;
            Put(child, size, Margin.Left + (room.X - width) * Align.Part.X, top, width, height);
            top += height + Gap;
        }
    }

    static float WidthOf(UIRect child, float room) => Wanted.Width(child) is > 0 and var own ? own : room;
}
