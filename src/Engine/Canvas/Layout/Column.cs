namespace Engine;

/// <summary>Puts its children one below the other. A child of height 0 takes the height that is left over, one of width 0 the column's width.</summary>
public sealed class Column : LayoutGroup
{
    /// <summary>
    /// The least width of a child. Where two of this width fit, the children stand side by side, in reading order. If they don't fill even one
    /// row, they stand in its middle. 0 always makes one column.
    /// </summary>
    public float Narrowest;

    internal override float WantedWidth()
    {
        float wide = 0;
        foreach (var child in Cells) wide = MathF.Max(wide, Wanted.Width(child));
        return wide + Margin.Size.X;
    }

    /// <summary>How many children stand side by side, and how wide each of them is.</summary>
    (int Count, float Width) Abreast(float room)
    {
        int count = Narrowest <= 0 ? 1 : Math.Max(1, (int)((room + Gap) / (Narrowest + Gap)));
        return (count, (room - Gap * (count - 1)) / count);
    }

    internal override float WantedHeight(float width)
    {
        if (Abreast(width - Margin.Size.X) is { Count: > 1 } abreast) return Margin.Size.Y + Rows(abreast, null, 0);
        float high = Margin.Size.Y - Gap;
        foreach (var child in Cells) high += Wanted.Height(child, WidthOf(child, width - Margin.Size.X)) + Gap;
        return MathF.Max(high, 0);
    }

    internal override void Arrange(Vector2 size)
    {
        var room = size - Margin.Size;
        if (Abreast(room.X) is { Count: > 1 } abreast)
        {
            Rows(abreast, size, Margin.Top + (Align.Part.Y < 1 ? MathF.Max(0, room.Y - Rows(abreast, null, 0)) * (1 - Align.Part.Y) : 0));
            return;
        }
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

    /// <summary>Goes through the rows, each as high as its highest child, and places the children if it is given a size.</summary>
    /// <returns>The height of all rows together.</returns>
    float Rows((int Count, float Width) abreast, Vector2? size, float top)
    {
        float first = top, high = 0, step = abreast.Width + Gap;
        int place = 0, count = 0;
        foreach (var _ in Cells) count++;
        float left = Margin.Left + MathF.Max(0, abreast.Count - count) * step / 2;
        foreach (var child in Cells)
        {
            if (place == abreast.Count) (top, high, place) = (top + high + Gap, 0, 0);
            float height = Wanted.Height(child, abreast.Width);
            float from = left + place * step;
            if (size is { } box) Put(child, box, Texts.RightToLeft ? box.X - from - abreast.Width : from, top, abreast.Width, height);
            high = MathF.Max(high, height);
            place++;
        }
        return top + high - first;
    }

    static float WidthOf(UIRect child, float room) => Wanted.Width(child) is > 0 and var own ? own : room;
}
