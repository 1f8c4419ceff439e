namespace Engine.Desktop;

/// <summary>Pictures of the scene without a window on the screen.</summary>
public static class Offscreen
{
    static WorldPainter? painter;

    /// <summary>Four times as many pixels are not needed: each has four samples.</summary>
    const int Samples = 4;

    public static Picture Render(Camera camera, int width, int height)
    {
        Window.OpenHidden();
        painter ??= new();
        using var smooth = new RenderTarget(width, height, Samples);
        using var plain = new RenderTarget(width, height);
        painter.Draw(camera, smooth);
        smooth.CopyTo(plain);
        return plain.Read();
    }
}
