namespace Publisher;

/// <summary>Who knows whom. Both sides of a friendship are written down for those who play.</summary>
sealed class FriendBook
{
    public Dictionary<string, List<string>> Friends = [];
    public List<Wish> Wishes = [];

    public List<string> Of(string player)
    {
        if (!Friends.TryGetValue(player, out var friends)) Friends[player] = friends = [];
        return friends;
    }
}

/// <summary>Somebody wants to be another's friend.</summary>
sealed class Wish
{
    public string From = "", To = "";

    /// <summary>When somebody who is invented says yes.</summary>
    public DateTime Answer;
}
