namespace Engine;

/// <summary>A picture with the outline that icons have: its dark silhouette is drawn several times round it, a little deeper below.</summary>
sealed class OutlinedPicture : Graphic
{
    public Texture Texture = null!;
    public float Width;

    /// <summary>True for a head, whose neck leads out of the picture. Round corners end it in a soft curve; a roof or a box would lose its own.</summary>
    public bool LeadsOut;

    const float Roundness = 44;

    protected internal override void Draw(Pen pen)
    {
        // The copies stand on an ellipse, because the line is thicker below.
        float drop = Width * 0.85f, high = Width + drop / 2;
        var box = pen.Box.Shrunk(Width + 1, Width + 1, Width + 1, Width + drop + 1);
        // Each copy costs as much as the whole picture. A thin outline looks round enough with few, but where a thing ends in a thin tip, such as that of
        // a roof, one would see each of them.
        int copies = Width < 1 ? 10 : LeadsOut ? 18 : 26;
        float corners = LeadsOut ? Roundness : 0;
        for (int i = 0; i < copies; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / copies);
            pen.Shape(Texture, box.Moved(cosine * Width, sine * high - drop / 2), corners, Theme.Ink);
            // A whisker is thinner than the outline is wide. Only its copies would be seen, with gaps between them.
            if (i % 3 == 0) pen.Shape(Texture, box.Moved(cosine * Width / 2, (sine * high - drop) / 2), corners, Theme.Ink);
        }
        pen.Picture(Texture, box, corners);
    }
}
