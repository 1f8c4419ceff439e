namespace Engine;

/// <summary>A styled box of the theme, drawn in any size.</summary>
public sealed class Panel : Graphic
{
    public Look Look;

    /// <summary>The colour, for the looks that come in several.</summary>
    public Hue? Hue;

    /// <summary>Radius of the corners. Null takes the look's own.</summary>
    public float? Radius;

    /// <summary>Where a band of light crosses the face of a button, from 0 to 1. Below 0 there is none.</summary>
    public float Glint = -1;

    /// <summary>The seconds by which turning rays and running stripes move.</summary>
    internal static float Moment => (float)(Time.Real % 3600);

    protected internal override void Draw(Pen pen)
    {
        if (pen.Box.Width > 0 && pen.Box.Height > 0) Looks.Draw(pen, this);
    }
}
