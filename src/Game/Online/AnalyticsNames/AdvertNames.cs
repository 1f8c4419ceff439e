namespace Trovano;

public static class AdvertingAnalyticConstants
{
    public const string APPFLYER_VISIT_DOUBLE_REWARD_CLICK = "AF_AD_Visit_Double_Reward_Click";
    public const string APPFLYER_MISSION_REWARD_CLICK = "AF_AD_Refresh_Mission_Reward_Click";
    public const string SWRVE_EVENT_RELIVE = "Advert.Vedio.Advertising_Relive";
    public const string APPFLYER_RELIVE_CLICK = "AF_AD_Relive_Click";
    public const string EVENT_NATIVEAD_SHOW_RESULT = "NativeAd_Show_Result";
}

public static class VideoConstants
{
    public const string EVENT_ID = "video";
    public const string VIDEO_AD_CLICK = "video_ad_click";
    public const string VIDEO_AD_SUCCESS = "video_ad_success";
    public const string ADS_INTERSTITIAL = "advertising_interstitial";
    public const string INTERS_STATUS = "status";
    public const string FROM_ALL = "From_All";
}

public static class ThinkingDataInterstitialPacingConstants
{
    public const string EVENT_ASSIGN = "interstitial_ab_assign";
    public const string EVENT_PACING = "interstitial_pacing";
    public const string KEY_VARIANT = "variant";
    public const string KEY_SOURCE = "source";
    public const string KEY_ACTION = "action";
    public const string KEY_REASON = "reason";
    public const string KEY_PLACEMENT = "placement";
}
