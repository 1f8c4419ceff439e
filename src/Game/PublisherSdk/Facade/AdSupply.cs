namespace Trovano;

/// <summary>Keeps an advert of one kind at hand: after each that was shown or failed, the next is loaded.</summary>
sealed class AdSupply(OstrixDravFullScreenAd ad)
{
    const float FirstPause = 2, LongestPause = 128;

    float pause;

    public void Loaded() => pause = 0;

    public void Refill() => ad.LoadAd();

    /// <summary>Tries again at once, then after growing pauses: on a day without adverts nobody is asked all the time.</summary>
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
