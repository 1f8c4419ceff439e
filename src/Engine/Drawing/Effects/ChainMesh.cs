namespace Engine;

/// <summary>A tube with a radius of 1. All its rings lie at the origin, each on a joint of its own, and the joints stretch it.</summary>
static class ChainMesh
{
    const int Sides = 6;

    public static Mesh Rope { get; } = Make("rope", static _ => 1);

    /// <summary>A tube that becomes transparent towards its last point.</summary>
    public static Mesh Trail { get; } = Make("trail", static share => (1 - share) * (1 - share));

    static Mesh Make(string name, Func<float, float> opacity)
    {
        var vertices = new Vertex[Chain.Points * Sides];
        var indices = new List<int>();
        for (int ring = 0; ring < Chain.Points; ring++)
            for (int side = 0; side < Sides; side++)
            {
                var (sine, cosine) = MathF.SinCos(side * MathF.Tau / Sides);
                var outward = new Vector3(cosine, sine, 0);
                vertices[ring * Sides + side] = Vertex.Plain(outward, outward) with
                {
                    Light = (byte)(255 * opacity(ring / (Chain.Points - 1f))),
                    JointA = (byte)ring,
                    JointB = (byte)ring,
                    Softness = 200,
                };
                if (ring == Chain.Points - 1) continue;
                int a = ring * Sides + side, b = ring * Sides + (side + 1) % Sides;
                indices.AddRange([a, b, a + Sides, b, b + Sides, a + Sides]);
            }
        return new(name, vertices, [.. indices]);
    }
}
