namespace Trovano;

/// <summary>Lays many small meshes into a large one. Its lists are used again by the next.</summary>
sealed class MeshJoiner
{
    readonly List<Vertex> vertices = [];
    readonly List<int> indices = [];

    public void Add(Mesh mesh, in Matrix4x4 place, Colour tint)
    {
        int first = vertices.Count;
        // Normals of a stretched part turn the other way round than its corners.
        Matrix4x4.Invert(place, out var back);
        var turned = Matrix4x4.Transpose(back);
        foreach (var source in mesh.Vertices)
        {
            var vertex = source;
            vertex.Position = Vector3.Transform(source.Position, place);
            vertex.Normal = Vector3.Normalize(Vector3.TransformNormal(source.Normal, turned));
            vertex.ShadeR = Shaded(source.ShadeR, tint.R);
            vertex.ShadeG = Shaded(source.ShadeG, tint.G);
            vertex.ShadeB = Shaded(source.ShadeB, tint.B);
            vertices.Add(vertex);
        }
        // A mirrored part would show its inside.
        bool mirrored = place.GetDeterminant() < 0;
        for (int i = 0; i < mesh.Indices.Length; i += 3)
        {
            indices.Add(first + mesh.Indices[i]);
            indices.Add(first + mesh.Indices[mirrored ? i + 2 : i + 1]);
            indices.Add(first + mesh.Indices[mirrored ? i + 1 : i + 2]);
        }
    }

    /// <summary>What was laid so far, as one mesh; the next begins empty.</summary>
    public Mesh Take(string name)
    {
        var mesh = new Mesh(name, [.. vertices], [.. indices]);
        vertices.Clear();
        indices.Clear();
        return mesh;
    }

    static byte Shaded(byte shade, float tint) => (byte)Math.Clamp(shade * tint + .5f, 0, 255);
}
