namespace Engine.Desktop;

/// <summary>Draws the scene as one camera sees it.</summary>
sealed unsafe class WorldPainter(WholePicture whole)
{
    /// <summary>From high above everything is far away, and no quality may end its shadows in the middle of the picture.</summary>
    const float ReachForHeight = 0.8f;

    /// <summary>
    /// The shaders' clock begins anew before their numbers get too coarse. Every wave of wind and water fits into this many
    /// seconds a whole number of times, so nothing jumps.
    /// </summary>
    const double ClockRound = 500 * Math.Tau;

    const int SoftShadowTexels = 2048, PlainShadowTexels = 896;

    static readonly Pass[] solidPasses = [Pass.Glowing, Pass.InTheWay, Pass.Solid, Pass.Sunlit], fadingPasses = [Pass.Fading, Pass.FadingSunlit];

    readonly Dictionary<WorldShaders.Settings, WorldShaders> known = [];
    readonly Lazy<ShadowMap> softShadows = new(static () => new(SoftShadowTexels)), plainShadows = new(static () => new(PlainShadowTexels));
    readonly SceneBatches scene = new();
    readonly StreamBuffer view = new(Gl.UniformBuffer);

    public void Draw(Camera camera, RenderTarget target, bool hurried)
    {
        float aspect = target.Width / (float)target.Height;
        var mode = Quality.Mode;
        var mix = Environment.For(camera);
        var light = LightData.Of(mix);
        var shadows = (mode == QualityMode.Full ? softShadows : plainShadows).Value;
        var shaders = ShadersFor(SettingsOf(mix, light));
        var picture = new Frustum(camera, aspect);
        var limits = Limits.Of(mode);
        scene.Gather(camera, picture, limits, mix.To.Shade, hurried);

        float reach = MathF.Max(mix.ShadowReach * limits.ShadowReach, camera.Position.Y * ReachForHeight);
        bool hasShadows = mode != QualityMode.Cheap && Quality.Shadows && mix.ShadowReach > 0;
        var sun = hasShadows ? new SunView(camera, aspect, light.SunWay, reach, scene.FarthestShadow, shadows.Width) : new(shadows.Width);
        scene.GatherSolids(hasShadows ? new(sun.Clip) : null);
        scene.SendPoses();
        view.Send([new ViewData(camera, target, light, sun, (float)(Time.Now % ClockRound))]);
        Gl.BindBufferBase(Gl.UniformBuffer, ShaderProgram.ViewBinding, view.Id);

        Begin();
        if (hasShadows) DrawShadows(shadows, shaders[Pass.Shadows], sun);
        shadows.ReadFrom();
        target.Use();
        Clear(camera);
        foreach (var pass in solidPasses) scene[pass].Draw(shaders[pass], picture);
        // Behind everything, so that only the pixels that are left are worked out.
        if (camera.Clear == ClearMode.Sky) whole.Draw(shaders.Sky);
        DrawSeeThrough(shaders, picture);
    }

    /// <summary>Sends the graphics card what would be drawn. True if it had all of that already.</summary>
    public bool MakeReady(Camera camera, RenderTarget target)
    {
        int before = GpuMesh.Sent;
        scene.Gather(camera, new(camera, target.Width / (float)target.Height), Limits.Of(Quality.Mode), default, hurried: true);
        scene.GatherSolids(null);
        return GpuMesh.Sent == before;
    }

    /// <summary>That of the place: a camera with a light of its own draws over a picture that is there already.</summary>
    public bool IsLightNew(Camera camera) => camera.Light is null && Environment.For(camera) is var mix && !known.ContainsKey(SettingsOf(mix, LightData.Of(mix)));

    static WorldShaders.Settings SettingsOf(in LightMix mix, in LightData light) => new(Quality.Mode, UnderWater: light.GroundLight.W > 0, HasSkyPicture: SendSkyPicture(mix.To));

    WorldShaders ShadersFor(WorldShaders.Settings settings) => known.TryGetValue(settings, out var shaders) ? shaders : known[settings] = new(settings);

    static bool SendSkyPicture(Lighting light)
    {
        if (light.SkyPicture is not { } sky || Resources.Load<Texture>(sky.Texture) is not { } texture) return false;
        GlTexture.Bind(TextureUnits.SkyPicture, GpuTexture.Of(texture).Id);
        return true;
    }

    static void Begin()
    {
        Gl.Enable(Gl.DepthTest);
        Gl.DepthFunc(Gl.LessOrEqual);
        Gl.DepthMask(1);
        Gl.Enable(Gl.CullFaces);
        Gl.FrontFace(Gl.Clockwise);
        Gl.Disable(Gl.Blend);
    }

    void DrawShadows(ShadowMap shadows, MeshShaders shaders, in SunView sun)
    {
        shadows.Begin();
        // Only the far sides throw shadows: those towards the sun would throw them onto themselves.
        Gl.CullFace(Gl.Front);
        scene[Pass.Shadows].Draw(shaders, new(sun.Clip));
        Gl.CullFace(Gl.Back);
    }

    static void Clear(Camera camera)
    {
        if (camera.Clear == ClearMode.Colour) RenderTarget.Clear(camera.Background);
        else if (camera.Clear != ClearMode.Nothing) Gl.Clear(Gl.DepthBit);
    }

    void DrawSeeThrough(WorldShaders shaders, in Frustum picture)
    {
        Gl.Enable(Gl.Blend);
        Gl.BlendFuncSeparate(Gl.SourceAlpha, Gl.OneMinusSourceAlpha, Gl.One, Gl.OneMinusSourceAlpha);
        Gl.DepthMask(0);
        scene[Pass.Water].Draw(shaders[Pass.Water], picture);
        scene[Pass.Shade].Draw(shaders[Pass.Shade], picture);
        if (!scene[Pass.Fading].IsEmpty || !scene[Pass.FadingSunlit].IsEmpty) DrawFading(shaders, picture);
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
    void DrawFading(WorldShaders shaders, in Frustum picture)
    {
        Gl.DepthMask(1);
        Gl.ColorMask(0, 0, 0, 0);
        foreach (var pass in fadingPasses) scene[pass].Draw(shaders.FadingDepth, picture);
        Gl.ColorMask(1, 1, 1, 1);
        Gl.DepthMask(0);
        foreach (var pass in fadingPasses) scene[pass].Draw(shaders[pass], picture);
    }
}
