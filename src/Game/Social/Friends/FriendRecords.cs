namespace Trovano;

// The server's records about friends. The fields have the names of the reply's keys.

public sealed class FriendList
{
    public int total, limit;
    public List<FriendItemData> list = [];
}

public sealed class FriendItemData
{
    public string name = "", avatar = "", clanName = "", clanAvatar = "", friendGameUserId = "";

    /// <summary>The points that he has won in races.</summary>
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

/// <summary>The result of a search for a player. Without an id nobody was found.</summary>
public sealed class SearchFriendResultData
{
    public string gameUserid = "", name = "", avatar = "", clanName = "", clanAvatar = "";
    public int score, clanId;
}
