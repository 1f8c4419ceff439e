/*
 * Names the reports on timed events, boosts, push messages, the lucky draw and the battle passes.
 * Each class covers one feature and usually pairs an event name with the keys or values that go
 * with it. Several values are plain words such as click or display, which repeat between classes
 * and can be understood only with their event. ThinkingDataNewPlayerBPConstants differs from
 * ThinkingDataBattlePassConstants in having an event for each action instead of one event with
 * several keys.
 */
namespace Trovano;

public static class SpecialEventConstants
{
    public const string EVENT_SPECIAL_EVENT = "SpecialEvent";
    /// <summary>
    /// This and the names below repeat the text of EVENT_SPECIAL_EVENT as their prefix, so renaming
    /// that constant alone would split the group.
    /// </summary>
    public const string EVENT_SHOW_MENU = "SpecialEvent_ShowMenuUI";
    public const string EVENT_PURCHASE = "SpecialEvent_Purchase";
    public const string EVENT_TOKEN_NOT_ENOUGH = "SpecialEvent_TokenNotEnough";
    public const string EVENT_TOKENS_COLLECT = "SpecialEvent_TokensCollect";
}

public static class CNYActivityAnalyticConstants
{
    public const string NIAN = "CNYFestival_Nian";
    /// <summary>
    /// Show and Finish have no leading underscore, unlike the endings in ChinaAdToIapConstants.
    /// Code that appends them to CNYFestival_Nian has to supply any separator itself.
    /// </summary>
    public const string SHOW = "Show";
    public const string FINISH = "Finish";
    public const string DRAGON = "CNYFestival_Dragon";
}

public static class ActivityConstants
{
    public const string EVENT_ID = "activity";
    public const string ACTIVITY_NAME = "activity_name";
    public const string MISSION_COMPLETE = "eventmission_complete";
    public const string GOODS_GAIN = "goods_gain";
    public const string DONE_NUM = "done_num";
    public const string ACTIVITY_BUNDLE = "activity_bundle";
    public const string LINKAGE_PAGE = "linkage_page";
    public const string ACTIVITY_BUTTON = "activity_button";
    public const string CHEST = "chest";
    public const string CHEST_ITEMS = "chest_items";
    /// <summary>
    /// Same text as VideoConstants.VIDEO_AD_CLICK, so the event it is sent under has to tell an
    /// activity's video from others.
    /// </summary>
    public const string ACTITY_VIDEO_AD_CLICK = "video_ad_click";
    public const string ACTITY_VIDEO_AD_SUCCESS = "video_ad_success";
}

public static class ChessboardConstants
{
    public const string cbName = "bingo";
}

public static class BoostEventConstants
{
    public const string EVENT_ID = "boost_event";
    public const string BUFF_USE = "use";
    /// <summary>
    /// The part before _buy says how the boost was paid for, with coins or by video; use stands
    /// apart as the spending of a boost.
    /// </summary>
    public const string BUFF_COIN_BUY = "coin_buy";
    public const string BUFF_VIDEO_BUY = "video_buy";
}

public static class EventPush
{
    public const string EVENT_ID = "push";
    public const string PUSH_DISPLAY = "push_display";
    public const string PUSH_REWARD_GET = "push_reward_get";
    public const string PUSH_CLOSE = "push_close";
    public const string PUSH_CLICK = "push_click";
    public const string QX_PUSH = "qx_push";
    public const string PUSH_VALUE_TIKTOK = "tiktok";
}

public static class ThinkingDataLuckyDrawConstants
{
    public const string BUFF = "buff";
    public const string OPEN = "open";
    public const string CLOSE = "close";
    public const string FREE_GACHA = "free_gacha";
    public const string RESULT = "result";
    public const string GET_BUFF = "get_buff";
    public const string CUMULATIVE_REWARD = "cumulative_reward";
    public const string CLICK = "click";
    public const string PUSH = "push";
    public const string DISPLAY = "display";
    public const string SUCCESS = "success";
    /// <summary>
    /// TICKRT and TICKET hold the same text, so reports can't show which constant was used. Change
    /// both or neither.
    /// </summary>
    public const string TICKRT = "ticket";
    public const string SUPER_REWARD = "super_reward";
    public const string MORE_COIN = "more_coin";
    /// <summary>
    /// The text reads rare where the constant reads RATE.
    /// </summary>
    public const string MORE_RATE_ANIMAL = "more_rare_animal";
    public const string REVIVE = "revive";
    public const string START_RUN = "start_run";
    public const string FASTER_ANIMAL_TAMING = "faster_animal_taming";
    public const string COIN = "coin";
    public const string TICKET = "ticket";
    public const string RETURN = "return";
    public const string GET = "get";
    /// <summary>
    /// Ends in an underscore and needs a value after it: 10 would give cumulative_10.
    /// CUMULATIVE_REWARD is a complete name, so the two aren't interchangeable.
    /// </summary>
    public const string CUMULATIVE_VALUE = "cumulative_";
}

public static class ThinkingDataAccumulateeConstants
{
    public const string EVENT_ACCUMULATE = "accumulate_event";
    public const string PK_ACCUMULATE_HOME_BUTTON = "accumulate_event_button";
    public const string PK_ACCUMULATE_GO_BUTTON = "accumulate_event_go";
    /// <summary>
    /// The text ends in complete, not get, so search reports for accumulate_event_complete.
    /// </summary>
    public const string PK_ACCUMULATE_GET_BUTTON = "accumulate_event_complete";
    public const string PK_ACCUMULATE_MAIN_DISPLAY = "accumulate_event_display";
}

public static class ThinkingDataBattlePassConstants
{
    /// <summary>
    /// One word here but battle_pass_ in the keys below, so a key can't be built by adding to the
    /// event name.
    /// </summary>
    public const string EVENT_BATTLEPASS = "battlepass";
    public const string PK_BATTLEPASS_BUTTON = "battle_pass_button";
    public const string PK_BATTLEPASS_BUY = "battle_pass_buy";
    public const string PK_BATTLEPASS_LEVEL = "battle_pass_level";
    public const string PK_BATTLEPASS_REWARD = "battle_pass_reward_get";
}

public static class ThinkingDataNewPlayerBPConstants
{
    public const string EVENT_BUTTON = "new_player_battle_pass_button";
    public const string EVENT_BUY = "new_player_battle_pass_buy";
    public const string EVENT_BUY_MAIN_DISPLAY = "new_player_battle_pass_buy_main_display";
    public const string EVENT_REWARD_GET = "new_player_battle_pass_reward_get";
    public const string EVENT_LEVEL = "new_player_battle_pass_level";
    /// <summary>
    /// PK_SOURCE goes with the PV_SOURCE_ values and PK_TRACK with the PV_TRACK_ values: source is
    /// Shop_UI or BP_UI, and track is free or paid. The mixed case of the source values is part of
    /// the text.
    /// </summary>
    public const string PK_SOURCE = "source";
    public const string PK_TRACK = "track";
    public const string PV_SOURCE_SHOP_UI = "Shop_UI";
    public const string PV_SOURCE_BP_UI = "BP_UI";
    public const string PV_TRACK_FREE = "free";
    public const string PV_TRACK_PAID = "paid";
}
