namespace Trovano;

/// <summary>Pointed things with as few faces as possible: crystals, tents, pebbles, the parts of a pine.</summary>
static class Cones
{
    /// <summary>A cone, by width and height. With a second colour it has a bend at the height "cut", where it is as wide as "taper" says.</summary>
    public static void Cone(Shaping shape)
    {
        int sides = (int)shape.Option("parts", 6);
        float radius = shape[0] / 2, height = shape[1];
        if (shape.ColourCount == 1)
        {
            Add(shape, sides, (0, radius), (height, 0), shape.Colour());
            return;
        }
        float share = shape.Option("cut", 0.65f);
        var shoulder = (height * share, radius * shape.Option("taper", 1 - share));
        Add(shape, sides, (0, radius), shoulder, shape.Colour());
        Add(shape, sides, shoulder, (height, 0), shape.Colour(1));
    }

    /// <summary>The side of a cone between two heights, open at both ends.</summary>
    public static void Add(Shaping shape, int sides, (float Y, float Radius) foot, (float Y, float Radius) top, int colour)
    {
        var facets = new Facets();
        for (int i = 0; i < sides; i++)
            if (top.Radius == 0) facets.Add(colour, Rim(foot, i), Rim(foot, i + 1), Rim(top, i));
            else facets.Add(colour, Rim(foot, i), Rim(foot, i + 1), Rim(top, i + 1), Rim(top, i));
        using (shape.Finish(softness: 0.1f, grain: 0.04f)) shape.Builder.Add(facets, closed: false);

        Vector3 Rim((float Y, float Radius) ring, int corner)
        {
            var (sin, cos) = MathF.SinCos(corner * MathF.Tau / sides);
            return new(sin * ring.Radius, ring.Y, cos * ring.Radius);
        }
    }
}
