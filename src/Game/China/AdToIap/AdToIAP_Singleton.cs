namespace Trovano;

public enum AdToIAP_Type { Ad, IAP }

/// <summary>
/// Something that players get for a film. In China it is for sale while there is no film to be had. Whoever shows it asks every time:
/// the last film of the day may have been watched a moment ago.
/// </summary>
/// <param name="productId">What the store sells in its place.</param>
/// <param name="kind">The films that bring it: the publisher can switch them off, count them and keep them apart.</param>
public abstract class AdToIAP_Singleton<T>(string productId, OnlineVideoType kind) : Singleton<T> where T : Component
{
    readonly DailyCount _currCount = new("_currCount_" + kind, isUniversal: true);
    readonly string lastTimerKey = "_lastTimer_" + kind;

    public string ProductId => productId;

    public virtual AdToIAP_Type AdToIAP_GetType() =>
        !OstrixLocalization.IsChinaChannel() || MayWatch && AdManager.Instance.IsVideoAdReady() && !CheatOptions.Current.IsCloseAd ? AdToIAP_Type.Ad : AdToIAP_Type.IAP;

    bool MayWatch => AdManager.Instance.videoData.GetOnlineVideoData(kind) is { enable: true } films
        && (films.intervalTime < 0 || EventTimer.Instance.TimeSinceEvent(lastTimerKey) >= films.intervalTime)
        && (films.limitCount < 0 || _currCount.Value < films.limitCount);

    /// <summary>A film was chosen.</summary>
    public void SetVideoCount()
    {
        if (!OstrixLocalization.IsChinaChannel()) return;
        _currCount.Value++;
        EventTimer.Instance.StartEventTimer(lastTimerKey);
    }

    protected void Tell(string what) => Report.Event(productId + what);
}
