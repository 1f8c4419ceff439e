/*
 * Holds the texts by which senders and listeners find each other: OstrixEventManager gets the same
 * constant in PostNotify and in Register. With nameof, renaming a member changes its text as well,
 * which matters wherever the text is written out by hand. Constants are copied into the code that
 * uses them, so an assembly built earlier keeps the former text until it is built again.
 */
namespace Trovano;

/// <summary>The events of the bus. Each is named like its text, but for a few whose texts are older than their names.</summary>
public static class OstrixEventKey
{
    public const string SUBMIT_UNLOCK_ACHIEVEMENT = nameof(SUBMIT_UNLOCK_ACHIEVEMENT);
    public const string GAME_PAUSE = nameof(GAME_PAUSE);
    public const string GAME_RESUME = nameof(GAME_RESUME);
    public const string SHOP_REFRESH = nameof(SHOP_REFRESH);
    public const string SHOW_NETWORK_ERROR_DIALOG = nameof(SHOW_NETWORK_ERROR_DIALOG);
    public const string SHOW_PAY_ERROR_DIALOG = nameof(SHOW_PAY_ERROR_DIALOG);
    public const string SHOW_PAY_CANCEL_DIALOG = nameof(SHOW_PAY_CANCEL_DIALOG);
    public const string SHOW_MESSAGE_DIALOGTIPS = nameof(SHOW_MESSAGE_DIALOGTIPS);
    public const string SHOW_NO_AD_DIALOG = nameof(SHOW_NO_AD_DIALOG);
    public const string PAY_SUBSCRIBE_CHANGE = nameof(PAY_SUBSCRIBE_CHANGE);
    public const string IAP_PAY_CHANGE = nameof(IAP_PAY_CHANGE);
    public const string REFRESH_EPIC_ANIMAL = nameof(REFRESH_EPIC_ANIMAL);
    /// <summary>
    /// Written out because nameof would give another text, and whatever uses this one literally
    /// would no longer match.
    /// </summary>
    public const string AIRSHIP_TRANSITION_IN_COMPLETE = "AirshipTransitionInComplete";
    public const string REFRESH_VIP_REWARD_STATE = nameof(REFRESH_VIP_REWARD_STATE);
    public const string REFRESH_HOME_VIP = nameof(REFRESH_HOME_VIP);
    public const string REFRESH_PRIVACY_STATE = nameof(REFRESH_PRIVACY_STATE);
    public const string REFRESH_UNLOCK_POINT = nameof(REFRESH_UNLOCK_POINT);
    public const string REFRESH_SUBSCRIBE_EFFECT = nameof(REFRESH_SUBSCRIBE_EFFECT);
    public const string REFRESH_DECORATION_SELECT_STATE = nameof(REFRESH_DECORATION_SELECT_STATE);
    public const string REFRESH_SPECIAL_EVENT_GIFT_BUY_STATE = nameof(REFRESH_SPECIAL_EVENT_GIFT_BUY_STATE);
    public const string REFRESH_SPECIAL_EVENT_MISSION_GET_STATE = nameof(REFRESH_SPECIAL_EVENT_MISSION_GET_STATE);
    public const string NEW_USER_GIFT = nameof(NEW_USER_GIFT);
    public const string NEW_USER_DAILY_OFFER = nameof(NEW_USER_DAILY_OFFER);
    /// <summary>
    /// A screen that registers through HearsWhenShown misses this while it is hidden, so it has to
    /// read the current state when it opens.
    /// </summary>
    public const string IAP_PURCHASE_SUCCESS = nameof(IAP_PURCHASE_SUCCESS);
    public const string MAP_UPGRADE = nameof(MAP_UPGRADE);
    public const string ZOO_ENCLOSURE_BOUNDS_CHANGE = nameof(ZOO_ENCLOSURE_BOUNDS_CHANGE);
    public const string UPDATE_CURRENCY = nameof(UPDATE_CURRENCY);
    public const string BATTLEPASS_LEVEL_UPDATE = nameof(BATTLEPASS_LEVEL_UPDATE);
    /// <summary>
    /// TabView sends this after every switch, also for a click and for the first tab. The value is
    /// an OstrixAny&lt;string&gt; of the index and the object's name with nothing between them: tab
    /// 2 of an object named Shop gives "2Shop". Reading it with GetValue&lt;int&gt; would return
    /// the default.
    /// </summary>
    public const string EVENT_TABBUTTON_LEFT_RIGHT_MOVE = nameof(EVENT_TABBUTTON_LEFT_RIGHT_MOVE);
    public const string EVENT_REFRESH_LASSOUI = nameof(EVENT_REFRESH_LASSOUI);
}
