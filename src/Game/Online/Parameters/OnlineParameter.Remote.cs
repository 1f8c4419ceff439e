using System.Globalization;

namespace Trovano;

// A second service for values that are tried out on some players first. Without it every question answers its default.
public static partial class OnlineParameter
{
    const string NoInterstitialLimits = """{"GAMESFirstTimes":"-1","GAMES":"-1","GAMESDailylimit":"-1","ToZooFirstTimes":"-1","ToZooRuns":"-1","ToZooDailylimit":"-1"}""";

    sealed class Tried
    {
        public bool NativeAd, RewardedToInterstitial;
        public string InterstitialLimits = "", InterstitialPacing = "";
    }

    static readonly PerGame<Tried> tried = new(static () => new());

    public static bool Native_AD { get => tried.Value.NativeAd; set => tried.Value.NativeAd = value; }

    public static bool RewardedToInterstitial_AD
    {
        get => tried.Value.RewardedToInterstitial;
        set => tried.Value.RewardedToInterstitial = value;
    }

    /// <summary>The revive that starts by itself belongs to another phone.</summary>
    public static bool Revive_Auto => false;

    public static string InterstitialLimitsJson => tried.Value.InterstitialLimits;
    public static string InterstitialPacingJson => tried.Value.InterstitialPacing;

    /// <summary>Asks the service once for everything that is tried out.</summary>
    public static void InitFireBaseParameter()
    {
        if (OstrixLocalization.IsChinaChannel()) return;
        Native_AD = GetFirebaseBooltParam(OnlineParameConstants.NATIVE_AD, false);
        RewardedToInterstitial_AD = GetFirebaseBooltParam(OnlineParameConstants.REWARDED_INTERSTITIAL, false);
        tried.Value.InterstitialLimits = GetFirebaseStringParam(OnlineParameConstants.INTERSTITIAL_INTERVAL_DATA, NoInterstitialLimits);
        tried.Value.InterstitialPacing = GetFirebaseStringParam(OnlineParameConstants.INTERSTITIAL_PACING, "");
    }

    public static string GetFirebaseStringParam(string key, string defaultValue) =>
        FirebaseSDKManager.InstanceExists() ? FirebaseSDKManager.Instance.StringRemoteConfig(key, defaultValue) : defaultValue;

    public static int GetFirebaseIntParam(string key, int defaultValue) =>
        int.TryParse(GetFirebaseStringParam(key, defaultValue.ToString(CultureInfo.InvariantCulture)),
            NumberStyles.Integer, CultureInfo.InvariantCulture, out int value) ? value : defaultValue;

    public static bool GetFirebaseBooltParam(string key, bool defaultValue) =>
        GetFirebaseStringParam(key, defaultValue.ToString()).ToLowerInvariant() is "true" or "on" or "yes";

    public static bool FBAppHabrEnable()
    {
        bool on = GetFirebaseBooltParam(OnlineParameConstants.APPHARBR_TEST, false);
        Log.Info($"[FirebaseSDKManager] Config key: {OnlineParameConstants.APPHARBR_TEST} = {on}");
        return on;
    }

    public static bool FBIsOpenAdsEnable() => GetFirebaseBooltParam(OnlineParameConstants.APPOPENAD_ACTIVE, false);
}
