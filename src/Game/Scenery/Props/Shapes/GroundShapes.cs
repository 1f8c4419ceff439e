namespace Trovano;

/// <summary>Things that lie flat on the ground. They are open below and cast no shadow.</summary>
static class GroundShapes
{
    /// <summary>A spot of another colour, with an uneven outline.</summary>
    public static void Patch(Shaping shape)
    {
        var outline = Outline(shape, 0.14f);
        var facets = new Facets();
        for (int i = 0; i < outline.Length; i++) facets.Add(shape.Colour(), Vector3.Zero, outline[i], outline[(i + 1) % outline.Length]);
        AddFlat(shape, facets);
    }

    /// <summary>A zigzag line along z that gets thinner towards both ends, by its length and its width in the middle.</summary>
    public static void Crack(Shaping shape)
    {
        const int bends = 4;
        float length = shape[0, 3], half = shape[1, 0.14f] / 2;
        var facets = new Facets();
        Vector3 from = new(0, 0, -length / 2), fromWide = default;
        for (int i = 1; i <= bends; i++)
        {
            Vector3 to = new((i % 2 * 2 - 1) * shape.Dice.Range(0.02f, 0.09f) * length, 0, length * (i / (float)bends - 0.5f)),
                toWide = new(i == bends ? 0 : half, 0, 0);
            if (i > 1) facets.Add(shape.Colour(), from - fromWide, to - toWide, from + fromWide);
            if (i < bends) facets.Add(shape.Colour(), from + fromWide, to - toWide, to + toWide);
            (from, fromWide) = (to, toWide);
        }
        AddFlat(shape, facets);
    }

    /// <summary>Clay that has dried and cracked, by its size and the width of the widest crack. The cracks get fewer towards the edge.</summary>
    public static void Craze(Shaping shape)
    {
        const int reach = 3;
        const float strays = 0.7f, zigzag = 0.17f;
        float seed = shape.Dice.Range(0, 99);
        var facets = new Facets();
        // The cracks are laid out like bricks and then bent, so that three of them meet at every corner.
        for (int row = -reach; row < reach; row++)
            for (int column = -reach - 1; column <= reach; column++)
            {
                AddCrack(Fork(column, row), Fork(column + 1, row));
                if (Rises(column, row)) AddCrack(Fork(column, row), Fork(column, row + 1));
            }
        AddFlat(shape, facets);

        static bool Rises(int column, int row) => (column + row) % 2 == 0;

        Vector3 Fork(int column, int row) => new(
            (column + strays * (Ripple.At(column + seed, row) - 0.5f)) / (reach + 1), 0,
            (row + (Rises(column, row) ? zigzag : -zigzag) + strays / 2 * (Ripple.At(column, row + seed) - 0.5f)) / (reach - 0.5f));

        void AddCrack(Vector3 from, Vector3 to)
        {
            var across = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, to - from)) * shape[1, 0.14f] / 2;
            Vector3 fromWide = across * MathF.Max(0, 1 - from.Length()), toWide = across * MathF.Max(0, 1 - to.Length());
            (from, to) = (from * shape[0] / 2, to * shape[0] / 2);
            if (fromWide != default) facets.Add(shape.Colour(), from - fromWide, to - toWide, from + fromWide);
            if (toWide != default) facets.Add(shape.Colour(), from + fromWide, to - toWide, to + toWide);
        }
    }

    /// <summary>A band along x with winding shores, by its length and width. Bands of the same length have the same bends.</summary>
    public static void River(Shaping shape)
    {
        const int bends = 16;
        var facets = new Facets();
        for (int i = 0; i < bends; i++) facets.Add(shape.Colour(), Shore(i, -1), Shore(i, 1), Shore(i + 1, 1), Shore(i + 1, -1));
        AddFlat(shape, facets);

        Vector3 Shore(int bend, int side) =>
            new(shape[0] * (bend / (float)bends - 0.5f), 0, side * shape[1] / 2 + 3.4f * (Ripple.At(bend * 0.6f, side * 3) - 0.5f));
    }

    /// <summary>An island of turf, by width, depth and height, with colours for its top, its edge and its side.</summary>
    public static void Turf(Shaping shape)
    {
        var outline = Outline(shape, 0.24f);
        float height = shape[2, 0.12f];
        Vector3 shoulder = new(0, height * 0.7f, 0), top = new(0, height, 0);
        var facets = new Facets();
        for (int i = 0; i < outline.Length; i++)
        {
            Vector3 a = outline[i], b = outline[(i + 1) % outline.Length];
            facets.Add(shape.Colour(2), a, b, b * 0.97f + shoulder, a * 0.97f + shoulder);
            facets.AddShaded(shape.Colour(1), 1.03f, a * 0.97f + shoulder, b * 0.97f + shoulder, b * 0.88f + top, a * 0.88f + top);
            facets.Add(shape.Colour(), top, a * 0.88f + top, b * 0.88f + top);
        }
        AddFlat(shape, facets);
    }

    /// <summary>A flat round shape. "parts" is the number of its corners: 4 makes a square, 6 a hexagon, and many a circle.</summary>
    public static void Disc(Shaping shape)
    {
        int corners = (int)shape.Option("parts", shape.Far ? 10 : 20);
        var facets = new Facets();
        for (int i = 0; i < corners; i++) facets.Add(shape.Colour(), Vector3.Zero, Rim(i, corners, shape[0] / 2), Rim(i + 1, corners, shape[0] / 2));
        AddFlat(shape, facets);
    }

    /// <summary>A star of light and dark halves, like the rose of a compass, by its width and that of its middle.</summary>
    public static void Star(Shaping shape)
    {
        int rays = (int)shape.Option("parts", 8);
        var facets = new Facets();
        for (int i = 0; i < rays * 2; i++)
        {
            float out_ = (i % 4 == 0 ? 1 : 0.72f) * shape[0] / 2, in_ = shape[1, shape[0] * 0.25f] / 2;
            bool ray = i % 2 == 0;
            facets.Add(shape.Colour(i & 1), Vector3.Zero, Rim(i, rays * 2, ray ? out_ : in_),
                Rim(i + 1, rays * 2, ray ? in_ : ((i + 1) % 4 == 0 ? 1 : 0.72f) * shape[0] / 2));
        }
        AddFlat(shape, facets);
    }

    static Vector3 Rim(int index, int of, float radius)
    {
        var (sin, cos) = MathF.SinCos(index * MathF.Tau / of);
        return new(sin * radius, 0, cos * radius);
    }

    /// <summary>The corners of the outline, clockwise as seen from above.</summary>
    static Vector3[] Outline(Shaping shape, float wobble)
    {
        var outline = new Vector3[(int)shape.Option("parts", 9)];
        for (int i = 0; i < outline.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / outline.Length);
            outline[i] = new Vector3(sin * shape[0], 0, cos * shape[1, shape[0]]) / 2 * shape.About(wobble);
        }
        return outline;
    }

    static void AddFlat(Shaping shape, Facets facets)
    {
        using (shape.Finish(softness: 0, grain: 0.012f)) shape.Builder.Add(facets, closed: false);
    }
}
