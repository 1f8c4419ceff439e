namespace Trovano;

/// <summary>Joins many small meshes into a large one. The work is done when the mesh is first drawn.</summary>
sealed class MeshJoiner
{
    readonly record struct Part(Mesh Mesh, Matrix4x4 Place, Colour Tint);

    readonly List<Part> parts = [];

    public void Add(Mesh mesh, in Matrix4x4 place, Colour tint) => parts.Add(new(mesh, place, tint));

    /// <summary>Returns a mesh of everything that was added so far, and begins a new one. The action is called with its number of vertices.</summary>
    public Mesh Take(string name, Action<int>? joined = null)
    {
        Part[] taken = [.. parts];
        parts.Clear();
        return new(name, () =>
        {
            var mesh = Join(taken);
            foreach (var part in taken)
                if (!part.Mesh.IsPart) part.Mesh.Forget();
            joined?.Invoke(mesh.Vertices.Length);
            return mesh;
        });
    }

    static (Vertex[] Vertices, int[] Indices) Join(Part[] parts)
    {
        var sources = Array.ConvertAll(parts, static part => part.Mesh.Data);
        var vertices = new Vertex[sources.Sum(static source => source.Vertices.Length)];
        int[] indices = new int[sources.Sum(static source => source.Indices.Length)];
        int vertex = 0, index = 0;
        for (int part = 0; part < parts.Length; part++)
        {
            var ((_, place, tint), (corners, triangles)) = (parts[part], sources[part]);
            // The triangles of a mirrored part have to be turned round, or its inside would be seen.
            bool mirrored = place.GetDeterminant() < 0;
            for (int i = 0; i < triangles.Length; i += 3)
            {
                indices[index++] = vertex + triangles[i];
                indices[index++] = vertex + triangles[mirrored ? i + 2 : i + 1];
                indices[index++] = vertex + triangles[mirrored ? i + 1 : i + 2];
            }
            // If a part is stretched, its normals need another matrix than its positions.
            Matrix4x4.Invert(place, out var back);
            var turned = Matrix4x4.Transpose(back);
            foreach (ref readonly var source in corners.AsSpan())
            {
                ref var target = ref vertices[vertex++];
                target = source;
                target.Position = Vector3.Transform(source.Position, place);
                target.Normal = Vector3.Normalize(Vector3.TransformNormal(source.Normal, turned));
                target.ShadeR = Shaded(source.ShadeR, tint.R);
                target.ShadeG = Shaded(source.ShadeG, tint.G);
                target.ShadeB = Shaded(source.ShadeB, tint.B);
            }
        }
        return (vertices, indices);
    }

    static byte Shaded(byte shade, float tint) => (byte)Math.Clamp(shade * tint + .5f, 0, 255);
}
