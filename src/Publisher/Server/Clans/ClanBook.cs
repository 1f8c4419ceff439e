using System.Text.Json.Serialization;

namespace Publisher;

/// <summary>All that is kept of clans. What invented people do is never written down, only where they have moved.</summary>
sealed class ClanBook
{
    public int Founded, Numbered;

    /// <summary>Those with players in them.</summary>
    public List<Clan> Clans = [];

    /// <summary>Invented people who have left the clan in which they were invented, by number.</summary>
    public Dictionary<int, Move> Moved = [];

    /// <summary>Rides to which somebody was called by a fellow.</summary>
    public List<Visit> Visits = [];

    public List<Asking> Askings = [];
    public List<Invitation> Invitations = [];
    public Dictionary<string, Mail> Mail = [];

    /// <summary>The last week for whose missions a player was paid, whatever his clan was.</summary>
    public Dictionary<string, int> Paid = [];

    /// <summary>In which clan each player is. Forgotten with every change: nearly all questions come between two of them.</summary>
    Dictionary<string, Clan>? homes;

    public Clan? HomeOf(string player)
    {
        homes ??= Clans.SelectMany(static clan => clan.Players.Select(player => (player, clan))).DistinctBy(static one => one.player).ToDictionary();
        return homes.GetValueOrDefault(player);
    }

    public void SomebodyMoved() => homes = null;

    public Mail MailOf(string player)
    {
        if (!Mail.TryGetValue(player, out var mail)) Mail[player] = mail = new();
        return mail;
    }
}

sealed class Clan
{
    const int FirstFounded = 1001;

    public int Id;
    public string Name = "", Avatar = "", Description = "", Language = "";

    /// <summary>Who has been here longest comes first, and leads a clan that a player founded.</summary>
    public List<string> Players = [];

    /// <summary>How many have come by themselves and asked, and when the next one does.</summary>
    public int Knocks;
    public DateTime NextKnock;

    /// <summary>The missions of this week and the last.</summary>
    public List<MissionWeek> Weeks = [];

    [JsonIgnore] public bool IsFounded => Id >= FirstFounded;

    public static Clan Found(ClanBook book, string language) => new() { Id = FirstFounded + book.Founded++, Language = language };
    public static Clan Of(OldClan old) => new() { Id = old.Id, Name = old.Name, Avatar = old.Avatar, Description = old.About, Language = old.Language };
}

sealed class Move
{
    public int Clan;
    public DateTime Since;
}

sealed class Visit
{
    public int Number;
    public DateTime Came;
}

/// <summary>Somebody asks to come in.</summary>
sealed class Asking
{
    public int Id, Clan;
    public string Who = "";

    /// <summary>When an invented leader answers.</summary>
    public DateTime Answer;
}

/// <summary>Somebody is asked to come in. What a member proposes reaches him once the leader agrees.</summary>
sealed class Invitation
{
    public int Id, Clan;
    public string From = "", To = "";
    public bool IsAgreed;
    public DateTime Made, Told;

    /// <summary>When an invented one answers: the leader, or whoever is asked.</summary>
    public DateTime Answer;
}
