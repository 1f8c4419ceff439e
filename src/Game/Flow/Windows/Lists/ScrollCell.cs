namespace Trovano;

/// <summary>One visible row of a long list. Its content is filled anew whenever it comes to show another entry.</summary>
public sealed class ScrollCell : Component
{
    /// <summary>From the list's upper end.</summary>
    public float Top { get; internal set; }

    public float Height { get; internal set; }
    public float Bottom => Top + Height;

    internal void Place(float top, float height)
    {
        (Top, Height) = (top, height);
        Object.Wide(Anchor.Top, -top, height);
    }
}
