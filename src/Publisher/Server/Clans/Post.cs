/*
 * Carries what clan members tell each other, all of it kept in the Mail that town.Book holds for
 * each player. A request starts with town.Welcome, which settles whatever is due and may thereby
 * change who belongs to which clan, so clan and mail are read only after it. Write passes a card
 * on through town.Send, and Cards hands waiting cards out and removes them. Messages stay in the
 * list until the player marks them as read.
 */
namespace Publisher;

/// <summary>Messages between members of a clan: cards that pop up in the zoo, and the clan's list of messages.</summary>
sealed class Post(GameServer server) : ServerFeature
{
    const int MostAnHour = 20, MostCardsAtOnce = 5;
    const double WorthThanks = 1 / 3.0;

    /// <summary>
    /// The reminder shows from 18.5 minutes before a round until 7 hours after its beginning, which
    /// is 4 hours before the round ends.
    /// </summary>
    static readonly TimeSpan invitationsRest = TimeSpan.FromHours(6), kindWordsRest = TimeSpan.FromDays(3),
        beforeRound = TimeSpan.FromSeconds(1110), afterRound = TimeSpan.FromHours(7);

    readonly Town town = new(server);
    readonly Tournaments tournaments = new(server);

    [Action("sendClanNotification")]
    object Write(ServerRequest request, string targetGameUserId, int type)
    {
        string me = town.Welcome(request);
        var mail = town.Book.MailOf(me);
        // Duration ignores the sign, so times more than an hour in the future, left by a wrong
        // clock, are dropped too and can't block the sender.
        mail.Written.RemoveAll(when => (request.Now - when).Duration() > TimeSpan.FromHours(1));
        // The count is taken before this card is added: the 20th within an hour passes, the 21st
        // is refused.
        if (type is < Card.Encourage or > Card.Thank || mail.Written.Count >= MostAnHour)
            throw new ServerRefusal(GameServer.Failed, "Not so much, not so fast");
        // Both must be in the same clan now. Types up to Card.Criticise are reserved for those who
        // lead it.
        if (town.ClanOf(me) is not { } clan || targetGameUserId == me
            || town.ClanOf(targetGameUserId)?.Id != clan.Id || type <= Card.Criticise && !town.Leads(me, clan))
            throw ClanCodes.Gone();
        mail.Written.Add(request.Now);
        town.Send(targetGameUserId, type, me, clan);
        town.Call(targetGameUserId, request.Now);
        town.Save();
        return new { };
    }

    /// <summary>The cards for a player, newest first. Each is sent only once, except for invitations that he has not answered.</summary>
    [Action("getClanNotificationList")]
    object Cards(ServerRequest request)
    {
        string me = town.Welcome(request);
        // The game asks for cards as long as the player looks at his zoo, so he is online.
        town.People.See(request);
        var now = request.Now;
        var mail = town.Book.MailOf(me);
        var clan = town.ClanOf(me);
        if (clan is not null && KindWord(clan, mail, now) is { } word) town.Send(me, word, town.Somebody(clan, now), clan);
        // ToArray fixes the choice before Told changes below. A lazy query would run again and
        // find none of those just shown.
        var open = town.Book.Invitations.Where(one => one.To == me && one.IsAgreed && (now - one.Told).Duration() >= invitationsRest).ToArray();
        CardItem[] all =
        [
            .. open.Select(one => Item(one.Id, Card.Invited, one.From, one.Clan)),
            .. mail.Cards.Select(card => Item(card.Id, card.Type, card.From, card.Clan))
        ];
        foreach (var one in open.Take(MostCardsAtOnce)) one.Told = now;
        // Invitations take the places first. With 2 of them and 7 cards, 3 cards leave the mail
        // and 4 wait for the next request. With 6, the clamp turns -1 into 0 and no card is lost.
        int told = Math.Clamp(MostCardsAtOnce - open.Length, 0, mail.Cards.Count);
        mail.Cards.RemoveRange(0, told);
        if (all.Length > 0) town.Save();
        CardItem[] list = [.. all.Take(MostCardsAtOnce).Reverse()];
        return new { Count = list.Length, List = list, TournamentInfo = clan is null ? null : Reminder(clan, now) };
    }

