namespace Engine.Desktop;

/// <summary>Puts the picture of a frame together: every camera in its turn, then what lies over all of them.</summary>
sealed class FramePainter : IPainter
{
    readonly CameraPainter cameras = new();

    /// <summary>Where the frame goes: the window, or a picture that will be read.</summary>
    public RenderTarget Target { get; set; } = RenderTarget.Window(1, 1);

    public void Begin()
    {
        FrameCost.BeginFrame();
        cameras.BeginFrame();
        GpuWaste.Clear();
        MeshPage.Tidy();
    }

    public void Draw(Camera camera) => cameras.Draw(camera, camera.Target is { } texture ? GpuTexture.Of(texture).Target! : Target);

    public void End()
    {
        Target.Use();
        foreach (var part in CameraPainter.Parts) part.DrawLast(Target.Width, Target.Height);
        FrameCost.EndFrame();
        TellAnimators();
    }

    // Those that nobody sees may rest.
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
