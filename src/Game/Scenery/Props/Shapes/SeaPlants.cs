namespace Trovano;

/// <summary>What grows under water, by its height.</summary>
static class SeaPlants
{
    /// <summary>Antlers that fork once; the second colour is that of their tips.</summary>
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
                var tip = fork + new Vector3(cos * 0.1f - sin * side * 0.14f, shape.Dice.Range(0.24f, 0.42f), sin * 0.1f + cos * side * 0.14f) * height;
                Beam.Add(shape.Builder, fork, tip, thick * 0.7f, shape.Colour());
                using (shape.Builder.At(tip)) Cones.Add(shape, 4, (-thick * 0.6f, thick * 1.5f), (thick * 2.2f, 0), shape.Colour(1));
            }
        }
    }

    /// <summary>A stalk with leaves to both sides in turn, which sways the more the higher it gets.</summary>
    public static void Kelp(Shaping shape)
    {
        const int leaves = 9;
        float height = shape[0, 8], length = height * 0.17f;
        float ground = shape.Builder.ToPlace(default).Y;
        shape.Builder.Binding = place => JointShare.Sway(Math.Clamp((place.Y - ground) * 0.06f, 0, 0.5f));
        Beam.Add(shape.Builder, default, new(0, height * 0.9f, 0), height * 0.01f, shape.Colour());
        var facets = new Facets();
        for (int i = 0; i < leaves; i++)
        {
            var root = new Vector3(0, height * 0.9f * (i + 1) / leaves, 0);
            var way = new Vector3(i % 2 * 2 - 1, 0, shape.Dice.Range(-0.7f, 0.7f)) * length * shape.About(0.2f);
            Vector3 below = root + way * 0.62f + new Vector3(0, length * 0.15f, 0), above = root + way * 0.25f + new Vector3(0, length * 0.62f, 0);
            var tip = root + way * 0.8f + new Vector3(0, length, 0);
            facets.Add(shape.Colour(1), root, below, tip, above);
            facets.Add(shape.Colour(1), above, tip, below, root);
        }
        int first = shape.Builder.Corners.Length;
        shape.Builder.Add(facets, closed: false);
        // The light shines through them.
        foreach (ref var corner in shape.Builder.Corners[first..]) (corner.Normal, corner.Softness) = (Vector3.UnitY, 0.7f);
    }
}
