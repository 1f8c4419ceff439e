/*
 * Builds sea plants and a starfish round the local origin, sized by the first number of the row.
 * Coral is put together from beams and cones, while the fan, the starfish and the leaves of the
 * kelp are collected as facets and added in one go. LetLightThrough then changes corners that are
 * already in the builder, so Fan and Kelp read the count of corners just before they add their
 * facets.
 */
namespace Trovano;

/// <summary>Plants that grow under water, by their height.</summary>
static class SeaPlants
{
    /// <summary>Coral like antlers, which fork once. The second colour is that of the tips.</summary>
    public static void Coral(Shaping shape)
    {
        float height = shape[0, 2], thick = height * 0.06f;
        int arms = (int)shape.Option("parts", 4);
        for (int i = 0; i < arms; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / arms + shape.Dice.Range(-0.4f, 0.4f));
            var fork = new Vector3(cos * 0.24f, shape.Dice.Range(0.38f, 0.56f), sin * 0.24f) * height;
            Beam.Add(shape.Builder, default, fork, thick, shape.Colour());
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            {
                // The sideways part (-sin, cos) is at right angles to the arm's own direction, so
                // the two tips part to its left and right. An arm along x forks at x = 0.24 and
                // has its tips at x = 0.34, z = -0.14 and 0.14, all times the height.
                var tip = fork + new Vector3(cos * 0.1f - sin * side * 0.14f, shape.Dice.Range(0.24f, 0.42f), sin * 0.1f + cos * side * 0.14f) * height;
                Beam.Add(shape.Builder, fork, tip, thick * 0.7f, shape.Colour());
                // The move to the tip lets the cone be given by heights round zero. It begins 0.6
                // of the thickness below the tip and so covers the end of the beam.
                using (shape.Builder.At(tip)) Cones.Add(shape, 4, (-thick * 0.6f, thick * 1.5f), (thick * 2.2f, 0), shape.Colour(1));
            }
        }
    }

    /// <summary>Folded fingers that spread from one foot, with gaps between them. The second colour is that of the ends.</summary>
    public static void Fan(Shaping shape)
    {
        const float spread = 2.3f;
        int fingers = (int)shape.Option("parts", 7);
        float step = spread / fingers;
        var facets = new Facets();
        for (int i = 0; i < fingers; i++)
        {
            // An angle of zero points straight up. The 7 fingers lie between -0.99 and 0.99
            // radians, and the outer ones are shorter: 1 - 0.2 * 0.97 gives about 0.81 of the
            // length.
            float angle = (i + 0.5f) * step - spread / 2, length = shape[0, 3] * (1 - 0.2f * angle * angle) * shape.About(0.1f);
            // The sides reach 0.42 of a step each way, which leaves 0.16 of a step as the gap
            // between fingers. The ridge lies at -0.07 and the other corners at 0.04, and that
            // makes the fold.
            Vector3 ridge = At(0, 0.74f, -0.07f), tip = At(0, 1, 0.04f), left = At(-0.42f, 0.84f, 0.04f), right = At(0.42f, 0.84f, 0.04f);
            facets.Add(shape.Colour(), default, left, ridge);
            facets.Add(shape.Colour(), default, ridge, right);
            facets.Add(shape.Colour(1), ridge, left, tip, right);
            // The back is a single face over the whole finger, with its corners in the opposite
            // order to the front.
            facets.Add(shape.Colour(), default, right, tip, left);

            Vector3 At(float aside, float share, float depth) =>
                new Vector3(MathF.Sin(angle + aside * step) * share, MathF.Cos(angle + aside * step) * share, depth) * length;
        }
        int first = shape.Builder.Corners.Length;
        shape.Builder.Add(facets, closed: false);
        LetLightThrough(shape, first, 0.5f);
    }

    /// <summary>A star with five ridged arms, by its width.</summary>
    public static void Starfish(Shaping shape)
    {
        // Must stay even: the rim takes turns between 0.5 and 0.2 of the width, so ten corners
        // give five arms, and corner 10 falls on corner 0 again.
        const int corners = 10;
        var top = new Vector3(0, shape[0] * 0.16f, 0);
        var facets = new Facets();
        for (int i = 0; i < corners; i++) facets.Add(shape.Colour(), top, Rim(i), Rim(i + 1));
        shape.Builder.Add(facets, closed: false);

        Vector3 Rim(int corner)
        {
            var (sin, cos) = MathF.SinCos(corner * MathF.Tau / corners);
            return new Vector3(sin, 0, cos) * shape[0] * (corner % 2 == 0 ? 0.5f : 0.2f);
        }
    }

    /// <summary>A stalk with leaves on both sides in turn. It sways more towards the top.</summary>
    public static void Kelp(Shaping shape)
    {
        const int leaves = 9;
        float height = shape[0, 8], length = height * 0.17f;
        float ground = shape.Builder.ToPlace(default).Y;
        // Set before anything is added, because the builder asks it for the joints of new corners.
        // The sway grows by 0.06 per unit of height up to 0.5: the top of an 8 high stalk, at 7.2,
        // gets 0.43.
        shape.Builder.Binding = place => JointShare.Sway(Math.Clamp((place.Y - ground) * 0.06f, 0, 0.5f));
        Beam.Add(shape.Builder, default, new(0, height * 0.9f, 0), height * 0.01f, shape.Colour());
        var facets = new Facets();
        for (int i = 0; i < leaves; i++)
        {
            var root = new Vector3(0, height * 0.9f * (i + 1) / leaves, 0);
            // Even leaves go towards -x and odd ones towards x, with some random z.
            var way = new Vector3(i % 2 * 2 - 1, 0, shape.Dice.Range(-0.7f, 0.7f)) * length * shape.About(0.2f);
            Vector3 below = root + way * 0.62f + new Vector3(0, length * 0.15f, 0), above = root + way * 0.25f + new Vector3(0, length * 0.62f, 0);
            var tip = root + way * 0.8f + new Vector3(0, length, 0);
            // The same leaf twice, with the corners reversed, so that it can be seen from both
            // sides.
            facets.Add(shape.Colour(1), root, below, tip, above);
            facets.Add(shape.Colour(1), above, tip, below, root);
        }
        // Read after the stalk was added, so the stalk keeps its own normals.
        int first = shape.Builder.Corners.Length;
        shape.Builder.Add(facets, closed: false);
        LetLightThrough(shape, first, 0.7f);
    }

    /// <summary>Thin things let light through, so they are bright on their shaded side as well.</summary>
    static void LetLightThrough(Shaping shape, int first, float share)
    {
        // Both sides of a leaf get the same upward normal in place of their own opposite ones. The
        // loop goes by reference, since it has to change the builder's corners and not copies.
        foreach (ref var corner in shape.Builder.Corners[first..]) (corner.Normal, corner.Softness) = (Vector3.UnitY, share);
    }
}
