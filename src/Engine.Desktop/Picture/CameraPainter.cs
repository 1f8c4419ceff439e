namespace Engine.Desktop;

/// <summary>Draws what a camera sees, and the canvases that belong to it, into the window or any other picture.</summary>
sealed unsafe class CameraPainter(CanvasPainter canvases)
{
    /// <summary>On a slow computer every frame is late, and the first picture of a ride would have to wait for its shaders.</summary>
    const int MostPostponed = 4;

    readonly Stages stages = new();
    readonly WholePicture whole = new();
    WorldPainter? world;
    ShaderProgram? overlay;
    Bloom? bloom;
    EffectPainter? effects;
    (int Meshes, int CleanUps) rehearsed;
    int postponed;

    /// <summary>The first picture of the game is a canvas alone.</summary>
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
    /// Behind a curtain: once the graphics card has everything, it is drawn a first time, which takes the driver much longer than
    /// any other. So does the first time after a clean-up, which has given back the memory that a picture needs.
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

    // On a stage of its own first: smooth edges cannot be drawn into a finished picture.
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
