/*
 * Turns each action on friends into a request through the methods of its base class, and hands the
 * reply to a callback. It also keeps Waiting, which PlayerFriendUI shows as the mark on its tab of
 * requests: reading the list of requests sets it, and each successful answer to a request lowers
 * it. Replies arrive later, so callbacks that touch a screen must check that it still exists.
 */
namespace Trovano;

/// <summary>Sends requests about friends to the game's server.</summary>
public sealed class FriendSystemNetController : SocialNetController
{
    public const string ACTION_GET_FRIEND_LIST = "getFriendList",
        ACTION_GET_APPLY_FRIEND_LIST = "getApplyFriendList", ACTION_SEARCH_PLAYER = "searchPlayerByGameUserId",
        ACTION_AGREE_APPLY_FRIEND = "agreeApplyFriend", ACTION_DENY_APPLY_FRIEND = "denyApplyFriend",
        ACTION_REMOVE_FRIEND = "removeFriend", ACTION_APPLY_FOR_FRIEND = "applyForFriend";

    /// <summary>How many players have asked to be the player's friend, by the server's last answer.</summary>
    public int Waiting { get; private set; }

    public void GetFriendList(Action<FriendList?>? callback) => Read(callback, ACTION_GET_FRIEND_LIST);

    public void GetApplyFriendList(Action<ApplyFriendList?>? callback) => Read<ApplyFriendList>(wishes =>
    {
        // Set before the callback runs, so the caller already sees the new number. A null reply
        // keeps the old one.
        Waiting = wishes?.total ?? Waiting;
        callback?.Invoke(wishes);
    }, ACTION_GET_APPLY_FRIEND_LIST);

    public void GetSearchPlayerResult(string otherPlayerUID, Action<SearchFriendResultData?>? callback) =>
        Read(callback, ACTION_SEARCH_PLAYER, "searchGameUserId", otherPlayerUID);

    public void ApplyFriend(string userid, Action<ResponseDataBase>? callback) => Ask(callback, ACTION_APPLY_FOR_FRIEND, "friendGameUserId", userid);
    public void AgreeApplyFriend(string userid, Action<ResponseDataBase>? callback) => Answer(callback, ACTION_AGREE_APPLY_FRIEND, userid);
    /// <summary>
    /// Goes through Answer like an acceptance, so a refusal lowers Waiting too; the caller learns
    /// only whether it worked.
    /// </summary>
    public void DenyApplyFriend(string userid, Action<bool>? callback) => Answer(reply => callback?.Invoke(reply.IsSuccess), ACTION_DENY_APPLY_FRIEND, userid);

    void Answer(Action<ResponseDataBase>? callback, string action, string userid) => Ask(reply =>
    {
        // Lowers the number without asking the server again: 3 becomes 2, and 0 stays 0. A failed
        // answer leaves it alone, since the request is still open.
        if (reply.IsSuccess) Waiting = Math.Max(0, Waiting - 1);
        callback?.Invoke(reply);
    }, action, "applyGameUserId", userid);

    public void RemoveFriend(string userid, Action<bool>? callback) => Do(callback, ACTION_REMOVE_FRIEND, "friendGameUserId", userid);

    /// <summary>The action of the "+" button beside a player in lists of friends, rivals and leaderboards. It can be pressed only once.</summary>
    public void BefriendBy(GameObject button, string userid) => ApplyFriend(userid, reply =>
    {
        // Runs for a failed reply as well as for a successful one. The button may be gone by then,
        // for example when a new search has refilled the list.
        if (button.Alive) button.Get<Button>()!.Interactable = false;
        if (!reply.IsSuccess)
        {
            PVPManager.ShowFriend_TotastErrorCode(reply.code);
            return;
        }
        PVPManager.Tell("friend_msg_requested");
        Report.Event(ClanAnalyConstants.EVENT_ID, (ClanAnalyConstants.Event_KEY_FRIENDS, ClanAnalyConstants.EVENT_VALUE_ADD));
    });
}
