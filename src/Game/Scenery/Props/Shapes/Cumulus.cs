namespace Trovano;

/// <summary>
/// A heap of clouds that is seen from above: a dome with smaller ones round it. Its light is painted on, from white tops to blue folds,
/// because white looks grey when the sun lights it.
/// </summary>
static class Cumulus
{
    /// <summary>Puffs are never seen from below, so they are left open from here on.</summary>
    const float OpenFrom = 0.72f * MathF.PI;

    static readonly Vector3 crown = new(1.26f, 1.22f, 1.18f), fold = new(0.6f, 0.74f, 1.04f);
    static readonly Vector3 toSun = Vector3.Normalize(new(-0.45f, 0.85f, 0.15f));

    /// <summary>A heap of clouds, by width, height and depth. "parts" is the number of puffs round the highest one.</summary>
    public static void Heap(Shaping shape)
    {
        var size = shape.Size;
        int puffs = (int)shape.Option("parts", 6), first = shape.Builder.Corners.Length;
        using var _ = shape.Finish(softness: 0.8f, grain: 0);
        Puff(shape, new(0, size.Y * 0.42f, 0), size.Y * 0.62f, around: 14, rows: 5);
        for (int i = 0; i < puffs; i++)
        {
            var (sin, cos) = MathF.SinCos((i + shape.Dice.Range(-0.2f, 0.2f)) * MathF.Tau / puffs);
            float radius = size.Y * 0.4f * shape.About(0.25f);
            Puff(shape, new(cos * (size.X / 2 - radius), radius * 0.6f, sin * (size.Z / 2 - radius)), radius, around: 10, rows: 4);
        }
        foreach (ref var corner in shape.Builder.Corners[first..])
        {
            float height = (corner.Position.Y - shape.Builder.Placement.Translation.Y) / size.Y;
            float light = Math.Clamp(0.62f * Vector3.Dot(corner.Normal, toSun) + 0.5f * height, 0, 1);
            corner.Shade = Vector3.Lerp(fold, crown, light);
        }
    }

    static void Puff(Shaping shape, Vector3 centre, float radius, int around, int rows)
    {
        var radii = new Vector3(1.15f, 0.92f, 1.15f) * radius;
        var facets = new Facets();
        for (int row = 0; row < rows; row++)
            for (int side = 0; side < around; side++)
                facets.Add(shape.Colour(), Point(row, side), Point(row + 1, side), Point(row + 1, side + 1), Point(row, side + 1));
        shape.Builder.Add(facets, closed: false);

        Vector3 Point(int row, int side)
        {
            var (outward, up) = MathF.SinCos(OpenFrom * row / rows);
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / around);
            return centre + new Vector3(sin * outward, up, cos * outward) * radii;
        }
    }
}
