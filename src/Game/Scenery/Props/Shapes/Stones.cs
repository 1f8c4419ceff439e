namespace Trovano;

/// <summary>Stone and hard earth. The second colour is that of the sunny top.</summary>
static class Stones
{
    /// <summary>A rough rock with a flat, light top.</summary>
    public static void Stone(Shaping shape)
    {
        var size = shape.Size;
        float lean = shape.Option("lean", 0.12f);
        int steps = shape.Far || size.Y < 0.5f ? 2 : 3;
        var rings = new Ring[steps + 1];
        for (int i = 0; i <= steps; i++)
        {
            float up = i / (float)steps, girth = 1 - 0.28f * up * up - (i == steps ? 0.1f : 0);
            var centre = new Vector3(shape.Dice.Range(-lean, lean) * size.X / 2 * up, size.Y * up, shape.Dice.Range(-lean, lean) * size.Z / 2 * up);
            rings[i] = new(
                centre, size.X / 2 * girth * shape.About(0.09f), size.Z / 2 * girth * shape.About(0.09f),
                shape.Dice.Range(0.35f, 0.6f), shape.Dice.Range(0.8f, 1f), shape.Dice.Range(0.8f, 1f), i == steps ? shape.Colour(1) : -1);
        }
        Carve(shape, rings, 0.55f);
    }

    /// <summary>A flat rock of harder and softer layers, as water and wind shape it.</summary>
    public static void Strata(Shaping shape)
    {
        var size = shape.Size;
        int layers = (int)shape.Option("parts", 3);
        var rings = new List<Ring>();
        float from = 0;
        for (int i = 0; i < layers; i++)
        {
            // Each layer is thinner than the one it lies on, and steps back a little.
            float to = i == layers - 1 ? 1 : from + (1 - from) * shape.Dice.Range(0.42f, 0.58f), girth = (1 - 0.3f * from) * shape.About(0.04f);
            float bend = shape.Dice.Range(-0.06f, 0.06f) * size.X;
            Ring Layer(float up, float width, int slot) => new(
                new(bend, size.Y * (from + (to - from) * up), bend * 0.6f),
                size.X / 2 * girth * width * shape.About(0.03f), size.Z / 2 * girth * width * shape.About(0.03f), 0.46f, Slot: slot);
            rings.Add(Layer(0, i == 0 ? 1.12f : 0.97f, shape.Colour(i % 2 * 2)));
            rings.Add(Layer(0.74f, 0.93f, shape.Colour(1)));
            rings.Add(Layer(0.8f, 1.02f, shape.Colour(1)));
            rings.Add(Layer(0.99f, 0.98f, shape.Colour(1)));
            from = to;
        }
        Carve(shape, [.. rings], 0.3f);
    }

    /// <summary>A pointed hill of hard earth, as termites build it.</summary>
    public static void Mound(Shaping shape)
    {
        var size = shape.Size;
        float x = shape.Dice.Range(-0.1f, 0.1f) * size.X, z = shape.Dice.Range(-0.1f, 0.1f) * size.Z;
        Ring At(float up, float width, int slot = -1) =>
            new(new(x * up, size.Y * up, z * up), size.X / 2 * width * shape.About(0.08f), size.Z / 2 * width * shape.About(0.08f), 0.5f, Slot: slot);
        Carve(shape, [At(0, 1), At(0.16f, 0.78f), At(0.5f, 0.56f), At(0.8f, 0.36f, shape.Colour(1)), At(1, 0.18f, shape.Colour(1))], 0.6f);
    }

    static void Carve(Shaping shape, ReadOnlySpan<Ring> rings, float round)
    {
        using var finish = shape.Finish(softness: 0.12f, grain: 0.06f);
        using var turned = shape.Builder.At(default, 0, shape.Dice.Range(-25f, 25f));
        shape.Builder.Loft(rings, shape.Colour(), Vector3.UnitZ, 0, round, Vector3.UnitY);
    }
}
