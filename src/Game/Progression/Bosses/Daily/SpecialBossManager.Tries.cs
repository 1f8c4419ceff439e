namespace Trovano;

// How many times the player can hunt the boss for trophies in a day.
public sealed partial class SpecialBossManager
{
    /// <summary>True if the next run uses up a try. A run without a try is only practice and brings no trophies.</summary>
    bool nextIsPaid;

    public int TriesLeft =>
        Math.Max(0, onlineData.Times + GetCurVipTimesConfig().Tries + localData.videoExchangeTimes + localData.badgeExchangeTimes - localData.curentPlayTimes);
    public bool HasEnoughChallengeCount() => TriesLeft > 0;

    public (int Level, int Tries) GetCurVipTimesConfig() => Array.FindLast(onlineData.VipTries, static row => row.Level <= VipLevel);

    /// <summary>How many more tries a day a player with this VIP level has.</summary>
    public int TriesAtVip(int level) => Array.FindLast(onlineData.VipTries, row => row.Level <= level).Tries;

    /// <summary>The next VIP level that brings more tries. Null if there is none, or if there are no VIP levels.</summary>
    public (int Level, int Tries)? GetNextVipTimesConfig() => !VipManager.Instance.IsVipEnable()
        ? null
        : onlineData.VipTries.Where(static row => row.Level > VipLevel).Cast<(int, int)?>().FirstOrDefault();

    static int VipLevel => VipManager.Instance.vipUserData.GetCurrentVipLevel();

    public void UsePlayTimes()
    {
        localData.curentPlayTimes++;
        nextIsPaid = true;
        Cloud.Provider.Storage.Save();
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_SPECIAL_BOSS_PLAY_TIMES);
    }

    public int SecondsToNextTry => localData.nextExchangeTime == 0 ? 0 : Math.Max(0, localData.nextExchangeTime - (int)EventTimer.Instance.GetCurrTime());
    public bool CanWatchForATry => localData.videoExchangeTimes < onlineData.Videos && SecondsToNextTry == 0;
    public bool CanPayForATry => BadgeManager.Instance.IsEnable() && localData.badgeExchangeTimes < onlineData.BadgeTries && SecondsToNextTry == 0;

    public void WatchForATry(string placement, Action then)
    {
        if (CanWatchForATry) AdManager.Instance.GiveForVideo(placement, () =>
        {
            localData.videoExchangeTimes++;
            WaitForTheNext(then);
        });
    }

    /// <summary>Buys a try. Returns false if the player has too few badges.</summary>
    public bool PayForATry(Action then)
    {
        if (!CanPayForATry || !BadgeManager.Instance.BadgePay(onlineData.BadgeCost)) return false;
        localData.badgeExchangeTimes++;
        WaitForTheNext(then);
        return true;
    }

    void WaitForTheNext(Action then)
    {
        localData.nextExchangeTime = (int)(EventTimer.Instance.GetCurrTime() + onlineData.Interval);
        Cloud.Provider.Storage.Save();
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_SPECIAL_BOSS_PLAY_TIMES);
        then();
    }
}
