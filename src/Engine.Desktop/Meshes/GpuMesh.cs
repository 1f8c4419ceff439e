namespace Engine.Desktop;

/// <summary>A mesh on the graphics card.</summary>
sealed class GpuMesh : IDisposable
{
    const float WorthLess = 0.95f;

    /// <summary>What no picture has asked for in this time is told to leave the graphics card soon after.</summary>
    const double SecondsKept = 30;

    /// <summary>A mesh this large is a piece of a ride's land. Passed once, it hardly comes again, and ten of them lie behind the rider.</summary>
    const int CornersOfLand = 8000;

    const double SecondsLandIsKept = 5;

    static readonly List<WeakReference<Mesh>> all = [];
    static readonly List<Mesh> justStored = [];
    static int made;

    /// <summary>The whole of it, then its simpler forms as soon as they are found.</summary>
    Form[] forms = [];
    Task<(Thinning.Found Thin, Thinning.Found Thinnest)>? thinning;
    bool hasShares;
    double used;

    static GpuMesh() => Resources.CleaningUp += LeaveUnused;

    ~GpuMesh() => Dispose();

    /// <summary>How many were sent to the graphics card since the game began.</summary>
    public static int Sent { get; private set; }

    public int Number { get; } = made++;
    public MeshPage Page => forms[0].Spot.Page;

    bool IsStored => forms.Length > 0;
    bool IsLand => IsStored && forms[0].Spot.Vertices > CornersOfLand;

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

    /// <summary>Whether it can be drawn with fewer triangles. If not, they are found behind the game from now on.</summary>
    public bool HasSimplerForms(Mesh mesh, bool hurried)
    {
        if (forms.Length > 1) return true;
        thinning ??= Thinning.Begin(mesh);
        if (hurried && !thinning.IsCompleted) return false;
        var (thin, thinnest) = thinning.Result;
        if (!Page.HasRoom(thin.Indices.Length + thinnest.Indices.Length)) return false;
        var simpler = Simpler(forms[0], thin);
        forms = [forms[0], simpler, Simpler(simpler, thinnest)];
        thinning = null;
        return true;
    }

    /// <summary>What would save next to nothing is not worth its room.</summary>
    Form Simpler(in Form before, Thinning.Found found) => found.Indices.Length > before.Spot.Indices * WorthLess
        ? before
        : Form.Of(Page.StoreMore(before.Spot.FirstVertex, found.Indices), found.Patches);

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
        if (Math.Abs(Time.Real - known.used) <= (known.IsLand ? SecondsLandIsKept : SecondsKept)) return false;
        mesh.Release();
        return true;
    });

    void Store(Mesh mesh)
    {
        var (vertices, indices) = mesh.Data;
        hasShares = Array.Exists(vertices, static v => v.Weight > 0);
        forms = [Form.Of(MeshPage.Store(vertices, indices), mesh.Patches)];
        Sent++;
        justStored.Add(mesh);
    }

    /// <summary>After a picture was gathered: only what came into it far away, and is to be thinned, still needs its corners.</summary>
    public static void ForgetStored()
    {
        foreach (var mesh in justStored)
            if (mesh.Uploaded is not GpuMesh { thinning: not null }) mesh.Forget();
        justStored.Clear();
    }

    public Movement MovementOf(in Copy copy, bool stiff)
    {
        if (copy.Pose == 0) return hasShares ? Movement.Swaying : Movement.Still;
        return hasShares && !stiff ? Movement.Jointed : Movement.Stiff;
    }

    /// <param name="first">The place of the first of these copies among all that were sent.</param>
    public void Order(DrawList list, ReadOnlySpan<Copy> copies, int first, Movement movement, in Frustum picture, Detail detail) =>
        forms[(int)detail].Order(list, copies, first, movement, picture);

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        foreach (var spot in forms.Select(static form => form.Spot).Distinct()) MeshPage.Vacate(spot);
        (forms, thinning) = ([], null);
    }
}
