namespace Trovano;

public static partial class OstrixPackage
{
    static readonly PerGame<Action?> interstitialClosed = new(static () => null);

    /// <summary>Raised each time an interstitial closes, whichever feature has shown it.</summary>
    public static event Action OnInterstitialClosed
    {
        add => interstitialClosed.Value += value;
        remove => interstitialClosed.Value -= value;
    }

    internal static void TellInterstitialClosed() => interstitialClosed.Value?.Invoke();

    /// <summary>The number of the film that comes next.</summary>
    internal static int NextFilm => PublisherLink.Publisher.Adverts.NextFilm;
    internal static double FilmSeconds => PublisherLink.Publisher.Rules.VideoSeconds;

    public static bool VideoIsReady() => IsReady(OstrixDravRewardAd.GetInstance);
    public static bool InterstitialIsReady() => IsReady(OstrixDravInterstitialAd.GetInstance);
    public static bool OpenAdsIsReady() => IsReady(OstrixDravAppOpenAd.GetInstance);

    /// <summary>Shows a video. The result is a success once the player has earned the reward.</summary>
    public static void ShowVideo(string placementID, Action<ResultCode>? callback)
    {
        if (MayShow(callback)) OstrixPackageImplement.ShowVideo(placementID, callback);
    }

    /// <summary>Shows an interstitial. The result is a success as soon as it opens.</summary>
    public static void ShowInterstitial(string placementADID, Action<ResultCode>? callback)
    {
        if (MayShow(callback)) OstrixPackageImplement.ShowInterstitial(placementADID, callback);
    }

    /// <summary>
    /// Shows an advert at the start of the game. The result is a success as soon as it opens. The first three calls after the installation show none.
    /// </summary>
    public static void ShowOpenAds(Action<ResultCode>? callback)
    {
        if (MayShow(callback)) OstrixPackageImplement.ShowOpenAds(callback);
    }

    /// <summary>True if the advert for the last requested frame has loaded. The next request for that frame then shows it.</summary>
    public static bool NativeIsReady() => Status == InitStatus.Inited && OstrixPackageImplement.NativeIsReady();

    /// <summary>Shows an advert inside a screen. If none is loaded yet the result is a failure; the advert is then loaded for a later request.</summary>
    /// <param name="rect">In pixels from the upper left corner of the screen.</param>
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
