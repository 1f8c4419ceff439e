namespace Trovano;

/// <summary>The clan's list of messages.</summary>
public sealed class ClanMessageList
{
    public List<RequestJoinItemData> requestJoinList = [];
    public List<ApplySendInvitationItemData> applySendInvitationList = [];
    public List<NormalMessageItemData> normalMessageList = [];
}

/// <summary>Somebody asks to come in.</summary>
public sealed class RequestJoinItemData
{
    public int requestId;
    public string name = "", avatar = "";
}

/// <summary>A member wants to invite somebody. The leader decides.</summary>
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

/// <summary>Cards for the zoo, the newest first.</summary>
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

    /// <summary>1 to 4 come from members.</summary>
    public int type;
    public int inviteId;
}

/// <summary>A round of the tournament is near, or runs.</summary>
public sealed class TournamentNotiInfo
{
    public int secToRoundStart, round;

    /// <summary>The clan's button has taken the place next to Play.</summary>
    public bool moveToMiddle;
}
