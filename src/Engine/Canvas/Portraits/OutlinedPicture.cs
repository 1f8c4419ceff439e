namespace Engine;

/// <summary>A picture with the outline that icons have: its dark silhouette is drawn several times round it, a little deeper below.</summary>
sealed class OutlinedPicture : Graphic
{
    public Texture Texture = null!;
    public float Width;

    /// <summary>Radius of the picture's corners. It ends a neck or a body that leads out of the picture in a soft curve.</summary>
    const float Roundness = 44;

    protected internal override void Draw(Pen pen)
    {
        float drop = Width * 0.85f;
        var box = pen.Box.Shrunk(Width + 1, Width + 1, Width + 1, Width + drop + 1);
        // Each copy costs as much as the whole picture, and in a thin outline four of them look round enough.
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
