namespace Engine.Desktop;

/// <summary>Puts the picture of a frame together: every camera in its turn, then what lies over all of them.</summary>
sealed class FramePainter : IPainter
{
    readonly CameraPainter cameras = new();
    RenderTarget target = RenderTarget.Window(1, 1);

    /// <summary>Where the frame goes: the window, or a picture that will be read.</summary>
    public void DrawInto(RenderTarget other) => target = other;

    public void Begin() => GpuWaste.Clear();

    public void Draw(Camera camera) => cameras.Draw(camera, camera.Target is { } texture ? GpuTexture.Of(texture).Target! : target);

    public void End()
    {
        target.Use();
        foreach (var part in CameraPainter.Parts) part.DrawLast(target.Width, target.Height);
        FrameCost.EndFrame();
    }
}
