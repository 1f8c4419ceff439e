/*
 * Names the reports on bundles, daily offers, check-in, the growth fund and other gifts.
 * GiftAnalyticConstants holds mostly endings to put after a pack's name, while the other classes
 * hold complete names. Most of those classes pair one event with the keys for its button, display
 * and purchase. The words in the texts often differ from those in the constants, such as novice
 * for NEW_USER and benefits for DAILY_GIFT, so search reports by the text.
 */
namespace Trovano;

public static class GiftAnalyticConstants
{
    public const string PACK_ALL_CLICK = "IAP_Pack_all_Click";
    /// <summary>
    /// All capitals, unlike _Click, _Detail and _Success below and unlike
    /// ChinaAdToIapConstants.IAP_SHOW, which is _Show. Where case counts, X_SHOW and X_Show are two
    /// names.
    /// </summary>
    public const string SHOW = "_SHOW";
    public const string CLICK = "_Click";
    public const string DETAIL = "_Detail";
    public const string SUCCESS = "_Success";
}

public static class NewUserGiftConstants
{
    public const string NEW_USER_GIFT = "novice_bundle";
    /// <summary>
    /// Drops the word bundle, so adding _button to NEW_USER_GIFT would give novice_bundle_button, a
    /// different name.
    /// </summary>
    public const string NEW_USER_GIFT_BUTTON = "novice_button";
    public const string NEW_USER_GIFT_PUSH = "novice_push";
    public const string NEW_USER_GIFT_BUY_CLICK = "novice_buy_click";
}

public static class NewUserDailyOfferConstants
{
    public const string NEW_USER_DAILY_OFFER = "novice_daily_offer";
    /// <summary>
    /// Here the stem does stay whole: novice_daily_offer plus _button. The AB_TEST values below
    /// don't carry it.
    /// </summary>
    public const string NEW_USER_DAILY_OFFER_BUTTON = "novice_daily_offer_button";
    public const string NEW_USER_DAILY_OFFER_PUSH = "novice_daily_offer_push";
    public const string NEW_USER_DAILY_OFFER_BUY_CLICK = "novice_daily_offer_buy_click";
    public const string NEW_USER_DAILY_OFFER_BUY_SUCCESS = "novice_daily_offer_buy_success";
    /// <summary>
    /// AB_All and AB_Daily name the two sides of a test and say nothing of the offer, so they need
    /// its event beside them.
    /// </summary>
    public const string NEW_USER_DAILY_OFFER_AB_TEST_ALL = "AB_All";
    public const string NEW_USER_DAILY_OFFER_AB_TEST_DAILY = "AB_Daily";
    public const string NEW_USER_DAILY_OFFER_DISPLAY = "novice_daily_offer_display";
}

public static class DailyGiftConstants
{
    public const string DAILY_GIFT = "benefits";
    /// <summary>
    /// Doubled and plain rewards have separate texts, receive_double_reward and receive_rewards;
    /// neither is a prefix of the other.
    /// </summary>
    public const string DAILY_GIFT_REWARD_DOUBLE = "receive_double_reward";
    public const string DAILY_GIFT_BUTTON = "benefits_button_click";
    public const string DAILY_GIFT_REWARD_PROGRESS = "rewards_progress";
    public const string DAILY_GIFT_REWARD = "receive_rewards";
    public const string DAILY_GIFT_CUMULATIVE = "cumulative_viewing";
    public const string DAILY_GIFT_VIDEO = "video_reward";
    public const string DAILY_GIFT_MAIN_DISPLAY = "benefits_display";
}

public static class DailyCheckInConstants
{
    public const string EVENT_ID = "check_in";
    public const string PK_CHECK = "check";
    /// <summary>
    /// The three values mark days 7, 14 and 21, one week apart, with no underscore before the
    /// number.
    /// </summary>
    public const string PV_DAY7 = "day7";
    public const string PV_DAY14 = "day14";
    public const string PV_DAY21 = "day21";
}

public static class AiBundleConstants
{
    public const string EVENT_AI_BUNDLE = "aibundle";
    public const string PK_AI_BUNDLE_BUTTON = "aibundle_button";
    /// <summary>
    /// The text ends in pushid, not push.
    /// </summary>
    public const string PK_AI_BUNDLE_PUSH = "aibundle_pushid";
    public const string PK_AI_BUNDLE_DISPLAY = "aibundle_display";
    public const string PK_AI_BUNDLE_BUY = "aibundle_buy";
    /// <summary>
    /// The special bundle puts special_ in front, so a search for names that start with aibundle_
    /// misses it.
    /// </summary>
    public const string PK_AI_SPECIAL_BUNDLE_DISPLAY = "special_aibundle_display";
    public const string PK_AI_SPECIAL_BUNDLE_BUY = "special_aibundle_buy";
}

public static class ThinkingDataRechargeGiftConstants
{
    public const string EVENT_RECHARGE_GIFT_EVENT = "rechargegift";
    public const string PK_RECHARGE_HOME_CLICK = "recharge_gift_button";
    public const string PK_GO_STORE_CLICK = "go_store";
    public const string PK_GET_REWARD = "get_reward";
    public const string PK_RECHARGE_GIFT_BUY = "recharge_gift_buy";
    /// <summary>
    /// Leaves out gift, unlike recharge_gift_button and recharge_gift_buy, so a filter on
    /// recharge_gift_ doesn't find it.
    /// </summary>
    public const string PK_RECHARGE_DISPLAY = "recharge_display";
}

public static class SwrveGrowthFundConstants
{
    public const string EVENT_GROWTHFUND = "growthfund";
    /// <summary>
    /// Display and reward are bare words that occur in other groups as well, so they have to go out
    /// under growthfund to be told apart.
    /// </summary>
    public const string PK_GROWTHFUND_DISPLAY = "display";
    public const string PK_GROWTHFUND_REWARD = "reward";
}

public static class ThinkingDataCustomPackageConstants
{
    public const string EVENT_CUSTOM_PACKAGE_EVENT = "optionalbundle";
    /// <summary>
    /// The texts say optional where the class says CustomPackage.
    /// </summary>
    public const string PK_ICON_CLICK = "optional_button_click";
    public const string PK_BUNDLE_BUY = "optional_bundle_buy";
    public const string PK_MAIN_DISPLAY = "optional_bundle_display";
}

public static class ThinkingDataPimboConstants
{
    public const string EVENT_PIMBO = "pimbo";
    public const string PK_PIMBO_BUTTON = "pimbo_button";
    public const string PK_PIMBO_TRIAL = "pimbo_trial";
    public const string PK_PIMBO_GET = "pimbo_get";
    public const string PK_PIMBO_VIDEO = "pimbo_video";
    public const string PK_PIMBO_MISSION = "pimbo_mission";
    public const string PK_PIMBO_SHOP_BUTTON = "pimbo_shop_button";
    public const string PK_PIMBO_BUNDLE = "pimbo_bundle";
}
