namespace Publisher;

/// <summary>Who is friends with whom. Each player has his own list, so a friendship between two players is stored twice.</summary>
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

/// <summary>A request to become friends.</summary>
sealed class Wish
{
    public string From = "", To = "";

    /// <summary>When the other one agrees, if he is an invented person.</summary>
    public DateTime Answer;
}
