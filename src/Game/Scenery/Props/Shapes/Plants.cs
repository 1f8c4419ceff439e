/*
 * Builds low plants from blades, gems, tubes and lofts. Each public method reads its numbers from
 * the Shaping, with a fallback for those that are missing, draws its variation from the dice and
 * adds its geometry to the builder. Movement in the wind comes in two ways. Bush and Fern add
 * their parts under a Finish that gives one fixed sway to everything, while Tuft, Flower,
 * Sunflower and Reed note the count of corners first and let SwayFromTheRoot rewrite the new ones
 * at the end. The cactus gets no sway.
 */
namespace Trovano;

/// <summary>Low plants. The second colour is that of the sunny side, or of every other blade.</summary>
static class Plants
{
    /// <summary>A bush made of balls of leaves.</summary>
    public static void Bush(Shaping shape)
    {
        var size = shape.Size;
        int balls = (int)shape.Option("parts", 4);
        float start = shape.Dice.Range(0, MathF.Tau);
        for (int i = 0; i < balls; i++)
        {
            // The first ball stands near the middle and the others share the circle, so 4 balls
            // leave 3 at steps of 120 degrees. Math.Max keeps a single ball from dividing zero by
            // zero, which would give NaN as its place.
            var (sin, cos) = MathF.SinCos(start + i * MathF.Tau / Math.Max(1, balls - 1));
            float part = i == 0 ? 0.62f : shape.Dice.Range(0.4f, 0.52f), out_ = i == 0 ? 0.04f : 0.27f;
            // The centre lies at 0.72 of the ball's part of the height and the vertical radius is
            // 0.675 of it (half of 1.35). Balls of different sizes thus all end just above the
            // ground. Change one factor only together with the other.
            Leaves(shape, new Vector3(cos * out_ * size.X, size.Y * part * 0.72f, sin * out_ * size.Z), size * part / 2 * new Vector3(1.15f, 1.35f, 1.15f));
        }
    }

    static void Leaves(Shaping shape, Vector3 centre, Vector3 radii)
    {
        // The finish has to last until the gem is added. When it is disposed, softness and grain
        // return to what they were and the binding goes to the root joint, so what follows doesn't
        // sway.
        using var _ = shape.Finish(softness: 0.28f, grain: 0.05f, sway: 0.05f);
        shape.Builder.Gem(centre, radii, shape.Colour(), 7, 3, shape.Colour(1), 0.12f, shape.Dice.Range(1, 1000));
    }

    /// <summary>Blades of grass round a place, by their spread and height.</summary>
    public static void Tuft(Shaping shape)
    {
        float spread = shape[0, 0.6f] / 2, height = shape[1, 0.7f];
        int blades = (int)shape.Option("parts", shape.Far ? 5 : 7);
        // Must be read before the first blade is added. The two passes at the end start from here,
        // and so leave alone what the builder held already.
        int first = shape.Builder.Corners.Length;
        for (int i = 0; i < blades; i++)
        {
            // The blades are spread evenly and then shifted. With 7 of them the step is about 51
            // degrees and two neighbours can close in by 34 at most, so they keep their order
            // round the circle.
            float turn = 360f * i / blades + shape.Dice.Range(-17f, 17f), length = height * shape.Dice.Range(0.7f, 1.1f);
            var out_ = Vector3.Transform(new(0, 0, spread * 0.3f), Matrix4x4.CreateRotationY(float.DegreesToRadians(turn)));
            // The foot is sunk by 0.03, so that a tilted blade shows no gap above the ground. The
            // block ends the move after each blade, or the places would add up.
            using (shape.Builder.At(out_ - new Vector3(0, 0.03f, 0), shape.Dice.Range(12f, 36f), turn))
                Blade(shape, height * 0.15f, length, shape.Colour(i & 1));
        }
        SwayFromTheRoot(shape, first, 0.12f);
        // Lit like the ground on which they grow. With the light on their own faces, the blades would flicker.
        foreach (ref var corner in shape.Builder.Corners[first..]) (corner.Normal, corner.Softness) = (Vector3.UnitY, 1);
    }

    /// <summary>
    /// Two triangles folded along the middle, or only one from far away, visible from both sides. There are thousands of them in a picture.
    /// </summary>
    static void Blade(Shaping shape, float halfWidth, float length, int colour)
    {
        // The side corners are widest at 0.42 of the length. The root lies a little forward and
        // the tip a little back, so the line between them is the fold.
        Vector3 left = new(-halfWidth, length * 0.42f, 0), right = new(halfWidth, length * 0.42f, 0),
            tip = new(0, length, -length * 0.12f), root = new(0, 0, halfWidth * 0.5f);
        var blade = new Facets();
        if (shape.Far)
        {
            // Far away the root is left out and the side corners drop to the ground, which leaves
            // one triangle that is widest at its foot. It is added twice with opposite order of
            // corners, once for each side.
            blade.AddShaded(colour, 1.03f, right with { Y = 0 }, left with { Y = 0 }, tip);
            blade.AddShaded(colour, 0.93f, right with { Y = 0 }, tip, left with { Y = 0 });
        }
        else
        {
            // Each half is added twice, the second time with its last two corners swapped, so that
            // it faces the other way. The four shades differ, which keeps the fold visible even
            // where all normals are the same, as in a tuft.
            blade.AddShaded(colour, 1.06f, root, left, tip);
            blade.AddShaded(colour, 0.97f, root, tip, left);
            blade.AddShaded(colour, 0.96f, root, tip, right);
            blade.AddShaded(colour, 0.9f, root, right, tip);
        }
        shape.Builder.Add(blade, closed: false);
    }