    /// <summary>
    /// A friendly message of an invented member, so seldom that it stays a pleasure: thanks for a good ride, or encouragement when the clan is about
    /// to miss the next round.
    /// </summary>
    int? KindWord(Clan clan, Mail mail, DateTime now)
    {
        if ((now - mail.KindWord).Duration() < kindWordsRest || !town.FellowsIn(clan).Any()) return null;
        // Thanks go before encouragement, and either one starts the rest and clears the collected
        // thanks. If neither fits, nothing changes and the next request tries again.
        int? word = mail.Thanks >= WorthThanks ? Card.Thank : tournaments.IsJustBelowTheLine(clan.Id, now) ? Card.Encourage : null;
        if (word is not null) (mail.KindWord, mail.Thanks) = (now, 0);
        return word;
    }

    object? Reminder(Clan clan, DateTime now)
    {
        // Rounds begin a day apart, so at most one fits. FirstOrDefault gives 0 if none does.
        int week = Week.At(now), round = Enumerable.Range(1, Week.Rounds)
            .FirstOrDefault(round => now - Week.Begin(week, round) is var since && since >= -beforeRound && since <= afterRound);
        // SecToRoundStart turns negative once the round runs: -3600 after an hour.
        return round > 0 && tournaments.IsIn(clan.Id, round, now)
            ? new { SecToRoundStart = (int)(Week.Begin(week, round) - now).TotalSeconds, Round = round } : null;
    }

    [Action("getMessageList")]
    object Messages(ServerRequest request)
    {
        string me = town.Welcome(request);
        var clan = town.ClanOf(me);
        bool leads = clan is not null && town.Leads(me, clan);
        var people = town.People;
        // Whoever doesn't lead gets empty lists of requests, not an error. AsEnumerable keeps
        // List's own Reverse from turning the stored messages round in place.
        return new
        {
            RequestJoinList = town.Book.Askings.Where(asking => leads && asking.Clan == clan!.Id)
                .Select(asking => new { RequestId = asking.Id, Name = people.NameOf(asking.Who), Avatar = people.FaceOf(asking.Who) }),
            ApplySendInvitationList = town.Book.Invitations.Where(one => leads && one.Clan == clan!.Id && !one.IsAgreed).Select(one => new
            {
                ApplyId = one.Id, ApplyUserName = people.NameOf(one.From), ApplyUserAvatar = people.FaceOf(one.From),
                TargetUserName = people.NameOf(one.To), TargetUserAvatar = people.FaceOf(one.To),
            }),
            NormalMessageList = town.Book.MailOf(me).Messages.AsEnumerable().Reverse()
                .Select(message => new
                {
                    MessageId = message.Id, message.Type, InfoUserName = people.NameOf(message.About), InfoUserAvatar = people.FaceOf(message.About)
                }),
        };
    }

    [Action("readNormalMessage")]
    object Read(ServerRequest request, int messageId)
    {
        string me = town.Welcome(request);
        if (town.Book.MailOf(me).Messages.RemoveAll(message => message.Id == messageId) > 0) town.Save();
        return new { };
    }

    /// <summary>
    /// A clan that can't be found gives empty texts, so its old cards can still be shown.
    /// </summary>
    CardItem Item(int id, int type, string from, int clan) =>
        new(from, town.People.NameOf(from), town.People.FaceOf(from), type, id, town.Find(clan)?.Name ?? "", town.Find(clan)?.Avatar ?? "");

    sealed record CardItem(string SendGameUserId, string SendUserName, string SendUservatar, int Type, int InviteId, string ClanName, string ClanAvatar);
}
