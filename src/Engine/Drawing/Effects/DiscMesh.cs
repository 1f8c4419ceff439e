namespace Engine;

/// <summary>A flat round spot, one metre wide, that becomes transparent towards its edge.</summary>
static class DiscMesh
{
    public static Mesh Soft { get; } = Make(sides: 14, (0.3f, 140), (0.5f, 0));

    /// <summary>A simpler one, for spots that are only a few pixels wide.</summary>
    public static Mesh Small { get; } = Make(sides: 8, (0.55f, 0));

    static Mesh Make(int sides, params (float Radius, byte Opacity)[] rings)
    {
        var vertices = new List<Vertex> { Corner(0, 0, 255) };
        foreach (var (radius, opacity) in rings)
            for (int i = 0; i < sides; i++)
            {
                var (sine, cosine) = MathF.SinCos(i * MathF.Tau / sides);
                vertices.Add(Corner(sine * radius, cosine * radius, opacity));
            }
        var indices = new List<int>();
        for (int i = 0; i < sides; i++)
        {
            int a = 1 + i, b = 1 + (i + 1) % sides;
            indices.AddRange([0, a, b]);
            for (int ring = 1; ring < rings.Length; ring++, a += sides, b += sides) indices.AddRange([a, a + sides, b + sides, a, b + sides, b]);
        }
        return new("disc", [.. vertices], [.. indices]);
    }

    static Vertex Corner(float x, float z, byte opacity) => Vertex.Plain(new(x, 0, z), Vector3.UnitY) with { Light = opacity, Softness = 255 };
}
