/*
 * Builds whole trees round the local origin, with nearly all measures given as shares of the
 * height, so that a tree keeps its proportions at any size. Wood comes first and leaves follow at
 * the ends of the boughs. Branch, Pad and Crown do this for most trees, while the baobab's trunk,
 * the pine and the palm call the builder or other shapes directly. Every trunk starts a little
 * below zero so that it stands in the ground. Small parts are left out for trees that are far
 * away.
 */
namespace Trovano;

/// <summary>Trees, by their height. The colours are for the bark, the shaded leaves and the sunny leaves.</summary>
static class Trees
{
    /// <summary>A forked trunk under flat crowns: the typical tree of the savannah.</summary>
    public static void Acacia(Shaping shape)
    {
        float height = shape[0, 8];
        var fork = new Vector3(shape.Dice.Range(-0.04f, 0.04f), shape.Dice.Range(0.34f, 0.44f), shape.Dice.Range(-0.04f, 0.04f)) * height;
        Branch(shape, [new(0, -0.15f, 0), new(0.015f * height, fork.Y * 0.5f, 0), fork], height * 0.062f, height * 0.042f);
        int boughs = (int)shape.Option("parts", 3);
        float start = shape.Dice.Range(0, MathF.Tau);
        for (int i = 0; i < boughs; i++)
        {
            var (sin, cos) = MathF.SinCos(start + i * MathF.Tau / boughs + shape.Dice.Range(-0.25f, 0.25f));
            float out_ = height * shape.Dice.Range(0.22f, 0.36f);
            var end = new Vector3(cos * out_, height * shape.Dice.Range(0.74f, 0.94f), sin * out_);
            // Lies 0.55 of the way along the bough, pushed outward by 0.04 of the height and down
            // by 0.02, so the bough first spreads and then rises.
            var bend = Vector3.Lerp(fork, end, 0.55f) + new Vector3(cos, -0.5f, sin) * height * 0.04f;
            // Starts 0.1 below the fork, inside the trunk, to hide the joint.
            Branch(shape, [fork - new Vector3(0, 0.1f, 0), bend, end], height * 0.036f, height * 0.02f);
            float wide = height * shape.Dice.Range(0.25f, 0.34f);
            Pad(shape, end + new Vector3(0, height * 0.02f, 0), wide, height * 0.085f);
            // Far away each bough keeps only its main pad.
            if (shape.Far) continue;
            // The second pad sits higher and back towards the trunk, which fills the crown between
            // the boughs.
            Pad(shape, end + new Vector3(-cos, 0.8f, -sin) * height * 0.1f, wide * 0.62f, height * 0.065f);
            // Adding (-sin, cos) to (cos, sin) turns the direction by 45 degrees, so the twig
            // leaves the bough sideways. It also hangs 0.09 of the height lower than the bough's
            // end.
            var twig = end + new Vector3(cos - sin, -0.6f, sin + cos) * height * 0.15f;
            Branch(shape, [bend, twig], height * 0.018f, height * 0.01f);
            Pad(shape, twig, wide * 0.55f, height * 0.055f);
        }
    }

    /// <summary>A thick trunk with short arms.</summary>
    public static void Baobab(Shaping shape)
    {
        float height = shape[0, 10];
        // The radius goes from 0.19 at the foot to 0.14, swells to 0.155 and narrows to 0.095,
        // which gives the trunk its belly.
        shape.Builder.Loft(
            [
                new(new(0, -0.2f, 0), height * 0.19f, height * 0.19f), new(new(0, height * 0.1f, 0), height * 0.14f, height * 0.14f),
                new(new(0, height * 0.38f, 0), height * 0.155f, height * 0.155f), new(new(0, height * 0.6f, 0), height * 0.095f, height * 0.095f),
            ],
            shape.Colour(), Vector3.UnitZ, 0, 0.3f);
        float start = shape.Dice.Range(0, MathF.Tau);
        for (int i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(start + i * MathF.Tau / 5);
            // The arms begin at 0.55 of the height, inside the trunk that ends at 0.6.
            var root = new Vector3(0, height * 0.55f, 0);
            var end = new Vector3(cos * 0.28f, shape.Dice.Range(0.76f, 0.88f), sin * 0.28f) * height;
            Branch(shape, [root, (root + end) / 2 + new Vector3(cos, 0, sin) * height * 0.05f, end], height * 0.055f, height * 0.025f);
            Pad(shape, end, height * 0.17f, height * 0.085f);
        }
    }

