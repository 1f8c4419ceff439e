namespace Trovano;

public static partial class OstrixPackage
{
    static readonly PerGame<Action?> interstitialClosed = new(static () => null);

    /// <summary>Each time an interstitial closes, whoever asked for it.</summary>
    public static event Action OnInterstitialClosed
    {
        add => interstitialClosed.Value += value;
        remove => interstitialClosed.Value -= value;
    }

    internal static void TellInterstitialClosed() => interstitialClosed.Value?.Invoke();

    public static bool VideoIsReady() => IsReady(OstrixDravRewardAd.GetInstance);
    public static bool InterstitialIsReady() => IsReady(OstrixDravInterstitialAd.GetInstance);
    public static bool OpenAdsIsReady() => IsReady(OstrixDravAppOpenAd.GetInstance);

    /// <summary>Success when the reward is earned.</summary>
    public static void ShowVideo(string placementID, Action<ResultCode>? callback)
    {
        if (MayShow(callback)) OstrixPackageImplement.ShowVideo(placementID, callback);
    }

    /// <summary>Success when it opens.</summary>
    public static void ShowInterstitial(string placementADID, Action<ResultCode>? callback)
    {
        if (MayShow(callback)) OstrixPackageImplement.ShowInterstitial(placementADID, callback);
    }

    /// <summary>Success when it opens. The first three requests of an installation are let off.</summary>
    public static void ShowOpenAds(Action<ResultCode>? callback)
    {
        if (MayShow(callback)) OstrixPackageImplement.ShowOpenAds(callback);
    }

    /// <summary>The advert that was last asked for has loaded, and the next request for its frame shows it.</summary>
    public static bool NativeIsReady() => Status == InitStatus.Inited && OstrixPackageImplement.NativeIsReady();

    /// <summary>Success when it shows; after a fail it loads, and can be asked for again.</summary>
    /// <param name="rect">In pixels from the upper left of the screen.</param>
    public static void ShowNative(Rectangle rect, Action<ResultCode>? callback)
    {
        if (MayShow(callback)) OstrixPackageImplement.ShowNative(rect, callback);
    }

    public static void RemoveNative() => OstrixPackageImplement.RemoveNative();

    public static void SetUserConsent(bool value)
    {
        OstrixDravUtils.SetUserConsent(value);
        OstrixDravQor.SetGDPR(value);
    }

    public static void SetDoNotSell(bool value)
    {
        OstrixDravUtils.SetDoNotSell(value);
        OstrixDravQor.SetCCPA(value);
    }

    public static void SetTagForUnderAgeOfConsent(bool value)
    {
        OstrixDravUtils.SetTagForUnderAgeOfConsent(value);
        OstrixDravQor.SetCOPPA(value);
    }

    static bool IsReady(OstrixDravFullScreenAd ad) =>
        Status == InitStatus.Inited && OstrixPackageImplement.qorInited && ad.IsLoaded();

    static bool MayShow(Action<ResultCode>? callback)
    {
        if (Status == InitStatus.Inited) return true;
        callback?.Invoke(ResultCode.Cancel);
        return false;
    }
}
