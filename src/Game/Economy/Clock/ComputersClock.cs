using System.Globalization;

namespace Trovano;

/// <summary>
/// The computer's clock is wrong now and then for one start: a flat battery says 1970. Where the game can see that, it goes on from the hour that
/// it has known last, and all of it with it: days, festivals, the publisher.
/// </summary>
static class ComputersClock
{
    const string Known = "ComputersClock_known";

    /// <summary>There was no game before the first, and no computer will play it after the second.</summary>
    static readonly DateTime made = new(2026, 1, 1, 0, 0, 0, DateTimeKind.Utc), tooLate = new(2100, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>How far the game is ahead of the computer.</summary>
    static readonly PerGame<TimeSpan> ahead = new(static () => TimeSpan.Zero);

    /// <summary>What the computer said at the end of the game before this one.</summary>
    static readonly PerGame<DateTime> before = new(static () => Read().Last);

    /// <summary>The game begins at this hour, unless the clock is clearly wrong.</summary>
    public static void Begin(DateTime says, TimeSpan localOffset)
    {
        Loop.Reset(says, localOffset);
        var (last, earlier) = Read();
        // One of two games may have had a wrong clock. If both lie ahead, it is this one; whoever says so again is believed.
        if (IsPossible(says) && (says >= last || says >= earlier)) return;
        var right = last > made ? last : made;
        Loop.Reset(right, localOffset);
        ahead.Value = right - says;
        Log.Warning($"The computer's clock says {says:yyyy-MM-dd HH:mm}. The game goes on from {right:yyyy-MM-dd HH:mm}");
    }

    static bool IsPossible(DateTime hour) => hour >= made && hour < tooLate;

    /// <summary>Written down with the player's progress.</summary>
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
