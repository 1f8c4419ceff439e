namespace Engine;

/// <summary>A styled box of the theme, drawn in any size.</summary>
public sealed class Panel : Graphic
{
    public Look Look;

    /// <summary>For the looks that come in several colours.</summary>
    public Hue? Hue;

    /// <summary>The look's own radius, unless another is set; no corner is rounder than half the height.</summary>
    public float? Radius;
}
