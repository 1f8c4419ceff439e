namespace Engine.Desktop;

/// <summary>Draws a whole frame: every camera in its order, and then the canvases on top of them.</summary>
sealed class FramePainter : IPainter
{
    readonly CanvasPainter canvases = new();
    readonly CameraPainter cameras;
    bool isFilled;

    /// <summary>Called before the first picture in a light that needs other shaders.</summary>
    public event Action? MeetsNewLight;

    public FramePainter() => cameras = new(canvases);

    /// <summary>The target of the frame: the window, or a picture that will be read.</summary>
    public RenderTarget Target { get; set; } = RenderTarget.Window(1, 1);

    public void Begin()
    {
        FrameCost.BeginFrame();
        cameras.BeginFrame();
        GpuWaste.Clear();
        MeshPage.Tidy();
        isFilled = false;
    }

    public void Draw(Camera camera)
    {
        if (cameras.IsLightNew(camera)) MeetsNewLight?.Invoke();
        if (camera.Target is { } texture)
        {
            cameras.Draw(camera, GpuTexture.Of(texture).Target!);
            return;
        }
        if (camera.IsCovered)
        {
            cameras.MakeReady(camera, Target);
            return;
        }
        if (!camera.FillsPicture) Fill();
        cameras.Draw(camera, Target);
        isFilled = true;
        FrameCost.ShowsWorld |= camera is { FillsPicture: true, Sees: not Layers.None };
    }

    // A graphics card alternates between several pictures for a window. Parts that no camera covers would flicker with old frames.
    void Fill()
    {
        if (isFilled) return;
        Target.Use();
        RenderTarget.Clear(Colour.Black);
        isFilled = true;
    }

    public void End()
    {
        Fill();
        Target.Use();
        canvases.DrawLast(Target.Width, Target.Height);
        FrameCost.EndFrame();
        TellAnimators();
    }

    // Animators whose objects nobody sees can save their work.
    static void TellAnimators()
    {
        foreach (var component in Scene.Running<Animator>())
            if (component is Animator { Rig: { } rig } animator) animator.Seen = rig.SeenIn == Time.Frame;
    }

    public Picture Photograph(Camera camera, int width, int height)
    {
        using var picture = new RenderTarget(width, height, samples: 1);
        cameras.Draw(camera, picture);
        return picture.Read();
    }

    public Picture ReadFrame() => Target.Read();
}
