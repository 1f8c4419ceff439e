namespace Trovano;

/// <summary>What hangs on the loop of a lasso.</summary>
static class LassoCharms
{
    const int Mark = (int)Pigment.Mark, Tip = (int)Pigment.Tip;

    static readonly Vector2[] leaf = [new(0, 0), new(0.42f, 0.5f), new(0.3f, 1.05f), new(0, 1.5f), new(-0.3f, 1.05f), new(-0.42f, 0.5f)];
    static readonly Vector2[] heart =
        [new(0, -0.95f), new(0.95f, 0.1f), new(0.85f, 0.7f), new(0.4f, 0.85f), new(0, 0.45f), new(-0.4f, 0.85f), new(-0.85f, 0.7f), new(-0.95f, 0.1f)];

    /// <summary>Adds a charm at a point of the loop. There the rope runs along x, and y points out of the loop.</summary>
    public static void Hang(MeshBuilder clay, LassoStyle style, Vector3 at, float yawDegrees)
    {
        float size = style.CharmSize;
        // The charms lie flat, because they are seen from above in the wardrobe and from behind in a run.
        using var _ = clay.At(at, pitch: -90, yaw: yawDegrees, size: size);
        switch (style.Charm)
        {
            case LassoCharm.Bead: clay.Gem(Vector3.Zero, Vector3.One, Mark, 8, 5); break;
            case LassoCharm.Star: clay.Blade(Star(5, 1.3f, 0.6f), 0.35f, Mark); break;
            case LassoCharm.Leaf: clay.Blade(leaf, 0.14f, Mark, Tip); break;
            case LassoCharm.Heart: clay.Blade(heart, 0.4f, Mark); break;
            case LassoCharm.Icicle: clay.Gem(new(0, 0.9f, 0), new(0.36f, 1.3f, 0.36f), Mark, 5, 3); break;
            case LassoCharm.Bell:
                clay.Gem(new(0, 0.5f, 0), new(0.85f, 0.95f, 0.85f), Mark, 8, 4);
                clay.Gem(new(0, 1.35f, 0), new(0.28f), Tip, 6, 3);
                break;
            case LassoCharm.Flower:
                for (int petal = 0; petal < 5; petal++)
                    clay.Gem(new(Wave.Sin(petal / 5f) * 0.72f, Wave.Cos(petal / 5f) * 0.72f, 0), new(0.5f, 0.5f, 0.24f), Mark, 6, 3);
                clay.Gem(new(0, 0, 0.1f), new(0.42f, 0.42f, 0.34f), Tip, 6, 3);
                break;
        }
    }

    static Vector2[] Star(int points, float outer, float inner)
    {
        var outline = new Vector2[2 * points];
        for (int i = 0; i < outline.Length; i++)
            outline[i] = new Vector2(Wave.Sin(i / (float)outline.Length), Wave.Cos(i / (float)outline.Length)) * (i % 2 == 0 ? outer : inner);
        return outline;
    }
}
