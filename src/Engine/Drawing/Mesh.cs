namespace Engine;

/// <summary>Triangles. Clockwise corners face the viewer, as seen in our left-handed space.</summary>
public sealed class Mesh : IShared
{
    readonly Lazy<(Vertex[] Vertices, int[] Indices, Bounds Bounds)> triangles;

    /// <summary>Its triangles are made when somebody first looks at them: a game that nobody watches makes none.</summary>
    public Mesh(string name, Func<(Vertex[] Vertices, int[] Indices)> make)
    {
        Name = name;
        triangles = new(() => make() is var (vertices, indices) ? (vertices, indices, BoundsOf(vertices)) : default);
    }

    public Mesh(string name, Vertex[] vertices, int[] indices) : this(name, () => (vertices, indices)) { }

    public string Name { get; }
    public Vertex[] Vertices => triangles.Value.Vertices;
    public int[] Indices => triangles.Value.Indices;
    public Bounds Bounds => triangles.Value.Bounds;

    /// <summary>The graphics card's copy, kept by whoever draws.</summary>
    internal object? Uploaded;

    /// <summary>No longer needed; the graphics card's copy goes with the next frame.</summary>
    public void Release()
    {
        (Uploaded as IDisposable)?.Dispose();
        Uploaded = null;
    }

    static Bounds BoundsOf(Vertex[] vertices)
    {
        var bounds = Bounds.Empty;
        foreach (ref readonly var vertex in vertices.AsSpan()) bounds = bounds.With(vertex.Position);
        return bounds;
    }
}
