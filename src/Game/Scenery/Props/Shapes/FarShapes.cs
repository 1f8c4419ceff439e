namespace Trovano;

/// <summary>Shapes for the horizon.</summary>
static class FarShapes
{
    static readonly Vector3 afternoon = Vector3.Normalize(new(-0.9f, 0.1f, -0.3f));

    static readonly Vector3 crown = new(1.14f, 1.13f, 1.11f), fold = new(0.8f, 0.88f, 1.02f);

    /// <summary>
    /// A row of balls, the highest in the middle, in a colour for the shaded and one for the sunny half. The light is
    /// painted on, or the cloud would look grey.
    /// </summary>
    public static void Cloud(Shaping shape)
    {
        var size = shape.Size;
        int first = shape.Builder.Corners.Length;
        int balls = (int)shape.Option("parts", MathF.Ceiling(size.X / size.Y * 1.7f));
        using var _ = shape.Finish(softness: 0.5f, grain: 0.01f);
        for (int i = 0; i < balls; i++)
        {
            float along = balls == 1 ? 0 : i / (balls - 1f) - 0.5f;
            float radius = size.Y * (1 - 1.1f * MathF.Abs(along)) * shape.About(0.13f) * 0.62f;
            var centre = new Vector3(along * (size.X - size.Y * 0.7f), radius * 0.66f, shape.Dice.Range(-0.16f, 0.16f) * size.Z);
            shape.Builder.Gem(centre, new(radius * 1.2f, radius, radius * 1.05f), shape.Colour(), 9, 4, shape.Colour(1), 0.07f, shape.Dice.Range(1, 1000));
        }
        foreach (ref var corner in shape.Builder.Corners[first..])
            corner.Shade = Vector3.Lerp(fold, crown, Math.Clamp(0.45f + 0.6f * corner.Normal.Y, 0, 1));
    }

    /// <summary>A soft hill, or a crooked peak if "lean" is high. The second colour is its top.</summary>
    public static void Hill(Shaping shape)
    {
        var size = shape.Size;
        float lean = shape.Option("lean", 0.06f);
        Ring At(float up, float width, int slot) => new(
            new(shape.Dice.Range(-lean, lean) * size.X * up, size.Y * up, 0),
            size.X / 2 * width * shape.About(0.05f), size.Z / 2 * width * shape.About(0.05f), 0.5f, Slot: slot);
        using var _ = shape.Finish(softness: 0.1f, grain: 0.035f);
        shape.Builder.Loft(
            [At(0, 1, shape.Colour()), At(0.45f, 0.78f, shape.Colour()), At(0.8f, 0.46f, shape.Colour(1)), At(1, 0.16f, shape.Colour(1))],
            shape.Colour(), Vector3.UnitZ, 0, 0, Vector3.UnitY);
    }

    /// <summary>A mountain with as many ridges as "parts". Snow in the second colour begins at the height "cut" and runs down between the ridges.</summary>
    public static void Peak(Shaping shape)
    {
        int around = 2 * (int)shape.Option("parts", 9);
        var size = shape.Size;
        float snow = shape.Option("cut", 0.62f), summit = shape.Option("taper", 0.02f);
        Vector3[][] rings = [Level(0, 0), Level(snow * 0.5f, 0.04f), Level(snow, 0.09f), Level((snow + 1) / 2, 0.02f), Level(1, 0)];
        var facets = new Facets();
        for (int ring = 0; ring + 1 < rings.Length; ring++)
            for (int i = 0; i < around; i++)
            {
                int next = (i + 1) % around, colour = shape.Colour(ring < 2 ? 0 : 1);
                AddLit(colour, rings[ring][i], rings[ring][next], rings[ring + 1][next]);
                AddLit(colour, rings[ring][i], rings[ring + 1][next], rings[ring + 1][i]);
            }
        facets.Add(shape.Colour(1), rings[^1]);
        using (shape.Finish(softness: 0, grain: 0.03f)) shape.Builder.Add(facets, closed: false);

        // The horizon gets little light, and would look like paper without a sunny and a shaded side.
        void AddLit(int colour, Vector3 a, Vector3 b, Vector3 c)
        {
            var facing = Vector3.Normalize(Vector3.Cross(c - a, b - a));
            if (Vector3.Dot(facing, a + b + c) < 0) facing = -facing;
            facets.AddShaded(colour, 0.9f + 0.17f * Math.Clamp(1.6f * Vector3.Dot(facing, afternoon), -1, 1), a, b, c);
        }

        Vector3[] Level(float up, float ragged) => [.. Enumerable.Range(0, around).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / around);
            int ridge = i % 2 * 2 - 1;
            float height = up + ridge * ragged * shape.Dice.Range(0.3f, 1.3f);
            float width = float.Lerp(summit, 1, MathF.Pow(MathF.Max(0, 1 - height), 1.25f)) * (1 + ridge * 0.08f) * shape.About(0.05f);
            return new Vector3(sin * width / 2, height, cos * width / 2) * size;
        })];
    }

    /// <summary>
    /// Flat land up to the horizon, by its width. "parts" is the number of rings that let it bend with the ground. It begins at the share
    /// "cut" of its width, to leave room for a chasm.
    /// </summary>
    public static void Plain(Shaping shape)
    {
        const int around = 20;
        int rings = (int)shape.Option("parts", 7);
        float begins = shape.Option("cut", 0);
        var facets = new Facets();
        for (int ring = 0; ring < rings; ring++)
            for (int i = 0; i < around; i++)
                facets.Add(shape.Colour(ring & 1), Point(ring, i), Point(ring, i + 1), Point(ring + 1, i + 1), Point(ring + 1, i));
        shape.Builder.Add(facets, closed: false);

        Vector3 Point(int ring, int side)
        {
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / around);
            return new Vector3(sin, 0, cos) * (shape[0] / 2 * float.Lerp(begins, 1, ring / (float)rings));
        }
    }
}
