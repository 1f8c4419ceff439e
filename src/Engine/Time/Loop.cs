using System.Diagnostics;

namespace Engine;

/// <summary>The order of a frame. A window calls it sixty times a second, a test as fast as it returns.</summary>
public static class Loop
{
    const double MostMillisecondsOfWork = 12;

    static long began;

    /// <summary>Window events, touches and finished background work arrive here.</summary>
    public static event Action? Arriving;

    public static event Action? PhysicsStepping;

    /// <summary>Screens are laid out, then told that they are about to be drawn.</summary>
    public static event Action? LayingOut;

    /// <summary>Cameras draw, each followed by what lies in front of it.</summary>
    public static event Action? Drawing = Cameras.Draw;

    /// <summary>What was drawn can be read, and what was marked for saving is gathered.</summary>
    public static event Action? FrameEnded;

    /// <summary>What was gathered goes to the files. After it the game may stand still for long, or be over.</summary>
    public static event Action? Saving;

    /// <summary>The last chance to keep something.</summary>
    public static event Action? Quitting;

    /// <summary>
    /// This frame has worked so long that its picture is due. Whoever builds much behind a curtain asks after each thing, and goes
    /// on with the next frame. Without a picture nobody waits for one.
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

    // One by one: a listener that fails must not keep the others from drawing, or from saving the game.
    static void Tell(Action? stage)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(stage))
        {
            try { listener(); }
            catch (Exception error) { Log.Error("the frame", error); }
        }
    }

    /// <summary>The window lost the focus or was made small.</summary>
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

    /// <summary>Closing the window does the same as quitting by code: everything is told to pause, so it saves, then to quit.</summary>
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
    /// Forgets one game so that another can begin in the same process. The calendar is in universal time; the offset
    /// says how far the player's own clocks are ahead of it.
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
