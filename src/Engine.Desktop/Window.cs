using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The window of the game.</summary>
public static class Window
{
    /// <summary>For pictures without a window: the graphics driver only works for a program that has one.</summary>
    public static void OpenHidden()
    {
        if (Raylib.IsWindowReady()) return;
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.HiddenWindow);
        Raylib.InitWindow(64, 64, "");
        if (!Raylib.IsWindowReady()) throw new InvalidOperationException("No window could be opened: is there a screen?");
    }
}
