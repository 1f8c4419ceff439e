namespace Engine;

/// <summary>Triangles. Clockwise corners face the viewer, as seen in our left-handed space.</summary>
public sealed class Mesh(string name, Vertex[] vertices, int[] indices) : IShared
{
    public string Name => name;
    public Vertex[] Vertices => vertices;
    public int[] Indices => indices;
    public Bounds Bounds { get; } = BoundsOf(vertices);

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
