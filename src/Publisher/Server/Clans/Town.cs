namespace Publisher;

/// <summary>
/// Knows who is in which clan. Only clans with players are stored, and all others stay as they were invented. Nothing runs in the background:
/// what has fallen due is done when somebody asks.
/// </summary>
sealed partial class Town(GameServer server)
{
    public const int MostMembers = 20;

    readonly Kept<ClanBook> book = server.Keep<ClanBook>("clans");
    readonly Everybody people = new(server);
    readonly Friendships friendships = new(server);

    public ClanBook Book => book.Value;
    public Everybody People => people;
    public void Save() => book.Save();
    public void SaveAtOnce() => book.SaveAtOnce();

    public IEnumerable<Clan> All
    {
        get
        {
            var kept = Book.Clans.Select(static clan => clan.Id).ToHashSet();
            return Book.Clans.Concat(server.Neighbours.Clans.Where(old => !kept.Contains(old.Id)).Select(Clan.Of));
        }
    }

    public Clan? Find(int id) =>
        Book.Clans.Find(clan => clan.Id == id) ?? (server.Neighbours.Clans.ElementAtOrDefault(id - 1) is { } old ? Clan.Of(old) : null);

    public Clan? ClanOf(string id) => Book.HomeOf(id)
        ?? (server.Neighbours.Find(id) is var (home, person) ? Find(Book.Moved.GetValueOrDefault(person.Number)?.Clan ?? home.Id) : null);

    /// <summary>The invented members of a clan.</summary>
    public IEnumerable<Person> FellowsIn(Clan clan) =>
        (clan.IsFounded ? [] : server.Neighbours.Clans[clan.Id - 1].Members.Where(member => !Book.Moved.ContainsKey(member.Number)))
        .Concat(Book.Moved.Where(moved => moved.Value.Clan == clan.Id)
            .Select(moved => server.Neighbours.Find(moved.Key)).OfType<(OldClan, Person Person)>().Select(static found => found.Person));

    /// <summary>The ids of all members. The leader comes first.</summary>
    public string[] MembersOf(Clan clan)
    {
        var fellows = FellowsIn(clan).Select(Neighbours.IdOf);
        return clan.IsFounded ? [.. clan.Players, .. fellows] : [.. fellows, .. clan.Players];
    }

    public int Count(Clan clan) => clan.Players.Count + FellowsIn(clan).Count();
    public bool Leads(string id, Clan clan) =>
        clan.IsFounded ? clan.Players[0] == id : server.Neighbours.Clans[clan.Id - 1].Members[0] is var first && Neighbours.IdOf(first) == id;

    /// <summary>Whether somebody cannot join another clan. An invented person can as long as he is in his original clan and does not lead it.</summary>
    public bool IsBound(string id) =>
        server.Neighbours.Find(id) is var (_, person) ? person.Leads || Book.Moved.ContainsKey(person.Number) : ClanOf(id) is not null;

    /// <summary>Whether somebody has asked to join this clan and still waits for the answer.</summary>
    public bool HasAsked(string id, Clan clan) => Book.Askings.Exists(asking => asking.Clan == clan.Id && asking.Who == id);

    public void Enter(Clan clan, string id, DateTime now)
    {
        if (!Book.Clans.Contains(clan)) Book.Clans.Add(clan);
        foreach (string member in clan.Players) Tell(member, Message.Joined, id, now);
        if (server.Neighbours.Find(id) is var (home, person))
        {
            if (Book.Clans.Find(old => old.Id == home.Id) is { } old) KeepWhatHeDid(old, person, now);
            Book.Moved[person.Number] = new() { Clan = clan.Id, Since = now };
        }
        else clan.Players.Add(id);
        Book.SomebodyMoved();
        Book.Askings.RemoveAll(asking => asking.Who == id);
        // Invitations to other clans stay, because the game asks the player whether he wants to leave this one for them.
        Book.Invitations.RemoveAll(invitation => invitation.To == id && invitation.Clan == clan.Id);
    }

    /// <summary>Removes a member from a clan. An invented one returns to his original clan.</summary>
    public void Leave(Clan clan, string id, DateTime now)
    {
        foreach (var week in clan.Weeks) SendWhatHeWon(id, clan, week, now);
        if (server.Neighbours.Find(id) is var (_, person))
        {
            KeepWhatHeDid(clan, person, now);
            Book.Moved.Remove(person.Number);
        }
        clan.Players.Remove(id);
        Book.SomebodyMoved();
        Book.Invitations.RemoveAll(invitation => invitation.From == id);
        foreach (string member in clan.Players) Tell(member, Message.Left, id, now);
        if (clan.Players.Count == 0) Dissolve(clan);
    }

    void Dissolve(Clan clan)
    {
        Book.Clans.Remove(clan);
        foreach (int number in Book.Moved.Where(moved => moved.Value.Clan == clan.Id).Select(static moved => moved.Key).ToArray()) Book.Moved.Remove(number);
        if (clan.IsFounded) Book.Askings.RemoveAll(asking => asking.Clan == clan.Id);
        Book.Invitations.RemoveAll(invitation => invitation.Clan == clan.Id);
    }

    public void Tell(string player, int type, string about, DateTime now)
    {
        if (server.Neighbours.Find(player) is null) Book.MailOf(player).Add(new Message { Id = ++Book.Numbered, Type = type, About = about, When = now });
    }

    public void Send(string player, int type, string from, Clan clan, int id = 0)
    {
        if (server.Neighbours.Find(player) is null)
            Book.MailOf(player).Add(new Card { Id = id > 0 ? id : ++Book.Numbered, Type = type, From = from, Clan = clan.Id });
    }
}
