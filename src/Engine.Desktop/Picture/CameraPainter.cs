namespace Engine.Desktop;

/// <summary>Draws what a camera sees, with the canvases that belong to it, into the window or into another picture.</summary>
sealed unsafe class CameraPainter(CanvasPainter canvases)
{
    /// <summary>
    /// How often a first drawing may be put off because the frame is late. On a slow computer every frame is late, and the ride must not wait
    /// for its shaders.
    /// </summary>
    const int MostPostponed = 4;

    readonly Stages stages = new();
    readonly WholePicture whole = new();
    WorldPainter? world;
    ShaderProgram? overlay;
    Bloom? bloom;
    EffectPainter? effects;
    (int Meshes, int CleanUps) rehearsed;
    int postponed;

    /// <summary>Made when it is first needed: the first picture of the game is only a canvas.</summary>
    WorldPainter World => world ??= new(whole);

    public void BeginFrame() => stages.ForgetOld();

    public void Draw(Camera camera, RenderTarget target)
    {
        bool seesWorld = camera.Sees != Layers.None || camera.Clear == ClearMode.Sky;
        if (Quality.Mode == QualityMode.Full && seesWorld) DrawSmooth(camera, target);
        else DrawWorld(camera, target, hurried: target.IsWindow);
        if (camera.Effect is { } effect) (effects ??= new(whole)).Draw(effect, target);
    }

    /// <summary>
    /// Prepares a picture while the interface covers it. Once the graphics card has everything, it is drawn once, because the first drawing
    /// takes the driver much longer than any other. The same is done after a clean-up, which has freed memory that the picture needs.
    /// </summary>
    public void MakeReady(Camera camera, RenderTarget target)
    {
        if (!World.MakeReady(camera, target)) return;
        var now = (GpuMesh.Sent, GC.CollectionCount(GC.MaxGeneration));
        if (now == rehearsed || Loop.IsLate && ++postponed < MostPostponed) return;
        (rehearsed, postponed) = (now, 0);
        Draw(camera, target);
    }

    public bool IsLightNew(Camera camera) => world?.IsLightNew(camera) == true;

    void DrawWorld(Camera camera, RenderTarget target, bool hurried)
    {
        World.Draw(camera, target, hurried);
        canvases.DrawInWorld(camera, target.Width, target.Height);
        World.Finish();
    }

    // Drawn into a target of its own first, because smooth edges cannot be drawn into a finished picture.
    void DrawSmooth(Camera camera, RenderTarget target)
    {
        var stage = stages.For(target);
        if (!camera.FillsPicture)
        {
            stage.Smooth.Use();
            RenderTarget.Clear(Colour.Clear);
        }
        DrawWorld(camera, stage.Smooth, hurried: target.IsWindow);
        stage.Smooth.CopyTo(stage.Plain);
        if (camera.Clear == ClearMode.Sky)
        {
            (bloom ??= new(whole)).Draw(stage, target);
            return;
        }
        if (!camera.FillsPicture) Gl.Enable(Gl.Blend);
        Gl.BlendFuncSeparate(Gl.One, Gl.OneMinusSourceAlpha, Gl.One, Gl.OneMinusSourceAlpha);
        whole.Draw(overlay ??= new("whole.vert", "overlay.frag"), stage.Plain.Texture, target);
        Gl.Disable(Gl.Blend);
    }
}
