namespace Engine.Desktop;

/// <summary>A mesh on the graphics card.</summary>
sealed class GpuMesh : IDisposable
{
    const float WorthLess = 0.95f;

    /// <summary>How many seconds a mesh stays on the graphics card after it was last needed.</summary>
    const double SecondsKept = 30;

    /// <summary>A mesh with more corners than this is a piece of land of a ride. The rider seldom comes back to it, so these are removed earlier.</summary>
    const int CornersOfLand = 8000;

    const double SecondsLandIsKept = 5;

    static readonly List<WeakReference<Mesh>> all = [];
    static readonly List<Mesh> justStored = [];
    static int made;

    /// <summary>The whole mesh, and then its simpler versions once they have been made.</summary>
    Form[] forms = [];
    Task<(Thinning.Found Thin, Thinning.Found Thinnest)>? thinning;
    bool hasShares;
    double used;

    static GpuMesh() => Resources.CleaningUp += LeaveUnused;

    ~GpuMesh() => Dispose();

    /// <summary>How many meshes were sent to the graphics card since the program started.</summary>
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

    /// <summary>
    /// Sends the meshes of something in the scene ahead, whether it is seen or not, so that nothing has to be allocated when it comes into view
    /// or near.
    /// </summary>
    public static void Admit(Mesh near, Mesh far)
    {
        Expect(near);
        Of(far);
    }

    /// <summary>Whether the mesh can be drawn without waiting. If not, another thread begins to make it.</summary>
    public static bool IsReady(Mesh mesh) => Expect(mesh).IsStored || mesh.Order();

    /// <summary>Whether the simpler versions are ready. If not, another thread begins to make them.</summary>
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

    /// <summary>The simpler version, or the one before it if hardly any triangles would be saved.</summary>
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

    // Otherwise a player who visits all worlds would collect the trees and animals of each.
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
        hasShares = Array.Exists(vertices, static v => v.Weight != 0);
        forms = [Form.Of(MeshPage.Store(vertices, indices), mesh.Patches)];
        Sent++;
        justStored.Add(mesh);
    }

    /// <summary>
    /// Frees the corners of meshes that have been sent. Called after the picture was gathered. Only those that are still being simplified keep
    /// their corners.
    /// </summary>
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

    /// <param name="first">The index of the first of these copies among all that were sent.</param>
    public void Order(DrawList list, ReadOnlySpan<Copy> copies, int first, Movement movement, in Frustum picture, Detail detail) =>
        forms[(int)detail].Order(list, copies, first, movement, picture);

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        foreach (var spot in forms.Select(static form => form.Spot).Distinct()) MeshPage.Vacate(spot);
        (forms, thinning) = ([], null);
    }
}