    /// <summary>The round tree of farms and parks. With a fourth colour it has fruit.</summary>
    public static void Round(Shaping shape)
    {
        float height = shape[0, 7];
        Branch(shape, [new(0, -0.1f, 0), new(0.02f * height, height * 0.28f, 0), new(0, height * 0.55f, 0.01f * height)], height * 0.065f, height * 0.04f);
        float start = shape.Dice.Range(0, MathF.Tau);
        for (int i = 0; i < 6; i++)
        {
            // The first crown is the top one in the middle, where the angle has no effect. The
            // other five share the circle at steps of 72 degrees, hence 5 here and 6 in the loop.
            var (sin, cos) = MathF.SinCos(start + i * MathF.Tau / 5);
            float out_ = i == 0 ? 0 : 0.2f, up = i == 0 ? 0.82f : 0.62f + 0.07f * (i % 2), size = i == 0 ? 0.24f : shape.Dice.Range(0.18f, 0.22f);
            var centre = new Vector3(cos * out_, up, sin * out_) * height;
            Crown(shape, centre, new Vector3(size, size * 0.82f, size) * height);
            // The count has to be checked, because Colour(3) would quietly give the last colour of
            // a shorter row and every tree would bear fruit. The top crown gets none.
            if (shape.ColourCount < 4 || i == 0 || shape.Far) continue;
            for (int k = 0; k < 3; k++)
            {
                // Three fruits per crown, at -0.55, 0 and 0.55 radians from the direction in which
                // the crown lies, so they are on the outside of the tree.
                var (s, c) = MathF.SinCos(start + i * MathF.Tau / 5 + (k - 1) * 0.55f);
                // The factor 0.96 applies to the offset only. It puts the fruit's centre just
                // under the surface of the crown, so about half of it shows.
                shape.Builder.Gem(centre + new Vector3(c * size, (k - 1.3f) * 0.05f, s * size) * height * 0.96f,
                    new Vector3(height * 0.034f), shape.Colour(3), 5, 2);
            }
        }
    }

    /// <summary>A tall, narrow tree.</summary>
    public static void Poplar(Shaping shape)
    {
        float height = shape[0, 9];
        Branch(shape, [new(0, -0.1f, 0), new(0, height * 0.3f, 0)], height * 0.035f, height * 0.03f);
        for (int i = 0; i < 4; i++)
        {
            // The sizes are 0.1, 0.104, 0.08 and 0.056 of the height, so the tree is widest at the
            // second crown. With 1.75 as the vertical factor they overlap at their distance of
            // 0.155.
            float size = (i == 0 ? 0.1f : 0.128f - 0.024f * i) * height;
            Crown(shape, new(shape.Dice.Range(-0.008f, 0.008f) * height, height * (0.28f + 0.155f * i), 0), new(size, size * 1.75f, size));
        }
    }

    /// <summary>Several cones of needles. The last colour is that of their upper halves, for sunlight or snow.</summary>
    public static void Pine(Shaping shape)
    {
        const int tiers = 4, sides = 7;
        float height = shape[0, 9];
        Beam.Add(shape.Builder, new(0, -0.2f, 0), new(0, height * 0.2f, 0), height * 0.035f, shape.Colour());
        for (int i = 0; i < tiers; i++)
        {
            // Tiers start 0.19 apart but are 0.31 high, so each one covers the point of the tier
            // below. The last ends at 0.14 + 0.57 + 0.31 = 1.02 of the height.
            float foot = height * (0.14f + 0.19f * i), radius = height * (0.25f - 0.048f * i);
            var middle = (foot + height * 0.11f, radius * 0.68f);
            // Turns both halves of a tier together, so their corners meet at the shared "middle"
            // ring. Seven sides repeat after about 51 degrees, so up to 50 covers nearly every
            // position.
            using var _ = shape.Builder.At(default, 0, shape.Dice.Range(0f, 50f));
            Cones.Add(shape, sides, (foot, radius), middle, shape.Colour(1));
            Cones.Add(shape, sides, middle, (foot + height * 0.31f, 0), shape.Colour(2));
        }
    }

