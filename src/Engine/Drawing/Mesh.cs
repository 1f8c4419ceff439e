namespace Engine;

/// <summary>
/// A mesh of triangles. Their vertices run clockwise as seen from the front, in our left-handed space. They are built when they are first
/// needed, so a game without a window builds none.
/// </summary>
public sealed class Mesh(string name, Func<(Vertex[] Vertices, int[] Indices)> make) : IShared
{
    /// <summary>A patch is a group of triangles that follow each other and so lie close together. This is how many indices it has.</summary>
    internal const int PatchIndices = 128 * 3;

    sealed record Corners((Vertex[] Vertices, int[] Indices) Data);

    sealed record Measures(Bounds Bounds, int Triangles, Bounds[] Patches, Bounds[] Joints);

    readonly Lock making = new();
    volatile Corners? corners;
    volatile Measures? measures;
    Task? ordered;

    public Mesh(string name, Vertex[] vertices, int[] indices) : this(name, () => (vertices, indices)) => ordered = Task.CompletedTask;

    public string Name => name;

    /// <summary>Whether the mesh is used to build larger ones. Then its vertices are kept for the next one until the game cleans up.</summary>
    public bool IsPart { get; init; }

    public Vertex[] Vertices => Data.Vertices;
    public int[] Indices => Data.Indices;
    public (Vertex[] Vertices, int[] Indices) Data => Make().Data;
    public Bounds Bounds => Measure().Bounds;
    public int Triangles => Measure().Triangles;
    internal Bounds[] Patches => Measure().Patches;

    /// <summary>The box round all that a joint moves, for each joint up to the last that moves something.</summary>
    internal Bounds[] Joints => Measure().Joints;

    /// <summary>The graphics card's copy of the mesh. The renderer sets it.</summary>
    internal object? Uploaded;

    /// <summary>
    /// Whether a ray hits the box round one of its patches, which is exact enough to tell what hides what. False as long as the mesh has never
    /// been drawn.
    /// </summary>
    public bool IsOnTheWay(Vector3 from, Vector3 way)
    {
        if (measures is not { } known || !known.Bounds.IsOnTheWay(from, way)) return false;
        foreach (var patch in known.Patches)
            if (patch.IsOnTheWay(from, way)) return true;
        return false;
    }

    /// <summary>Whether a part of the mesh is nearer to a point than "reach". False as long as it has never been drawn.</summary>
    public bool IsWithin(float reach, Vector3 from)
    {
        if (measures is not { } known) return false;
        foreach (var patch in known.Patches)
            if (Vector3.DistanceSquared(from, Vector3.Clamp(from, patch.Min, patch.Max)) < reach * reach) return true;
        return false;
    }

    /// <summary>Called when the mesh will soon be seen: its vertices are built on another thread, unless the graphics card has them.</summary>
    public void Expect()
    {
        if (Uploaded is null && Screen.IsSeen) Order();
    }

    /// <summary>Whether the vertices are ready. If not, another thread begins to build them.</summary>
    internal bool Order()
    {
        if (corners is not null) return true;
        // Another thread may call Forget in the meantime, so the task is kept in a variable.
        var order = ordered ??= Task.Run(Make);
        // If building fails, it fails again when the mesh is drawn, and the error is reported there.
        return order.IsCompleted;
    }

    /// <summary>Frees the memory of the vertices. They are built anew if they are needed again.</summary>
    public void Forget() => (corners, ordered) = (null, null);

    /// <summary>A mesh with the same triangles that can be forgotten. If they are needed again it gets them from "there".</summary>
    internal Mesh From(Func<Mesh> there) =>
        new(name, () => there().Data) { corners = Make(), measures = Measure() };

    /// <summary>Call it when the mesh is no longer needed. The graphics card's copy is removed with the next frame.</summary>
    public void Release()
    {
        (Uploaded as IDisposable)?.Dispose();
        Uploaded = null;
    }

    Corners Make()
    {
        if (corners is { } ready) return ready;
        lock (making)
        {
            if (corners is { } madeMeanwhile) return madeMeanwhile;
            var (vertices, indices) = make();
            measures ??= new(BoundsOf(vertices), indices.Length / 3, PatchesOf(vertices, indices), JointsOf(vertices));
            return corners = new((vertices, indices));
        }
    }

    Measures Measure()
    {
        if (measures is null) Make();
        return measures!;
    }

    static Bounds BoundsOf(Vertex[] vertices)
    {
        var bounds = Bounds.Empty;
        foreach (ref readonly var vertex in vertices.AsSpan()) bounds = bounds.With(vertex.Position);
        return bounds;
    }

    static Bounds[] JointsOf(Vertex[] vertices)
    {
        var joints = new Bounds[Skeleton.Joints];
        Array.Fill(joints, Bounds.Empty);
        int used = 0;
        foreach (ref readonly var vertex in vertices.AsSpan())
        {
            joints[vertex.JointA] = joints[vertex.JointA].With(vertex.Position);
            if (vertex.Weight > 0) joints[vertex.JointB] = joints[vertex.JointB].With(vertex.Position);
            used = Math.Max(used, 1 + Math.Max(vertex.JointA, vertex.JointB));
        }
        return joints[..used];
    }

    internal static Bounds[] PatchesOf(Vertex[] vertices, int[] indices)
    {
        var patches = new Bounds[(indices.Length + PatchIndices - 1) / PatchIndices];
        Array.Fill(patches, Bounds.Empty);
        for (int i = 0; i < indices.Length; i++) patches[i / PatchIndices] = patches[i / PatchIndices].With(vertices[indices[i]].Position);
        return patches;
    }
}
