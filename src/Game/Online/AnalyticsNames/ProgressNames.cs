/*
 * Names the reports on unlocked areas and maps, ship level, badge currency and the boss event. The
 * small classes hold one event or a few labels, while the badge and boss classes hold an event
 * with its keys and the values under them. In the badge class the prefixes show the role: EVENT_,
 * PK_ for a key and PV_ for a value. The same text can serve in two roles, so pick a constant by
 * its role and not by its text.
 */
namespace Trovano;

public static class UnlockAreaEventConstants
{
    /// <summary>
    /// UnlockArea, AnalyticConstants.UNLOCK_AREA with Unlock, and EVENT_UNLOCK_MAP with Unlock_Map
    /// are three separate names.
    /// </summary>
    public const string SWRVE_EVENT_UNLOCK_AREA = "UnlockArea";
}

public static class UnlockMapConstants
{
    public const string EVENT_UNLOCK_MAP = "Unlock_Map";
    /// <summary>
    /// The two labels separate a map that was bought from one unlocked in the normal way, both
    /// under Unlock_Map.
    /// </summary>
    public const string EVENT_BUY_LABEL = "Iap_Buy";
    public const string EVENT_NORMAL_UNLOCK_LABEL = "Normal_Unlock";
    public const string APPFLYER_BUY_ANY_AREA = "AF_Buy_Any_Area";
}

public static class SwrveNPSAnalyticConstants
{
    public const string EVENT_NPS_UPGRADE = "nps_upgrade";
    public const string NODE_LEVEL = "node_level";
}

public static class ThinkingDataProgressConstants
{
    /// <summary>
    /// Contains the text of SHIP_LEVEL, so a search for ship_level finds both; match the whole
    /// name.
    /// </summary>
    public const string PROGRESS_SHIP_LEVEL = "progress_ship_level";
    public const string SHIP_LEVEL = "ship_level";
    public const string DAYS = "days";
}

public static class ThinkingDataProgressionConstants
{
    public const string EVENT_PROGRESSION = "progression";
    public const string PK_PROGRESS = "new_progression";
    /// <summary>
    /// Kept apart from new_progression, so values sent under the two keys don't mix.
    /// </summary>
    public const string PK_PROGRESS_V2 = "new_progression_v2";
}

public static class ThinkingDataBadgeConstants
{
    public const string EVENT_CURRENCY_GET = "currency_get";
    public const string EVENT_CURRENCY_USE = "currency_use";
    public const string EVENT_CURRENCY_EVENT = "currency_event";
    public const string PK_CURRENCY_GUIDE = "currency_guide";
    /// <summary>
    /// Same text as EVENT_CURRENCY_GET, and PK_CURRENCY_USE matches EVENT_CURRENCY_USE. One is a
    /// key and the other an event, so renaming one doesn't rename the other.
    /// </summary>
    public const string PK_CURRENCY_GET = "currency_get";
    public const string PK_CURRENCY_USE = "currency_use";
    /// <summary>
    /// The seven names that start with currency_get_type_ say where the currency came from. A new
    /// source without its own name would fall under other.
    /// </summary>
    public const string PK_CURRENCY_GET_TYPE_LEVEL_UP = "currency_get_type_level_up";
    public const string PK_CURRENCY_GET_TYPE_SHOP_BUY = "currency_get_type_shop_buy";
    public const string PK_CURRENCY_GET_TYPE_GACHA = "currency_get_type_gacha";
    public const string PK_CURRENCY_GET_TYPE_VIDEO_REWARD = "currency_get_type_video_reward";
    public const string PK_CURRENCY_GET_TYPE_EVENT = "currency_get_type_event";
    public const string PK_CURRENCY_GET_TYPE_OTHER = "currency_get_type_other";
    public const string PK_CURRENCY_SHOP = "currency_shop";
    public const string PK_CURRENCY_EXCHANGE = "currency_exchange";
    public const string PK_CURRENCY_REFRESH_ANIMAL = "currency_refresh_animal";
    public const string PK_CURRENCY_REFRESH_HAT = "currency_refresh_hat";
    public const string PK_CURRENCY_REFRESH_ANIMAL_TIMES = "currency_refresh_animal_times";
    public const string PK_CURRENCY_REFRESH_HAT_TIMES = "currency_refresh_hat_times";
    /// <summary>
    /// The numbers give the order of the guide from 1 to 5. Inserting a step means new numbers for
    /// the later ones, and old reports would no longer line up with them.
    /// </summary>
    public const string PV_STEP_1_GO = "step_1_go";
    public const string PV_STEP_2_BUY = "step_2_buy";
    public const string PV_STEP_3_COLLECT = "step_3_collect";
    public const string PV_STEP_4_BACK = "step_4_back";
    public const string PV_STEP_5_MAP = "step_5_map";
    public const string PV_ANIMAL = "animal";
    public const string PV_HAT = "hat";
    public const string PV_ORNAMENT = "ornament";
    public const string PV_FREE = "free";
    public const string PV_COIN = "coin";
    /// <summary>
    /// The text adds video_, which the constant's name leaves out. The boss event uses the same
    /// three texts for its own videos, so the event has to separate them.
    /// </summary>
    public const string PV_DISPLAY = "video_display";
    public const string PV_CLICK = "video_click";
    public const string PV_SUCCESS = "video_success";
}

public static class ThinkingDataSpecialBossConstants
{
    public const string EVENT_BOSSS = "bossevent";
    public const string BOSS_EVENT_BUTTON = "boss_event_button";
    public const string BOSS_EVENT_BUTTON_DISPLAY = "display";
    public const string BOSS_EVENT_BUTTON_CLICK = "click";
    public const string BOSS_EVENT_CHALLENGE = "boss_challenge";
    /// <summary>
    /// Starts with challenge_ and not with boss_challenge, so it can't be built from
    /// BOSS_EVENT_CHALLENGE.
    /// </summary>
    public const string BOSS_EVENT_CHALLENGE_FINISH = "challenge_finish";
    public const string BOSS_EVENT_ADD_CHALLENGE = "add_challenge";
    public const string BOSS_EVENT_ADD_CHALLENGE_CLICK = "button_click";
    /// <summary>
    /// An extra challenge can be gained by badge or by video, and each way has its own display,
    /// click and success. Comparing the two needs the same step from both sets.
    /// </summary>
    public const string BOSS_EVENT_ADD_CHALLENGE_BADGE_DISPLAY = "badge_display";
    public const string BOSS_EVENT_ADD_CHALLENGE_BADGE_CLICK = "badge_click";
    public const string BOSS_EVENT_ADD_CHALLENGE_BADGE_SUCCESS = "badge_success";
    public const string BOSS_EVENT_ADD_CHALLENGE_VIDEO_DISPLAY = "video_display";
    public const string BOSS_EVENT_ADD_CHALLENGE_VIDEO_CLICK = "video_click";
    public const string BOSS_EVENT_ADD_CHALLENGE_VIDEO_SUCCESS = "video_success";
    /// <summary>
    /// The texts of the two COUNT constants don't contain the word count: they are add_challenge
    /// with _badge or _video.
    /// </summary>
    public const string BOSS_EVENT_ADD_CHALLENGE_BADGE_COUNT = "add_challenge_badge";
    public const string BOSS_EVENT_ADD_CHALLENGE_VIDEO_COUNT = "add_challenge_video";
    public const string BOSS_EVENT_PRESENT = "present";
    /// <summary>
    /// Starts with the text of BOSS_EVENT_PRESENT, so a prefix search for present counts both.
    /// </summary>
    public const string BOSS_EVENT_PRESENT_IAP = "present_iap";
}
