namespace Trovano;

/// <summary>What is saved about the boss of the day: the player's tries of today, and his trophies.</summary>
public sealed class SpecialBossLocalData
{
    const int Played = 0, Videos = 1, Badges = 2, NextAt = 3;

    readonly CloudDailyRecord today = new("SpecialBossLocalData_daily", new int[4]);
    readonly CloudCurrencyInt present = new("SpecialBossLocalData_present");

    public int curentPlayTimes { get => today[Played]; set => today[Played] = value; }
    public int videoExchangeTimes { get => today[Videos]; set => today[Videos] = value; }
    public int badgeExchangeTimes { get => today[Badges]; set => today[Badges] = value; }

    /// <summary>
    /// When the player can get the next extra try, as the lower 32 bits of the time in seconds. That is enough to calculate how long he has to wait.
    /// </summary>
    public int nextExchangeTime { get => today[NextAt]; set => today[NextAt] = value; }

    public int presents { get => present.Value; set => present.Value = value; }

    public void ResetAllCurentPlayTimes()
    {
        curentPlayTimes = videoExchangeTimes = badgeExchangeTimes = nextExchangeTime = 0;
        Cloud.Provider.Storage.Save();
    }
}
