/*
 * Holds the names for general progress, retention, ad counts, coins, game start and user
 * properties. They are compile-time constants, so an assembly that uses them keeps the old text
 * until it is compiled again. Some texts are only part of a name: those that end in an underscore
 * need a value appended, and those with {0} need string.Format. Names that differ only in case or
 * prefix occur in several classes and are counted apart, so check the class as well as the
 * constant.
 */
namespace Trovano;

/// <summary>
/// Reports are grouped by these names, here and in the files beside this one. So a name that was once sent with a misspelling has to keep it.
/// </summary>
public static class AnalyticConstants
{
    public const string APP_FIRST_START = "app_first_start";
    public const string USE_REVIVE = "Use_Revive";
    public const string UPGRADE_AIRSHIP = "Upgrade_Airship";
    public const string USE_CANNON = "Use_Cannon";
    /// <summary>
    /// Needs a name after it. Appending Airship gives the exact text of UPGRADE_AIRSHIP, so the two
    /// would be counted together.
    /// </summary>
    public const string UPGRADE = "Upgrade_";
    public const string TUTORIAL_COMPLETION = "Tutorial_Completion";
    public const string UNLOCK_SAVANNAH_3 = "Unlock_Savannah_3";
    public const string UNLOCK_SAVANNAH_5 = "Unlock_Savannah_5";
    public const string APPFLYER_UNLOCK_JURASSIC_ZONE = "AF_Unlock_Jurassic_Zone";
    /// <summary>
    /// Has no trailing underscore, unlike UPGRADE, so code that adds an area name must bring its
    /// own separator.
    /// </summary>
    public const string UNLOCK_AREA = "Unlock";
    public const string AF_LUCK_WHEEL = "AF_lucky_wheel";
    public const string AF_CATCH_ANIMAL = "AF_Catch";
    public const string REDEEM_CODE_SUCCESS = "Redeem_code_success";
    /// <summary>
    /// The x is plain text, not a placeholder: string.Format would return it unchanged.
    /// </summary>
    public const string SHIP_LEVEL_X = "Ship_level_x";
}

public static class AfAnalyticConstants
{
    public const string START_UP_DEVICE_IPHONE = "start_up_iphone";
    public const string START_UP_DEVICE_IPAD = "start_up_ipad";
    /// <summary>
    /// The only one of the four with a word instead of a day number, so it can't be built from a
    /// count.
    /// </summary>
    public const string DAY_REMAIN_NEXT = "day_remain_next";
    public const string DAY_REMAIN_3 = "day_remain_3";
    public const string DAY_REMAIN_7 = "day_remain_7";
    /// <summary>
    /// The plus sign is part of the text, so day_remain_30 without it would be another name.
    /// </summary>
    public const string DAY_REMAIN_30 = "day_remain_30+";
    /// <summary>
    /// Level 3 gives vip_level_3. ThinkingDataEventConstants.START_VIP_LEVEL is vip_level without a
    /// number, and UserProperty.VIP_LEVEL is Vip_Level; all three are different names.
    /// </summary>
    public const string VIP_LEVEL = "vip_level_{0}";
    /// <summary>
    /// The same 5 is written into VIEW_VIDEO_COUNT_MORE and VIEW_INTERSTITIAL_COUNT_MORE. Changing
    /// it here doesn't change those texts, so the three have to change together.
    /// </summary>
    public const int AD_MAX_COUNT = 5;
    /// <summary>
    /// A count of 3 gives view_ad_count_3. VIEW_AD_COUNT_MORE adds a plus sign, so AD_MAX_COUNT
    /// gives view_ad_count_5+.
    /// </summary>
    public const string VIEW_AD_COUNT = "view_ad_count_{0}";
    public const string VIEW_AD_COUNT_MORE = "view_ad_count_{0}+";
    public const string VIEW_VIDEO_COUNT_MORE = "Rewarded_view_ad_count_5+";
    public const string VIEW_INTERSTITIAL_COUNT_MORE = "Interstitial_view_ad_count_5+";
}

public static class SwrveAppsflyerConstants
{
    public const string APPSFLYER = "appsflyer";
    public const string AF_TOTORIAL_COMPLETION = "AF_Tutorial_Completion_Modified";
    public const string AF_CATCH_THE_FIRST_ELEPHANT = "AF_Catch_The_First_Elephant_Modified";
    /// <summary>
    /// Differs from AnalyticConstants.UNLOCK_SAVANNAH_3 by the AF_ prefix and the _Modified ending,
    /// so the same milestone has two names that don't add up in one report.
    /// </summary>
    public const string AF_UNLOCK_SAVANNAH_3 = "AF_Unlock_Savannah_3_Modified";
    public const string AF_UNLOCK_SAVANNAH_5 = "AF_Unlock_Savannah_5_Modified";
}

