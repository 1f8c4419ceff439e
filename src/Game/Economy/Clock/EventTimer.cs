using System.Globalization;
using static Trovano.SecondsIn;

namespace Trovano;

/// <summary>
/// The game's clock: whole seconds since 1970, corrected by the server's clock once that is known. Everything that depends on
/// days, waiting times or dates uses it.
/// </summary>
public sealed partial class EventTimer : Singleton<EventTimer>
{
    /// <summary>The most that a traveller's local time can go back. He gets no day twice by it.</summary>
    const int LongestWayWest = 26 * Hour;

    internal const string FirstDay = "app_start_date";

    readonly Dictionary<string, Beginning> timers = new(StringComparer.Ordinal);
    CloudInt? firstDay, startsOnFirstDay;

    /// <summary>The day on which the game was started for the first time.</summary>
    public int cloudAppStartDate => firstDay?.Value ?? 0;

    /// <summary>How often it was started on that day.</summary>
    public int cloudAppDayStartCount => startsOnFirstDay?.Value ?? 0;

    public long GetCurrTime() => Now;
    public long GetCurrTimeLocal() => NowLocal;
    public int GetCurrentDays() => (int)(Now / Day);
    public int GetCurrentLocalDays() => LocalDay;
    public int GetCurrentMonth() => DateTime.UnixEpoch.AddSeconds(Now).Month;

    /// <summary>Never below 0, because the clock may have been ahead at the first start.</summary>
    public int GetDaysSinceFirstAppStart()
    {
        if (cloudAppStartDate > GetCurrentDays()) firstDay!.Value = GetCurrentDays();
        return GetCurrentDays() - cloudAppStartDate;
    }

    public override void OnCreate()
    {
        Cloud.Provider.Storage.Saving += ComputersClock.Note;
        firstDay = new(FirstDay, GetCurrentDays(), 0, PersistenceType.Lowest);
        startsOnFirstDay = new("app_day_start_count", PersistenceType.HighestAndLatest);
        if (firstDay.Value == GetCurrentDays()) startsOnFirstDay.Value++;
        SyncNetworkTime();
    }

    public override void OnDestroy()
    {
        Cloud.Provider.Storage.Saving -= ComputersClock.Note;
        base.OnDestroy();
    }

    /// <summary>The clock may have been changed while the game was in the background, so the server is asked again.</summary>
    public override void OnPause(bool paused)
    {
        if (!paused)
        {
            SyncNetworkTime();
        }
        else if (PaymentManager.InstanceExists() && PaymentManager.Instance.InPlayingPurchase)
        {
            // The store covers the game only for a moment. The server's time stays known, so that the purchase can be saved to the cloud.
            Cloud.Provider.Storage.SaveToDisk();
        }
        else
        {
            Cloud.Provider.Storage.Save();
            SyncTimeStatus = 0;
        }
    }

    /// <summary>Starts a timer as if that had been this many seconds ago.</summary>
    public void StartEventTimer(string eventID, int startTimerXSecondsAgo = 0, bool save = true)
    {
        Timer(eventID).Set(Now - startTimerXSecondsAgo);
        if (save) Cloud.Provider.Storage.Save();
    }

    /// <summary>Seconds since the timer was started. One that was never started counts from 1970.</summary>
    public int TimeSinceEvent(string eventID) => Whole(Timer(eventID).Since(Now));

    /// <summary>True once a day. The day begins at this hour of the player's local time.</summary>
    public bool DailyCheck(string eventID, int offsetHours = 0)
    {
        var timer = Timer(eventID);
        int shift = offsetHours * Hour;
        long last = timer.Moment;
        bool isNewDay = (NowLocal - shift) / Day > (last - shift) / Day;
        if (!isNewDay && last - NowLocal <= LongestWayWest) return false;
        // The clock was far ahead for a while. The day that it brought counts as the next one, so that nobody has to
        // wait until the calendar has caught up.
        timer.Set(isNewDay ? NowLocal : Math.Max(NowLocal, DayBefore(eventID).Value + Day));
        if (isNewDay && last > 0 && NowLocal - last > LongestWayWest) DayBefore(eventID).Value = last;
        Cloud.Provider.Storage.Save();
        return isNewDay;
    }

    /// <summary>When the daily check before the last one was, if some days lay between them.</summary>
    static CloudLong DayBefore(string eventID) => new(eventID + "_before", PersistenceType.Latest);

    /// <summary>
    /// Whether something that was saved on one day still counts on another. A saved day that lies a little ahead comes from a journey west,
    /// or from one start with a wrong clock, and must not bring anything twice.
    /// </summary>
    internal static bool IsStill(int noted, int today) => noted >= today && noted <= today + 2;

    /// <summary>Seconds until the midnight after the last daily check, plus the offset.</summary>
    public int GetSecondsTillNextDay(string eventID, int offsetHours = 0)
    {
        long last = timers.TryGetValue(eventID, out var timer) ? Math.Max(NowLocal, timer.Moment) : NowLocal;
        return Whole(offsetHours * Hour + (last + Day) / Day * Day - NowLocal);
    }

    Beginning Timer(string id)
    {
        if (!timers.TryGetValue(id, out var timer)) timers[id] = timer = new(id, MergePolicy.Of(id, PersistenceType.Latest));
        return timer;
    }

    /// <summary>The moment that a text like "20261224" stands for, with "yyyyMMdd" as its format, in the player's local time. 0 if it is no date.</summary>
    public long GetSeconds(string time, string timeFormat)
    {
        if (!DateTime.TryParseExact(time, timeFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)) return 0;
        // Most texts have no time zone, and then mean the player's local time.
        var universal = date.Kind == DateTimeKind.Unspecified ? date - Time.LocalOffset : date.ToUniversalTime();
        return (long)(universal - DateTime.UnixEpoch).TotalSeconds;
    }

    /// <summary>The same moment on the clock that counts the player's local time.</summary>
    public long GetSecondsLocal(string time, string timeFormat) => GetSeconds(time, timeFormat) + TimeZoneOffset;
}
