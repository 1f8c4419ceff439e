/*
 * Sends the requests about a clan itself: finding, founding, editing and leaving it, and removing
 * members. GetPlayerClanInfoList does more than ask: it copies the answer into PVPManager's
 * userData, starts the claims for unclaimed rewards, and only then calls back. Other features read
 * the clan from userData, so what they see is as fresh as the last good answer.
 */
namespace Trovano;

/// <summary>Sends requests about clans to the game's server.</summary>
public sealed partial class ClanSystemNetController : SocialNetController
{
    public const string ACTION_CREATECLAN = "createClan", ACTION_SEARCH_CLAN = "searchClan", ACTION_EDITCLAN_INFO = "editClanInfo",
        ACTION_GET_PLAYER_CLAN_INFO = "getPlayerClanInfo", ACTION_GET_FRIEND_CLAN_INFO = "getFriendClanInfo", ACTION_GETPLAYER_CLANID = "getPlayerClanId",
        ACTION_LEAVE_CLAN = "leaveClan", ACTION_REMOVE_CLAN_MEMBER = "removeClanMember", ACTION_CHANGE_LANG = "changeLang";

    /// <summary>Asks for the player's clan. The game also remembers which one it is, so that other features need not ask.</summary>
    public void GetPlayerClanInfoList(Action<PlayerClanInfoList?>? callback) => Read<PlayerClanInfoList>(clan =>
    {
        // A null answer, or an isHaveClan other than 0 or 1, leaves the remembered clan as it was
        // and claims nothing. The callback still runs, so it must cope with null.
        if (clan is { isHaveClan: 0 or 1 })
        {
            // Comes before the callback, so that the callback already finds the new clan in
            // userData.
            Remember(clan);
            // Runs for isHaveClan 0 as well, so rewards can still be claimed by a player who has
            // no clan now.
            Fetch(clan.unclaimed);
        }
        callback?.Invoke(clan);
    }, ACTION_GET_PLAYER_CLAN_INFO);

    static void Remember(PlayerClanInfoList clan)
    {
        // All four values change together, so no name or emblem of a former clan is left behind.
        // The -1 fails the test ClanId > 0, by which the bot's errands tell whether there is a
        // clan.
        var user = PVPManager.Instance.userData;
        if (clan.isHaveClan == 1)
            (user.ClanId, user.ClanAvatar, user.ClanName, user.ClanMemberNum) = (clan.clanId, clan.clanAvatar, clan.clanName, clan.memberCount);
        else (user.ClanId, user.ClanAvatar, user.ClanName, user.ClanMemberNum) = (-1, "", "", 0);
    }

    public void GetFriendClanInfoList(string userId, Action<PlayerClanInfoList?>? callback) =>
        Read(callback, ACTION_GET_FRIEND_CLAN_INFO, "friendGameUserId", userId);
    public void GetPlayerClanID(Action<ClanIDInfo>? callback) => ReadIfThere(callback, ACTION_GETPLAYER_CLANID);
    public void GetSearchClanResult(string clanName, Action<SearchClanList>? callback) => ReadIfThere(callback, ACTION_SEARCH_CLAN, "searchStr", clanName);

    public void CreateClan(string clanName, string avatar, string description, Action<ResponseDataBase>? callback) =>
        Ask(callback, ACTION_CREATECLAN, "clanName", clanName, "avatar", avatar, "description", description);

    /// <summary>
    /// Name, avatar and description are sent with each edit, so a caller that changes one must pass
    /// the other two as they are.
    /// </summary>
    public void EditorClanInfo(string id, string clanName, string avatar, string description, Action<ResponseDataBase>? callback) =>
        Ask(callback, ACTION_EDITCLAN_INFO, "id", id, "clanName", clanName, "avatar", avatar, "description", description);

    /// <summary>
    /// Leaves userData alone: the clan remembered there changes with the next good answer to
    /// GetPlayerClanInfoList.
    /// </summary>
    public void LeaveClan(Action<bool>? callback) => Do(callback, ACTION_LEAVE_CLAN);
    public void RemoveClanMember(string userId, Action<bool>? callback) => Do(callback, ACTION_REMOVE_CLAN_MEMBER, "targetGameUserId", userId);

    /// <summary>Tells the server the player's language, so that others see his name in the right letters.</summary>
    public void ChangeLang(string langCode) => Ask(null, ACTION_CHANGE_LANG, "lang", langCode);
}
