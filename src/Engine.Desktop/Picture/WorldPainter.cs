namespace Engine.Desktop;

/// <summary>Draws the scene as one camera sees it.</summary>
sealed unsafe class WorldPainter(WholePicture whole)
{
    /// <summary>
    /// Shadows reach at least this many times the camera's height. From high above everything is far away, and they must not end in the middle
    /// of the picture.
    /// </summary>
    const float ReachForHeight = 0.8f;

    /// <summary>
    /// After this many seconds the clock of the shaders begins again, because large numbers are too imprecise. All waves of wind and water fit
    /// into it a whole number of times, so nothing jumps.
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
        bool hasShadows = Quality.DrawsShadows && mix.ShadowReach > 0;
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
        // The open graphics driver of Linux keeps the direction of dFdy from the target before, until another shader draws. The world behind a film
        // was lit from below.
        whole.DrawNothing(shaders.Sky);
        foreach (var pass in solidPasses) scene[pass].Draw(shaders[pass], picture);
        // The sky comes after all solid things, so that only the remaining pixels are computed.
        if (camera.Clear == ClearMode.Sky) whole.Draw(shaders.Sky);
        DrawSeeThrough(shaders, picture);
    }

    /// <summary>Sends everything to the graphics card that the camera would draw. Returns true if it was all there already.</summary>
    public bool MakeReady(Camera camera, RenderTarget target)
    {
        int before = GpuMesh.Sent;
        scene.Gather(camera, new(camera, target.Width / (float)target.Height), Limits.Of(Quality.Mode), default, hurried: true);
        scene.GatherSolids(null);
        return GpuMesh.Sent == before;
    }

    /// <summary>
    /// Whether the light of the place needs shaders that have not been made yet. A camera with a light of its own does not count, because it
    /// draws over a picture that is there already.
    /// </summary>
    public bool IsLightNew(Camera camera) =>
        camera.Light is null && Environment.For(camera) is var mix && !known.ContainsKey(SettingsOf(mix, LightData.Of(mix)));

    static WorldShaders.Settings SettingsOf(in LightMix mix, in LightData light) =>
        new(Quality.Mode, UnderWater: light.GroundLight.W > 0, HasSkyPicture: SendSkyPicture(mix.To));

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
        // Only the faces turned away from the sun cast shadows. Those turned towards it would cast them onto themselves.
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
        scene[Pass.Shade].Draw(shaders[Pass.Shade], picture);
        if (!scene[Pass.Fading].IsEmpty || !scene[Pass.FadingSunlit].IsEmpty) DrawFading(shaders, picture);
        scene[Pass.Dust].Draw(shaders[Pass.Dust], picture);
        scene[Pass.Glass].Draw(shaders[Pass.Glass], picture);
        scene[Pass.Light].Draw(shaders[Pass.Light], picture);
    }

    /// <summary>Restores the driver's settings that other code expects. Until this is called, more can be drawn into the world.</summary>
    public void Finish()
    {
        Gl.DepthMask(1);
        Gl.Disable(Gl.Blend);
        Gl.Disable(Gl.CullFaces);
        Gl.Disable(Gl.DepthTest);
    }

    // A depth pre-pass: the depth is drawn first and the colours afterwards. Otherwise the far legs of a fading animal would be seen through its body.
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
