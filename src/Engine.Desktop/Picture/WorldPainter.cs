namespace Engine.Desktop;

/// <summary>Draws the scene as one camera sees it.</summary>
sealed unsafe class WorldPainter
{
    const float ReachForHeight = 0.8f;

    static readonly Pass[] solidPasses = [Pass.Glowing, Pass.Solid, Pass.Sunlit];

    readonly Dictionary<WorldShaders.Settings, WorldShaders> known = [];
    readonly Lazy<ShadowMap> softShadows = new(static () => new(2048)), plainShadows = new(static () => new(896));
    readonly SceneBatches scene = new();
    readonly uint view, empty;

    public WorldPainter()
    {
        uint id;
        Gl.GenBuffers(1, &id);
        view = id;
        Gl.GenVertexArrays(1, &id);
        empty = id;
    }

    public void Draw(Camera camera, RenderTarget target, bool hurried)
    {
        float aspect = target.Width / (float)target.Height;
        var mode = Quality.Mode;
        var light = LightData.Of(Environment.Mix);
        var shadows = (mode == QualityMode.Full ? softShadows : plainShadows).Value;
        var shaders = ShadersFor(new(mode, UnderWater: light.GroundLight.W > 0, HasSkyPicture: SendSkyPicture()));
        var picture = new Frustum(camera, aspect);
        var limits = Limits.Of(mode);
        scene.Gather(camera, picture, limits, hurried);
        // From high above everything is far away, and no quality may end its shadows in the middle of the picture.
        float reach = MathF.Max(Environment.ShadowReach * limits.ShadowReach, camera.Position.Y * ReachForHeight);
        var sun = new SunView(camera, aspect, light.SunWay, reach, scene.FarthestShadow, shadows.Width);
        bool hasShadows = mode != QualityMode.Cheap && Quality.Shadows && Environment.ShadowReach > 0;
        scene.GatherSolids(hasShadows ? new(sun.Clip) : null);
        Send(new ViewData(camera, target, light, hasShadows ? sun : default, (float)(Time.Now % 1000)));
        scene.SendPoses();

        Gl.Enable(Gl.DepthTest);
        Gl.DepthFunc(Gl.LessOrEqual);
        Gl.DepthMask(1);
        Gl.Enable(Gl.CullFaces);
        Gl.FrontFace(Gl.Clockwise);
        Gl.Disable(Gl.Blend);
        if (hasShadows)
        {
            shadows.Begin();
            // Only the far sides throw shadows: those towards the sun would throw them onto themselves.
            Gl.CullFace(Gl.Front);
            scene[Pass.Shadows].Draw(shaders[Pass.Shadows], new(sun.Clip));
            Gl.CullFace(Gl.Back);
        }
        shadows.ReadFrom();

        target.Use();
        Clear(camera);
        foreach (var pass in solidPasses) scene[pass].Draw(shaders[pass], picture);
        if (camera.Clear == ClearMode.Sky) DrawSky(shaders.Sky);
        DrawSeeThrough(shaders, picture);
    }

    WorldShaders ShadersFor(WorldShaders.Settings settings) => known.TryGetValue(settings, out var shaders) ? shaders : known[settings] = new(settings);

    static bool SendSkyPicture()
    {
        if (Environment.Current.SkyPicture is not { } sky || Resources.Load<Texture>(sky.Texture) is not { } texture) return false;
        uint id = GpuTexture.Of(texture).Id;
        Gl.ActiveTexture(Gl.Texture0 + TextureUnits.SkyPicture);
        Gl.BindTexture(Gl.Texture2D, id);
        return true;
    }

    static void Clear(Camera camera)
    {
        var colour = camera.Background;
        if (camera.Clear == ClearMode.Colour) Gl.ClearColor(colour.R * colour.A, colour.G * colour.A, colour.B * colour.A, colour.A);
        if (camera.Clear == ClearMode.Nothing) return;
        Gl.Clear(camera.Clear == ClearMode.Colour ? Gl.ColourBit | Gl.DepthBit : Gl.DepthBit);
    }

    void Send(ViewData data)
    {
        Gl.BindBuffer(Gl.UniformBuffer, view);
        Gl.BufferData(Gl.UniformBuffer, sizeof(ViewData), &data, Gl.StreamDraw);
        Gl.BindBufferBase(Gl.UniformBuffer, 0, view);
    }

    // Behind everything, so that only the pixels that are left are worked out.
    void DrawSky(ShaderProgram sky)
    {
        sky.Use();
        Gl.BindVertexArray(empty);
        Gl.DrawArrays(Gl.Triangles, 0, 3);
        FrameCost.Count(1);
        Gl.BindVertexArray(0);
    }

    void DrawSeeThrough(WorldShaders shaders, in Frustum picture)
    {
        Gl.Enable(Gl.Blend);
        Gl.BlendFuncSeparate(Gl.SourceAlpha, Gl.OneMinusSourceAlpha, Gl.One, Gl.OneMinusSourceAlpha);
        Gl.DepthMask(0);
        scene[Pass.Water].Draw(shaders[Pass.Water], picture);
        scene[Pass.Shade].Draw(shaders[Pass.Shade], picture);
        if (!scene[Pass.Fading].IsEmpty) DrawFading(shaders[Pass.Fading], picture);
        scene[Pass.Dust].Draw(shaders[Pass.Dust], picture);
        scene[Pass.Glass].Draw(shaders[Pass.Glass], picture);
        scene[Pass.Light].Draw(shaders[Pass.Light], picture);
    }

    /// <summary>Back to what others expect. Until then more can be drawn into the world.</summary>
    public void Finish()
    {
        Gl.DepthMask(1);
        Gl.Disable(Gl.Blend);
        Gl.Disable(Gl.CullFaces);
        Gl.Disable(Gl.DepthTest);
    }

    // First only its depth, or a fading animal would show its far legs through its body.
    void DrawFading(MeshShaders shaders, in Frustum picture)
    {
        Gl.DepthMask(1);
        Gl.ColorMask(0, 0, 0, 0);
        scene[Pass.Fading].Draw(shaders, picture, keep: true);
        Gl.ColorMask(1, 1, 1, 1);
        Gl.DepthMask(0);
        scene[Pass.Fading].Draw(shaders, picture);
    }
}
