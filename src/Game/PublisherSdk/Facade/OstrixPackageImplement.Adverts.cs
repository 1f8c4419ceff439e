/*
 * Shows videos, interstitials and opening adverts, and turns the SDK's events into at most one
 * ResultCode for each request. A Show method keeps the callback in the shared Waiting object and
 * then asks the SDK, whose events return through the delegate methods; these take the callback out
 * and call it. While qorInited is false the request fails at once along the same path.
 * Interstitials and videos are loaded again by an AdSupply, which Supply ties to their events.
 */
using static Trovano.OstrixPackage;

namespace Trovano;

public static partial class OstrixPackageImplement
{
    const string OpenAdsTimes = "ShowOpenAds_times";
    const int FreeOpenings = 3;

    /// <summary>The callbacks of the last requests for adverts.</summary>
    sealed class Waiting
    {
        public Action<ResultCode>? Interstitial, OpenAds;

        /// <summary>The callbacks of videos by an id that is sent with each request, so that a late reward is given to the right feature.</summary>
        public readonly Dictionary<string, Action<ResultCode>?> Videos = [];
        /// <summary>
        /// Counts the video requests. It is raised before use, so the first video is number 1, and
        /// 0 is free to mean no video in GetCustomData.
        /// </summary>
        public int Asked;
    }

    static readonly PerGame<Waiting> waiting = new(static () => new());

    internal static void ShowVideo(string placementID, Action<ResultCode>? callback)
    {
        // The number makes the JSON text different for each request. The same text is the key in
        // Videos and the custom data of the advert, so events find their callback by it.
        string film = GetCustomData(++waiting.Value.Asked);
        waiting.Value.Videos[film] = callback;
        if (qorInited) OstrixDravRewardAd.GetInstance.ShowAd(placementID, film);
        else RewardedVideoAdDelegate(film, OstrixDravAdEvent.AdError, null);
    }

    internal static void ShowInterstitial(string placementADID, Action<ResultCode>? callback)
    {
        Log.Info("OstrixPackage ShowInterstitial");
        // Only one callback is kept, so a second request before the answer takes the place of the
        // first.
        waiting.Value.Interstitial = callback;
        if (qorInited) OstrixDravInterstitialAd.GetInstance.ShowAd(placementADID, GetCustomData());
        else InterstitialAdDelegate(OstrixDravAdEvent.AdError, null);
    }

    internal static void ShowOpenAds(Action<ResultCode>? callback)
    {
        Log.Info("OstrixPackage ShowOpenAds");
        waiting.Value.OpenAds = callback;
        if (!qorInited)
        {
            AppOpenAdDelegate(OstrixDravAdEvent.AdError, null);
            return;
        }
        // Calls made before mediation is ready have returned above and are not counted.
        int times = Preferences.GetInt(OpenAdsTimes) + 1;
        Preferences.SetInt(OpenAdsTimes, times);
        Preferences.Save();
        // The number includes this call: 1, 2 and 3 are treated as an advert that was closed,
        // which answers Cancel, and 4 is the first that may show one.
        if (times <= FreeOpenings) AppOpenAdDelegate(OstrixDravAdEvent.AdClosed, null);
        else if (OstrixDravAppOpenAd.GetInstance.IsLoaded()) OstrixDravAppOpenAd.GetInstance.ShowAd("", GetCustomData());
    }

    /// <summary>Lets ad mediation itself wait after failed loads.</summary>
    public static void SetAutoDelayIfLoadFail()
    {
        OstrixDravInterstitialAd.GetInstance.autoDelayIfLoadFail = true;
        OstrixDravRewardAd.GetInstance.autoDelayIfLoadFail = true;
        OstrixDravAppOpenAd.GetInstance.autoDelayIfLoadFail = true;
    }

    static void InitializeInterstitialAds() => Supply(OstrixDravInterstitialAd.GetInstance, InterstitialAdDelegate);

    static void InitializeRewardedAds()
    {
        // Supply does not listen for rewards, so this event is joined here, before Supply starts
        // the first load.
        OstrixDravRewardAd.GetInstance.OnAdEarnedEvent += static ad => RewardedVideoAdDelegate(ad.customData, OstrixDravAdEvent.AdReward, null);
        // These events bring no custom data along, so it is read from the shared advert when they
        // occur.
        Supply(OstrixDravRewardAd.GetInstance, static (what, error) => RewardedVideoAdDelegate(OstrixDravRewardAd.GetInstance.customData, what, error));
    }

    public static void InitializeAppOpenAds()
    {
        // With Chinese or a switched-off parameter the advert gets no handlers and is not loaded
        // here.
        if (OstrixLocalization.IsChineseSimplified() || !OnlineParameter.GetAppOpenAd_Active()) return;
        var ad = OstrixDravAppOpenAd.GetInstance;
        // Unlike Supply, these handlers load no further advert after a close or a failure.
        ad.OnAdOpenedEvent += static _ => AppOpenAdDelegate(OstrixDravAdEvent.AdOpened, null);
        ad.OnAdOpenFailedEvent += static (_, error) => AppOpenAdDelegate(OstrixDravAdEvent.AdOpenFail, error);
        ad.OnAdClosedEvent += static _ => AppOpenAdDelegate(OstrixDravAdEvent.AdClosed, null);
        ad.LoadAd();
    }

