/*
 * Turns the measures and options of a Shaping into faces on its Builder. Each public method reads
 * its numbers, works out points and adds the result at once, so no state is kept here between
 * calls. Box, Post, Arch and Ball leave the faces to the builder, while Roof and the tyre of Wheel
 * lay out their own in Facets. UpFor serves Post, and Spoke serves Wheel.
 */
namespace Trovano;

/// <summary>
/// Things that a carpenter makes: boxes, posts, roofs, wheels and arches. All stand on their place except balls and
/// wheels, which have their middle there.
/// </summary>
static class Carpentry
{
    public static void Box(Shaping shape)
    {
        var size = shape.Size;
        // By default the cut is a fifth of the shortest side, but at most 0.05: a board 0.1 thick
        // gets 0.02. A far box has none, whatever the option says.
        float cut = shape.Far ? 0 : shape.Option("cut", MathF.Min(0.05f, MathF.Min(size.X, MathF.Min(size.Y, size.Z)) * 0.2f));
        shape.Builder.Box(new(0, size.Y / 2, 0), size / 2, shape.Colour(), cut, shape.Colour(1), shape.Option("taper", 1));
    }

    /// <summary>A post along a path of points, each with a radius. A second colour shows where the wood is sawn off.</summary>
    public static void Post(Shaping shape)
    {
        var rings = new List<Ring>();
        float cut = shape.Option("cut", 0.5f), flat = shape.Option("thick", 1);
        // Each ring takes four numbers; one to three left over at the end are ignored.
        for (int i = 0; i + 3 < shape.Count; i += 4) rings.Add(new(shape.Place(i), shape[i + 3], shape[i + 3] * flat, cut));
        if (rings.Count < 2) throw new FormatException("a post goes through two points or more, each with a radius: x y z r");
        if (shape.ColourCount > 1)
        {
            // A thin ring at each end keeps the second colour from running along the wood.
            var along = Vector3.Normalize(rings[1].Centre - rings[0].Centre) * 0.01f;
            // The direction must be taken before this copy goes in, because the first two centres
            // are equal until the next line moves one. A post of two points ends up with three
            // rings.
            rings.Insert(1, rings[0]);
            rings[0] = rings[0] with { Centre = rings[0].Centre - along, Slot = shape.Colour(1) };
            rings[^1] = rings[^1] with { Slot = shape.Colour(1) };
        }
        float round = shape.Option("round", shape.ColourCount > 1 ? 0 : 0.3f);
        shape.Builder.Loft([.. rings], shape.Colour(), UpFor(rings), round, round);
    }

    /// <summary>
    /// Picks an up vector that is not parallel to the line from the first ring to the last. From
    /// (0, 0, 0) to (0, 3, 1) the rise of 3 beats 1, so it is z.
    /// </summary>
    static Vector3 UpFor(List<Ring> rings)
    {
        var way = Vector3.Abs(rings[^1].Centre - rings[0].Centre);
        return way.Y > MathF.Max(way.X, way.Z) ? Vector3.UnitZ : Vector3.UnitY;
    }

    /// <summary>A saddle roof whose ridge runs along z. The second colour is that of the gable.</summary>
    public static void Roof(Shaping shape)
    {
        var size = shape.Size;
        float x = size.X / 2, z = size.Z / 2, thick = shape.Option("thick", size.Y * 0.16f);
        var slabs = new Facets();
        // The outline goes up the left eave, over the ridge, down the right and back below the
        // ridge. With a height of 2, the default thickness is 0.32 and the ridge's underside lies
        // at 2 - 0.416 = 1.584.
        Span<Vector3> front = [new(-x, 0, -z), new(-x, thick, -z), new(0, size.Y, -z), new(x, thick, -z), new(x, 0, -z), new(0, size.Y - thick * 1.3f, -z)];
        Span<Vector3> back = [.. front];
        foreach (ref var corner in back) corner.Z = z;
        for (int i = 0; i < front.Length; i++)
        {
            int next = (i + 1) % front.Length;
            slabs.AddShaded(shape.Colour(), i is 1 or 2 ? 1.04f : 0.9f, front[i], front[next], back[next], back[i]);
        }
        // The outline bends inwards at corner 5, so each end is split there into two faces. Those
        // at the back are listed in reverse to look the other way.
        Span<int> halves = [0, 1, 2, 5, 2, 3, 4, 5];
        for (int half = 0; half < 8; half += 4)
        {
            slabs.AddShaded(shape.Colour(), 0.94f, front[halves[half]], front[halves[half + 1]], front[halves[half + 2]], front[halves[half + 3]]);
            slabs.AddShaded(shape.Colour(), 0.94f, back[halves[half + 3]], back[halves[half + 2]], back[halves[half + 1]], back[halves[half]]);
        }
        shape.Builder.Add(slabs);
        if (shape.ColourCount < 2) return;
        // The gable is a closed prism, a little smaller than the space below the slabs, so that
        // the roof juts out over it.
        float inner = x * 0.84f, deep = z * 0.9f, top = (size.Y - thick * 1.3f) * 0.98f;
        var gable = new Facets();
        gable.Add(shape.Colour(1), new(-inner, 0, -deep), new(0, top, -deep), new(inner, 0, -deep));
        gable.Add(shape.Colour(1), new(inner, 0, deep), new(0, top, deep), new(-inner, 0, deep));
        gable.Add(shape.Colour(1), new(-inner, 0, -deep), new(-inner, 0, deep), new(0, top, deep), new(0, top, -deep));
        gable.Add(shape.Colour(1), new(0, top, -deep), new(0, top, deep), new(inner, 0, deep), new(inner, 0, -deep));
        gable.Add(shape.Colour(1), new(-inner, 0, -deep), new(inner, 0, -deep), new(inner, 0, deep), new(-inner, 0, deep));
        shape.Builder.Add(gable);
    }

