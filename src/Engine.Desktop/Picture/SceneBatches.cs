namespace Engine.Desktop;

/// <summary>Sorts what a camera sees by how it is drawn.</summary>
sealed partial class SceneBatches
{
    /// <summary>Two meshes of a thing are two calls to the graphics card: with so few triangles one is cheaper, near and far.</summary>
    const int FewTriangles = 800;

    readonly Batch[] batches = [.. Enum.GetValues<Pass>().Select(static pass => new Batch(pass))];
    readonly PoseTable table = new();
    Colour shade;

    public Batch this[Pass pass] => batches[(int)pass];

    /// <summary>Hands the poses and skins of all that was gathered to the graphics card.</summary>
    public void SendPoses()
    {
        table.Send();
        table.Clear();
    }

    /// <param name="shadows">None where nothing throws any.</param>
    public void Gather(Camera camera, float aspect, Frustum? shadows, in Limits limits)
    {
        shade = Environment.Current.Shade;
        var picture = new Frustum(camera.View * camera.Lens(aspect));
        GatherEffects(camera, picture);
        var eye = camera.Object.Position;
        var sight = new Sight(camera);
        foreach (var component in Scene.Running<MeshRenderer>())
        {
            if (component is not MeshRenderer { Visible: true, Mesh: { } mesh } renderer) continue;
            if ((renderer.Object.Layer & camera.Sees) == 0) continue;

            ref readonly var world = ref renderer.Object.World;
            var bounds = mesh.Bounds.Through(world);
            if (camera.GroundDrop > 0) bounds = Sunk(bounds, eye, camera.GroundDrop);
            float size = sight.SizeOf(bounds);
            if (size < limits.SmallestSeen) continue;
            bool seen = picture.MaySee(bounds);
            bool casts = renderer is { CastsShadow: true, Matter: Matter.Solid } && size > limits.SmallestShadow && shadows?.MaySee(bounds) == true;
            if (!seen && !casts) continue;
            renderer.Rig?.SeenIn = Time.Frame;

            var glow = renderer.Matter == Matter.Water ? new(Share(renderer.Flow.X), Share(renderer.Flow.Y), 0) : renderer.Glow;
            var copy = new Copy(world, renderer.Tint, renderer.Alpha, glow, renderer.Flash,
                table.Pose(renderer.Rig), table.Skin(renderer.Skin ?? Skin.Plain), renderer.ReceivesShadow);
            bool mirrored = world.GetDeterminant() < 0;
            bool far = mesh.Indices.Length > FewTriangles * 3 && sight.Distance(world.Translation) > limits.FarMeshFrom;
            if (seen) this[PassOf(renderer.Matter, renderer.Alpha < 1)].Add(GpuMesh.Of(far ? renderer.FarMesh ?? mesh : mesh), copy, mirrored);
            if (casts) this[Pass.Shadows].Add(GpuMesh.Of(renderer.FarMesh ?? mesh), copy, mirrored);
        }
    }

    static float Share(float flow) => flow - MathF.Floor(flow);

    static Pass PassOf(Matter matter, bool fading) => matter switch
    {
        Matter.Shade => Pass.Shade,
        Matter.Water => Pass.Water,
        Matter.Dust => Pass.Dust,
        Matter.Glass => Pass.Glass,
        Matter.Light => Pass.Light,
        _ => fading ? Pass.Fading : Pass.Solid,
    };

    // Where the bend of the ground may have taken it to.
    static Bounds Sunk(Bounds bounds, Vector3 eye, float drop)
    {
        var away = Vector3.Max(Vector3.Abs(bounds.Min - eye), Vector3.Abs(bounds.Max - eye));
        return new(bounds.Min with { Y = bounds.Min.Y - drop * (away.X * away.X + away.Z * away.Z) }, bounds.Max);
    }
}
