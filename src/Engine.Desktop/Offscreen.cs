namespace Engine.Desktop;

/// <summary>Pictures without a window on the screen.</summary>
public static class Offscreen
{
    /// <summary>From now on the game's own photos show the world too, although no window draws it.</summary>
    public static void ServePhotos() => Cameras.Photographer = static () => Window.HiddenPainter;

    /// <summary>What one camera sees, with the canvases that belong to it.</summary>
    public static Picture Render(Camera camera, int width, int height) => Window.HiddenPainter.Photograph(camera, width, height);

    /// <summary>A whole frame as a window of that size would show it.</summary>
    public static Picture Frame(int width, int height)
    {
        var painter = Window.HiddenPainter;
        var (before, window) = (Cameras.Painter, painter.Target);
        using var picture = new RenderTarget(width, height, samples: 1);
        (Cameras.Painter, painter.Target) = (painter, picture);
        Cameras.Draw(portraits: int.MaxValue);
        (Cameras.Painter, painter.Target) = (before, window);
        return picture.Read();
    }
}
