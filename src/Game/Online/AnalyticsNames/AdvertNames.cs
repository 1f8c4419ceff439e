/*
 * Holds the texts of advertising reports as compile-time constants, with no logic or state. In
 * AdvertingAnalyticConstants, rewarded placements such as Relive have a dotted name that starts
 * with Advert.Vedio and flat names for the steps of the offer, such as show, click and success.
 * VideoConstants has shorter lower-case names, and ThinkingDataInterstitialPacingConstants has the
 * events and keys for interstitial pacing and its variants. The texts don't follow one scheme, so
 * take each from its constant and don't build it from another.
 */
namespace Trovano;

public static class AdvertingAnalyticConstants
{
    /// <summary>
    /// Also the first two segments of the dotted placement names below, such as
    /// Advert.Vedio.Advertising_Relive. Those spell it out again, so a change here doesn't reach
    /// them.
    /// </summary>
    public const string SWRVE_EVENT_VEDIO = "Advert.Vedio";
    public const string SWRVE_EVENT_INTERSTITIAL = "Advert.Interstitial";
    /// <summary>
    /// Joined with a dot, while VideoConstants.ADS_INTERSTITIAL joins its words with an underscore.
    /// </summary>
    public const string ADS_VIDEO = "advertising.video";
    /// <summary>
    /// The last segment is the stem of the flat names that follow: Advertising_Visit_Double_Reward
    /// plus _Show gives VISIT_DOUBLE_REWARD_SHOW. The other placements with a dotted name keep the
    /// same rule.
    /// </summary>
    public const string SWRVE_EVENT_VISIT_DOUBLE_REWARD = "Advert.Vedio.Advertising_Visit_Double_Reward";
    public const string VISIT_DOUBLE_REWARD_SHOW = "Advertising_Visit_Double_Reward_Show";
    public const string VISIT_DOUBLE_REWARD_CLICK = "Advertising_Visit_Double_Reward_Click";
    public const string VISIT_DOUBLE_REWARD_SUCCESS = "Advertising_Visit_Double_Reward_Success";
    /// <summary>
    /// Not_Ready, Failed and Skip have a name each, so reports can tell a video that wasn't ready
    /// from one that failed or was skipped.
    /// </summary>
    public const string VISIT_DOUBLE_REWARD_VEDIO_NOT_READY = "Advertising_Visit_Double_Reward_Vedio_Not_Ready";
    public const string VISIT_DOUBLE_REWARD_VEDIO_FAILED = "Advertising_Visit_Double_Reward_Vedio_Failed";
    public const string VISIT_DOUBLE_REWARD_VEDIO_SKIP = "Advertising_Visit_Double_Reward_Vedio_Skip";
    /// <summary>
    /// AF_AD_ takes the place of Advertising_, so this click is counted apart from
    /// VISIT_DOUBLE_REWARD_CLICK.
    /// </summary>
    public const string APPFLYER_VISIT_DOUBLE_REWARD_CLICK = "AF_AD_Visit_Double_Reward_Click";
    public const string SWRVE_EVENT_REFRESH_MISSION_REWARD = "Advert.Vedio.Advertising_Refresh_Mission_Reward";
    public const string REFRESH_MISSION_REWARD_SHOW = "Advertising_Refresh_Mission_Reward_Show";
    public const string REFRESH_MISSION_REWARD_CLICK = "Advertising_Refresh_Mission_Reward_Click";
    public const string REFRESH_MISSION_REWARD_SUCCESS = "Advertising_Refresh_Mission_Reward_Success";
    public const string REFRESH_MISSION_REWARD_VEDIO_NOT_READY = "Advertising_Refresh_Mission_Reward_Vedio_Not_Ready";
    public const string REFRESH_MISSION_REWARD_VEDIO_FAILED = "Advertising_Refresh_Mission_Reward_Vedio_Failed";
    public const string REFRESH_MISSION_REWARD_VEDIO_SKIP = "Advertising_Refresh_Mission_Reward_Vedio_Skip";
    /// <summary>
    /// The text contains Refresh although the constant's name doesn't, so match reports to code by
    /// the text.
    /// </summary>
    public const string APPFLYER_MISSION_REWARD_CLICK = "AF_AD_Refresh_Mission_Reward_Click";
    public const string SWRVE_EVENT_GENERATE_DOUBLE_COIN = "Advert.Vedio.Advertising_Generate_Double_Coin";
    public const string GENERATE_DOUBLE_COIN_SHOW = "Advertising_Generate_Double_Coin_Show";
    public const string GENERATE_DOUBLE_COIN_CLICK = "Advertising_Generate_Double_Coin_Click";
    public const string GENERATE_DOUBLE_COIN_SUCCESS = "Advertising_Generate_Double_Coin_Success";
    public const string GENERATE_DOUBLE_COIN_VEDIO_NOT_READY = "Advertising_Generate_Double_Coin_Vedio_Not_Ready";
    public const string GENERATE_DOUBLE_COIN_VEDIO_FAILED = "Advertising_Generate_Double_Coin_Vedio_Failed";
    public const string GENERATE_DOUBLE_COIN_VEDIO_SKIP = "Advertising_Generate_Double_Coin_Vedio_Skip";
    /// <summary>
    /// A placement separate from Refresh_Mission_Reward, with the same six step names but no AF_AD_
    /// click.
    /// </summary>
    public const string SWRVE_EVENT_CHANGED_MISSION_REWARD = "Advert.Vedio.Advertising_Changed_Mission_Reward";
    public const string CHANGED_MISSION_REWARD_SHOW = "Advertising_Changed_Mission_Reward_Show";
    public const string CHANGED_MISSION_REWARD_CLICK = "Advertising_Changed_Mission_Reward_Click";
    public const string CHANGED_MISSION_REWARD_SUCCESS = "Advertising_Changed_Mission_Reward_Success";
    public const string CHANGED_MISSION_REWARD_VEDIO_NOT_READY = "Advertising_Changed_Mission_Reward_Vedio_Not_Ready";
    public const string CHANGED_MISSION_REWARD_VEDIO_FAILED = "Advertising_Changed_Mission_Reward_Vedio_Failed";
    public const string CHANGED_MISSION_REWARD_VEDIO_SKIP = "Advertising_Changed_Mission_Reward_Vedio_Skip";
    public const string SWRVE_EVENT_RELIVE = "Advert.Vedio.Advertising_Relive";
    public const string RELIVE_SHOW = "Advertising_Relive_Show";
    public const string RELIVE_CLICK = "Advertising_Relive_Click";
    public const string RELIVE_SUCCESS = "Advertising_Relive_Success";
    public const string RELIVE_VEDIO_NOT_READY = "Advertising_Relive_Vedio_Not_Ready";
    public const string RELIVE_VEDIO_FAILED = "Advertising_Relive_Vedio_Failed";
    public const string RELIVE_VEDIO_SKIP = "Advertising_Relive_Vedio_Skip";
    public const string APPFLYER_RELIVE_CLICK = "AF_AD_Relive_Click";
    /// <summary>
    /// The two festivals have only show, click and success: no dotted name, and no names for a
    /// video that isn't ready, fails or is skipped.
    /// </summary>
    public const string WINTER_FESTIVAL_SHOW = "Advertising_WinterFestival_Show";
    public const string WINTER_FESTIVAL_CLICK = "Advertising_WinterFestival_Click";
    public const string WINTER_FESTIVAL_SUCCESS = "Advertising_WinterFestival_Success";
    public const string CNY_FESTIVAL_SHOW = "Advertising_CNYFestival_Show";
    public const string CNY_FESTIVAL_CLICK = "Advertising_CNYFestival_Click";
    public const string CNY_FESTIVAL_SUCCESS = "Advertising_CNYFestival_Success";
    public const string SWRVE_EVENT_LUCKYDRAW_GETBUFF = "Advert.Vedio.Advertising_LuckyDraw_GetBuff";
    public const string LUCKYDRAW_GETBUFF_SHOW = "Advertising_LuckyDraw_GetBuff_Show";
    public const string LUCKYDRAW_GETBUFF_CLICK = "Advertising_LuckyDraw_GetBuff_Click";
    public const string LUCKYDRAW_GETBUFF_SUCCESS = "Advertising_LuckyDraw_GetBuff_Success";
    public const string ADVERT_SHOW_VIDEO = "Advert_Show_Video";
    /// <summary>
    /// The text says RewardView where the constant says REWARDVIDEO, so search reports for
    /// RewardView_Play_Result.
    /// </summary>
    public const string EVENT_REWARDVIDEO_PLAY_RESULT = "RewardView_Play_Result";
    public const string EVENT_NATIVEAD_SHOW_RESULT = "NativeAd_Show_Result";
}

