using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The window of the game: it lets frame follow frame, and stands still while nobody looks.</summary>
public static class Window
{
    /// <summary>The window's share of the monitor's height, which leaves room for its frame and the system's bars.</summary>
    const float HeightOfMonitor = 0.86f;
    const float Portrait = 9 / 16f;
    const int Smallest = 240;
    const int MegabytesOfWindow = 30;

    static FramePainter? painter;
    static (int Width, int Height) size;

    /// <summary>Goes on while another window has the focus, for tests.</summary>
    public static bool RunsUnseen { get; set; }

    /// <summary>Off while a bot has the mouse and the keys.</summary>
    public static bool ReadsInput { get; set; } = true;

    /// <summary>
    /// Only a Mac has to be asked for all the pixels of a fine screen. Elsewhere the window library would begin to scale the
    /// mouse, and go on with it when it no longer scales the window: after the first resizing every click lands beside its mark.
    /// </summary>
    static ConfigFlags AllPixels => OperatingSystem.IsMacOS() ? ConfigFlags.HighDpiWindow : default;

    /// <summary>Opens it, upright and as large as the monitor allows unless a size is given.</summary>
    public static void Open(string title, (int Width, int Height)? wanted = null)
    {
        // It has to run always: else the window library itself waits while it is minimised, and the game never hears that nobody looks.
        Start(wanted?.Width ?? Smallest, wanted?.Height ?? Smallest, title, ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow | AllPixels);
        Raylib.SetExitKey(KeyboardKey.Null); // Escape means back.
        Raylib.SetWindowMinSize(Smallest, Smallest);
        if (wanted is null) FitMonitor();
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);

        painter = new();
        Cameras.Painter = painter;
        Application.Computer = new Computer();
        TakeSize();
    }

    /// <summary>For pictures without a window. The graphics driver only works for a program that has one, so it gets one that nobody sees.</summary>
    internal static FramePainter HiddenPainter
    {
        get
        {
            if (painter is not null) return painter;
            Start(Smallest, Smallest, title: "", flags: default);
            return painter = new();
        }
    }

    static void Start(int width, int height, string title, ConfigFlags flags)
    {
        DriverSettings.Choose();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(flags | ConfigFlags.HiddenWindow);
        DriverMemory.TakeMuch(MegabytesOfWindow << 20, () => NoWindow.Guard(title, () => Raylib.InitWindow(width, height, title)));
        Resources.CleaningUp += DriverMemory.ReturnUnused;
        Resources.CleaningUp += CodePages.Dismiss;
    }

    static void FitMonitor()
    {
        int monitor = Raylib.GetCurrentMonitor();
        int wide = Raylib.GetMonitorWidth(monitor), high = Raylib.GetMonitorHeight(monitor);
        int height = Math.Max(Smallest, (int)(high * HeightOfMonitor)), width = (int)(height * Portrait);
        Raylib.SetWindowSize(width, height);
        var corner = Raylib.GetMonitorPosition(monitor);
        Raylib.SetWindowPosition((int)corner.X + (wide - width) / 2, (int)corner.Y + (high - height) / 2);
    }

    /// <summary>Frame after frame, until the player closes the window or the game quits.</summary>
    public static void Run(Action<float> frame)
    {
        var pace = new Pace();
        var rehearsal = new Rehearsal(painter!);
        painter!.MeetsNewLight += rehearsal.TryNewLight;
        bool isMeasured = Quality.Recall(QualityTest.Best);
        while (!Loop.HasQuit)
        {
            // Waiting comes first, so that the frame answers the newest touch.
            pace.Wait();
            WindowInput.Poll();
            if (Raylib.WindowShouldClose())
            {
                Loop.Quit();
                break;
            }
            TakeSize();
            // Before the game hears that somebody looks again: it asks at once how late it is.
            Time.KeepUp(DateTimeOffset.Now);
            if (IsLookedAt) Loop.Resume();
            else Loop.Pause();
            if (Loop.Paused)
            {
                Reminders.ShowDue(Time.Calendar);
                pace.Rest();
                continue;
            }
            float passed = pace.Next();
            if (ReadsInput) WindowInput.Read();
            frame(passed);
            Raylib.SwapScreenBuffer();
            if (rehearsal.IsOver) Housekeeping.Continue();
            else rehearsal.Continue();
            if (isMeasured) continue;
            // Behind the first picture, which nobody should have to wait for.
            Quality.Keep(QualityTest.Choose(painter!));
            isMeasured = true;
        }
        Close();
    }

    static bool IsLookedAt => (RunsUnseen || Raylib.IsWindowFocused()) && !Raylib.IsWindowMinimized();

    static void TakeSize()
    {
        var now = (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        // Some systems give a window that was made small no size at all.
        if (now == size || now is (0, _) or (_, 0)) return;
        size = now;
        Screen.Resize(size.Width, size.Height);
        painter!.Target = RenderTarget.Window(size.Width, size.Height);
        // Nothing else draws while the game stands still.
        if (!Loop.Paused) return;
        Cameras.Draw();
        Raylib.SwapScreenBuffer();
    }

    static void Close()
    {
        Application.Computer = null;
        Cameras.Painter = painter = null;
        Raylib.CloseWindow();
    }
}
