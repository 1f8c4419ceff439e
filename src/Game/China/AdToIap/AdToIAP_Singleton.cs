namespace Trovano;

public enum AdToIAP_Type { Ad, IAP }

/// <summary>
/// Something that players get for a film. In China it is for sale when no film is available. Ask <see cref="AdToIAP_GetType"/> each time it is shown,
/// because the last film of the day may just have been watched.
/// </summary>
/// <param name="productId">The product that replaces the film.</param>
/// <param name="kind">The kind of films for this. The publisher can switch them off, and limit how many there are and how far apart.</param>
public abstract class AdToIAP_Singleton<T>(string productId, OnlineVideoType kind) : Singleton<T> where T : Component
{
    readonly DailyCount _currCount = new("_currCount_" + kind, isUniversal: true);
    readonly string lastTimerKey = "_lastTimer_" + kind;

    public string ProductId => productId;

    public virtual AdToIAP_Type AdToIAP_GetType() =>
        !OstrixLocalization.IsChinaChannel() || MayWatch && AdManager.Instance.IsVideoAdReady() && !CheatOptions.Current.IsCloseAd
            ? AdToIAP_Type.Ad : AdToIAP_Type.IAP;

    bool MayWatch => AdManager.Instance.videoData.GetOnlineVideoData(kind) is { enable: true } films
        && (films.intervalTime < 0 || EventTimer.Instance.TimeSinceEvent(lastTimerKey) >= films.intervalTime)
        && (films.limitCount < 0 || _currCount.Value < films.limitCount);

    /// <summary>Called when the player has chosen a film.</summary>
    public void SetVideoCount()
    {
        if (!OstrixLocalization.IsChinaChannel()) return;
        _currCount.Value++;
        EventTimer.Instance.StartEventTimer(lastTimerKey);
    }

    protected void Tell(string what) => Report.Event(productId + what);
}
