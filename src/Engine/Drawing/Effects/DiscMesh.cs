namespace Engine;

/// <summary>A flat round spot, one metre wide, that fades towards its rim.</summary>
static class DiscMesh
{
    const int Sides = 14;

    public static Mesh Soft { get; } = Make();

    static Mesh Make()
    {
        (float Radius, byte Opacity)[] rings = [(0.3f, 140), (0.5f, 0)];
        var vertices = new List<Vertex> { Corner(0, 0, 255) };
        foreach (var (radius, opacity) in rings)
            for (int i = 0; i < Sides; i++)
            {
                var (sine, cosine) = MathF.SinCos(i * MathF.Tau / Sides);
                vertices.Add(Corner(sine * radius, cosine * radius, opacity));
            }
        var indices = new List<int>();
        for (int i = 0; i < Sides; i++)
        {
            int a = 1 + i, b = 1 + (i + 1) % Sides;
            indices.AddRange([0, a, b, a, a + Sides, b + Sides, a, b + Sides, b]);
        }
        return new("disc", [.. vertices], [.. indices]);
    }

    static Vertex Corner(float x, float z, byte opacity) => new()
    {
        Position = new(x, 0, z),
        Normal = Vector3.UnitY,
        ShadeR = 128,
        ShadeG = 128,
        ShadeB = 128,
        Light = opacity,
        Softness = 255,
    };
}
