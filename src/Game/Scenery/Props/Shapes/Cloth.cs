/*
 * Builds thin hanging things from the numbers of a Shaping. Rope and Bunting both take two ends
 * and a thickness or flag size, and get their curve from Hang. Bunting also changes the Binding of
 * the shared builder for each flag, and must set it back to the root before it returns.
 */
namespace Trovano;

/// <summary>Things that hang: sheets, ropes and small flags.</summary>
static class Cloth
{
    /// <summary>A flat shape, given by x and y of each corner.</summary>
    public static void Sheet(Shaping shape)
    {
        var outline = new Vector2[shape.Count / 2];
        if (outline.Length < 3) throw new FormatException("a sheet has three corners or more, each with x and y");
        for (int i = 0; i < outline.Length; i++) outline[i] = new(shape[i * 2], shape[i * 2 + 1]);
        shape.Builder.Blade(outline, shape.Option("thick", 0.05f), shape.Colour(), shape.Colour(1), 0.6f);
    }

    /// <summary>A rope from one point to another, with its thickness. It sags in the middle.</summary>
    public static void Rope(Shaping shape)
    {
        Vector3 from = shape.Place(0), to = shape.Place(3);
        float sag = shape.Option("sag", 0), radius = shape[6, 0.05f];
        // A straight rope needs only one bar, as more would lie in one line.
        int parts = sag == 0 ? 1 : shape.Far ? 3 : 6;
        for (int i = 0; i < parts; i++)
            Beam.Add(shape.Builder, Hang(from, to, sag, i / (float)parts), Hang(from, to, sag, (i + 1f) / parts), radius, shape.Colour());
    }

    /// <summary>Small flags on a rope, in all colours of the row.</summary>
    public static void Bunting(Shaping shape)
    {
        Vector3 from = shape.Place(0), to = shape.Place(3);
        float sag = shape.Option("sag", 0.7f), length = Vector3.Distance(from, to), size = shape[6, 0.5f];
        // Flags are spaced by 1.25 of their size along the straight distance: 10 with size 0.5
        // gives 16.
        int flags = Math.Max(2, (int)(length / (size * 1.25f)));
        float yaw = MathF.Atan2(to.Z - from.Z, from.X - to.X) * Angles.ToDegrees;
        var cord = new Vector3[flags + 1];
        for (int i = 0; i <= flags; i++) cord[i] = Hang(from, to, sag, i / (float)flags);
        for (int i = 0; i < flags; i++)
        {
            if (!shape.Far) Beam.Add(shape.Builder, cord[i], cord[i + 1], 0.03f, shape.Colour());
            var at = (cord[i] + cord[i + 1]) / 2;
            // Sway grows with the depth below the rope: 0 at its height, 0.075 at 0.5 below.
            shape.Builder.Binding = place => JointShare.Sway(MathF.Max(0, at.Y - place.Y) * 0.15f);
            Vector3 left = new(-size * 0.45f, 0, 0), right = new(size * 0.45f, 0, 0), tip = new(0, -size, 0);
            // The first colour is the cord's, and flags cycle through the rest: three colours give
            // 1, 2, 1, 2.
            int colour = shape.Colour(1 + i % Math.Max(1, shape.ColourCount - 1));
            var flag = new Facets();
            flag.Add(colour, left, right, tip);
            // The same triangle the other way round, so that the flag shows from both sides.
            flag.Add(colour, left, tip, right);
            using (shape.Builder.At(at, 0, yaw)) shape.Builder.Add(flag, closed: false);
        }
        shape.Builder.Binding = _ => Joint.Root;
    }

    /// <summary>
    /// The drop is a parabola, 0 at both ends and the full sag halfway. At a quarter it is 0.75 of
    /// the sag.
    /// </summary>
    static Vector3 Hang(Vector3 from, Vector3 to, float sag, float share) =>
        Vector3.Lerp(from, to, share) - new Vector3(0, sag * 4 * share * (1 - share), 0);
}
