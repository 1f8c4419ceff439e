namespace Publisher;

/// <summary>Logs players in, and stores what others see of them. Races, clans and friends all use this.</summary>
sealed class Players(GameServer server) : ServerFeature
{
    readonly PlayerBook book = new(server);
    readonly Standings standings = new(server);

    /// <param name="tokenId">The player's account. It is the same on his other computers, so he is the same player there.</param>
    [Action("login")]
    object Login(ServerRequest request, string tokenId)
    {
        if (tokenId.Length == 0) throw new ServerRefusal(GameServer.Failed, "Nobody can log in without an account");
        var card = book.Welcome(tokenId, request);
        var racer = standings.Of(card.GameUserId, request.Now);
        return new
        {
            card.GameUserId, card.Name, card.Avatar, CustomLang = card.Language, CurScore = racer.Score, BestScore = racer.Score,
            CurSeasonClaimedRewards = new { SeasonId = racer.Season, NeedScore = racer.Claimed },
            PreviousSeasonUnclaimedRewards = Owed(racer.Due(standings.File)),
        };
    }

    object? Owed(Debt? debt) => debt is null ? null : new
    {
        SeasonId = debt.Season, ScoreRewards = standings.File.Ranks.Where(rank => debt.Scores.Contains(rank.NeedScore)),
        FinalRewards = !debt.RankIsPaid && standings.File.PrizeOf(debt.Rank) is { } prize
            ? new { prize.StartRank, prize.EndRank, prize.Rewards, UserFinalRank = debt.Rank } : null,
    };

    [Action("updateProfile")]
    object Update(ServerRequest request, string name = "", string avatar = "")
    {
        var card = book.Of(request);
        if (!Words.IsPicture(avatar)) throw new ServerRefusal(GameServer.Failed, "There is no such picture");
        if (name.Length > 0) card.Name = PlayerBook.Readable(name, request.Language);
        if (avatar.Length > 0) card.Avatar = avatar;
        book.Save(card);
        return new { };
    }

    [Action("deleteAccount")]
    object Delete(ServerRequest request)
    {
        string id = book.Of(request).GameUserId;
        book.Forget(id);
        server.Forget(id);
        return new { };
    }

    /// <summary>Changes the player's language. It stands in front of his name, so that others see that in the right letters.</summary>
    [Action("changeLang")]
    object Speak(ServerRequest request, string lang)
    {
        if (!server.Neighbours.File.Peoples.Any(people => people.Language == lang)) throw new ServerRefusal(GameServer.Failed, "The game does not speak that");
        var card = book.Of(request);
        card.Language = lang;
        book.Save(card);
        return new { };
    }
}
