namespace Trovano;

/// <summary>What holds ships up in the sky. Stripes take the first two colours; bands and noses the rest.</summary>
static class Balloons
{
    /// <summary>A long one, its nose ahead: length and width.</summary>
    public static void Zeppelin(Shaping shape)
    {
        float half = shape[0] / 2, radius = shape[1] / 2;
        // It fills a quarter of the picture even from far away.
        const int around = 24, rings = 14;
        Vector3 Point(int ring, int side)
        {
            float along = Math.Clamp(ring / (float)rings, 0.012f, 0.988f);
            var (sin, cos) = MathF.SinCos((side + 0.5f) * MathF.Tau / around);
            float girth = radius * MathF.Pow(MathF.Sin(along * MathF.PI), 0.85f) * (0.88f + 0.12f * along);
            return new(sin * girth, cos * girth, -MathF.Cos(along * MathF.PI) * half);
        }
        int middle = rings / 2, band = shape.Colour(2);
        Skin(shape, around, rings, Point, (ring, side) =>
            ring <= 1 || ring >= rings - 2 || ring == middle ? band : shape.Colour(side / 2 % 2));
        shape.Builder.Gem(new(0, 0, half * 1.01f), new Vector3(1, 1, 0.7f) * radius * 0.17f, shape.Colour(3), 10, 4);
        foreach (int ring in (ReadOnlySpan<int>)[middle, middle + 1])
            for (int side = 0; side < around; side++)
                Beam.Add(shape.Builder, Point(ring, side) * new Vector3(1.01f, 1.01f, 1), Point(ring, side + 1) * new Vector3(1.01f, 1.01f, 1), radius * 0.018f, shape.Colour(3));
    }

    /// <summary>A round one over its basket, as they drift by: height and width.</summary>
    public static void HotAir(Shaping shape)
    {
        float height = shape[0], radius = shape[1, shape[0] * 0.7f] / 2;
        const int around = 12, rings = 7;
        Vector3 Point(int ring, int side)
        {
            float down = ring / (float)rings;
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / around);
            float girth = ring == 0 ? 0.08f : MathF.Sin(MathF.Min(1, down * 1.25f + 0.1f) * MathF.PI * 0.62f + 0.1f) * (1 - 0.62f * down * down * down);
            return new(cos * girth * radius, height * (1 - 0.72f * down), sin * girth * radius);
        }
        Skin(shape, around, rings, Point, (ring, side) => ring == rings - 1 ? shape.Colour(2) : shape.Colour(side % 2));
        float basket = radius * 0.22f;
        shape.Builder.Box(new(0, basket * 0.8f, 0), new(basket, basket * 0.8f, basket), shape.Colour(3), basket * 0.1f);
        foreach (int x in (ReadOnlySpan<int>)[-1, 1])
            foreach (int z in (ReadOnlySpan<int>)[-1, 1])
                Beam.Add(shape.Builder, new(x * basket * 0.9f, basket * 1.5f, z * basket * 0.9f), new(x * radius * 0.28f, height * 0.29f, z * radius * 0.28f), radius * 0.012f, shape.Colour(3));
    }

    /// <summary>A striped roof of cloth: width and height. "round" makes a dome of the cone.</summary>
    public static void Parasol(Shaping shape)
    {
        float radius = shape[0] / 2, height = shape[1], round = shape.Option("round", 0.3f);
        const int rings = 3;
        int around = (int)shape.Option("parts", 10);
        Vector3 Point(int ring, int side)
        {
            float down = MathF.Max(ring / (float)rings, 0.04f);
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / around);
            var (outward, up) = MathF.SinCos(down * MathF.PI / 2);
            float girth = radius * float.Lerp(down, outward, round);
            return new(cos * girth, height * float.Lerp(1 - down, up, round), sin * girth);
        }
        Skin(shape, around, rings, Point, (_, side) => shape.Colour(side % 2));
    }

    static void Skin(Shaping shape, int around, int rings, Func<int, int, Vector3> point, Func<int, int, int> colour)
    {
        using var finish = shape.Finish(softness: 0.08f, grain: 0.01f);
        var facets = new Facets();
        for (int ring = 0; ring < rings; ring++)
            for (int side = 0; side < around; side++)
                facets.Add(colour(ring, side), point(ring, side), point(ring, side + 1), point(ring + 1, side + 1), point(ring + 1, side));
        facets.Add(colour(0, 0), [.. Enumerable.Range(0, around).Reverse().Select(side => point(0, side))]);
        facets.Add(colour(rings - 1, 0), [.. Enumerable.Range(0, around).Select(side => point(rings, side))]);
        shape.Builder.Add(facets);
    }
}
