namespace Trovano;

// Adverts inside the game's own lists, between the missions.
public sealed partial class AdManager
{
    /// <summary>How long the list takes to make room for the advert.</summary>
    const float LayoutSeconds = 0.3f;

    public OnlineNativeAdData onlineNativeAdData { get; private set; } = null!;
    public NativeAdController nativeAdController { get; } = new();
    public NativeAdview? nativeAdview { get; private set; }
    public bool isDisplayNativeAd { get; private set; }

    /// <summary>Does not ask whether an advert is loaded: the publisher loads one only when it is told the frame.</summary>
    public bool IsNativeAdvertDue(NativeAdTrigger trigger) =>
        onlineNativeAdData is { enable: true } rules && ZooManager.Instance.AnimalCountTotal_AlreadyGet() >= 2
        && rules.IsTriggerNativeAd(trigger) && rules.NativeAdIsAvailable();

    public void ShowNativeAdvert(NativeAdTrigger trigger)
    {
        if (!IsNativeAdvertDue(trigger)) return;
        HideNativeAdview();
        if (nativeAdController.For(trigger) is not { } view) return;
        nativeAdview = view;
        view.ShowAdView();
        Run(FillNativeAdview(view));
    }

    public void RemoveNativeAd() => OstrixPackage.RemoveNative();

    Steps FillNativeAdview(NativeAdview view)
    {
        yield return RealSeconds(LayoutSeconds);
        if (view != nativeAdview) yield break;
        if (view is not { Alive: true, Object.Shown: true })
        {
            // The player has left the list, or is on a run, where the list is hidden.
            HideNativeAdview();
            yield break;
        }
        onlineNativeAdData.StartkNativeAdIntervalTime();
        OstrixPackage.ShowNative(view.GetFrameRect(), NativeAdCallback);
    }

    void NativeAdCallback(OstrixPackage.ResultCode result)
    {
        isDisplayNativeAd = result == OstrixPackage.ResultCode.Success;
        if (result == OstrixPackage.ResultCode.Cancel) HideNativeAdview();
        else Report.Event(AdvertingAnalyticConstants.EVENT_NATIVEAD_SHOW_RESULT, (VideoConstants.FROM_ALL, isDisplayNativeAd ? "display" : "failed"));
    }

    void HideNativeAdview()
    {
        nativeAdview.Live?.Object.On = false;
        (nativeAdview, isDisplayNativeAd) = (null, false);
    }
}
