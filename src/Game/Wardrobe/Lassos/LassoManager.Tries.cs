namespace Trovano;

// Tries for a film or for coins. Each kind has its own waiting time.
public sealed partial class LassoManager
{
    static EventTimer Clock => EventTimer.Instance;

    static string VideoTimer(LassoData lasso) => lasso.id + "Lasso_VideoCD_Start";
    static string CoinTimer(LassoData lasso, LassoCoinExchangeTimesData offer) => lasso.id + offer.coinId + "Lasso_CoinCD_Start";

    public bool IsHasVideo() => lassoOnlineData.isHasVideo;

    /// <summary>True if the player can watch a film for it now.</summary>
    bool MayWatch(LassoData lasso) => OffersVideo(lasso) && !IsVideoCD(lasso) && AdManager.Instance.IsVideoAdReady();

    public bool OffersVideo(LassoData lasso) => IsHasVideo() && lasso.videoExchangeTimes > 0 && OnlineParameter.IsVideoEnabled();

    static int VideoWait(LassoData lasso) => lasso.GetExchangeTimesCD(lasso.lassoLocalData.curDayVideoCDIndex.Value);

    static int CoinWait(LassoData lasso, LassoCoinExchangeTimesData offer) =>
        lasso.GetExchangeTimesCD(lasso.lassoLocalData.LassoCoinExchangeTimesDic[offer.coinId].Value);

    public bool IsVideoCD(LassoData lasso) => Clock.TimeSinceEvent(VideoTimer(lasso)) <= VideoWait(lasso);
    public int GetVideoCD(LassoData lasso) => Left(VideoWait(lasso), VideoTimer(lasso));

    public bool IsCoinCD(LassoData lasso, LassoCoinExchangeTimesData offer) => Clock.TimeSinceEvent(CoinTimer(lasso, offer)) < CoinWait(lasso, offer);
    public int GetCoinCD(LassoData lasso, LassoCoinExchangeTimesData offer) => Left(CoinWait(lasso, offer), CoinTimer(lasso, offer));

    static int Left(int wait, string timer) => Math.Clamp(wait - Clock.TimeSinceEvent(timer), 0, wait);

    /// <summary>Called when a film for tries was watched to its end.</summary>
    public void SetVideoAfterState(LassoData lasso)
    {
        Clock.StartEventTimer(VideoTimer(lasso));
        lasso.lassoLocalData.curDayVideoCDIndex.Value++;
        AddOwnedTimes(lasso, lasso.videoExchangeTimes);
    }

    /// <summary>Buys tries. Returns false if the player has too few coins or still has to wait.</summary>
    public bool BuyTries(LassoData lasso, LassoCoinExchangeTimesData offer)
    {
        const string purpose = "CoinGetLassoTryTimes";
        if (IsCoinCD(lasso, offer) || !EconomyManager.Instance.CheckIfCanMakePayment(offer.coinNumber)) return false;
        EconomyManager.Instance.MakePayment(offer.coinNumber, purpose, purpose);
        Clock.StartEventTimer(CoinTimer(lasso, offer));
        lasso.lassoLocalData.LassoCoinExchangeTimesDic[offer.coinId].Value++;
        AddOwnedTimes(lasso, offer.tryTimes);
        return true;
    }

    /// <summary>Adds tries and puts the lasso into the rider's hand, because the player will want to use them.</summary>
    void AddOwnedTimes(LassoData lasso, int tries)
    {
        lasso.lassoLocalData.ownedTimes.Value += tries;
        Take(lasso.id);
        Cloud.Provider.Storage.Save();
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.EVENT_REFRESH_LASSOUI);
    }

    public void UnlockLasso(LassoData lasso)
    {
        lasso.lassoLocalData.isUnlock.Value = true;
        Cloud.Provider.Storage.Save();
    }

    public void UnlockLasso(string id)
    {
        if (AllLassoDatas.Find(lasso => lasso.id == id) is { } lasso) UnlockLasso(lasso);
    }
}
