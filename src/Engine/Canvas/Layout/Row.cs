namespace Engine;

/// <summary>Puts its children side by side. A child of width 0 takes the width that is left over, one of height 0 the row's height.</summary>
public sealed class Row : LayoutGroup
{
    /// <summary>For things that follow each other, such as days: in Arabic the first one is on the right.</summary>
    public bool InOrder;

    internal override float WantedWidth()
    {
        float wide = Margin.Size.X - Gap;
        foreach (var child in Cells) wide += Wanted.Width(child) + Gap;
        return MathF.Max(wide, 0);
    }

    internal override float WantedHeight(float width)
    {
        float high = 0;
        foreach (var child in Cells) high = MathF.Max(high, Wanted.Height(child, Wanted.Width(child)));
        return high + Margin.Size.Y;
    }

    internal override void Arrange(Vector2 size)
    {
        var room = size - Margin.Size;
        float own = -Gap, shares = 0, yielding = 0;
        foreach (var child in Cells)
        {
            float width = Wanted.Width(child);
            own += width + Gap;
            shares += Wanted.Share(child, width);
            if (Wanted.Fits(child)) yielding += width;
        }
        float left = Margin.Left, free = room.X - own;
        // If there is too little room, the children that fit themselves to a text become narrower, and their text smaller.
        float yield = free < 0 && yielding > 0 ? MathF.Max(0, 1 + free / yielding) : 1;
        if (free > 0 && shares == 0) left += free * Align.Part.X;
        foreach (var child in Cells)
        {
            float width = Wanted.Width(child), share = Wanted.Share(child, width);
            if (share > 0) width += MathF.Max(0, free) * share / shares;
            if (Wanted.Fits(child)) width *= yield;
            float height = Wanted.Height(child, width);
            if (height <= 0) height = room.Y;
            Put(child, size, InOrder && Texts.RightToLeft ? size.X - left - width : left, Margin.Top + (room.Y - height) * (1 - Align.Part.Y), width, height);
            left += width + Gap;
        }
    }
}
