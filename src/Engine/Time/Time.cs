namespace Engine;

/// <summary>The one clock of the game. In a window it follows the real one; in tests each frame adds a sixtieth of a second.</summary>
public static class Time
{
    /// <summary>The longest step the rules ever see: after a hitch the game slows down instead of jumping.</summary>
    public const float LongestStep = 0.1f;

    static float scale = 1;

    /// <summary>Seconds of game time since the last frame.</summary>
    public static float Step { get; private set; }

    /// <summary>Seconds that really went by; after an absence the first frame carries all of them.</summary>
    public static float RealStep { get; private set; }

    /// <summary>Game time since the start.</summary>
    public static double Now { get; private set; }

    public static double Real { get; private set; }
    public static int Frame { get; private set; }

    /// <summary>The date and hour, in universal time.</summary>
    public static DateTime Calendar { get; private set; }

    /// <summary>How far the player's own clocks are ahead of universal time.</summary>
    public static TimeSpan LocalOffset { get; private set; }

    /// <summary>How fast game time goes: 1 is as fast as real time, 0 stands still.</summary>
    public static float Scale { get => scale; set => scale = MathF.Max(0, value); }

    /// <summary>Frames a second that the window aims at.</summary>
    public static int TargetRate { get; set; } = 60;

    internal static void Advance(float seconds)
    {
        Frame++;
        RealStep = seconds;
        Step = MathF.Min(seconds, LongestStep) * scale;
        Real += seconds;
        Now += Step;
        // After an absence it has kept up already with the seconds that this frame carries.
        var due = shown.AddSeconds(seconds);
        Calendar = shown = Calendar > due ? Calendar : due;
    }

    /// <summary>
    /// While the computer sleeps no frame passes, and its stopwatch may stand still too: the calendar must not fall behind the
    /// real one. It may begin on any day. The player's own clocks may have been changed to summer time meanwhile.
    /// </summary>
    public static void KeepUp(DateTimeOffset now)
    {
        LocalOffset = now.Offset;
        ahead ??= Calendar - now.UtcDateTime;
        if (now.UtcDateTime + ahead.Value - Calendar > asleep) Calendar = now.UtcDateTime + ahead.Value;
    }

    static readonly TimeSpan asleep = TimeSpan.FromSeconds(5);
    static TimeSpan? ahead;

    /// <summary>What the calendar showed in the last frame.</summary>
    static DateTime shown;

    internal static void Reset(DateTime calendar, TimeSpan localOffset)
    {
        (Now, Real, Frame, Step, RealStep, ahead) = (0, 0, 0, 0, 0, null);
        (Scale, TargetRate, LocalOffset) = (1, 60, localOffset);
        Calendar = shown = calendar;
    }
}
