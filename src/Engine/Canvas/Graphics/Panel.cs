namespace Engine;

/// <summary>A styled box of the theme, drawn in any size.</summary>
public sealed class Panel : Graphic
{
    public Look Look;

    /// <summary>For the looks that come in several colours.</summary>
    public Hue? Hue;

    /// <summary>The look's own radius, unless another is set.</summary>
    public float? Radius;

    /// <summary>0 to 1: a light band that crosses the face of a button; none below 0.</summary>
    public float Glint = -1;

    /// <summary>Lets what turns or runs in a look go on.</summary>
    internal static float Moment => (float)(Time.Real % 3600);

    protected internal override void Draw(Pen pen)
    {
        if (pen.Box.Width > 0 && pen.Box.Height > 0) Looks.Draw(pen, this);
    }
}
