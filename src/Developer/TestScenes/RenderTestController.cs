namespace Trovano;

/// <summary>Groups of things that can be switched off one by one, to see how much time each takes.</summary>
public sealed class RenderTestController : Singleton<RenderTestController>
{
    public GameObject[] buffalos = [], elephants = [], giraffes = [], shadows = [], walls = [], pebbles = [], grass = [], softLight = [], obstacles = [];
    public GameObject floor = null!, multiCameras = null!, singleCamera = null!, wallRoot = null!;

    bool hasSky = true;
    Lighting light = null!;

    public override void OnCreate() => light = Environment.Current;

    public void ToggleBuffalos() => Toggle(buffalos);
    public void ToggleElephants() => Toggle(elephants);
    public void ToggleGiraffes() => Toggle(giraffes);
    public void ToggleBlendShadows() => Toggle(shadows);
    public void ToggleWalls() => Toggle(walls);
    public void TogglePebbles() => Toggle(pebbles);
    public void ToggleGrass() => Toggle(grass);
    public void ToggleSoftLight() => Toggle(softLight);
    public void ToggleObstacles() => Toggle(obstacles);
    public void ToggleFloor() => Toggle(floor);

    /// <summary>Switches the sky off or on. Without it the background is black.</summary>
    public void ToggleSky()
    {
        hasSky = !hasSky;
        Environment.Current = hasSky ? light : light with { SkyTop = Colour.Black, SkyHorizon = Colour.Black, SunDisc = Colour.Black };
    }

    /// <summary>Switches shadows off or on. Only those of the sun count, not the soft discs below animals.</summary>
    public void ToggleShadows()
    {
        foreach (var renderer in Object.All<MeshRenderer>(hidden: true)) renderer.CastsShadow = !renderer.CastsShadow;
    }

    public void ToggleCameras() => (multiCameras.On, singleCamera.On) = (!multiCameras.On, multiCameras.On);

    public void BatchEnvironment() => CombineMeshes(wallRoot);

    static void Toggle(params ReadOnlySpan<GameObject> group)
    {
        foreach (var o in group) o.On = !o.On;
    }

    /// <summary>Joins all visible meshes below the controller into one, which the target then shows.</summary>
    void CombineMeshes(GameObject target)
    {
        var place = target.Position;
        target.Position = Vector3.Zero;
        var (vertices, indices) = (new List<Vertex>(), new List<int>());
        Skin? skin = null;
        foreach (var renderer in Object.All<MeshRenderer>())
        {
            if (renderer is not { Mesh: { } mesh, Rig: null }) continue;
            int first = vertices.Count;
            foreach (var corner in mesh.Vertices)
                vertices.Add(corner with
                {
                    Position = renderer.Object.ToWorld(corner.Position),
                    Normal = Vector3.Transform(corner.Normal, renderer.Object.Rotation)
                });
            indices.AddRange(mesh.Indices.Select(index => first + index));
            skin ??= renderer.Skin;
            renderer.Object.On = false;
        }
        var all = target.GetOrAdd<MeshRenderer>();
        (all.Mesh, all.FarMesh, all.Skin) = (new("combined", [.. vertices], [.. indices]), null, skin);
        target.On = true;
        target.Position = place;
        target.Add<Collider>(c => (c.Centre, c.Size) = (all.Mesh.Bounds.Centre, all.Mesh.Bounds.Size));
    }
}
