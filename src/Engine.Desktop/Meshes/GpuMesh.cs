namespace Engine.Desktop;

/// <summary>A mesh on the graphics card.</summary>
sealed class GpuMesh : IDisposable
{
    /// <summary>
    /// Of a piece of track an upright window shows a narrow wedge. Triangles that follow each other lie together, so a large
    /// mesh is looked at patch by patch, and what is outside of the picture is left out.
    /// </summary>
    const int PatchIndices = 128 * 3, FewestPatches = 6;

    /// <summary>The wind moves nothing farther than this.</summary>
    static readonly Vector3 sway = new(0.5f);

    static int made;

    readonly MeshPage.Spot spot;
    readonly Bounds[] patches;
    readonly bool hasShares;

    GpuMesh(Vertex[] vertices, int[] indices)
    {
        hasShares = Array.Exists(vertices, static v => v.Weight > 0);
        patches = indices.Length >= PatchIndices * FewestPatches ? Patches(vertices, indices) : [];
        spot = MeshPage.Store(vertices, indices);
    }

    ~GpuMesh() => Dispose();

    public int Number { get; } = made++;
    public MeshPage Page => spot.Page;

    public static GpuMesh Of(Mesh mesh)
    {
        if (mesh.Uploaded is GpuMesh known) return known;
        var fresh = new GpuMesh(mesh.Vertices, mesh.Indices);
        mesh.Uploaded = fresh;
        mesh.Forget();
        return fresh;
    }

    static Bounds[] Patches(Vertex[] vertices, int[] indices)
    {
        var patches = new Bounds[(indices.Length + PatchIndices - 1) / PatchIndices];
        Array.Fill(patches, Bounds.Empty);
        for (int i = 0; i < indices.Length; i++) patches[i / PatchIndices] = patches[i / PatchIndices].With(vertices[indices[i]].Position);
        foreach (ref var patch in patches.AsSpan()) patch = new(patch.Min - sway, patch.Max + sway);
        return patches;
    }

    public Movement MovementOf(in Copy copy, bool stiff)
    {
        if (copy.Pose == 0) return hasShares ? Movement.Swaying : Movement.Still;
        return hasShares && !stiff ? Movement.Jointed : Movement.Stiff;
    }

    /// <param name="first">The place of the first of these copies among all that were sent.</param>
    public void Order(DrawList list, ReadOnlySpan<Copy> copies, int first, Movement movement, in Frustum picture)
    {
        // Joints carry corners out of their patches; and where each stretch is a call, the calls cost more than they save.
        if (patches.Length == 0 || movement >= Movement.Stiff || !DrawList.AtOnce)
        {
            list.Add(new(spot.Indices, copies.Length, spot.FirstIndex, spot.FirstVertex, first));
            return;
        }
        for (int i = 0; i < copies.Length; i++) OrderSeenPatches(list, copies[i].World, first + i, picture);
    }

    void OrderSeenPatches(DrawList list, in Matrix4x4 world, int copy, in Frustum picture)
    {
        for (int next = 0; next < patches.Length; next++)
        {
            int from = next * PatchIndices;
            while (next < patches.Length && picture.MaySee(patches[next].Through(world))) next++;
            int count = Math.Min(next * PatchIndices, spot.Indices) - from;
            if (count > 0) list.Add(new(count, 1, spot.FirstIndex + from, spot.FirstVertex, copy));
        }
    }

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        if (spot.Page is not null) MeshPage.Vacate(spot);
    }
}
