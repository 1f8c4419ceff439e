using System.Diagnostics;

namespace Engine;

/// <summary>Runs a frame, always in the same order. The window calls it sixty times a second, and tests as fast as it returns.</summary>
public static class Loop
{
    const double MostMillisecondsOfWork = 12;

    static long began;

    /// <summary>First in each frame: window events, touches and finished background work arrive.</summary>
    public static event Action? Arriving;

    public static event Action? PhysicsStepping;

    /// <summary>Screens are laid out just before they are drawn.</summary>
    public static event Action? LayingOut;

    /// <summary>All cameras draw.</summary>
    public static event Action? Drawing = Cameras.Draw;

    /// <summary>The frame is drawn and can be read. What has to be saved is collected now.</summary>
    public static event Action? FrameEnded;

    /// <summary>What was collected is written to files. Afterwards the game may stand still for long, or end.</summary>
    public static event Action? Saving;

    /// <summary>The game ends. This is the last chance to save something.</summary>
    public static event Action? Quitting;

    /// <summary>
    /// Whether this frame has worked so long that its picture is due. Code that builds much behind a loading screen asks after each thing, and
    /// goes on in the next frame. Always false without a window, because nobody waits for the picture then.
    /// </summary>
    public static bool IsLate => Screen.IsSeen && Stopwatch.GetElapsedTime(began).TotalMilliseconds > MostMillisecondsOfWork;

    public static bool Paused { get; private set; }
    public static bool HasQuit { get; private set; }

    public static void Frame(float seconds = 1 / 60f)
    {
        began = Stopwatch.GetTimestamp();
        Time.Advance(seconds);
        Tell(UIEvents.Decide);
        Tell(Arriving);
        Scene.SwitchIfReady();
        Kind.StartNew();
        if (Time.Step > 0)
        {
            Kind.PhysicsStep();
            Tell(PhysicsStepping);
        }
        Tell(UIEvents.Advance);
        Kind.Update();
        RoutineList.Advance(Moment.Frame);
        Repeating.Advance();
        Kind.Animate();
        Kind.StartNew();
        Kind.AfterUpdate();
        Kind.StartNew();
        Tell(CanvasLayout.Run);
        Tell(LayingOut);
        Tell(Drawing);
        RoutineList.Advance(Moment.FrameEnd);
        Tell(FrameEnded);
        Tell(Saving);
        Graveyard.Clear();
        Kind.CloseHoles();
    }

    // Calls the listeners one by one. If one fails, the others must still draw or save the game.
    static void Tell(Action? stage)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(stage))
        {
            try { listener(); }
            catch (Exception error) { Log.Error("the frame", error); }
        }
    }

    /// <summary>Called when the window loses the focus or is minimised.</summary>
    public static void Pause()
    {
        if (Paused) return;
        Paused = true;
        Input.Cancel();
        Kind.Tell(static c => c.OnFocus(false));
        Kind.Tell(static c => c.OnPause(true));
        Tell(FrameEnded);
        Tell(Saving);
    }

    public static void Resume()
    {
        if (!Paused) return;
        Paused = false;
        Kind.Tell(static c => c.OnFocus(true));
        Kind.Tell(static c => c.OnPause(false));
    }

    /// <summary>Ends the game. Closing the window does the same. All components are told to pause, so that they save, and then to quit.</summary>
    public static void Quit()
    {
        if (HasQuit) return;
        HasQuit = true;
        Kind.Tell(static c => c.OnPause(true));
        Kind.Tell(static c => c.OnQuit());
        Tell(FrameEnded);
        Tell(Saving);
        Tell(Quitting);
    }

    /// <summary>
    /// Forgets the current game, so that another can begin in the same process. "calendar" is its date in universal time, and "localOffset" is
    /// how far the player's clock is ahead of that.
    /// </summary>
    public static void Reset(DateTime calendar, TimeSpan localOffset = default)
    {
        Scene.Clear();
        Graveyard.Clear();
        Kind.CloseHoles();
        RoutineList.Clear();
        Repeating.Clear();
        (Paused, HasQuit) = (false, false);
        Time.Reset(calendar, localOffset);
        Log.Reset();
        GameCount.Next();
    }
}
