using System.Globalization;

namespace Trovano;

/// <summary>
/// Now and then a computer's clock is wrong for one start: with a flat battery it says 1970. If the game can see that, it goes on from the
/// last hour that it knows. Days, festivals and the publisher all follow this clock.
/// </summary>
static class ComputersClock
{
    const string Known = "ComputersClock_known";

    /// <summary>The game did not exist before the first date, and nobody will play it after the second.</summary>
    static readonly DateTime made = new(2026, 1, 1, 0, 0, 0, DateTimeKind.Utc), tooLate = new(2100, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>How far the game's clock is ahead of the computer's.</summary>
    static readonly PerGame<TimeSpan> ahead = new(static () => TimeSpan.Zero);

    /// <summary>What the computer's clock said at the end of the last game.</summary>
    static readonly PerGame<DateTime> before = new(static () => Read().Last);

    /// <summary>Starts the game's clock at this hour, unless it is clearly wrong.</summary>
    public static void Begin(DateTime says, TimeSpan localOffset)
    {
        Loop.Reset(says, localOffset);
        var (last, earlier) = Read();
        // Believed if it is not earlier than both of the last two games, because one of those may have had the wrong clock. So a clock
        // that says the same at the next start is believed then.
        if (IsPossible(says) && (says >= last || says >= earlier)) return;
        var right = last > made ? last : made;
        Loop.Reset(right, localOffset);
        ahead.Value = right - says;
        Log.Warning($"The computer's clock says {says:yyyy-MM-dd HH:mm}. The game goes on from {right:yyyy-MM-dd HH:mm}");
    }

    static bool IsPossible(DateTime hour) => hour >= made && hour < tooLate;

    /// <summary>Called whenever the player's progress is saved.</summary>
    public static void Note()
    {
        var says = Time.Calendar - ahead.Value;
        if (IsPossible(says)) Preferences.SetText(Known, string.Create(CultureInfo.InvariantCulture, $"{says.Ticks}|{before.Value.Ticks}"));
    }

    static (DateTime Last, DateTime Earlier) Read()
    {
        string[] known = Preferences.GetText(Known).Split('|');
        return (Hour(known[0]), Hour(known.ElementAtOrDefault(1)));
    }

    static DateTime Hour(string? ticks) =>
        long.TryParse(ticks, CultureInfo.InvariantCulture, out long read) && read > 0 && read < tooLate.Ticks ? new(read, DateTimeKind.Utc) : default;
}
