namespace Engine.Desktop;

/// <summary>Pictures without a window on the screen.</summary>
public static class Offscreen
{
    /// <summary>Linux has no window, and no driver either, without a screen.</summary>
    public static bool IsPossible => !OperatingSystem.IsLinux() || Array.Exists(["DISPLAY", "WAYLAND_DISPLAY"], static name => System.Environment.GetEnvironmentVariable(name) is { Length: > 0 });

    /// <summary>From now on the game's own photos show the world too, although no window draws it.</summary>
    public static void ServePhotos() => Cameras.Photographer = static () => Window.HiddenPainter;

    /// <summary>What one camera sees, with the canvases that belong to it.</summary>
    public static Picture Render(Camera camera, int width, int height) => Window.HiddenPainter.Photograph(camera, width, height);

    /// <summary>A whole frame as a window of that size would show it.</summary>
    public static Picture Frame(int width, int height)
    {
        using var frame = new Page(width, height);
        // What a canvas shows for the first time may ask for portraits.
        do Cameras.Draw(portraits: int.MaxValue);
        while (Portraits.AreWaiting);
        return Window.HiddenPainter.ReadFrame();
    }

    /// <summary>Until the answer is disposed, frames are drawn as if there were a window.</summary>
    public static IDisposable DrawEveryFrame() => new Page(Screen.Width, Screen.Height);

    /// <summary>Takes the window's place for a while.</summary>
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
