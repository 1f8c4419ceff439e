namespace Publisher;

// Now and then invented people invite somebody they know.
sealed partial class Town
{
    /// <summary>In a founded clan with more members than this nobody is proposed, because the last places are for other players.</summary>
    const int MostWithProposed = 18;

    static readonly TimeSpan today = TimeSpan.FromDays(1);

    bool IsTime(NowAndThen habit, DateTime now)
    {
        if (habit.Begin(now)) Save();
        return habit.Next <= now;
    }

    /// <summary>Somebody who knows the player invites him to his clan, as long as he has none.</summary>
    void InviteHim(string player, DateTime now)
    {
        friendships.Settle(now);
        string[] known = [.. friendships.WhoKnows(player)];
        if (known.Length == 0 || Book.MailOf(player) is var mail && !IsTime(mail.Invitations, now)) return;
        var host = known.Where(id => !mail.InvitedBy.Contains(id)).Select(id => server.Neighbours.Find(id)?.Person).OfType<Person>()
            .Where(person => person.Away(now) < today && Count(ClanOf(Neighbours.IdOf(person))!) < MostMembers)
            .Select(Neighbours.IdOf).FirstOrDefault();
        if (host is null) return;
        var clan = ClanOf(host)!;
        Book.Invitations.Add(new() { Id = ++Book.Numbered, Clan = clan.Id, From = host, To = player, IsAgreed = !clan.IsFounded, Made = now });
        mail.InvitedBy.Add(host);
        mail.Invitations.Done(now);
    }

    /// <summary>A member of a founded clan proposes somebody from his original one. The leader decides.</summary>
    void Propose(Clan clan, DateTime now)
    {
        if (!IsTime(clan.Proposals, now) || Count(clan) >= MostWithProposed || !FellowsIn(clan).Any()) return;
        string from = Somebody(clan, now);
        var friend = server.Neighbours.Find(from)!.Value.Home.Members.Select(Neighbours.IdOf)
            .FirstOrDefault(id => !IsBound(id) && !Book.Askings.Exists(asking => asking.Who == id) && !Book.Invitations.Exists(one => one.To == id));
        if (friend is null) return;
        Book.Invitations.Add(new() { Id = ++Book.Numbered, Clan = clan.Id, From = from, To = friend, Made = now });
        clan.Proposals.Done(now);
    }
}
