namespace Engine.Desktop;

/// <summary>Draws pictures without showing a window.</summary>
public static class Offscreen
{
    /// <summary>Whether pictures can be drawn here. Linux needs a screen for it, or there is no driver.</summary>
    public static bool IsPossible => !OperatingSystem.IsLinux()
        || Array.Exists(["DISPLAY", "WAYLAND_DISPLAY"], static name => System.Environment.GetEnvironmentVariable(name) is { Length: > 0 });

    /// <summary>Lets the game's own photos show the world although no window draws it.</summary>
    public static void ServePhotos() => Cameras.Photographer = static () => Window.HiddenPainter;

    /// <summary>What a camera sees, with the canvases that belong to it.</summary>
    public static Picture Render(Camera camera, int width, int height) => Window.HiddenPainter.Photograph(camera, width, height);

    /// <summary>A whole frame, as a window of this size would show it.</summary>
    public static Picture Frame(int width, int height)
    {
        using var frame = new Page(width, height);
        // What appears for the first time may need portraits. Then the frame is drawn again.
        do Cameras.Draw(portraits: int.MaxValue);
        while (Portraits.AreWaiting);
        return Window.HiddenPainter.ReadFrame();
    }

    /// <summary>Draws all frames as if there were a window, until the result is disposed.</summary>
    public static IDisposable DrawEveryFrame() => new Page(Screen.Width, Screen.Height);

    /// <summary>Takes the place of the window for a while.</summary>
    sealed class Page : IDisposable
    {
        readonly FramePainter painter = Window.HiddenPainter;
        readonly IPainter? before = Cameras.Painter;
        readonly RenderTarget window, picture;

        public Page(int width, int height)
        {
            (window, picture) = (painter.Target, new(width, height, samples: 1));
            (Cameras.Painter, painter.Target) = (painter, picture);
        }

        public void Dispose()
        {
            (Cameras.Painter, painter.Target) = (before, window);
            picture.Dispose();
        }
    }
}
