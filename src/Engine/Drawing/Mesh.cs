namespace Engine;

/// <summary>
/// Triangles. Clockwise corners face the viewer, as seen in our left-handed space. They are made when somebody first looks at
/// them: a game that nobody watches makes none.
/// </summary>
public sealed class Mesh(string name, Func<(Vertex[] Vertices, int[] Indices)> make) : IShared
{
    /// <summary>The indices of a patch. Triangles that follow each other lie together.</summary>
    internal const int PatchIndices = 128 * 3;

    sealed record Corners((Vertex[] Vertices, int[] Indices) Data);

    sealed record Measures(Bounds Bounds, int Triangles, Bounds[] Patches);

    readonly Lock making = new();
    volatile Corners? corners;
    volatile Measures? measures;
    Task? ordered;

    public Mesh(string name, Vertex[] vertices, int[] indices) : this(name, () => (vertices, indices)) => ordered = Task.CompletedTask;

    public string Name => name;

    /// <summary>It goes into many larger ones: its corners stay at hand for the next until the game tidies up.</summary>
    public bool IsPart { get; init; }

    public Vertex[] Vertices => Data.Vertices;
    public int[] Indices => Data.Indices;
    public (Vertex[] Vertices, int[] Indices) Data => Make().Data;
    public Bounds Bounds => Measure().Bounds;
    public int Triangles => Measure().Triangles;
    internal Bounds[] Patches => Measure().Patches;

    /// <summary>The graphics card's copy, kept by whoever draws.</summary>
    internal object? Uploaded;

    /// <summary>
    /// Whether a line from there, endless in one direction, comes by one of its patches: near enough to tell what hides what. Before
    /// it was drawn it hides nothing.
    /// </summary>
    public bool IsOnTheWay(Vector3 from, Vector3 way)
    {
        if (measures is not { } known || !known.Bounds.IsOnTheWay(from, way)) return false;
        foreach (var patch in known.Patches)
            if (patch.IsOnTheWay(from, way)) return true;
        return false;
    }

    /// <summary>Whether a part of it comes as near to a point. Before it was drawn it is nowhere.</summary>
    public bool IsWithin(float reach, Vector3 from)
    {
        if (measures is not { } known) return false;
        foreach (var patch in known.Patches)
            if (Vector3.DistanceSquared(from, Vector3.Clamp(from, patch.Min, patch.Max)) < reach * reach) return true;
        return false;
    }

    /// <summary>It will come into view. Its corners are made behind the game, unless the graphics card has them.</summary>
    public void Expect()
    {
        if (Uploaded is null && Screen.IsSeen) Order();
    }

    /// <summary>Whether its corners can be had without waiting. If not, they are made behind the game from now on.</summary>
    internal bool Order()
    {
        if (corners is not null) return true;
        // Another thread may forget it meanwhile.
        var order = ordered ??= Task.Run(Make);
        // What went wrong behind the game goes wrong again for whoever draws, and is told there.
        return order.IsCompleted;
    }

    /// <summary>Gives the memory of its corners back. Whoever needs them again has them made anew.</summary>
    public void Forget() => (corners, ordered) = (null, null);

    /// <summary>The same triangles, which can be forgotten: whoever needs them again has them from there.</summary>
    internal Mesh From(Func<Mesh> there) =>
        new(name, () => there().Data) { corners = Make(), measures = Measure() };

    /// <summary>No longer needed; the graphics card's copy goes with the next frame.</summary>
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
            measures ??= new(BoundsOf(vertices), indices.Length / 3, PatchesOf(vertices, indices));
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

    internal static Bounds[] PatchesOf(Vertex[] vertices, int[] indices)
    {
        var patches = new Bounds[(indices.Length + PatchIndices - 1) / PatchIndices];
        Array.Fill(patches, Bounds.Empty);
        for (int i = 0; i < indices.Length; i++) patches[i / PatchIndices] = patches[i / PatchIndices].With(vertices[indices[i]].Position);
        return patches;
    }
}