    /// <summary>
    /// A leaning, slightly curved trunk with nine fronds at its top, by its height. The fronds take
    /// turns between the second and the third colour on their backs and have the second below.
    /// </summary>
    public static void Palm(Shaping shape)
    {
        float height = shape[0, 7], lean = shape.Dice.Range(0.04f, 0.12f) * height;
        var top = new Vector3(lean, height, 0);
        shape.Builder.Tube(
            [new(0, -0.1f, 0), new(lean * 0.6f, height * 0.35f, 0), new(lean * 1.05f, height * 0.7f, 0), top],
            [height * 0.055f, height * 0.042f, height * 0.036f, height * 0.032f], shape.Colour(), Vector3.UnitZ);
        // Begins after the trunk is added, so only the fronds are soft and sway.
        using var _ = shape.Finish(softness: 0.2f, grain: 0.035f, sway: 0.08f);
        for (int i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9 + 0.2f);
            var out_ = new Vector3(cos, 0, sin);
            float length = height * shape.Dice.Range(0.33f, 0.4f);
            int back = shape.Colour(i % 2 + 1), belly = shape.Colour(1);
            // The frond rises by 0.22 of its length, is level with the top of the trunk again at
            // 0.85 and ends 0.35 below it.
            shape.Builder.Loft(
                [
                    new(top, 0.12f, 0.05f), new(top + out_ * length * 0.45f + new Vector3(0, length * 0.22f, 0), height * 0.055f, 0.05f),
                    new(top + out_ * length * 0.85f, height * 0.05f, 0.04f), new(top + out_ * length * 1.05f - new Vector3(0, length * 0.35f, 0), 0.04f, 0.03f),
                ],
                new Coat(back, back, belly, belly, belly), Vector3.UnitY, 0, 0.1f);
        }
    }

    /// <summary>A tree without leaves.</summary>
    public static void Dead(Shaping shape)
    {
        float height = shape[0, 6];
        var fork = new Vector3(0.05f, 0.45f, 0) * height;
        Branch(shape, [new(0, -0.1f, 0), new(-0.02f * height, height * 0.22f, 0), fork], height * 0.07f, height * 0.045f);
        float start = shape.Dice.Range(0, MathF.Tau);
        for (int i = 0; i < 3; i++)
        {
            var (sin, cos) = MathF.SinCos(start + i * MathF.Tau / 3);
            var elbow = fork + new Vector3(cos * 0.15f, 0.16f, sin * 0.15f) * height;
            var end = elbow + new Vector3(cos * 0.06f, shape.Dice.Range(0.2f, 0.38f), sin * 0.1f) * height;
            Branch(shape, [fork, elbow, end], height * 0.036f, height * 0.012f);
            // The side branch starts at the elbow and runs outward, almost level. It is left out
            // far away.
            if (!shape.Far) Branch(shape, [elbow, elbow + new Vector3(cos * 0.2f, 0.07f, sin * 0.2f) * height], height * 0.022f, height * 0.008f);
        }
    }

    /// <summary>
    /// Wood in the first colour that gets evenly thinner from point to point, whatever the distance
    /// between them: 0.062 to 0.042 over three points gives 0.052 in the middle. The path needs at
    /// least two points, as one would divide zero by zero.
    /// </summary>
    static void Branch(Shaping shape, ReadOnlySpan<Vector3> path, float from, float to)
    {
        Span<float> radii = stackalloc float[path.Length];
        for (int i = 0; i < radii.Length; i++) radii[i] = float.Lerp(from, to, i / (radii.Length - 1f));
        shape.Builder.Tube(path, radii, shape.Colour(), Vector3.UnitZ, 0, 0);
    }

    /// <summary>
    /// The height goes in as the y radius beside two equal radii for x and z, so a small one makes
    /// a flat pad.
    /// </summary>
    static void Pad(Shaping shape, Vector3 centre, float radius, float height) =>
        Foliage.Pad(shape, centre, new(radius, height, radius), shape.Colour(1), shape.Colour(2));

    /// <summary>
    /// A ball of leaves with its own finish. It ends with this method, so a branch that is added
    /// next is neither soft nor moved by the wind on its account.
    /// </summary>
    static void Crown(Shaping shape, Vector3 centre, Vector3 radii)
    {
        using var _ = shape.Finish(softness: 0.28f, grain: 0.05f, sway: 0.05f);
        shape.Builder.Gem(centre, radii, shape.Colour(1), 8, 3, shape.Colour(2), 0.11f, shape.Dice.Range(1, 1000));
    }
}