    /// <summary>
    /// Replaces the joints of all corners from "first" on, with a sway that grows with their height
    /// above the shape's origin. With a reach of 0.12, a corner 0.6 above the ground gets (0.6 -
    /// 0.1) * 0.12 = 0.06. The lowest 0.1 stands still and 0.5 is the limit. Call it after the
    /// geometry is added and outside the At of a single stem, since the ground is measured from the
    /// origin that holds at the time of the call.
    /// </summary>
    static void SwayFromTheRoot(Shaping shape, int first, float reach)
    {
        float ground = shape.Builder.ToPlace(default).Y;
        foreach (ref var corner in shape.Builder.Corners[first..])
            corner.Joints = JointShare.Sway(Math.Clamp((corner.Position.Y - ground - 0.1f) * reach, 0, 0.5f));
    }

    /// <summary>Flowers on stems, by the width and height of the group. The first colour is that of the stems.</summary>
    public static void Flower(Shaping shape)
    {
        float spread = shape[0, 0.6f] / 2, height = shape[1, 0.5f];
        int first = shape.Builder.Corners.Length;
        for (int i = 0; i < (int)shape.Option("parts", 3); i++)
        {
            var at = shape.Dice.InsideCircle * spread;
            float up = height * shape.Dice.Range(0.7f, 1.1f), petal = height * 0.27f;
            using var _ = shape.Builder.At(new Vector3(at.X, 0, at.Y));
            // Far away only the gem of petals is left, without stem or heart.
            if (!shape.Far) Blade(shape, 0.04f, up, shape.Colour());
            shape.Builder.Gem(new(0, up, 0), new(petal, petal * 0.62f, petal), shape.Colour(1), 5, 2);
            // The heart's rim comes to 0.54 petal above the centre of the gem and its peak to
            // 0.84, while the petals reach 0.62. So the rim is sunk in and only the peak stands
            // out.
            if (!shape.Far) Heart(shape, up + petal * 0.64f, petal * 0.5f);
        }
        SwayFromTheRoot(shape, first, 0.15f);
    }

