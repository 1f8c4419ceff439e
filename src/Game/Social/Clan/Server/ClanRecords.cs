namespace Trovano;

// What the game's server tells of clans. Names are those of the reply's keys; what it does not send stays empty.

/// <summary>The player's own clan, a friend's, or some that he might join.</summary>
public sealed class PlayerClanInfoList
{
    public List<ClanItemData> list = [];
    public int count;

    /// <summary>1 for a clan, 0 for none.</summary>
    public int isHaveClan;

    public string clanName = "", clanAvatar = "", description = "";
    public int clanId, memberCount, limit, score, totalPvpScoreContritution;

    /// <summary>Who asks leads it; something waits to be read.</summary>
    public int isLeader, isHaveMessage;

    /// <summary>Its place among all clans.</summary>
    public int clanRank;

    public List<ClanMemberItemData> memberList = [];

    const int LastPlaceTold = 50;

    public string PlaceText => clanRank is >= 1 and <= LastPlaceTold ? $"{clanRank}" : Texts.Get("clan_tournament_noleaderboard");

    /// <summary>Whoever rode farthest for the missions comes first.</summary>
    public IEnumerable<ClanMemberItemData> InOrder => memberList.OrderByDescending(static member => member.missionDistanceContribution);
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
}

public sealed class ClanMemberItemData
{
    public string name = "", avatar = "", gameUserId = "", lastLoginTimestamp = "";

    /// <summary>What he did for the clan this week.</summary>
    public int missionDistanceContribution, missionSwitchAnimalContribution, pvpScoreContribution;

    public float secPastSinceLastLogin;
    public int isLeader;
}

public sealed class ClanIDInfo
{
    public int clanId;
}
