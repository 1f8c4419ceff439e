namespace Trovano;

// Adverts inside the game's own lists, between its missions.
public sealed partial class AdManager
{
    /// <summary>Until the list has made room.</summary>
    const float LayoutSeconds = 0.3f;

    public OnlineNativeAdData onlineNativeAdData { get; private set; } = null!;
    public NativeAdController nativeAdController { get; } = new();
    public NativeAdview? nativeAdview { get; private set; }
    public bool isDisplayNativeAd { get; private set; }

    /// <summary>Nobody asks first whether one is loaded: the publisher loads it only when it knows the frame.</summary>
    public bool IsNativeAdvertDue(NativeAdTrigger trigger) =>
        onlineNativeAdData is { enable: true } rules && ZooManager.Instance.AnimalCountTotal_AlreadyGet() >= 2 && rules.IsTriggerNativeAd(trigger) && rules.NativeAdIsAvailable();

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
            // The player has left the list, or it is not to be seen in a run.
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
