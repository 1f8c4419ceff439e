namespace Trovano;

/// <summary>Water with its shore: sand that gets darker where it is wet, a line of foam, bright shallow water, and deep water.</summary>
static class Waters
{
    static readonly Vector3 shallow = new(1.95f, 1.42f, 1.16f), clear = new(1.3f, 1.16f, 1.1f), deep = new(0.85f, 0.94f, 1.02f);

    /// <summary>Makes the facets of rivers and lakes glitter. Pools are calmer.</summary>
    public static readonly Binding Waves = static _ => JointShare.Waves(0.25f);
    static readonly JointShare ripples = JointShare.Waves(0.12f);

    /// <summary>The lines from dry land to open water, in metres from the water's edge.</summary>
    public static Wash.Line[] Shore(int dry, int wet, int foam, int water) =>
    [
        new(-1, dry), new(-0.06f, wet), new(0, foam, 1.3f), new(0.16f, foam, 1.3f), new(0.3f, water, shallow), new(1.5f, water, clear),
    ];

    /// <summary>A round pool, by width and depth, with colours for dry land, wet land, foam and water.</summary>
    public static void Pool(Shaping shape)
    {
        const float roomForAShore = 3, bays = 0.34f;
        int steps = (int)shape.Option("parts", 20) / (shape.Far ? 2 : 1);
        Vector3 half = new(shape[0] / 2, 0, shape[1, shape[0]] / 2);
        float radius = MathF.Max(roomForAShore, MathF.Min(half.X, half.Z)), seed = shape.Dice.Range(2f, 50f);
        Add(shape, radius, steps, (line, step) =>
        {
            var (sin, cos) = MathF.SinCos(step % steps * MathF.Tau / steps);
            float share = 1 - line.Inward / radius, bay = 1 + bays * (Ripple.At(seed + sin * 1.3f, seed + cos * 1.3f) - 0.5f);
            return new Vector3(sin, 0, cos) * half * share * bay;
        });
    }

    /// <summary>A stream along x between winding shores, by length and width, with the same colours as a pool.</summary>
    public static void Stream(Shaping shape)
    {
        const float winds = 3.4f, bends = 8;
        int steps = shape.Far ? 12 : 30;
        float half = shape[1] / 2;
        foreach (int side in (int[])[-1, 1])
            Add(shape, half, steps, (line, step) =>
            {
                float along = step / (float)steps, share = 1 - line.Inward / half;
                return new(shape[0] * (along - 0.5f), 0, share * (side * half + winds * (Ripple.At(along * bends, side * 3) - 0.5f)));
            });
    }

    static void Add(Shaping shape, float toTheMiddle, int steps, Func<Wash.Line, int, Vector3> place)
    {
        using var _ = shape.Finish(softness: 0, grain: 0);
        var shore = Shore(shape.Colour(), shape.Colour(1), shape.Colour(2), shape.Colour(3));
        int first = shape.Builder.Corners.Length;
        Wash.Add(shape.Builder, [.. shore, new(toTheMiddle, shape.Colour(3), deep)], steps, place);
        foreach (ref var corner in shape.Builder.Corners[first..])
            if (corner.Slot == shape.Colour(3)) corner.Joints = ripples;
    }
}