    /// <summary>A wheel around its centre, by radius and width. It rolls along z.</summary>
    public static void Wheel(Shaping shape)
    {
        float radius = shape[0], half = shape[1, 0.2f] / 2;
        int sides = shape.Far ? 8 : 12;
        float rim = radius * 0.16f;
        var tyre = new Facets();
        for (int i = 0; i < sides; i++)
        {
            Vector3 a = Spoke(i, sides), b = Spoke(i + 1, sides);
            Vector3 wide = new(half, 0, 0);
            float inside = radius - rim;
            tyre.Add(shape.Colour(), a * radius - wide, b * radius - wide, b * radius + wide, a * radius + wide);
            tyre.AddShaded(shape.Colour(), 0.9f, a * inside + wide, b * inside + wide, b * inside - wide, a * inside - wide);
            tyre.Add(shape.Colour(), a * radius + wide, b * radius + wide, b * inside + wide, a * inside + wide);
            tyre.Add(shape.Colour(), a * inside - wide, b * inside - wide, b * radius - wide, a * radius - wide);
        }
        shape.Builder.Add(tyre);
        for (int i = 0; i < 4; i++)
        {
            // Each bar runs through the hub from rim to rim, so four make eight spokes. With a
            // radius of 1 they end at 0.92, inside the tyre.
            var way = Spoke(i * 2 + 1, 16) * (radius - rim * 0.5f);
            shape.Builder.Tube([-way, way], [rim * 0.42f, rim * 0.42f], shape.Colour(1), Vector3.UnitX, 0, 0);
        }
        shape.Builder.Tube([new(-half * 1.5f, 0, 0), new(half * 1.5f, 0, 0)], [radius * 0.2f, radius * 0.2f], shape.Colour(), Vector3.UnitY, 0.5f, 0.5f);
    }

    /// <summary>
    /// Gives a unit vector in the plane of the wheel. Index 0 points up, and 3 of 12 is a quarter
    /// turn to (0, 0, 1).
    /// </summary>
    static Vector3 Spoke(int index, int of)
    {
        var (sin, cos) = MathF.SinCos(index * MathF.Tau / of);
        return new(0, cos, sin);
    }

    /// <summary>An arch from foot to foot along x, by width, height and thickness.</summary>
    public static void Arch(Shaping shape)
    {
        float radius = shape[0] / 2, height = shape[1], thick = shape[2, 0.3f] / 2;
        int parts = (int)shape.Option("parts", shape.Far ? 6 : 10);
        var rings = new Ring[parts + 1];
        for (int i = 0; i <= parts; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / parts);
            rings[i] = new(new(-cos * radius, sin * height, 0), thick, thick * shape.Option("taper", 1));
        }
        // The path lies in the plane of x and y, so z is square to it at every ring.
        shape.Builder.Loft(rings, shape.Colour(), Vector3.UnitZ, 0, 0);
    }

    /// <summary>
    /// There are half as many rows as sides, but at least 2: 8 sides give 4 rows, and 3 give 2.
    /// </summary>
    public static void Ball(Shaping shape)
    {
        int around = (int)shape.Option("parts", 8);
        shape.Builder.Gem(default, shape.Size / 2, shape.Colour(), around, Math.Max(2, around / 2), shape.Colour(1));
    }
}
