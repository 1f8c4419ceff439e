namespace Engine.Desktop;

/// <summary>Pictures without a window on the screen.</summary>
public static class Offscreen
{
    static FramePainter? painter;

    /// <summary>What one camera sees, with the canvases that belong to it.</summary>
    public static Picture Render(Camera camera, int width, int height) => Draw(width, height, p => p.Draw(camera));

    /// <summary>A whole frame as a window of that size would show it.</summary>
    public static Picture Frame(int width, int height) => Draw(width, height, static p =>
    {
        Cameras.Painter = p;
        Cameras.Draw();
        Cameras.Painter = null;
    });

    static Picture Draw(int width, int height, Action<FramePainter> draw)
    {
        Window.OpenHidden();
        painter ??= new();
        using var target = new RenderTarget(width, height, samples: 1);
        painter.DrawInto(target);
        draw(painter);
        return target.Read();
    }
}