public static class ThinkingDataBaseEventsConstants
{
    /// <summary>
    /// The text is basicevents, although the class and the constant say base.
    /// </summary>
    public const string EVENT_BASE_EVENT = "basicevents";
    public const string PK_GAME_LAUNCH = "game_launch";
    public const string PK_BUY_COIN = "buy_coin";
    public const string PK_FREE_COIN = "free_coin";
    public const string PK_SPEND_COIN = "spend_coin";
    public const string PK_VIP_COIN = "vip_coin";
    public const string PK_TAME_NEW_ANIMALS = "tame_new_animals";
    public const string PK_HATCH_TIMES = "hatch_times";
    public const string PK_HAT_BUTTON_CLICK = "hat_button_click";
    public const string PK_WEAR_HAT = "wear_hat";
    public const string PK_FIRST_PAY_DAY = "first_pay_day";
    public const string PK_FIRST_PAY_LEVEL = "first_pay_level";
    public const string PK_PAY_OR_NOT = "pay_or_not";
    public const string PK_COIN_BOX = "coin_box";
}

public static class ThinkingDataEventConstants
{
    public const string ECONOMY_PURCHASE = "economy_purchase";
    public const string GAME_START = "gamestart";
    public const string ENERGY = "energy";
    public const string START = "start";
    public const string SWITCHING_MAP = "switching_map";
    /// <summary>
    /// The sizes are bare words, so small says nothing about energy unless it is sent together with
    /// ENERGY.
    /// </summary>
    public const string ENERGY_SMALL = "small";
    public const string ENERGY_MEDIUM = "medium";
    public const string ENERGY_LARGE = "large";
    public const string DISPLAY = "display";
    public const string CLICK = "click";
    public const string BUTTON = "button";
    public const string START_VIP_LEVEL = "vip_level";
    public const string START_LEVEL = "level";
}

public static class ThinkingDataOtherConstants
{
    public const string EVENT_GUIDE_NEWUSER = "guide_newuser";
    public const string EVENT_INITIALIZATION_NEWUSER = "initialization_newuser";
    public const string PK_NEWUSER_COUNT = "newuser_count";
    /// <summary>
    /// A separate name from newuser_count; sending one in place of the other would mix two series.
    /// </summary>
    public const string PK_NEWUSER_COUNT_2 = "newuser_count_2";
    public const string PK_REVENUE_COUNT = "revenue_count";
}

public static class UserProperty
{
    public const string APP_START_DATE = "app_start_date";
    public const string APP_TOTAL_START_COUNT = "app_total_start_count";
    public const string APP_DAY_START_DAY_COUNT = "app_day_start_count";
    public const string SPACE_PLAY_COUNT = "space_play_count";
    public const string REGULAR_PLAY_COUNT = "regular_play_count";
    public const string SALE_CLICK_COUNT = "sale_click_count";
    public const string FIRST_PURCHASE = "first_purchase";
    public const string FIRST_PURCHASE_IAPID = "first_purchase_iapId";
    /// <summary>
    /// A prefix that needs the area after it: Savannah would give purchase_Savannah.
    /// </summary>
    public const string PURCHASE_AREA = "purchase_";
    public const string ALL_VIDEO_WATCH = "all_video_watch";
    public const string ALL_INTER_WATCH = "all_inter_watch";
    public const string VISIT_DOUBLE_VIDEO_WATCH = "visit_double_video_watch";
    public const string REFRESH_MISSION_VIDEO_WATCH = "refresh_mission_video_watch";
    public const string REVIVE_VIDEO_WATCH = "revive_video_watch";
    public const string DOUBLE_COIN_VIDEO_WATCH = "double_coin_video_watch";
    public const string NPS_ABTEST = "user_NPS_ABtest";
    /// <summary>
    /// The _v2 ending keeps this test's groups apart from those under NPS_ABTEST, so a player can
    /// have a value for both.
    /// </summary>
    public const string NPS_ABTEST_V2 = "user_NPS_ABtest_v2";
    public const string CHANNEL = "channel";
    public const string VIP_LEVEL = "Vip_Level";
    /// <summary>
    /// The text says currency where the constant says BADGE, as in ThinkingDataBadgeConstants.
    /// </summary>
    public const string BADGE_PAY_USER = "currency_pay_user";
    public const string ABTEST_ADCOIN = "user_ADcoin_ABtest";
}
