namespace Trovano;

// The server's records about clans. The fields have the names of the reply's keys, and missing ones stay empty.

/// <summary>A clan with its members, or a list of clans that the player can join.</summary>
public sealed class PlayerClanInfoList
{
    public List<ClanItemData> list = [];
    public int count;

    /// <summary>1 if the player is in a clan, else 0.</summary>
    public int isHaveClan;

    public string clanName = "", clanAvatar = "", description = "";
    public int clanId, memberCount, limit, score, totalPvpScoreContritution;

    /// <summary>1 if the player is its leader, and 1 if there are unread messages.</summary>
    public int isLeader, isHaveMessage;

    /// <summary>Whether the player has asked to join this clan and still waits for the answer.</summary>
    public bool hasAsked;

    /// <summary>The clan's place among all clans.</summary>
    public int clanRank;

    public List<ClanMemberItemData> memberList = [];

    public UnclaimedClanRewards unclaimed = new();

    const int LastPlaceTold = 50;

    public string PlaceText => clanRank is >= 1 and <= LastPlaceTold ? $"{clanRank}" : Texts.Get("clan_tournament_noleaderboard");

    /// <summary>The members, beginning with the one who rode farthest for the clan's missions.</summary>
    public IEnumerable<ClanMemberItemData> InOrder => memberList.OrderByDescending(static member => member.missionDistanceContribution);
}

/// <summary>What the player has won with a clan and can't take on its page any more: its time is over, or he has left.</summary>
public sealed class UnclaimedClanRewards
{
    public List<UnclaimedClanReward> missions = [], tournaments = [];
}

public sealed class UnclaimedClanReward
{
    public int id;
    public string rewards = "";
}

public sealed class SearchClanList
{
    public int count;
    public List<ClanItemData> list = [];
}

public sealed class ClanItemData
{
    public int clanId, memberCount, limit, score;
    public string clanName = "", clanAvatar = "";
    public bool hasAsked;
}

public sealed class ClanMemberItemData
{
    public string name = "", avatar = "", gameUserId = "", lastLoginTimestamp = "";

    /// <summary>What the member did for the clan this week.</summary>
    public int missionDistanceContribution, missionSwitchAnimalContribution, pvpScoreContribution;

    public float secPastSinceLastLogin;
    public int isLeader;
}

public sealed class ClanIDInfo
{
    public int clanId;
}
