namespace Engine;

/// <summary>A picture in the outline of the icons: its own dark shape, laid round it on a circle whose lower half hangs a little deeper.</summary>
sealed class OutlinedPicture : Graphic
{
    public Texture Texture = null!;
    public float Width;

    /// <summary>A neck or a body that leads out of the picture ends in a soft curve.</summary>
    const float Roundness = 44;

    protected internal override void Draw(Pen pen)
    {
        float drop = Width * 0.85f;
        var box = pen.Box.Shrunk(Width + 1, Width + 1, Width + 1, Width + drop + 1);
        // Each copy is a whole picture to draw, and a thin line shows no corners with fewer.
        int steps = Width < 1 ? 4 : 8;
        for (int i = 0; i <= steps; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.PI / steps);
            pen.Shape(Texture, box.Moved(cosine * Width, sine * Width), Roundness, Theme.Ink);
            pen.Shape(Texture, box.Moved(cosine * Width, -sine * Width - drop), Roundness, Theme.Ink);
        }
        pen.Picture(Texture, box, Roundness);
    }
}
