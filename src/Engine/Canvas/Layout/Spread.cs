namespace Engine;

/// <summary>
/// The parts of a page, one below the other. Where there is room for two pages, they lie side by side as in an open book, and what stands on each is
/// enlarged until it fills it. For parts with a height of their own, placed by their middle.
/// </summary>
public sealed class Spread : LayoutGroup
{
    /// <summary>The width that a page needs.</summary>
    public float Page = 640;

    /// <summary>What stands on the left page. The others have the right one.</summary>
    public GameObject[] Left = [];

    internal override float WantedWidth() => Page + Margin.Size.X;
    internal override float WantedHeight(float width) => HeightOf(null) + Margin.Size.Y;

    internal override void Arrange(Vector2 size)
    {
        var room = size - Margin.Size;
        float half = (room.X - Gap) / 2;
        if (half < Page)
        {
            Stack(null, size, Margin.Left, Margin.Top, room.X, 1);
            return;
        }
        foreach (bool left in (ReadOnlySpan<bool>)[true, false])
        {
            float height = HeightOf(left), scale = MathF.Min(half / Page, room.Y / height);
            Stack(left, size, Margin.Left + (left ? 0 : half + Gap), Margin.Top + (room.Y - height * scale) / 2, half, scale);
        }
    }

    bool IsOn(bool? left, UIRect part) => left is null || left == Left.Contains(part.Object);

    float HeightOf(bool? left)
    {
        float height = -Gap;
        foreach (var part in Cells)
            if (IsOn(left, part)) height += part.SizeDelta.Y + Gap;
        return MathF.Max(height, 1);
    }

    void Stack(bool? left, Vector2 size, float from, float top, float room, float scale)
    {
        foreach (var part in Cells)
        {
            if (!IsOn(left, part)) continue;
            float height = part.SizeDelta.Y, width = part.SizeDelta.X > 0 ? part.SizeDelta.X : room / scale;
            part.Object.LocalScale = new(scale, scale, 1);
            Put(part, size, from + (room - width) / 2, top + height * (scale - 1) / 2, width, height);
            top += (height + Gap) * scale;
        }
    }
}
