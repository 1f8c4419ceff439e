namespace Engine.Desktop;

/// <summary>Draws what a camera sees, and the canvases that belong to it, into the window or any other picture.</summary>
sealed unsafe class CameraPainter
{
    readonly WorldPainter world = new();
    readonly Stages stages = new();
    readonly WholePicture whole = new();
    readonly ShaderProgram overlay = new("whole.vert", "overlay.frag");
    Bloom? bloom;
    EffectPainter? effects;

    /// <summary>What draws along with every camera.</summary>
    public static List<IPicturePart> Parts { get; } = [new CanvasPart()];

    public void BeginFrame() => stages.ForgetOld();

    public void Draw(Camera camera, RenderTarget target)
    {
        float aspect = target.Width / (float)target.Height;
        var view = new CameraView(camera, camera.View * camera.Lens(aspect), target.Width, target.Height);
        if (Quality.Mode == QualityMode.Full && (camera.Sees != Layers.None || camera.Clear == ClearMode.Sky)) DrawSmooth(view, target);
        else DrawWorld(view, target, target.IsWindow);
        target.Use();
        foreach (var part in Parts) part.DrawInFront(view);
        if (camera.Effect is { } effect) (effects ??= new(whole)).Draw(effect, target);
    }

    void DrawWorld(in CameraView view, RenderTarget target, bool hurried)
    {
        world.Draw(view.Camera, target, hurried);
        foreach (var part in Parts) part.DrawInWorld(view);
        world.Finish();
    }

    // On a stage of its own first: smooth edges cannot be drawn into a finished picture.
    void DrawSmooth(in CameraView view, RenderTarget target)
    {
        var stage = stages.For(target);
        bool over = view.Camera.Clear is ClearMode.Depth or ClearMode.Nothing;
        if (over)
        {
            stage.Smooth.Use();
            Gl.ClearColor(0, 0, 0, 0);
            Gl.Clear(Gl.ColourBit | Gl.DepthBit);
        }
        DrawWorld(view, stage.Smooth, target.IsWindow);
        stage.Smooth.CopyTo(stage.Plain);
        if (view.Camera.Clear == ClearMode.Sky)
        {
            (bloom ??= new(whole)).Draw(stage, target);
            return;
        }
        if (over) Gl.Enable(Gl.Blend);
        Gl.BlendFuncSeparate(Gl.One, Gl.OneMinusSourceAlpha, Gl.One, Gl.OneMinusSourceAlpha);
        whole.Draw(overlay, stage.Plain.Texture, target);
        Gl.Disable(Gl.Blend);
    }
}
