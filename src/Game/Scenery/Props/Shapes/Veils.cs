namespace Trovano;

/// <summary>Light in the air that faces the camera of a ride. For props that are drawn transparent.</summary>
static class Veils
{
    readonly record struct Knot(Vector3 At, int Colour, float Opacity);

    /// <summary>Northern lights, by width, height and opacity. The colours go from the lower edge upwards.</summary>
    public static void Curtain(Shaping shape)
    {
        const int folds = 56;
        float width = shape[0], height = shape[1], seed = shape.Dice.Range(0f, 50f);
        Add(shape, [.. Enumerable.Range(0, folds + 1).Select(Fold)]);

        Knot[] Fold(int i)
        {
            float along = i / (float)folds, wave = along * MathF.Tau * 1.6f + seed;
            var hem = new Vector3((along - 0.5f) * width, height * 0.17f * (MathF.Sin(wave) + 0.35f * MathF.Sin(wave * 2.3f)), 0);
            var ray = new Vector3(height * 0.12f, height, 0) * shape.About(0.25f);
            float opacity = shape[2] * MathF.Sqrt(MathF.Max(0, MathF.Sin(along * MathF.PI))) * shape.Dice.Range(0.7f, 1f);
            return
            [
                new(hem, shape.Colour(), 0), new(hem + new Vector3(0, height * 0.07f, 0), shape.Colour(), opacity),
                new(hem + ray * 0.42f, shape.Colour(1), opacity * shape.Dice.Range(0.3f, 0.6f)), new(hem + ray, shape.Colour(2), 0),
            ];
        }
    }

    /// <summary>A beam of sunlight that gets wider and weaker on its way down, by its width at the lower end, its length and its opacity.</summary>
    public static void Shaft(Shaping shape)
    {
        Add(shape, [Ray(-0.5f, 0), Ray(-0.28f, shape[2]), Ray(0.1f, shape[2] * 0.7f), Ray(0.5f, 0)]);

        Knot[] Ray(float across, float opacity) =>
        [
            new(new(across * shape[0], -shape[1], 0), shape.Colour(), 0),
            new(new(across * shape[0] * 0.7f, -shape[1] * 0.55f, 0), shape.Colour(), opacity * 0.7f),
            new(new(across * shape[0] * 0.3f, 0, 0), shape.Colour(), opacity),
        ];
    }

    /// <summary>A cloud of light without edges, by width, height and opacity. Its colours alternate.</summary>
    public static void Nebula(Shaping shape)
    {
        const int columns = 26, rows = 18;
        float seed = shape.Dice.Range(2f, 60f);
        Add(shape, [.. Enumerable.Range(0, columns + 1).Select(column => Enumerable.Range(0, rows + 1).Select(row => Part(column, row)).ToArray())]);

        Knot Part(int column, int row)
        {
            float x = column * 2f / columns - 1, y = row * 2f / rows - 1, away = x * x + y * y;
            float thick = Ripple.At(seed + x * 2.2f, y * 2.2f) * 0.65f + Ripple.At(seed * 2 + x * 5, y * 5) * 0.35f;
            float opacity = shape[2] * Math.Clamp((thick - 0.28f) * 1.9f, 0, 1) * MathF.Pow(MathF.Max(0, 1 - away), 0.8f);
            int colour = (int)(Ripple.At(seed * 3 + x * 1.7f, y * 1.7f) * 0.999f * shape.ColourCount);
            return new(new(x * shape[0] / 2, y * shape[1] / 2, 0), shape.Colour(Math.Clamp(colour, 0, shape.ColourCount - 1)), opacity);
        }
    }

    /// <summary>Adds the columns from left to right, each from below. Colour and opacity change smoothly between the knots.</summary>
    static void Add(Shaping shape, Knot[][] columns)
    {
        if (shape[0] <= 0 || shape[1] <= 0) throw new FormatException("a veil needs a width and a height above 0");
        var facets = new Facets();
        for (int i = 0; i + 1 < columns.Length; i++)
            for (int k = 0; k + 1 < columns[i].Length; k++)
                facets.Add(shape.Colour(), columns[i][k].At, columns[i][k + 1].At, columns[i + 1][k + 1].At, columns[i + 1][k].At);
        int first = shape.Builder.Corners.Length;
        using (shape.Finish(softness: 0, grain: 0)) shape.Builder.Add(facets, closed: false);

        var knots = columns.SelectMany(static column => column).ToDictionary(knot => shape.Builder.ToPlace(knot.At));
        foreach (ref var corner in shape.Builder.Corners[first..])
            (corner.Slot, corner.Light) = (knots[corner.Position].Colour, knots[corner.Position].Opacity);
    }
}
