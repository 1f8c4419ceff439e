using System.Globalization;
using static Trovano.SecondsIn;

namespace Trovano;

/// <summary>
/// The game clock: whole seconds since 1970, corrected by the difference to the server's clock once that is known.
/// Whatever is timed in days, cool-downs or dates reads it here.
/// </summary>
public sealed partial class EventTimer : Singleton<EventTimer>
{
    /// <summary>So far back goes a traveller's own time at most. He gets no day twice by it.</summary>
    const int LongestWayWest = 26 * Hour;

    internal const string FirstDay = "app_start_date";

    readonly Dictionary<string, CloudInt> timers = new(StringComparer.Ordinal);
    CloudInt? firstDay, startsOnFirstDay;

    /// <summary>The day on which the game was started for the first time.</summary>
    public int cloudAppStartDate => firstDay?.Value ?? 0;

    /// <summary>How often it was started on that day.</summary>
    public int cloudAppDayStartCount => startsOnFirstDay?.Value ?? 0;

    public int GetCurrTime() => Now;
    public int GetCurrTimeLocal() => NowLocal;
    public int GetCurrentDays() => Now / Day;
    public int GetCurrentLocalDays() => LocalDay;
    public int GetCurrentMonth() => DateTime.UnixEpoch.AddSeconds(Now).Month;

    /// <summary>Never below 0: the clock may have been ahead at the first start.</summary>
    public int GetDaysSinceFirstAppStart()
    {
        if (cloudAppStartDate > GetCurrentDays()) firstDay!.Value = GetCurrentDays();
        return GetCurrentDays() - cloudAppStartDate;
    }

    public override void OnCreate()
    {
        firstDay = new(FirstDay, PersistenceType.HighestAndLatest);
        startsOnFirstDay = new("app_day_start_count", PersistenceType.HighestAndLatest);
        if (firstDay.Value < 1) firstDay.Value = GetCurrentDays();
        if (firstDay.Value == GetCurrentDays()) startsOnFirstDay.Value++;
        SyncNetworkTime();
    }

    /// <summary>The clock may have been turned while the game was away, so the server is asked again.</summary>
    public override void OnPause(bool paused)
    {
        if (!paused)
        {
            SyncNetworkTime();
        }
        else if (PaymentManager.InstanceExists() && PaymentManager.Instance.InPlayingPurchase)
        {
            // The store covers the game only for a moment, and what it sells must still reach the cloud with a known time.
            Cloud.Provider.Storage.SaveToDisk();
        }
        else
        {
            Cloud.Provider.Storage.Save();
            SyncTimeStatus = 0;
        }
    }

    /// <summary>Begins a timer, as if that had been some seconds ago.</summary>
    public void StartEventTimer(string eventID, int startTimerXSecondsAgo = 0, bool save = true)
    {
        Timer(eventID).Value = Now - startTimerXSecondsAgo;
        if (save) Cloud.Provider.Storage.Save();
    }

    /// <summary>A timer that was never started began in 1970.</summary>
    public int TimeSinceEvent(string eventID)
    {
        var timer = Timer(eventID);
        if (Now < timer.Value)
        {
            // The clock was turned back: the cool-down begins again rather than lasting for the difference.
            timer.Value = Now;
            Cloud.Provider.Storage.Save();
        }
        return Now - timer.Value;
    }

    /// <summary>True once a day, which begins at that hour of the player's own time.</summary>
    public bool DailyCheck(string eventID, int offsetHours = 0)
    {
        var timer = Timer(eventID);
        int shift = offsetHours * Hour;
        bool isNewDay = (NowLocal - shift) / Day > (timer.Value - shift) / Day;
        // The clock was turned back: today has had its turn, but nobody waits until the calendar has caught up.
        if (!isNewDay && timer.Value - NowLocal <= LongestWayWest) return false;
        timer.Value = NowLocal;
        Cloud.Provider.Storage.Save();
        return isNewDay;
    }

    /// <summary>From now to the midnight after the last daily check, and some hours more.</summary>
    public int GetSecondsTillNextDay(string eventID, int offsetHours = 0)
    {
        int last = timers.TryGetValue(eventID, out var timer) ? Math.Max(NowLocal, timer.Value) : NowLocal;
        return offsetHours * Hour + (last + Day) / Day * Day - NowLocal;
    }

    CloudInt Timer(string id)
    {
        if (!timers.TryGetValue(id, out var timer)) timers[id] = timer = new(id, PersistenceType.Latest);
        return timer;
    }

    /// <summary>The moment that a text names, such as "20261224" in "yyyyMMdd", by the player's own time. 0 if it names none.</summary>
    public int GetSeconds(string time, string timeFormat)
    {
        if (!DateTime.TryParseExact(time, timeFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)) return 0;
        // Only a text that names its zone is turned into a time of this computer.
        var universal = date.Kind == DateTimeKind.Unspecified ? date - Time.LocalOffset : date.ToUniversalTime();
        return (int)(universal - DateTime.UnixEpoch).TotalSeconds;
    }

    /// <summary>The same on the clock that counts the player's own hours.</summary>
    public int GetSecondsLocal(string time, string timeFormat) => GetSeconds(time, timeFormat) + TimeZoneOffset;
}