    // The supply is called last, so that the game is told about the end of an advert before the next one is loaded.
    static void Supply(OstrixDravFullScreenAd ad, Action<OstrixDravAdEvent, OstrixDravAdError?> tell)
    {
        var supply = new AdSupply(ad);
        ad.OnAdOpenedEvent += _ => tell(OstrixDravAdEvent.AdOpened, null);
        ad.OnAdClosedEvent += _ => { tell(OstrixDravAdEvent.AdClosed, null); supply.Refill(); };
        ad.OnAdLoadedEvent += _ => supply.Loaded();
        ad.OnAdLoadFailedEvent += (_, error) => { tell(OstrixDravAdEvent.AdLoadFail, error); supply.Retry(); };
        ad.OnAdOpenFailedEvent += (_, error) => { tell(OstrixDravAdEvent.AdOpenFail, error); supply.Retry(); };
        ad.LoadAd();
    }

    static void RewardedVideoAdDelegate(string film, OstrixDravAdEvent what, OstrixDravAdError? error)
    {
        Log.Info($"OstrixPackage ShowVideo : {what} {error?.Message}");
        // The first event with a result takes the entry out and decides. A reward gives Success,
        // and the close after it finds no entry; a close without a reward gives Cancel. Opening
        // has no result and leaves the entry waiting.
        if ((what == OstrixDravAdEvent.AdReward ? ResultCode.Success : Unsuccessful(what)) is { } result && waiting.Value.Videos.Remove(film, out var callback))
            callback?.Invoke(result);
    }

    static void InterstitialAdDelegate(OstrixDravAdEvent what, OstrixDravAdError? error)
    {
        Log.Info($"OstrixPackage InterstitialAdDelegate : {what}, {error?.Message}");
        // The field goes by reference so that Answer can empty it. Opening already answers
        // Success, so the later close has no callback left and only raises OnInterstitialClosed.
        Answer(ref waiting.Value.Interstitial, what == OstrixDravAdEvent.AdOpened ? ResultCode.Success : Unsuccessful(what));
        if (what == OstrixDravAdEvent.AdClosed) TellInterstitialClosed();
    }

    static void AppOpenAdDelegate(OstrixDravAdEvent what, OstrixDravAdError? error)
    {
        Log.Info($"OstrixPackage ShowOpenAds : {what} {error?.Message}");
        Answer(ref waiting.Value.OpenAds, what == OstrixDravAdEvent.AdOpened ? ResultCode.Success : Unsuccessful(what));
    }

    /// <summary>
    /// Null means that the request is not decided yet. Opening and reward also give null here, so
    /// callers for whom they are a success must test for them first.
    /// </summary>
    static ResultCode? Unsuccessful(OstrixDravAdEvent what) => what switch
    {
        OstrixDravAdEvent.AdClosed => ResultCode.Cancel,
        OstrixDravAdEvent.AdLoadFail or OstrixDravAdEvent.AdOpenFail or OstrixDravAdEvent.AdError => ResultCode.Fail,
        _ => null,
    };

    /// <summary>Calls the callback once and forgets it. A video also closes after its reward, and that must not call it again.</summary>
    static void Answer(ref Action<ResultCode>? callback, ResultCode? result)
    {
        if (result is not { } code) return;
        // The field is emptied before the call. If it were emptied afterwards, a callback that
        // asks for the next advert would lose the callback it had just stored.
        var pending = callback;
        callback = null;
        pending?.Invoke(code);
    }

    static void SetQORAdRevenue()
    {
        OstrixDravAppOpenAd.GetInstance.OnAdPayRevenueEvent += ReportRevenue;
        OstrixDravRewardAd.GetInstance.OnAdPayRevenueEvent += ReportRevenue;
        OstrixDravInterstitialAd.GetInstance.OnAdPayRevenueEvent += ReportRevenue;
    }

    static void ReportRevenue(OstrixDravFullScreenAd ad, OstrixDravAdValue? value)
    {
        // A missing value, a negative one and anything from 1 upwards are not reported: 0 and 0.99
        // pass, 1 does not.
        if (value is not { Revenue: >= 0 and < 1 }) return;
        OstrixDravAnalytics.TrackAdRevenue(new()
        {
            source = OstrixDravAdRevenue.Source_Applovin_MAX,
            revenue = value.Revenue,
            currency = value.Currency,
            networkName = value.NetworkName,
        });
    }

    static string GetCustomData(int film = 0)
    {
        var data = new Dictionary<string, string> { ["app_version"] = Application.Version };
        // Without a number the key is left out, as for interstitials and opening adverts.
        if (film > 0) data["film"] = $"{film}";
        return Json.Write(data);
    }
}
