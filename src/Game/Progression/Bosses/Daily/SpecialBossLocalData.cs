namespace Trovano;

/// <summary>What is saved of the daily boss: the tries of the day, and the trophies.</summary>
public sealed class SpecialBossLocalData
{
    const int Played = 0, Videos = 1, Badges = 2, NextAt = 3;

    readonly CloudDailyRecord today = new("SpecialBossLocalData_daily", new int[4]);
    readonly CloudCurrencyInt present = new("SpecialBossLocalData_present");

    public int curentPlayTimes { get => today[Played]; set => today[Played] = value; }
    public int videoExchangeTimes { get => today[Videos]; set => today[Videos] = value; }
    public int badgeExchangeTimes { get => today[Badges]; set => today[Badges] = value; }

    /// <summary>The last 32 bits of the second from which on another try can be had: enough to tell how long that is.</summary>
    public int nextExchangeTime { get => today[NextAt]; set => today[NextAt] = value; }

    public int presents { get => present.Value; set => present.Value = value; }

    public void ResetAllCurentPlayTimes()
    {
        curentPlayTimes = videoExchangeTimes = badgeExchangeTimes = nextExchangeTime = 0;
        Cloud.Provider.Storage.Save();
    }
}
