namespace Trovano;

public static class GiftAnalyticConstants
{
    public const string SHOW = "_SHOW";
    public const string CLICK = "_Click";
    public const string SUCCESS = "_Success";
}

public static class NewUserGiftConstants
{
    public const string NEW_USER_GIFT = "novice_bundle";
    public const string NEW_USER_GIFT_BUTTON = "novice_button";
    public const string NEW_USER_GIFT_PUSH = "novice_push";
    public const string NEW_USER_GIFT_BUY_CLICK = "novice_buy_click";
}

public static class NewUserDailyOfferConstants
{
    public const string NEW_USER_DAILY_OFFER = "novice_daily_offer";
    public const string NEW_USER_DAILY_OFFER_BUY_SUCCESS = "novice_daily_offer_buy_success";
    public const string NEW_USER_DAILY_OFFER_AB_TEST_ALL = "AB_All";
    public const string NEW_USER_DAILY_OFFER_AB_TEST_DAILY = "AB_Daily";
    public const string NEW_USER_DAILY_OFFER_DISPLAY = "novice_daily_offer_display";
}

public static class DailyGiftConstants
{
    public const string DAILY_GIFT = "benefits";
    public const string DAILY_GIFT_REWARD_DOUBLE = "receive_double_reward";
    public const string DAILY_GIFT_BUTTON = "benefits_button_click";
    public const string DAILY_GIFT_REWARD_PROGRESS = "rewards_progress";
    public const string DAILY_GIFT_REWARD = "receive_rewards";
    public const string DAILY_GIFT_CUMULATIVE = "cumulative_viewing";
}

public static class DailyCheckInConstants
{
    public const string EVENT_ID = "check_in";
    public const string PK_CHECK = "check";
}

public static class AiBundleConstants
{
    public const string EVENT_AI_BUNDLE = "aibundle";
    public const string PK_AI_BUNDLE_BUY = "aibundle_buy";
}

public static class ThinkingDataRechargeGiftConstants
{
    public const string EVENT_RECHARGE_GIFT_EVENT = "rechargegift";
    public const string PK_GO_STORE_CLICK = "go_store";
    public const string PK_GET_REWARD = "get_reward";
    public const string PK_RECHARGE_GIFT_BUY = "recharge_gift_buy";
    public const string PK_RECHARGE_DISPLAY = "recharge_display";
}
