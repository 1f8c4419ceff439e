namespace Trovano;

/// <summary>Keeps an advert of one kind ready: after each one that was shown or has failed, the next is loaded.</summary>
sealed class AdSupply(OstrixDravFullScreenAd ad)
{
    const float FirstPause = 2, LongestPause = 128;

    float pause;

    public void Loaded() => pause = 0;

    public void Refill() => ad.LoadAd();

    /// <summary>Loads again after a failure: at once the first time, and then after longer and longer pauses.</summary>
    public void Retry()
    {
        if (pause == 0) ad.LoadAd();
        else OstrixSDKManager.Instance.Run(RefillAfter(pause));
        pause = pause == 0 ? FirstPause : MathF.Min(pause * 2, LongestPause);
    }

    Steps RefillAfter(float seconds)
    {
        yield return Waits.RealSeconds(seconds);
        ad.LoadAd();
    }
}
