namespace Trovano;

/// <summary>One visible row of a long list. It is filled anew whenever it has to show another entry.</summary>
public sealed class ScrollCell : Component
{
    /// <summary>The distance from the upper end of the list.</summary>
    public float Top { get; internal set; }

    public float Height { get; internal set; }
    public float Bottom => Top + Height;

    internal void Place(float top, float height)
    {
        (Top, Height) = (top, height);
        Object.Wide(Anchor.Top, -top, height);
    }
}
