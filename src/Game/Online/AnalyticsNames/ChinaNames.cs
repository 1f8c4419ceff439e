/*
 * Names the home screen actions, the purchase steps and the guest events in reports.
 * ChinaHomeAnalyticConstants and SwrveGuestConstants hold whole names, while ChinaAdToIapConstants
 * holds mostly endings for a name supplied elsewhere.
 */
namespace Trovano;

public static class ChinaHomeAnalyticConstants
{
    public const string Help = "Start_up_help";
    public const string About = "Start_up_about";
    public const string MoreGame = "Start_up_moregame";
    public const string Start = "Start_up_start";
    public const string QuitGame = "Start_up_end";
    /// <summary>
    /// Starts with UserHabits_, so a filter on Start_up_ doesn't find it.
    /// </summary>
    public const string RedeemCode = "UserHabits_RedeemCode";
}

public static class ChinaAdToIapConstants
{
    /// <summary>
    /// The leading underscore makes this and the next three endings: X plus _Coin_Show gives
    /// X_Coin_Show. IAP_REVIVE_SHOW is complete as it stands.
    /// </summary>
    public const string IAP_SHOW = "_Show";
    public const string IAP_SUCCESS = "_Success";
    public const string COIN_SHOW = "_Coin_Show";
    public const string COIN_SUCCESS = "_Coin_Success";
    public const string IAP_REVIVE_SHOW = "iap_revive_show";
}

public static class SwrveGuestConstants
{
    public const string EVENT_DEMO = "demo";
    public const string PK_DEMO_USER = "demo_user";
    public const string PK_CERTIFICATION = "certification";
    public const string PK_ALL_AD = "all_ad";
    public const string PK_PROGRESS = "progress";
    public const string PV_PAY_MEAU = "pay_meau";
    public const string PV_TIME_OUT = "time_out";
    public const string PV_VIDEO_SHOW = "video_show";
    public const string PV_VIDEO_CLICK = "video_click";
    public const string PV_VIDEO_SUCCESS = "video_success";
    public const string PV_INTERSTITIAL_SUCCESS = "interstitial_success";
}
