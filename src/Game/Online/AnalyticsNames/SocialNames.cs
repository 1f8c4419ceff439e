/*
 * Names the analytics events for social features: sharing, player against player, clans and
 * community links. ShareConstants, PvPConstants, ClanAnalyConstants and
 * ThinkingDataSocialMediaConstants each set one event id and list the more detailed texts that go
 * with it, while SocialAnalyticConstants is a flat list. Callers combine the texts, and nothing
 * here enforces which value belongs to which key.
 */
namespace Trovano;

public static class SocialAnalyticConstants
{
    public const string ENTER_KTPLAY_COUNT = "Social_Enter_Ktplay_Count";
    public const string DuvozEdaru_CLICK = "DuvozEdaru_click";
    public const string RENAME_BUTTON_CLICK = "Social_Rename_Button_Click";
    public const string TAKE_PICTURE_CLICK = "Social_Take_picture";
    /// <summary>
    /// Differs from the text of KT_INTERSTITIALSTATE_WILLAPPEAR in its last letter alone, so a slip
    /// between the two is easy to overlook in reports.
    /// </summary>
    public const string KT_INTERSTITIALSTATE_DIDFINISH = "Social_Ktplay_IMT";
    public const string KT_INTERSTITIALSTATE_WILLAPPEAR = "Social_Ktplay_IMF";
}

public static class ShareConstants
{
    public const string EVENT_ID = "share";
    public const string SHARE_CLICK = "share_click";
    public const string SHARE_SUCCESS = "share_success";
}

public static class PvPConstants
{
    public const string EVENT_ID = "pvp";
    public const string PVP_PAGE = "pvp_page";
    public const string PVP_RUN = "pvp_run";
    public const string PVP_SHOP = "pvp_shop";
}

public static class ClanAnalyConstants
{
    public const string EVENT_ID = "clan";
    /// <summary>
    /// Names in this class start with either Event_ or EVENT_, and C# tells the two apart, so copy
    /// the case exactly.
    /// </summary>
    public const string Event_KEY_GUILD = "guild";
    public const string Event_KEY_FRIENDS = "friends";
    public const string Event_KEY_MISSION = "clan_mission";
    public const string Event_KEY_TOURNAMENT = "clan_tournament";
    public const string EVENT_VALUE_EASTABLISH = "establish";
    public const string EVENT_VALUE_DISSOLUTION = "dissolution";
    public const string EVENT_VALUE_APPLY = "apply";
    public const string EVENT_VALUE_KICK = "kick";
    /// <summary>
    /// EVENT_UA_JOIN_SUCCESS is this text with "clan_" in front, and EVENT_UA_EXIT relates to
    /// EVENT_VALUE_EXIT in the same way. They are written out separately, so change both of a pair
    /// together.
    /// </summary>
    public const string EVENT_VALUE_JOIN = "join_success";
    public const string EVENT_VALUE_EXIT = "exit";
    public const string EVENT_VALUE_ADD = "add";
    public const string EVENT_VALUE_DELETE = "delete";
    public const string Event_VALUE_REWARDS = "clan_rewards";
    /// <summary>
    /// Not interchangeable with EVENT_VALUE_APPLY: this sends "application", that one "apply".
    /// </summary>
    public const string EVENT_VALUE_Enroll = "application";
    public const string EVENT_VALUE_T_Reward = "claim_rewards";
    public const string EVENT_UA_EXIT = "clan_exit";
    public const string EVENT_UA_JOIN_SUCCESS = "clan_join_success";
}

public static class ThinkingDataSocialMediaConstants
{
    public const string EVENTID = "community";
    public const string EVENTKEY_CLICK = "click";
    public const string EVENTKEY_GETWARD = "getreward";
    public const string EVENTVALUE_DISCORD = "discord";
    public const string EVENTVALUE_FANBOOK = "fanbook";
    public const string EVENTVALUE_WEIBO = "weibo";
    public const string EVENTVALUE_DOUYIN = "douyin";
    public const string EVENTVALUE_WECHAT = "wechat";
    public const string EVENTVALUE_UNICOM = "unicom";
}
