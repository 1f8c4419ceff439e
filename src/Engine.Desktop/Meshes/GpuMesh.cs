namespace Engine.Desktop;

/// <summary>A mesh on the graphics card.</summary>
sealed class GpuMesh : IDisposable
{
    /// <summary>
    /// Of a piece of track an upright window shows a narrow wedge. So a large mesh is looked at patch by patch, and what is
    /// outside of the picture is left out.
    /// </summary>
    const int FewestPatches = 6;

    /// <summary>The wind moves nothing farther than this.</summary>
    static readonly Vector3 sway = new(0.5f);

    /// <summary>How far the thin form may leave the surface, as a share of the mesh's radius.</summary>
    const float ThinLeaves = 1 / 20f;

    /// <summary>And how far at most: of a hill in the distance that is a pixel.</summary>
    const float MostLeft = 0.25f;

    /// <summary>What no picture has asked for in this time is told to leave the graphics card soon after.</summary>
    const double SecondsKept = 30;

    /// <summary>A new piece of track and what lives there. They keep their corners until they are thinned.</summary>
    const int MostWaiting = 6;

    static readonly List<WeakReference<Mesh>> all = [];
    static readonly List<Mesh> justStored = [];
    static int made;

    /// <summary>One after another, so that the picture keeps the other cores.</summary>
    static Task thinning = Task.CompletedTask;
    static int waiting;

    Task<(int[] Indices, Bounds[] Patches)>? thin;
    MeshPage.Spot? thinSpot;

    MeshPage.Spot spot;
    Bounds[] patches = [], thinPatches = [];
    bool hasShares;
    double used;

    static GpuMesh() => Resources.CleaningUp += LeaveUnused;

    ~GpuMesh() => Dispose();

    /// <summary>How many were sent to the graphics card since the game began.</summary>
    public static int Sent { get; private set; }

    public int Number { get; } = made++;
    public MeshPage Page => spot.Page;

    bool IsStored => spot.Page is not null;

    public static GpuMesh Of(Mesh mesh)
    {
        var known = Expect(mesh);
        if (!known.IsStored) known.Store(mesh);
        return known;
    }

    /// <summary>For what is in the scene, seen or not, so that coming into view and coming near cost no memory.</summary>
    public static void Admit(Mesh near, Mesh far)
    {
        Expect(near);
        Of(far);
    }

    /// <summary>Whether it can be drawn without waiting. If not, it is made behind the game from now on.</summary>
    public static bool IsReady(Mesh mesh) => Expect(mesh).IsStored || mesh.Order();

    /// <summary>Whether it can be drawn with fewer triangles, which nobody can tell from afar. If not, they are found behind the game from now on.</summary>
    public bool HasThinForm(Mesh mesh, bool hurried)
    {
        if (thinSpot is not null) return true;
        thin ??= BeginThinning(mesh);
        if (hurried && !thin.IsCompleted) return false;
        thinSpot = Page.StoreMore(spot.FirstVertex, thin.Result.Indices);
        if (thinSpot is null) return false;
        thinPatches = Enough(thin.Result.Patches);
        thin = null;
        return true;
    }

    // Apart from the question above, which is asked each frame and must cost no memory.
    static Task<(int[] Indices, Bounds[] Patches)> BeginThinning(Mesh mesh)
    {
        // Whoever comes into a land meets dozens at once: made again in their turn, they take less room than waiting.
        if (Interlocked.Increment(ref waiting) > MostWaiting) mesh.Forget();
        var task = thinning.ContinueWith(_ => Thin(mesh), TaskScheduler.Default);
        thinning = task;
        return task;
    }

    static (int[] Indices, Bounds[] Patches) Thin(Mesh mesh)
    {
        Interlocked.Decrement(ref waiting);
        var (vertices, indices) = mesh.Data;
        mesh.Forget();
        int[] few = Thinner.Thin(vertices, indices, MathF.Min(mesh.Bounds.Size.Length() / 2 * ThinLeaves, MostLeft));
        return (few, Mesh.PatchesOf(vertices, few));
    }

    static GpuMesh Expect(Mesh mesh)
    {
        if (mesh.Uploaded is not GpuMesh known)
        {
            mesh.Uploaded = known = new();
            all.Add(new(mesh));
        }
        known.used = Time.Real;
        return known;
    }

    // Whoever rides through all lands would take along every tree and animal of them.
    public static void LeaveUnused() => all.RemoveAll(static one =>
    {
        if (!one.TryGetTarget(out var mesh) || mesh.Uploaded is not GpuMesh known) return true;
        if (Math.Abs(Time.Real - known.used) <= SecondsKept) return false;
        mesh.Release();
        return true;
    });

    void Store(Mesh mesh)
    {
        var (vertices, indices) = mesh.Data;
        hasShares = Array.Exists(vertices, static v => v.Weight > 0);
        patches = Enough(mesh.Patches);
        spot = MeshPage.Store(vertices, indices);
        Sent++;
        justStored.Add(mesh);
    }

    /// <summary>After a picture was gathered: only what came into it far away, and is to be thinned, still needs its corners.</summary>
    public static void ForgetStored()
    {
        foreach (var mesh in justStored)
            if (mesh.Uploaded is not GpuMesh { thin: not null }) mesh.Forget();
        justStored.Clear();
    }

    static Bounds[] Enough(Bounds[] patches) => patches.Length < FewestPatches ? [] : patches;

    public Movement MovementOf(in Copy copy, bool stiff)
    {
        if (copy.Pose == 0) return hasShares ? Movement.Swaying : Movement.Still;
        return hasShares && !stiff ? Movement.Jointed : Movement.Stiff;
    }

    /// <param name="first">The place of the first of these copies among all that were sent.</param>
    public void Order(DrawList list, ReadOnlySpan<Copy> copies, int first, Movement movement, in Frustum picture, bool isThin)
    {
        var (drawn, parts) = isThin && thinSpot is { } few ? (few, thinPatches) : (spot, patches);
        // Joints carry corners out of their patches; and where each stretch is a call, the calls cost more than they save.
        if (parts.Length == 0 || movement >= Movement.Stiff || !DrawList.AtOnce)
        {
            list.Add(new(drawn.Indices, copies.Length, drawn.FirstIndex, drawn.FirstVertex, first));
            return;
        }
        for (int i = 0; i < copies.Length; i++) OrderSeen(drawn, parts, list, copies[i].World, first + i, picture);
    }

    static void OrderSeen(in MeshPage.Spot spot, Bounds[] patches, DrawList list, in Matrix4x4 world, int copy, in Frustum picture)
    {
        for (int next = 0; next < patches.Length; next++)
        {
            int from = next * Mesh.PatchIndices;
            while (next < patches.Length && picture.MaySee(Swaying(patches[next]).Through(world))) next++;
            int count = Math.Min(next * Mesh.PatchIndices, spot.Indices) - from;
            if (count > 0) list.Add(new(count, 1, spot.FirstIndex + from, spot.FirstVertex, copy));
        }
    }

    static Bounds Swaying(in Bounds patch) => new(patch.Min - sway, patch.Max + sway);

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        if (IsStored) MeshPage.Vacate(spot);
        if (thinSpot is { } few) MeshPage.Vacate(few);
        (spot, thinSpot, thin) = (default, null, null);
    }
}
