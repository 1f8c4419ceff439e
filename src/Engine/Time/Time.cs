namespace Engine;

/// <summary>The clock of the game. With a window it follows the real clock, and in tests each frame adds a sixtieth of a second.</summary>
public static class Time
{
    /// <summary>The longest step of game time in one frame, in seconds. When a frame takes longer, the game slows down instead of jumping.</summary>
    public const float LongestStep = 0.1f;

    static float scale = 1;

    /// <summary>Seconds of game time since the last frame.</summary>
    public static float Step { get; private set; }

    /// <summary>Seconds of real time since the last frame. After a pause the first frame has all of them.</summary>
    public static float RealStep { get; private set; }

    /// <summary>Seconds of game time since the start.</summary>
    public static double Now { get; private set; }

    public static double Real { get; private set; }
    public static int Frame { get; private set; }

    /// <summary>The date and time, in universal time.</summary>
    public static DateTime Calendar { get; private set; }

    /// <summary>How far the player's clock is ahead of universal time.</summary>
    public static TimeSpan LocalOffset { get; private set; }

    /// <summary>How fast game time goes: 1 is as fast as real time, 0 stands still.</summary>
    public static float Scale { get => scale; set => scale = MathF.Max(0, value); }

    /// <summary>How many frames a second the window tries to draw.</summary>
    public static int TargetRate { get; set; } = 60;

    internal static void Advance(float seconds)
    {
        Frame++;
        RealStep = seconds;
        Step = MathF.Min(seconds, LongestStep) * scale;
        Real += seconds;
        Now += Step;
        // After a long pause KeepUp may already have moved the calendar on, so these seconds must not be added twice.
        var due = shown.AddSeconds(seconds);
        Calendar = shown = Calendar > due ? Calendar : due;
    }

    /// <summary>
    /// Keeps the calendar from falling behind while the computer sleeps, because then there are no frames, and the stopwatch may stand still
    /// too. The calendar may have begun on any day, so only the difference counts. The player's clock may also have changed to summer time.
    /// Returns whether the computer has slept.
    /// </summary>
    public static bool KeepUp(DateTimeOffset now)
    {
        LocalOffset = now.Offset;
        ahead ??= Calendar - now.UtcDateTime;
        if (now.UtcDateTime + ahead.Value - Calendar <= asleep) return false;
        Calendar = now.UtcDateTime + ahead.Value;
        return true;
    }

    static readonly TimeSpan asleep = TimeSpan.FromSeconds(5);
    static TimeSpan? ahead;

    /// <summary>The date and time of the last frame.</summary>
    static DateTime shown;

    internal static void Reset(DateTime calendar, TimeSpan localOffset)
    {
        (Now, Real, Frame, Step, RealStep, ahead) = (0, 0, 0, 0, 0, null);
        (Scale, TargetRate, LocalOffset) = (1, 60, localOffset);
        Calendar = shown = calendar;
    }
}
