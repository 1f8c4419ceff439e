namespace Trovano;

// What the game's server tells of friends. Names are those of the reply's keys.

public sealed class FriendList
{
    public int total, limit;
    public List<FriendItemData> list = [];
}

public sealed class FriendItemData
{
    public string name = "", avatar = "", clanName = "", clanAvatar = "", friendGameUserId = "";

    /// <summary>Points of races.</summary>
    public int score;
    public int clanId;
    public float secPastSinceLastLogin;
}

public sealed class ApplyFriendList
{
    public int total;
    public List<ApplyFriendItemData> list = [];
}

public sealed class ApplyFriendItemData
{
    public string name = "", avatar = "", clanName = "", clanAvatar = "", applyGameUserId = "";
    public int score, clanId;
}

/// <summary>Without an id nobody was found.</summary>
public sealed class SearchFriendResultData
{
    public string gameUserid = "", name = "", avatar = "", clanName = "", clanAvatar = "";
    public int score, clanId;
}
