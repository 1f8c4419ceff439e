namespace Trovano;

/// <summary>Asks the game's server about friends.</summary>
public sealed class FriendSystemNetController : SocialNetController
{
    public const string ACTION_GET_FRIEND_LIST = "getFriendList", ACTION_GET_APPLY_FRIEND_LIST = "getApplyFriendList", ACTION_SEARCH_PLAYER = "searchPlayerByGameUserId",
        ACTION_AGREE_APPLY_FRIEND = "agreeApplyFriend", ACTION_DENY_APPLY_FRIEND = "denyApplyFriend", ACTION_REMOVE_FRIEND = "removeFriend", ACTION_APPLY_FOR_FRIEND = "applyForFriend";

    public void GetFriendList(Action<FriendList?>? callback) => Read(callback, ACTION_GET_FRIEND_LIST);
    public void GetApplyFriendList(Action<ApplyFriendList?>? callback) => Read(callback, ACTION_GET_APPLY_FRIEND_LIST);
    public void GetSearchPlayerResult(string otherPlayerUID, Action<SearchFriendResultData?>? callback) => Read(callback, ACTION_SEARCH_PLAYER, "searchGameUserId", otherPlayerUID);

    public void ApplyFriend(string userid, Action<ResponseDataBase>? callback) => Ask(callback, ACTION_APPLY_FOR_FRIEND, "friendGameUserId", userid);
    public void AgreeApplyFriend(string userid, Action<ResponseDataBase>? callback) => Ask(callback, ACTION_AGREE_APPLY_FRIEND, "applyGameUserId", userid);
    public void DenyApplyFriend(string userid, Action<bool>? callback) => Do(callback, ACTION_DENY_APPLY_FRIEND, "applyGameUserId", userid);
    public void RemoveFriend(string userid, Action<bool>? callback) => Do(callback, ACTION_REMOVE_FRIEND, "friendGameUserId", userid);

    /// <summary>What a "+" beside somebody does, in a list of friends, of rivals or of the best. It can be touched once.</summary>
    public void BefriendBy(GameObject button, string userid) => ApplyFriend(userid, reply =>
    {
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
