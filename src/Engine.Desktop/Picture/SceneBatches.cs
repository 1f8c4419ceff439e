namespace Engine.Desktop;

/// <summary>Gathers what a camera sees, and sorts it by how it is drawn.</summary>
sealed partial class SceneBatches
{
    /// <summary>Meshes with no more triangles than this are not replaced by their simpler mesh, because it would save too little.</summary>
    const int FewTriangles = 100;

    /// <summary>
    /// By how much larger things may be and still use a simplified mesh for their shadow. A shadow has no stripes or spots and is no finer than
    /// the shadow map.
    /// </summary>
    const float ShadowsAreSofter = 4.6f;

    readonly Batch[] batches = [.. Enum.GetValues<Pass>().Select(static _ => new Batch())];
    readonly PoseTable table = new();
    readonly List<(MeshRenderer Renderer, Bounds Bounds, float Size)> casters = new(1024);
    readonly List<(MeshRenderer Renderer, Mesh Mesh, Bounds Bounds, float Distance, float Size)> solids = new(1024);
    Colour shade;
    Limits limits;
    bool hurried;
    Peephole peephole;

    public Batch this[Pass pass] => batches[(int)pass];

    /// <summary>Sends the poses and skins of everything that was gathered to the graphics card.</summary>
    public void SendPoses() => table.Send();

    /// <summary>How far from the camera the end of the farthest shadow may lie.</summary>
    public float FarthestShadow { get; private set; }

    /// <param name="shade">The colour of discs and prints on the ground.</param>
    /// <param name="hurried">The next frame is due. What has not been made yet is shown in a simpler form, or a moment later.</param>
    public void Gather(Camera camera, in Frustum picture, in Limits limits, Colour shade, bool hurried)
    {
        Clear();
        (this.limits, this.shade, this.hurried, peephole) = (limits, shade, hurried, new(camera));
        var eye = camera.Object.Position;
        var sight = new Sight(camera);
        GatherEffects(camera, picture, sight);
        foreach (var component in Scene.Running<MeshRenderer>())
        {
            if (component is not MeshRenderer { Visible: true, Mesh: { } mesh } renderer || !IsSeen(renderer, camera)) continue;
            var simple = renderer.FarMesh ?? mesh;
            if (hurried && !GpuMesh.IsReady(simple))
            {
                Cameras.LeavesOut = true;
                if (renderer.Worn is not { } worn || !GpuMesh.IsReady(worn)) continue;
                mesh = simple = worn;
            }
            if (renderer.Rig is not null) renderer.Worn = simple;
            GpuMesh.Admit(mesh, simple);
            if (hurried && simple != mesh && !GpuMesh.IsReady(mesh)) mesh = simple;
            var bounds = mesh.Bounds.Through(renderer.Object.World);
            float size = sight.SizeOf(bounds);
            if (size < limits.SmallestSeen) continue;
            bool casts = renderer is { CastsShadow: true, Matter: Matter.Solid } && size > limits.SmallestShadow;
            if (casts) casters.Add((renderer, bounds, size));
            if (!picture.MaySee(bounds)) continue;
            // A shadow is about as long as the thing is large.
            if (casts) FarthestShadow = MathF.Max(FarthestShadow, Vector3.Distance(eye, bounds.Centre) + bounds.Size.Length());

            float distance = sight.Distance(Vector3.Clamp(eye, bounds.Min, bounds.Max));
            bool far = mesh.Triangles > FewTriangles && distance > limits.FarMeshFrom;
            var pass = PassOf(renderer.Matter, renderer.Alpha >= 1 ? Pass.Solid : renderer.ReceivesShadow ? Pass.Fading : Pass.FadingSunlit);
            if (pass == Pass.Solid) solids.Add((renderer, far ? simple : mesh, bounds, distance, size));
            else Add(renderer, far ? simple : mesh, pass, distance, size);
        }
    }

    // Called before a picture and not after it, so that a picture that fails leaves nothing behind.
    void Clear()
    {
        foreach (var batch in batches) batch.Clear();
        table.Clear();
        casters.Clear();
        solids.Clear();
        FarthestShadow = 0;
    }

    /// <summary>Gathers solid things. Call it after <see cref="Gather"/>, which finds out how far shadows reach.</summary>
    /// <param name="sun">What the sun sees. Null if nothing casts a shadow.</param>
    public void GatherSolids(in Frustum? sun)
    {
        foreach (var (renderer, mesh, bounds, distance, size) in solids)
            Add(renderer, mesh, SolidPassOf(renderer, bounds, sun), distance, size);
        // Things beside the picture are included, because their shadows may fall into it.
        foreach (var (renderer, bounds, size) in casters)
            if (sun?.MaySee(bounds) == true) Add(renderer, renderer.Worn ?? renderer.FarMesh ?? renderer.Mesh!, Pass.Shadows, distance: 0, size);
        GpuMesh.ForgetStored();
    }

    Pass SolidPassOf(MeshRenderer renderer, in Bounds bounds, in Frustum? sun)
    {
        if (renderer.Glow.R + renderer.Glow.G + renderer.Glow.B > 0) return Pass.Glowing;
        if (renderer is { Rig: null, ReceivesShadow: true } && peephole.Touches(bounds)) return Pass.InTheWay;
        return renderer.ReceivesShadow && sun?.MaySee(bounds) == true ? Pass.Solid : Pass.Sunlit;
    }

    void Add(MeshRenderer renderer, Mesh mesh, Pass pass, float distance, float size)
    {
        renderer.Rig?.SeenIn = Time.Frame;
        ref readonly var world = ref renderer.Object.World;
        var copy = new Copy(world, renderer.Tint, renderer.Alpha, renderer.Glow, renderer.Flash,
            table.Pose(renderer.Rig), table.Skin(renderer.Skin ?? Skin.Plain));
        var stored = GpuMesh.Of(mesh);
        var detail = mesh.Triangles > FewTriangles ? DetailOf(renderer, pass, distance, size) : Detail.Whole;
        if (detail != Detail.Whole && !stored.HasSimplerForms(mesh, hurried)) detail = Detail.Whole;
        this[pass].Add(stored, copy, mirrored: world.GetDeterminant() < 0, stiff: mesh == renderer.FarMesh && !limits.FarLimbsBend, distance, detail);
    }

    Detail DetailOf(MeshRenderer renderer, Pass pass, float distance, float size)
    {
        float below = pass == Pass.Shadows ? limits.ThinBelow * ShadowsAreSofter : limits.ThinBelow;
        if (distance > limits.ThinBeyond * Thinning.FartherAway || size * Thinning.FartherAway < below) return Detail.Thinnest;
        return renderer.IsRough || distance > limits.ThinBeyond || size < below ? Detail.Thin : Detail.Whole;
    }

    static Pass PassOf(Matter matter, Pass solid) => matter switch
    {
        Matter.Shade => Pass.Shade,
        Matter.Dust => Pass.Dust,
        Matter.Glass => Pass.Glass,
        Matter.Light => Pass.Light,
        _ => solid,
    };
}
