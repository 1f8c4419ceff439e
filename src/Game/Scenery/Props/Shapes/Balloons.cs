namespace Trovano;

/// <summary>What carries ships in the sky. Stripes use the first two colours, and bands and noses the others.</summary>
static class Balloons
{
    /// <summary>A long balloon with its nose ahead, by length and width. Two belts and both ends have the third colour, and their hems the fourth.</summary>
    public static void Zeppelin(Shaping shape)
    {
        const int around = 28;
        float half = shape[0] / 2, radius = shape[1] / 2;
        Vector3 Point(int ring, int side)
        {
            var (girth, back) = MathF.SinCos(zeppelinRings[ring].Along * MathF.PI);
            var (sin, cos) = MathF.SinCos((side + 1) * MathF.Tau / around);
            // The balloon is thicker at the nose than at the tail.
            girth = radius * MathF.Pow(girth, 1.1f + 0.25f * back);
            return new(sin * girth, cos * girth, -back * half);
        }
        Skin(shape, around, zeppelinRings.Length - 1, Point, (ring, side) => shape.Colour(zeppelinRings[ring].Colour ?? side / 2 % 2), softness: 0.85f);
    }

    const int Belt = 2, Hem = 3;

    /// <summary>The rings from the tail to the nose. Each has the colour for the part up to the next one; null means stripes.</summary>
    static readonly (float Along, int? Colour)[] zeppelinRings =
    [
        (0.02f, Belt), (0.08f, Belt), (0.135f, Hem), (0.155f, null), (0.21f, null), (0.27f, null), (0.33f, null),
        (0.385f, Hem), (0.397f, Belt), (0.433f, Hem), (0.445f, null), (0.51f, null),
        (0.575f, Hem), (0.587f, Belt), (0.623f, Hem), (0.635f, null), (0.72f, null), (0.81f, null), (0.9f, Belt), (0.98f, Belt),
    ];

    /// <summary>A round balloon over its basket, like those that drift past, by height and width.</summary>
    public static void HotAir(Shaping shape)
    {
        float height = shape[0], radius = shape[1, shape[0] * 0.7f] / 2;
        Envelope(shape, height * 0.28f, height * 0.72f, radius);
        float basket = radius * 0.22f;
        shape.Builder.Box(new(0, basket * 0.8f, 0), new(basket, basket * 0.8f, basket), shape.Colour(3), basket * 0.1f);
        foreach (int x in (ReadOnlySpan<int>)[-1, 1])
            foreach (int z in (ReadOnlySpan<int>)[-1, 1])
                Beam.Add(shape.Builder, new(x * basket * 0.9f, basket * 1.5f, z * basket * 0.9f),
                    new(x * radius * 0.19f, height * 0.29f, z * radius * 0.19f), radius * 0.012f, shape.Colour(3));
    }

    /// <summary>A round balloon without a basket, which stands on its mouth, by height and width.</summary>
    public static void Round(Shaping shape) => Envelope(shape, 0, shape[0], shape[1] / 2);

    /// <summary>The rings from the top to the mouth: width and height as shares of the whole, and the colour as above.</summary>
    static readonly (float Girth, float Height, int? Colour)[] roundRings =
    [
        (0.02f, 1, Belt), (0.26f, 0.985f, null), (0.6f, 0.915f, null), (0.87f, 0.79f, null), (1, 0.62f, null),
        (0.95f, 0.45f, null), (0.72f, 0.27f, null), (0.4f, 0.09f, Belt), (0.27f, 0, Belt),
    ];

    static void Envelope(Shaping shape, float mouth, float height, float radius)
    {
        int around = (int)shape.Option("parts", 12);
        Vector3 Point(int ring, int side)
        {
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / around);
            float girth = radius * roundRings[ring].Girth;
            return new(cos * girth, mouth + height * roundRings[ring].Height, sin * girth);
        }
        Skin(shape, around, roundRings.Length - 1, Point, (ring, side) => shape.Colour(roundRings[ring].Colour ?? side % 2), softness: 0.6f);
    }

    /// <summary>A striped roof of cloth, by width and height. "round" turns the cone into a dome.</summary>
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
        Skin(shape, around, rings, Point, (_, side) => shape.Colour(side % 2), softness: 0.08f);
    }

    static void Skin(Shaping shape, int around, int rings, Func<int, int, Vector3> point, Func<int, int, int> colour, float softness)
    {
        using var finish = shape.Finish(softness, grain: 0);
        var facets = new Facets();
        for (int ring = 0; ring < rings; ring++)
            for (int side = 0; side < around; side++)
                facets.Add(colour(ring, side), point(ring, side), point(ring, side + 1), point(ring + 1, side + 1), point(ring + 1, side));
        facets.Add(colour(0, 0), [.. Enumerable.Range(0, around).Reverse().Select(side => point(0, side))]);
        facets.Add(colour(rings - 1, 0), [.. Enumerable.Range(0, around).Select(side => point(rings, side))]);
        shape.Builder.Add(facets);
    }
}
