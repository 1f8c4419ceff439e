namespace Publisher;

/// <summary>The weekly tournament of clans, from Thursday to Sunday. Players without a clan can watch.</summary>
sealed class Tournament(GameServer server) : ServerFeature
{
    const int OfAnotherWeek = 9998, TooMuch = 9997;
    const int MetresASecond = 100, OthersASecond = 2, Grace = 120, LongestRide = 3600, BoardLength = 50;
    const int NotIn = -1, Out = -2, OutInTheFinal = -3, NoPlaceYet = 0, NoScore = -1;

    static readonly string[] places = ["first", "second", "third", "fourth"];

    readonly Town town = new(server);
    readonly Tournaments all = new(server);
    readonly Honours honours = new(server);

    ClansFile Plan => server.Neighbours.File;

    [Action("getTournamentInfo")]
    object Info(ServerRequest request)
    {
        var now = request.Now;
        var me = town.People.Asking(request);
        var clan = me is null ? null : town.ClanOf(me.GameUserId);
        int week = Week.At(now), round = Week.RoundAt(now), shown = Math.Max(1, round);
        if (clan is not null) EnterByItself(clan, now);
        var contest = all.Of(week);
        var aim = Tournaments.AimOf(Plan, week);
        int To(DateTime moment) => (int)(moment - now).TotalSeconds;
        return new
        {
            IsOn = 1, TournamentId = week + 1, Round = round, aim.Mode, aim.Scene, aim.Type,
            SecToStart = To(Week.Begin(week, 1)), SecToEnd = To(Week.End(week, Week.Rounds)),
            SecToRoundStart = To(Week.Begin(week, shown)), SecToRoundEnd = To(Week.End(week, shown)),
            EnrollInStatus = clan is null ? 99 : all.IsIn(clan.Id, Math.Min(1, round), now) ? 1 : MayEnter(now) ? 0 : 99,
            RewardsInfo = Prize(me?.GameUserId ?? "", now),
            LeaderboardInfo = Board(contest, clan?.Id ?? 0, round, now),
        };
    }

    object Board(Contest contest, int clan, int round, DateTime now)
    {
        var standing = round == 0 ? [] : contest.Standing(round, now);
        int place = standing.FindIndex(entry => entry.Clan == clan);
        bool wasIn = all.IsIn(clan, Math.Min(1, round), now), isOver = now >= Week.End(contest.Number, Week.Rounds);
        return new
        {
            SelfRank = !wasIn ? NotIn : round == 0 ? NoPlaceYet : place < 0 ? Out : isOver && place >= places.Length ? OutInTheFinal : place + 1,
            SelfScore = place < 0 ? NoScore : standing[place].Score,
            List = Rows(standing),
        };
    }

    object[] Rows(List<(int Clan, int Score)> standing) => [.. standing.Take(BoardLength).Select((entry, i) => (entry, i, clan: town.Find(entry.Clan)))
        .Select(static row => new
        {
            ClanId = row.entry.Clan, ClanName = row.clan?.Name ?? "", ClanAvatar = row.clan?.Avatar ?? "", Rank = row.i + 1, row.entry.Score
        })];

    /// <summary>All clans, by their results in the last ten weeks.</summary>
    [Action("getTournamentScoreLeaderboard")]
    object Honoured(ServerRequest request)
    {
        int clan = town.People.Asking(request) is { } me ? town.ClanOf(me.GameUserId)?.Id ?? 0 : 0;
        return new
        {
            TournamentId = Week.At(request.Now) + 1, SelfRank = honours.RankOf(clan, request.Now) is > 0 and var rank ? rank : -1,
            SelfScore = honours.ScoreOf(clan, request.Now),
            List = Rows(honours.Board(request.Now)),
        };
    }

    [Action("enrollInTournament")]
    object Enter(ServerRequest request, int tournamentId)
    {
        string me = town.People.Me(request);
        int week = Week.At(request.Now);
        if (town.ClanOf(me) is not { } clan || tournamentId != week + 1 || !MayEnter(request.Now) || all.IsIn(clan.Id, 0, request.Now))
            throw new ServerRefusal(GameServer.Failed, "Nobody can enter now");
        Enter(clan, week);
        return new { };
    }

    void Enter(Clan clan, int week)
    {
        all.Kept(week).Entries[clan.Id] = new() { Fellows = town.FellowsIn(clan).Count() };
        all.Save();
    }

    /// <summary>Whether a clan can still enter. That is possible until the end of the first round.</summary>
    static bool MayEnter(DateTime now) => now < Week.End(Week.At(now), 1);

