using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The window of the game. It runs one frame after another, and pauses while nobody looks.</summary>
public static class Window
{
    /// <summary>The height of the window as a part of the monitor's. The rest is for the window's frame and the system's bars.</summary>
    const float HeightOfMonitor = 0.86f;
    const float Portrait = 9 / 16f;
    const int Smallest = 240;
    const int MegabytesOfWindow = 30;

    static FramePainter? painter;
    static (int Width, int Height) size;

    /// <summary>Whether the game goes on while another window has the focus. For tests.</summary>
    public static bool RunsUnseen { get; set; }

    /// <summary>Whether the window reads mouse and keys. False while a bot plays.</summary>
    public static bool ReadsInput { get; set; } = true;

    /// <summary>
    /// On a high-resolution screen only a Mac has to be asked for all pixels. Elsewhere this flag makes the window library scale the mouse
    /// position, and after the window was first resized every click would land in the wrong place.
    /// </summary>
    static ConfigFlags AllPixels => OperatingSystem.IsMacOS() ? ConfigFlags.HighDpiWindow : default;

    /// <summary>Opens the window. If no size is given, it is upright and as high as the monitor allows.</summary>
    public static void Open(string title, (int Width, int Height)? wanted = null)
    {
        // AlwaysRunWindow is needed because the library would otherwise wait while the window is minimised, and the game would never notice
        // that it should pause.
        Start(wanted?.Width ?? Smallest, wanted?.Height ?? Smallest, title,
            ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow | AllPixels);
        Raylib.SetExitKey(KeyboardKey.Null); // The Escape key goes back and must not close the window.
        Raylib.SetWindowMinSize(Smallest, Smallest);
        if (wanted is null) FitMonitor();
        ShowIcon(title + ".ico");
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);

        painter = new();
        Cameras.Painter = painter;
        Application.Computer = new Computer();
        TakeSize();
    }

    /// <summary>Draws pictures without a visible window. The graphics driver works only for a program that has a window, so a hidden one is opened.</summary>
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

    /// <summary>Gives the window a picture from the content, in the sizes of its frame and of the system's bar. On a Mac only programs have one.</summary>
    static unsafe void ShowIcon(string name)
    {
        const int smallest = 16, sizes = 3;
        if (OperatingSystem.IsMacOS() || Content.File(name) is not { } path) return;
        byte[] file = File.ReadAllBytes(path);
        // The largest picture of the file is a PNG, and begins a byte before that word.
        int place = file.AsSpan().IndexOf("PNG"u8) - 1;
        if (place < 0) return;
        var whole = Raylib.LoadImageFromMemory(".png", file[place..]);
        var icons = stackalloc Raylib_cs.Image[sizes];
        for (int i = 0; i < sizes; i++)
        {
            icons[i] = Raylib.ImageCopy(whole);
            Raylib.ImageResize(&icons[i], smallest << i, smallest << i);
        }
        Raylib.SetWindowIcons(icons, sizes);
        for (int i = 0; i < sizes; i++) Raylib.UnloadImage(icons[i]);
        Raylib.UnloadImage(whole);
    }

    static void FitMonitor()
    {
        int monitor = Raylib.GetCurrentMonitor();
        int wide = Raylib.GetMonitorWidth(monitor), high = Raylib.GetMonitorHeight(monitor);
        int height = Math.Max(Smallest, (int)(high * HeightOfMonitor)), width = (int)(height * Portrait);
        Raylib.SetWindowSize(width, height);
        var corner = Raylib.GetMonitorPosition(monitor);
        Raylib.SetWindowPosition((int)corner.X + (wide - width) / 2, (int)corner.Y + (high - height) / 2);
        // Some drivers only learn of a new size when pictures are exchanged. Without this only a corner of the first picture would be seen.
        Raylib.SwapScreenBuffer();
    }

    /// <summary>Runs one frame after another until the player closes the window or the game quits.</summary>
    public static void Run(Action<float> frame)
    {
        using var end = new EndRequest();
        var pace = new Pace();
        var rehearsal = new Rehearsal(painter!);
        painter!.MeetsNewLight += rehearsal.TryNewLight;
        bool isMeasured = Quality.Recall(QualityTest.Best);
        while (!Loop.HasQuit)
        {
            // Waits first and reads the input afterwards, so that the frame reacts to the newest touch.
            pace.Wait();
            WindowInput.Poll();
            if (Raylib.WindowShouldClose() || end.IsMade)
            {
                Loop.Quit();
                break;
            }
            TakeSize();
            // This comes before Resume, because the game asks for the time as soon as it goes on.
            // Whoever wakes his computer comes back to the window, even if it has never lost the focus.
            if (Time.KeepUp(DateTimeOffset.Now)) Loop.Pause();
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
            // The quality is measured after the first picture, so that nobody has to wait for that.
            Quality.Keep(QualityTest.Choose(painter!));
            isMeasured = true;
        }
        Close();
    }

    static bool IsLookedAt => (RunsUnseen || Raylib.IsWindowFocused()) && !Raylib.IsWindowMinimized();

    static void TakeSize()
    {
        var now = (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        // Some systems report a size of 0 for a minimised window.
        if (now == size || now is (0, _) or (_, 0)) return;
        size = now;
        Screen.Resize(size.Width, size.Height);
        painter!.Target = RenderTarget.Window(size.Width, size.Height);
        // While the game is paused nothing else would draw the window in its new size.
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
