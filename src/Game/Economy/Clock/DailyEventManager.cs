namespace Trovano;

/// <summary>Brings a new animal of the day and new offers of the trader. One day follows the other without a gap.</summary>
public sealed class DailyEventManager : Singleton<DailyEventManager>
{
    const string Timer = "dailyEventTimer";
    const int UTC_DAY = SecondsIn.Day;

    static int SinceStart => EventTimer.Instance.TimeSinceEvent(Timer);

    public bool HasDayElapsed() => SinceStart > UTC_DAY;

    public void OnZooTransition()
    {
        if (!HasDayElapsed()) return;
        OnTimeElapsed();
        int since = SinceStart;
        // After a long absence, the days begin at the player's midnight again.
        since = since > 2 * UTC_DAY ? (int)(Time.Calendar + Time.LocalOffset).TimeOfDay.TotalSeconds : since % UTC_DAY;
        EventTimer.Instance.StartEventTimer(Timer, since);
    }

    public void OnTimeElapsed()
    {
        AOTDManager.Instance.OnTimeElapsed();
        TraderManager.Instance.OnTimeElapsed();
    }

    public int GetTimeRemaining() => Math.Max(UTC_DAY - SinceStart, 0);
    public string GetTimeRemainingAsString() => GetTimeRemaining() < 1 ? Texts.Get("traderLastChance") : OstrixGameUtils.GetDHM(GetTimeRemaining(), 2);
}