    /// <summary>
    /// A low pyramid of four triangles without a base. It is built round the local y axis, so the
    /// caller must have moved the builder to the flower.
    /// </summary>
    static void Heart(Shaping shape, float height, float radius)
    {
        var heart = new Facets();
        for (int i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 2);
            var (nextSin, nextCos) = MathF.SinCos((i + 1) * MathF.PI / 2);
            heart.Add(shape.Colour(2), new(0, height + radius * 0.4f, 0), new(sin * radius, height - radius * 0.2f, cos * radius),
                new(nextSin * radius, height - radius * 0.2f, nextCos * radius));
        }
        shape.Builder.Add(heart, closed: false);
    }

    /// <summary>High flowers that face the track, with colours for the stem, the petals and the middle.</summary>
    public static void Sunflower(Shaping shape)
    {
        float spread = shape[0, 1.6f], height = shape[1, 2];
        int first = shape.Builder.Corners.Length, flowers = (int)shape.Option("parts", 4);
        for (int i = 0; i < flowers; i++)
        {
            float up = height * shape.Dice.Range(0.72f, 1.08f), petal = height * 0.19f;
            // The flowers stand in a row from -0.5 to 0.5 of the spread, which is why it isn't
            // halved as in the other plants. Four of them at a spread of 1.6 get x = -0.8, -0.27,
            // 0.27 and 0.8.
            using var _ = shape.Builder.At(new((i / (flowers - 1f) - 0.5f) * spread, 0, shape.Dice.Range(-0.3f, 0.3f) * spread),
                0, shape.Dice.Range(-30f, 30f));
            shape.Builder.Tube([new(0, -0.05f, 0), new(0, up, 0.05f)], [0.05f, 0.04f], shape.Colour(), Vector3.UnitZ, 0, 0);
            shape.Builder.Gem(new(0, up, -0.04f), new(petal, petal, petal * 0.25f), shape.Colour(1), 9, 2);
            // As thick as the petals but 0.06 further towards -z, so the middle stands out at the
            // front only.
            shape.Builder.Gem(new(0, up, -0.1f), new(petal * 0.5f, petal * 0.5f, petal * 0.25f), shape.Colour(2), 7, 2);
            if (!shape.Far) shape.Builder.Gem(new(0.16f, up * 0.5f, 0), new(0.2f, 0.05f, 0.1f), shape.Colour(), 5, 2);
        }
        // The reach is smaller than for a tuft because the plant is higher: a corner at 2.5 gets
        // 0.12.
        SwayFromTheRoot(shape, first, 0.05f);
    }

    /// <summary>High stalks with a brown head, for the edge of water.</summary>
    public static void Reed(Shaping shape)
    {
        float spread = shape[0, 0.8f] / 2, height = shape[1, 1.8f];
        int first = shape.Builder.Corners.Length;
        for (int i = 0; i < (int)shape.Option("parts", 5); i++)
        {
            var at = shape.Dice.InsideCircle * spread;
            float up = height * shape.Dice.Range(0.65f, 1.1f);
            using var _ = shape.Builder.At(new(at.X, 0, at.Y), shape.Dice.Range(-9f, 9f), shape.Dice.Range(0f, 360f));
            shape.Builder.Leaf(height * 0.035f, up, 0.03f, shape.Colour());
            // Every second stalk has a head, so 5 stalks get 3.
            if (i % 2 == 0)
                shape.Builder.Tube([new(0, up * 0.76f, 0), new(0, up * 0.96f, 0)], [height * 0.035f, height * 0.03f], shape.Colour(1), Vector3.UnitZ);
        }
        SwayFromTheRoot(shape, first, 0.1f);
    }

    /// <summary>Leaves that bend outward, by width and height.</summary>
    public static void Fern(Shaping shape)
    {
        float reach = shape[0, 1.5f] / 2, height = shape[1, 1];
        int fronds = (int)shape.Option("parts", shape.Far ? 5 : 7);
        // One finish covers all fronds, and they sway by the same amount from foot to tip.
        using var _ = shape.Finish(softness: 0.1f, grain: 0.04f, sway: 0.04f);
        for (int i = 0; i < fronds; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / fronds + shape.Dice.Range(-0.2f, 0.2f));
            var out_ = new Vector3(cos, 0, sin) * reach;
            int light = shape.Colour(), dark = shape.Colour(1);
            // Four rings make an arch. It starts at the foot, is highest at 0.42 of the reach and
            // hangs down to 0.35 of the height at its end.
            shape.Builder.Loft(
                [
                    new(new(0, 0.05f, 0), 0.07f, 0.04f), new(out_ * 0.42f + new Vector3(0, height, 0), reach * 0.2f, 0.04f),
                    new(out_ * 0.8f + new Vector3(0, height * 0.9f, 0), reach * 0.15f, 0.03f), new(out_ + new Vector3(0, height * 0.35f, 0), 0.03f, 0.02f),
                ],
                new Coat(light, light, dark, dark, dark), Vector3.UnitY, 0, 0.1f);
        }
    }

    /// <summary>A ribbed column with raised arms.</summary>
    public static void Cactus(Shaping shape)
    {
        float height = shape[0, 3];
        int arms = (int)shape.Option("parts", 3);
        Ribbed(shape, [new(0, -0.1f, 0), new(0, height * 0.5f, 0), new(0, height, 0)], height * 0.105f);
        float start = shape.Dice.Range(0, MathF.Tau);
        for (int i = 0; i < arms; i++)
        {
            var (sin, cos) = MathF.SinCos(start + i * MathF.Tau / arms + shape.Dice.Range(-0.3f, 0.3f));
            // An arm's path ends at 0.5 + 0.05 + 0.42 = 0.97 of the height at most, so below the
            // top of the column. At least 0.2 outward, less the radii 0.105 and 0.07, keeps a gap
            // between the two.
            float from = height * shape.Dice.Range(0.28f, 0.5f), out_ = height * shape.Dice.Range(0.2f, 0.27f), up = height * shape.Dice.Range(0.24f, 0.42f);
            var elbow = new Vector3(cos * out_, from + height * 0.05f, sin * out_);
            Ribbed(shape, [new(0, from, 0), elbow, elbow + new Vector3(0, up * 0.5f, 0), elbow + new Vector3(0, up, 0)], height * 0.07f);
        }
    }

    /// <summary>
    /// All rings have the same radius, and the two colours take turns round them to make the ribs.
    /// Arms start on the axis of the column, which hides their open beginning.
    /// </summary>
    static void Ribbed(Shaping shape, Vector3[] path, float radius)
    {
        var rings = new Ring[path.Length];
        for (int i = 0; i < rings.Length; i++) rings[i] = new(path[i], radius, radius, 0.36f);
        int light = shape.Colour(1), dark = shape.Colour();
        shape.Builder.Loft(rings, new Coat(light, dark, light, dark, light), Vector3.UnitZ + new Vector3(0.01f, 0, 0), 0, 0.8f);
    }
}
