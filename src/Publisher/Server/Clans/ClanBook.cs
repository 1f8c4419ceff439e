using System.Text.Json.Serialization;

namespace Publisher;

/// <summary>Everything that is stored about clans. Of invented people it contains only which of them have changed their clan.</summary>
sealed class ClanBook
{
    public int Founded, Numbered;

    /// <summary>The clans that have real players.</summary>
    public List<Clan> Clans = [];

    /// <summary>Invented people who are no longer in their original clan, by their numbers.</summary>
    public Dictionary<int, Move> Moved = [];

    /// <summary>Extra rides of invented people, who came because a member of their clan wrote to them.</summary>
    public List<Visit> Visits = [];

    public List<Asking> Askings = [];
    public List<Invitation> Invitations = [];
    public Dictionary<string, Mail> Mail = [];

    /// <summary>For each player the weeks for whose missions he got his reward, in whatever clan.</summary>
    public Dictionary<string, HashSet<int>> PaidWeeks = [];

    /// <summary>The last of them once more. Older copies of the game know and save only that one, and mean all before it, too.</summary>
    public Dictionary<string, int> Paid
    {
        get => PaidWeeks.ToDictionary(static one => one.Key, static one => one.Value.Max());
        set
        {
            foreach (var (player, week) in value) PaidWeeks.TryAdd(player, [week - 1, week]);
        }
    }

    /// <summary>For each player the weeks whose reward was sent to him and not fetched yet, because he could not take it on the clan's page.</summary>
    public Dictionary<string, List<int>> Sent = [];

    /// <summary>
    /// The clan of each player. It is cleared with every change and worked out again when needed, because there are far more questions than
    /// changes.
    /// </summary>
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

    /// <summary>The real players in the clan, the longest there first. In a clan that a player has founded the first one is the leader.</summary>
    public List<string> Players = [];

    /// <summary>How many invented people have asked to join by themselves, and when the next one will.</summary>
    public int Knocks;
    public DateTime NextKnock;

    /// <summary>How often a member has proposed somebody to the leader.</summary>
    public NowAndThen Proposals = new();

    /// <summary>The missions of this week and the last one, and of weeks that a wrong clock has shown.</summary>
    public List<MissionWeek> Weeks = [];

    [JsonIgnore] public bool IsFounded => Id >= FirstFounded;

    /// <param name="latest">The highest number in the tournaments. If the book was lost, no new clan may have the number of an old one.</param>
    public static Clan Found(ClanBook book, int latest, string language)
    {
        book.Founded = Math.Max(book.Founded, latest - FirstFounded + 1);
        return new() { Id = FirstFounded + book.Founded++, Language = language };
    }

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

/// <summary>A request to join a clan.</summary>
sealed class Asking
{
    public int Id, Clan;
    public string Who = "";

    /// <summary>When the leader answers, if he is an invented person.</summary>
    public DateTime Answer;
}

/// <summary>An invitation to join a clan. If a member made it, it is sent only after the leader has agreed.</summary>
sealed class Invitation
{
    public int Id, Clan;
    public string From = "", To = "";
    public bool IsAgreed;
    public DateTime Made, Told;

    /// <summary>When the leader or the invited person answers, if that is an invented one.</summary>
    public DateTime Answer;
}