public static class VideoConstants
{
    public const string EVENT_ID = "video";
    /// <summary>
    /// ActivityConstants has this text and the next one in its ACTITY_ constants. A rename in one
    /// class leaves the other on the old text.
    /// </summary>
    public const string VIDEO_AD_CLICK = "video_ad_click";
    public const string VIDEO_AD_SUCCESS = "video_ad_success";
    public const string ADS_INTERSTITIAL = "advertising_interstitial";
    public const string INTERS_STATUS = "status";
    public const string FROM_ALL = "From_All";
}

public static class ThinkingDataInterstitialPacingConstants
{
    /// <summary>
    /// EVENT_ASSIGN and USER_PROPERTY share the stem interstitial_ab but are separate names: one is
    /// an event, the other a property of the user.
    /// </summary>
    public const string EVENT_ASSIGN = "interstitial_ab_assign";
    public const string EVENT_PACING = "interstitial_pacing";
    public const string USER_PROPERTY = "interstitial_ab";
    public const string KEY_VARIANT = "variant";
    public const string KEY_SOURCE = "source";
    public const string KEY_ACTION = "action";
    /// <summary>
    /// ThinkingDataCloudConstants.KEY_REASON has the same text, so a reason can be understood only
    /// together with its event.
    /// </summary>
    public const string KEY_REASON = "reason";
    public const string KEY_PLACEMENT = "placement";
}
