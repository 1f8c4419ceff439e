namespace Engine;

/// <summary>Shows a texture, or a part of it, over the whole box.</summary>
public sealed class RawImage : Graphic
{
    public Texture? Texture;

    /// <summary>From (0, 0) at the lower left to (1, 1).</summary>
    public Rectangle Part = new(0, 0, 1, 1);

    public float Radius;

    protected internal override void Draw(Pen pen)
    {
        if (Texture is not null) pen.Picture(Texture, pen.Box, Radius, Colour, Part);
    }
}
