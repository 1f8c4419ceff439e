namespace Publisher;

// What invented people do by themselves: they answer after a while, and some ask to join.
sealed partial class Town
{
    const int MostWaiting = 3, WantedMembers = 10, MostWhoKnock = 16;
    const double SaysYes = 0.75;

    static readonly TimeSpan invitationsStay = TimeSpan.FromDays(7), visitsCount = TimeSpan.FromDays(9), longestThought = TimeSpan.FromMinutes(10);

    /// <summary>
    /// How long it takes until somebody asks to join a clan: after its founding, and then after each who has come. Later it depends on the
    /// number of members.
    /// </summary>
    static readonly TimeSpan[] knocks = [TimeSpan.FromMinutes(2), TimeSpan.FromMinutes(8), TimeSpan.FromMinutes(50)];

    /// <summary>When somebody who is online answers: in 20 to 80 seconds.</summary>
    public static DateTime Soon(DateTime now, int id) => now.AddSeconds(20 + 60 * Fate.Of(id, 0, 40));

    /// <summary>Returns the id of the player who sent the request, after everything was done that has fallen due until now.</summary>
    public string Welcome(ServerRequest request)
    {
        string player = People.Me(request);
        Settle(request.Now, player);
        return player;
    }

    /// <summary>
    /// Does everything that has fallen due until now. Requests to join a clan are seen only by its leader, so they can wait until one of its
    /// players looks.
    /// </summary>
    public void Settle(DateTime now, string player)
    {
        // Before the visits are forgotten that counted for them.
        EndWeeks(now);
        int before = Book.Numbered, moved = Book.Moved.Count;
        // A time far in the future was set while the clock was wrong, so it counts as due.
        bool IsDue(DateTime answer) => answer <= now || answer - now > longestThought;
        int gone = Book.Invitations.RemoveAll(invitation => now - invitation.Made > invitationsStay)
            + Book.Visits.RemoveAll(visit => now - visit.Came > visitsCount);
        foreach (var asking in Book.Askings.Where(asking => !Find(asking.Clan)!.IsFounded && IsDue(asking.Answer)).ToArray())
            Answer(asking, Count(Find(asking.Clan)!) < MostMembers, now);
        foreach (var invitation in Book.Invitations.Where(invitation => IsDue(invitation.Answer)).ToArray())
        {
            if (!invitation.IsAgreed && !Find(invitation.Clan)!.IsFounded) Approve(invitation, now);
            else if (invitation.IsAgreed && server.Neighbours.Find(invitation.To) is var (_, person))
                Answer(invitation,
                    !IsBound(invitation.To) && Count(Find(invitation.Clan)!) < MostMembers && Fate.Of(person.Number, invitation.Clan, 41) < SaysYes, now);
        }
        if (ClanOf(player) is not { } own) InviteHim(player, now);
        else if (own.IsFounded)
        {
            Knock(own, now);
            Propose(own, now);
        }
        if (Book.Numbered != before || Book.Moved.Count != moved || gone > 0) Save();
    }

    public void Answer(Asking asking, bool yes, DateTime now)
    {
        var clan = Find(asking.Clan)!;
        Book.Askings.Remove(asking);
        if (yes) Enter(clan, asking.Who, now);
        Send(asking.Who, yes ? Card.Admitted : Card.Refused, "", clan, asking.Id);
        Book.Numbered++;
    }

    /// <summary>The leader agrees to an invitation that a member has proposed.</summary>
    public void Approve(Invitation invitation, DateTime now)
    {
        (invitation.IsAgreed, invitation.Made, invitation.Answer) = (true, now, Soon(now, invitation.Id));
        Tell(invitation.From, Message.Approved, invitation.To, now);
        Book.Numbered++;
    }

    public void Answer(Invitation invitation, bool yes, DateTime now)
    {
        Book.Invitations.Remove(invitation);
        if (yes) Enter(Find(invitation.Clan)!, invitation.To, now);
        Tell(invitation.From, yes ? Message.Accepted : Message.Declined, invitation.To, now);
        Book.Numbered++;
    }

    /// <summary>Lets invented people ask to join a clan. Only a few wait at a time, however long nobody has looked.</summary>
    void Knock(Clan clan, DateTime now)
    {
        if (clan.NextKnock - now > TimeSpan.FromDays(1)) clan.NextKnock = now;
        while (clan.NextKnock <= now)
        {
            int members = Count(clan);
            var pause = clan.Knocks + 1 < knocks.Length ? knocks[clan.Knocks + 1] : TimeSpan.FromHours(members < WantedMembers ? 8 : 24);
            if (Book.Askings.Count(asking => asking.Clan == clan.Id && server.Neighbours.Find(asking.Who) is not null) is var waiting && waiting >= MostWaiting
                || members + waiting >= MostWhoKnock)
            {
                clan.NextKnock = now + pause;
                break;
            }
            if (Newcomer(clan) is { } who) Book.Askings.Add(new() { Id = ++Book.Numbered, Clan = clan.Id, Who = who });
            clan.Knocks++;
            clan.NextKnock += pause;
        }
    }

    public static DateTime FirstKnock(DateTime founded) => founded + knocks[0];

    /// <summary>Somebody who speaks the clan's language and is free to join.</summary>
    string? Newcomer(Clan clan) => server.Neighbours.Clans.Where(old => old.Language == clan.Language).SelectMany(static old => old.Members)
        .OrderBy(person => Fate.Of(person.Number, clan.Id, 42 + clan.Knocks)).Select(Neighbours.IdOf)
        .FirstOrDefault(id => !IsBound(id) && !Book.Askings.Exists(asking => asking.Who == id));
}
