namespace Engine.Desktop;

/// <summary>Draws the scene as one camera sees it, into whatever target is in use.</summary>
sealed unsafe class WorldPainter
{
    const float ShadowReach = 100;
    const float FarMeshFrom = 45;

    readonly ShaderProgram solid = new("solid.vert", "solid.frag", "#define SHADOWS 2");
    readonly ShaderProgram caster = new("caster.vert", "caster.frag");
    readonly ShaderProgram sky = new("sky.vert", "sky.frag");
    readonly ShadowMap shadows = new(2048);
    readonly PoseTable table = new();
    readonly Batch seen = new(Pass.Seen), casting = new(Pass.Casting);
    readonly uint view, empty;

    public WorldPainter()
    {
        uint id;
        Gl.GenBuffers(1, &id);
        view = id;
        Gl.GenVertexArrays(1, &id);
        empty = id;
    }

    public void Draw(Camera camera, RenderTarget target)
    {
        float aspect = target.Width / (float)target.Height;
        var light = Environment.Current;
        var sun = new SunView(camera, aspect, light.SunDirection, ShadowReach, shadows.Width);
        Send(new ViewData(camera, aspect, light, sun, (float)(Time.Now % 1000)));
        Gather(camera, aspect, sun);
        table.Send();
        table.Clear();

        Gl.Enable(Gl.DepthTest);
        Gl.DepthFunc(Gl.LessOrEqual);
        Gl.DepthMask(1);
        Gl.Enable(Gl.CullFaces);
        Gl.FrontFace(Gl.Clockwise);
        Gl.Disable(Gl.Blend);

        shadows.Begin();
        caster.Use();
        casting.Draw();

        target.Use();
        Clear(camera);
        shadows.ReadFrom();
        solid.Use();
        seen.Draw();
        if (camera.Clear == ClearMode.Sky)
        {
            sky.Use();
            Gl.BindVertexArray(empty);
            Gl.DrawArrays(Gl.Triangles, 0, 3);
        }
        Gl.BindVertexArray(0);
        Gl.Disable(Gl.CullFaces);
        Gl.Disable(Gl.DepthTest);
    }

    static void Clear(Camera camera)
    {
        var colour = camera.Background;
        if (camera.Clear == ClearMode.Colour) Gl.ClearColor(colour.R, colour.G, colour.B, colour.A);
        if (camera.Clear == ClearMode.Nothing) return;
        Gl.Clear(camera.Clear == ClearMode.Colour ? Gl.ColourBit | Gl.DepthBit : Gl.DepthBit);
    }

    void Send(ViewData data)
    {
        Gl.BindBuffer(Gl.UniformBuffer, view);
        Gl.BufferData(Gl.UniformBuffer, sizeof(ViewData), &data, Gl.StreamDraw);
        Gl.BindBufferBase(Gl.UniformBuffer, 0, view);
    }

    void Gather(Camera camera, float aspect, in SunView sun)
    {
        var picture = new Frustum(camera.View * camera.Lens(aspect));
        var lit = new Frustum(sun.Clip);
        var eye = camera.Object.Position;
        foreach (var component in Scene.Running<MeshRenderer>())
        {
            if (component is not MeshRenderer { Visible: true, Mesh: { } mesh } renderer) continue;
            if ((renderer.Object.Layer & camera.Sees) == 0) continue;

            ref readonly var world = ref renderer.Object.World;
            var bounds = mesh.Bounds.Through(world);
            bool inPicture = picture.MaySee(bounds), casts = renderer.CastsShadow && lit.MaySee(bounds);
            if (!inPicture && !casts) continue;

            var copy = new Copy(world, renderer.Tint, renderer.Alpha, Colour.Clear, renderer.Flash,
                table.Pose(renderer.Rig), table.Skin(renderer.Skin ?? Skin.Plain));
            bool mirrored = world.GetDeterminant() < 0;
            if (inPicture)
            {
                bool far = renderer.FarMesh is not null && Vector3.DistanceSquared(eye, world.Translation) > FarMeshFrom * FarMeshFrom;
                seen.Add(GpuMesh.Of(far ? renderer.FarMesh! : mesh), copy, mirrored);
            }
            if (casts) casting.Add(GpuMesh.Of(renderer.FarMesh ?? mesh), copy, mirrored);
        }
    }
}
