/*
 * InitFireBaseParameter asks the second service for four values and keeps them in a Tried object
 * held by PerGame, from which the properties read. Every lookup goes through
 * GetFirebaseStringParam, which falls back to the caller's default if there is no
 * FirebaseSDKManager. Before the initialisation, and on the China channel, the properties give
 * what an untouched Tried holds. FBAppHabrEnable and FBIsOpenAdsEnable bypass that store and ask
 * again on each call.
 */
using System.Globalization;

namespace Trovano;

// Values of a second service, which are tried out on some players first. Without that service they all have their defaults.
public static partial class OnlineParameter
{
    /// <summary>
    /// This is the fallback for the lookup in InitInterstitial_Pro_Data. Until that has run,
    /// Interstitial_Pro_Data builds its value from "" instead.
    /// </summary>
    const string NoInterstitialLimits =
        """{"GAMESFirstTimes":"-1","GAMES":"-1","GAMESDailylimit":"-1","ToZooFirstTimes":"-1","ToZooRuns":"-1","ToZooDailylimit":"-1"}""";

    sealed class Tried
    {
        public bool NativeAd, RewardedToInterstitial;
        /// <summary>
        /// Null means that no limits have been built yet; the getter of Interstitial_Pro_Data then
        /// fills it on first use.
        /// </summary>
        public OnlineABTestInterstitialProData? InterstitialLimits;
        public string InterstitialPacing = "";
    }

    static readonly PerGame<Tried> tried = new(static () => new());

    public static bool Native_AD { get => tried.Value.NativeAd; set => tried.Value.NativeAd = value; }

    public static bool RewardedToInterstitial_AD
    {
        get => tried.Value.RewardedToInterstitial;
        set => tried.Value.RewardedToInterstitial = value;
    }

    /// <summary>Always false: the revive that starts by itself exists only on other devices.</summary>
    public static bool Revive_Auto => false;

    /// <summary>After how many runs an interstitial may come. None comes until the second service sends limits.</summary>
    public static OnlineABTestInterstitialProData Interstitial_Pro_Data => tried.Value.InterstitialLimits ??= OnlineABTestInterstitialProData.Create("");

    public static string InterstitialPacingJson => tried.Value.InterstitialPacing;

    /// <summary>Reads everything that is tried out from the second service. Called once.</summary>
    public static void InitFireBaseParameter()
    {
        // Returning here also skips ApplyRemote, so the advert manager's pacing is left as it is.
        if (OstrixLocalization.IsChinaChannel()) return;
        InitNative_AD();
        InitRewardedToInterstitial_AD();
        InitInterstitial_Pro_Data();
        InitInterstitialPacing();
    }

    static void InitNative_AD() => Native_AD = GetFirebaseBooltParam(OnlineParameConstants.NATIVE_AD, false);

    static void InitRewardedToInterstitial_AD() => RewardedToInterstitial_AD = GetFirebaseBooltParam(OnlineParameConstants.REWARDED_INTERSTITIAL, false);

    /// <summary>
    /// This replaces an object that the getter may already have built. Code that kept a reference
    /// to the earlier one goes on using the old limits, so read the property afresh.
    /// </summary>
    static void InitInterstitial_Pro_Data() =>
        tried.Value.InterstitialLimits =
            OnlineABTestInterstitialProData.Create(GetFirebaseStringParam(OnlineParameConstants.INTERSTITIAL_INTERVAL_DATA, NoInterstitialLimits));

    static void InitInterstitialPacing()
    {
        tried.Value.InterstitialPacing = GetFirebaseStringParam(OnlineParameConstants.INTERSTITIAL_PACING, "");
        // The text is stored first, so it stays readable through InterstitialPacingJson even if no
        // AdManager exists yet. In that case nothing is applied here.
        AdManager.Existing?.pacing.ApplyRemote(InterstitialPacingJson);
    }

    public static string GetFirebaseStringParam(string key, string defaultValue) =>
        FirebaseSDKManager.InstanceExists() ? FirebaseSDKManager.Instance.StringRemoteConfig(key, defaultValue) : defaultValue;

    /// <summary>
    /// The default travels as text and back, in the invariant culture on both ways. Text that is no
    /// whole number or does not fit an int, such as "2.5" or "3000000000", gives the default too.
    /// </summary>
    public static int GetFirebaseIntParam(string key, int defaultValue) =>
        int.TryParse(GetFirebaseStringParam(key, defaultValue.ToString(CultureInfo.InvariantCulture)),
            NumberStyles.Integer, CultureInfo.InvariantCulture, out int value) ? value : defaultValue;

    /// <summary>
    /// A default of true becomes "True", is lowered to "true" and so matches. Any other text that
    /// is sent, such as "1", counts as false even if the default is true.
    /// </summary>
    public static bool GetFirebaseBooltParam(string key, bool defaultValue) =>
        GetFirebaseStringParam(key, defaultValue.ToString()).ToLowerInvariant() is "true" or "on" or "yes";

    public static bool FBAppHabrEnable()
    {
        bool on = GetFirebaseBooltParam(OnlineParameConstants.APPHARBR_TEST, false);
        Log.Info($"[FirebaseSDKManager] Config key: {OnlineParameConstants.APPHARBR_TEST} = {on}");
        return on;
    }

    /// <summary>
    /// GetAppOpenAd_Active reads the same key from the publisher's parameters, so the two methods
    /// can give different answers.
    /// </summary>
    public static bool FBIsOpenAdsEnable() => GetFirebaseBooltParam(OnlineParameConstants.APPOPENAD_ACTIVE, false);
}