    /// <summary>
    /// Enters clans with an invented leader on the evening before the tournament. If no player looks until days later, it still counts as done
    /// then.
    /// </summary>
    void EnterByItself(Clan clan, DateTime now)
    {
        int week = Week.At(now);
        if (!clan.IsFounded && now >= Week.Begin(week, 1).AddHours(-19.5) && !all.IsIn(clan.Id, Math.Min(1, Week.RoundAt(now)), now)) Enter(clan, week);
    }

    /// <summary>
    /// Adds a ride to the player's clan. The game reports all rides. Those that count for nothing are ignored without an error, because it is
    /// not the player's fault.
    /// </summary>
    [Action("updateTournamentProgress")]
    object Ride(ServerRequest request, int tournamentId, int progress, int lastSec, int startTimestamp, int endTimestamp)
    {
        string me = town.People.Me(request);
        // A ride that lasted until the end of a round may be reported a little later.
        var now = request.Now.AddSeconds(-Grace);
        int week = Week.At(request.Now), round = Enumerable.Range(1, Week.Rounds).FirstOrDefault(round => now < Week.End(week, round));
        if (tournamentId != week + 1) throw new ServerRefusal(OfAnotherWeek, "That tournament is over");
        long seconds = Math.Min(LongestRide, Math.Max(lastSec, Math.Max(0, (long)endTimestamp - startTimestamp))) + Grace;
        var measure = Tournaments.AimOf(Plan, week).Measure;
        if (progress > seconds * (measure == Measure.Metres ? MetresASecond : OthersASecond)) throw new ServerRefusal(TooMuch, "Nobody rides that fast");
        if (progress < 1 || round == 0 || request.Now < Week.Begin(week, 1) || town.ClanOf(me) is not { } clan) return new { };
        EnterByItself(clan, request.Now);
        if (!all.IsIn(clan.Id, round, request.Now)) return new { };
        var contest = all.Kept(week);
        if (!contest.Rode.TryGetValue(me, out int[]? rode)) contest.Rode[me] = rode = new int[Week.Rounds];
        // Limits the sum of all his rides in this round to what is possible.
        if (rode[round - 1] + progress > Plan.Evening.MostIn(request.Now - Week.Begin(week, round), measure))
            throw new ServerRefusal(TooMuch, "Nobody rides that long");
        rode[round - 1] += progress;
        int[] ridden = contest.Entries.GetValueOrDefault(clan.Id)?.Ridden
            ?? (contest.Helped.TryGetValue(clan.Id, out int[]? helped) ? helped : contest.Helped[clan.Id] = new int[Week.Rounds]);
        ridden[round - 1] += progress;
        if (!contest.Riders.TryGetValue(me, out var clans)) contest.Riders[me] = clans = [];
        clans.Add(clan.Id);
        all.Save();
        return new { };
    }

    /// <summary>
    /// Gives the player his prize. The clan's page offers it until the next final has ended. After that, and if he has no clan any more, the game fetches it
    /// by itself.
    /// </summary>
    [Action("claimTournamentRewards")]
    object Claim(ServerRequest request, int tournamentId)
    {
        string me = town.People.Me(request);
        var contest = all.Of(tournamentId - 1);
        if (contest.PrizeOf(me, request.Now) == 0) throw new ServerRefusal(ClanCodes.NotDone, "Nothing was won");
        if (!contest.Paid.Add(me)) throw new ServerRefusal(ClanCodes.PaidAlready, "That was paid already");
        all.SaveAtOnce();
        return new { };
    }

    object Prize(string player, DateTime now)
    {
        var contest = all.LastOver(now);
        int place = contest.PrizeOf(player, now);
        bool paid = place > 0 && contest.Paid.Contains(player);
        // Once the prize has been taken, the next tournament shows what can be won.
        bool told = place > 0 && (!paid || contest.Number == Week.At(now));
        return new
        {
            ClaimStatus = !told ? 0 : paid ? 99 : 1, Rank = told ? places[place - 1] : "", TournamentId = contest.Number + 1,
            TotalList = new { First = Plan.Prizes[0], Second = Plan.Prizes[1], Third = Plan.Prizes[2], Fourth = Plan.Prizes[3] },
        };
    }

    /// <summary>The tournament's shop. Each week it sells another helper at a lower price.</summary>
    [Action("getTournamentEvent")]
    object Shop(ServerRequest request)
    {
        int week = Week.At(request.Now);
        var ware = Plan.Shop[(week % Plan.Shop.Length + Plan.Shop.Length) % Plan.Shop.Length];
        return new
        {
            id = $"clan{week + 1}", event_type = "clan", package_list = new[] { new { item_series_id = ware.Product, client_iap_id = ware.InPlaceOf } }
        };
    }
}
