namespace Engine;

/// <summary>
/// Puts the parts of a page one below the other. If there is room for two pages, they lie side by side like an open book, and each is
/// enlarged until it is filled. A part of height 0 takes what is left over.
/// </summary>
public sealed class Spread : LayoutGroup
{
    /// <summary>The width that one page needs.</summary>
    public float Page = 640;

    /// <summary>The parts that stand on the left page when there are two. All others stand on the right one.</summary>
    public GameObject[] Left = [];

    internal override float WantedWidth() => Page + Margin.Size.X;
    internal override float WantedHeight(float width) => HeightOf(null, width - Margin.Size.X).Own + Margin.Size.Y;

    internal override void Arrange(Vector2 size)
    {
        var room = size - Margin.Size;
        float half = (room.X - Gap) / 2;
        if (half < Page)
        {
            Stack(null, size, Margin.Left, Margin.Top, room, 1);
            return;
        }
        foreach (bool left in (ReadOnlySpan<bool>)[false, true])
        {
            var (height, shares) = HeightOf(left, Page);
            float scale = shares > 0 ? half / Page : MathF.Min(half / Page, room.Y / height);
            Stack(left, size, Margin.Left + (left ? 0 : half + Gap), Margin.Top + (shares > 0 ? 0 : (room.Y - height * scale) / 2), new(half, room.Y), scale);
        }
    }

    bool IsOn(bool? left, UIRect part) => left is null || left == Left.Contains(part.Object);

    (float Own, float Shares) HeightOf(bool? left, float width)
    {
        float own = -Gap, shares = 0;
        foreach (var part in Cells)
        {
            if (!IsOn(left, part)) continue;
            float height = Wanted.Height(part, width);
            own += height + Gap;
            shares += Wanted.Share(part, height);
        }
        return (MathF.Max(own, 1), shares);
    }

    void Stack(bool? left, Vector2 size, float from, float top, Vector2 room, float scale)
    {
        var (own, shares) = HeightOf(left, room.X / scale);
        float free = MathF.Max(0, room.Y / scale - own);
        foreach (var part in Cells)
        {
            if (!IsOn(left, part)) continue;
            float width = part.SizeDelta.X > 0 ? part.SizeDelta.X : room.X / scale, height = Wanted.Height(part, width), share = Wanted.Share(part, height);
            if (share > 0) height += free * share / shares;
            part.Object.LocalScale = new(scale, scale, 1);
            Put(part, size, from + (room.X - width) / 2, top + height * (scale - 1) / 2, width, height);
            top += (height + Gap) * scale;
        }
    }
}
