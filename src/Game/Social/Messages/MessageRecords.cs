namespace Trovano;

/// <summary>The clan's list of messages.</summary>
public sealed class ClanMessageList
{
    public List<RequestJoinItemData> requestJoinList = [];
    public List<ApplySendInvitationItemData> applySendInvitationList = [];
    public List<NormalMessageItemData> normalMessageList = [];
}

/// <summary>A request to join the clan.</summary>
public sealed class RequestJoinItemData
{
    public int requestId;
    public string name = "", avatar = "";
}

/// <summary>A member's proposal to invite somebody. The leader decides.</summary>
public sealed class ApplySendInvitationItemData
{
    public int applyId;
    public string applyUserName = "", applyUserAvatar = "", targetUserName = "", targetUserAvatar = "";
}

public sealed class NormalMessageItemData
{
    public int messageId, type;
    public string infoUserName = "", infoUserAvatar = "";
}

/// <summary>News to show as cards in the zoo, the newest first.</summary>
public sealed class ClanNotificationList
{
    public int count;
    public List<ClanNotificationItemData> list = [];
    public TournamentNotiInfo? tournamentInfo;
}

public sealed class ClanNotificationItemData
{
    public const int Invitation = 5, Admitted = 6, Refused = 7;

    public string sendGameUserId = "", sendUserName = "", sendUservatar = "", clanName = "", clanAvatar = "";

    /// <summary>1 to 4 are messages from members.</summary>
    public int type;
    public int inviteId;
}

/// <summary>A round of the tournament that begins soon or is under way.</summary>
public sealed class TournamentNotiInfo
{
    public int secToRoundStart, round;

    /// <summary>True if the clan's button has been moved next to the play button.</summary>
    public bool moveToMiddle;
}
