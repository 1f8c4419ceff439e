/*
 * Turns each request about joining, invitations and messages into an action name with named
 * arguments. The helpers that send them differ in what the callback gets: with Ask it is a
 * ResponseDataBase, whose success and error code the caller checks; with Do it is a bool; with
 * ReadIfThere it is the list that was read. Requests to join and invitations are answered by pairs
 * of methods, which take the number of the request and not the id of a user.
 */
namespace Trovano;

// Requests to join, invitations, and messages between members.
public sealed partial class ClanSystemNetController
{
    /// <summary>
    /// These texts tell the server which action is meant, so they can't be renamed on this side
    /// alone.
    /// </summary>
    public const string ACTION_REQUEST_TO_JOIN_CLAN = "requestToJoinClan", ACTION_AGREE_REQUEST_TO_JOIN_CLAN = "agreeRequestToJoinClan",
        ACTION_DENY_REQUEST_TO_JOIN_CLAN = "denyRequestToJoinClan",
        ACTION_INVITE_TO_CLAN = "inviteToClan", ACTION_AGREE_SEND_INVITATION = "agreeSendInvitation",
        ACTION_DENY_SEND_INVITATION = "denySendInvitation", ACTION_ACCEPT_INVITATION = "acceptInvitation", ACTION_DENY_INVITATION = "denyInvitation",
        ACTION_GET_MESSAGE_LIST = "getMessageList", ACTION_READ_NORMAL_MESSAGE = "readNormalMessage",
        ACTION_SEND_CLAN_NOTIFICATION = "sendClanNotification", ACTION_GET_CLAN_NOTIFICATION_LIST = "getClanNotificationList";

    public void RequestToJoinClan(int clanId, Action<ResponseDataBase>? callback) => Ask(callback, ACTION_REQUEST_TO_JOIN_CLAN, "clanId", clanId);
    public void AgreeRequestToJoinClan(int requestId, Action<ResponseDataBase>? callback) =>
        Ask(callback, ACTION_AGREE_REQUEST_TO_JOIN_CLAN, "requestId", requestId);
    public void DenyRequestToJoinClan(int requestId, Action<ResponseDataBase>? callback) =>
        Ask(callback, ACTION_DENY_REQUEST_TO_JOIN_CLAN, "requestId", requestId);

    /// <summary>
    /// The user is named by his text id here, unlike in the methods below, which take a number.
    /// </summary>
    public void InviteToClan(string userID, Action<ResponseDataBase>? callback) => Ask(callback, ACTION_INVITE_TO_CLAN, "inviteGameUserId", userID);

    /// <summary>Accepts the invitation that a member has proposed to the leader.</summary>
    public void AgreeSendInvitate(int applyId, Action<ResponseDataBase>? callback) => Ask(callback, ACTION_AGREE_SEND_INVITATION, "applyId", applyId);
    public void DenySendInvitate(int applyId, Action<ResponseDataBase>? callback) => Ask(callback, ACTION_DENY_SEND_INVITATION, "applyId", applyId);

    /// <summary>
    /// The number is sent under the key inviteId: it stands for the invitation, not for the invited
    /// player.
    /// </summary>
    public void AcceptInvitation(int invitedId, Action<ResponseDataBase>? callback) => Ask(callback, ACTION_ACCEPT_INVITATION, "inviteId", invitedId);
    public void DenyInvitation(int invitedId, Action<ResponseDataBase>? callback) => Ask(callback, ACTION_DENY_INVITATION, "inviteId", invitedId);

    public void GetMessageList(Action<ClanMessageList>? callback) => ReadIfThere(callback, ACTION_GET_MESSAGE_LIST);
    public void ReadNormalMessage(int messageId, Action<bool>? callback) => Do(callback, ACTION_READ_NORMAL_MESSAGE, "messageId", messageId);

    /// <summary>
    /// The type is one of the numbers 1 to 4 from ClanMemberItemBtns, for example 3 for Remind.
    /// That class blocks further notifications only when the callback gets true, so after a failure
    /// the player can try again.
    /// </summary>
    public void SendClanNotification(string userId, int type, Action<bool>? callback) =>
        Do(callback, ACTION_SEND_CLAN_NOTIFICATION, "targetGameUserId", userId, "type", type);
    public void GetClanNotification(Action<ClanNotificationList>? callback) => ReadIfThere(callback, ACTION_GET_CLAN_NOTIFICATION_LIST);
}
