/*
 * Runs a race in two requests: getRaceRivals stores the rivals' distances and the start time in
 * the player's Racer, and uploadRaceResult checks the reported ride against them, adds points and
 * clears both. Requests that concern a player go through Who, which refuses strangers and fetches
 * his Racer. Prizes of the current season are checked against the score, those of past seasons
 * against a Debt in Settle. Changes to a Racer have to be saved through standings.
 */
namespace Publisher;

/// <summary>Races against recorded rides, with seasons, rivals, results and prizes.</summary>
sealed class Races : ServerFeature
{
    /// <summary>
    /// A points prize already noted in Claimed is answered with 7002. A final prize asked for twice
    /// gets 7001, like the other refusals.
    /// </summary>
    const int Refused = 7001, PaidAlready = 7002;
    const int LongestRace = 100_000, MetresASecond = 100, MetresForAPoint = 250, MostForMetres = 10, MostBonus = 20, MostBonusInTests = 100, LikedEvery = 5;

    static readonly int[] pointsOfPlaces = [10, 6, 4, 2];

    readonly GameServer server;
    readonly Standings standings;
    readonly Rivals rivals;
    readonly Friendships friendships;
    readonly PlayerBook players;

    public Races(GameServer server)
    {
        (this.server, standings, rivals, friendships, players) = (server, new(server), new(server), new(server), new(server));
        // The order matters, because rivals.Forget needs the Racer that standings.Forget hands
        // back.
        server.Leaving += id =>
        {
            if (standings.Forget(id) is { } racer) rivals.Forget(id, racer);
        };
    }

    [Action("getSeasonConfig")]
    object Running(ServerRequest request)
    {
        var season = RaceSeason.At(request.Now);
        return new
        {
            season.Id, StartTimestamp = Clock.SecondsOf(season.Start), EndTimestamp = Clock.SecondsOf(season.End),
            TimeToStart = Seconds(request.Now, season.Start), TimeToEnd = Seconds(request.Now, season.End),
            ScoreRewards = standings.File.Ranks, FinalRewards = standings.File.Places,
        };
    }

    /// <summary>
    /// Rounds up, so 0.2 seconds left count as 1.
    /// </summary>
    static int Seconds(DateTime from, DateTime to) => (int)Math.Ceiling((to - from).TotalSeconds);

    [Action("getRaceRivals")]
    object Find(ServerRequest request, string sceneName, int selfIndex)
    {
        var (id, racer) = Who(request);
        if (!rivals.HasTrack(sceneName)) throw No($"There is no track \"{sceneName}\"");
        (var found, racer.Against) = rivals.For(id, racer, sceneName, selfIndex, request.Language);
        // Asking again starts the clock anew, so the longest distance that Take accepts counts
        // from the latest request.
        racer.Began = request.Now;
        standings.Save(id);
        return new
        {
            RivalList = found.Select(static rival => rival.Url), Total = found.Count,
            TrackList = found.Select(static rival => new { rival.Track, rival.GameUserId, rival.ClanName, rival.ClanAvatar }),
        };
    }

    [Action("getUploadUrl")]
    object WhereTo(ServerRequest request)
    {
        string file = Rivals.UploadOf(Who(request).Id);
        return new { FileName = file, UploadUrl = server.Files.Await(file) };
    }

    /// <summary>
    /// Takes the result of a race. Results that are impossible are refused: the race cannot have begun before the last one ended, and nobody
    /// can have ridden faster than animals run. A player cannot be placed before a rival who got farther. If he rode alone, he reports the rank 0 and
    /// gets points only for his distance.
    /// </summary>
    [Action("uploadRaceResult")]
    object Take(ServerRequest request, string raceDataFile, int seasonId, string sceneName, int trackIndex, int raceRank, int distance, int bonusScore = 0)
    {
        var (id, racer) = Who(request);
        if (!rivals.HasTrack(sceneName) || trackIndex is < 0 or > 3 || raceRank is < 0 or > 4 || distance is < 0 or > LongestRace)
            throw No("Nobody can have raced like that");
        if (seasonId != racer.Season) throw No("That season is over");
        // If the clock was set back during the race, the difference is negative. Only its size counts then.
        if (distance > (request.Now - (racer.Began ?? racer.FreeSince)).Duration().TotalSeconds * MetresASecond) throw No("Nobody rode that race");
        // A tie counts for the rival: with rivals at 900, 700 and 500 metres, a reported first
        // place at 700 metres becomes 1 + 2 = 3. Against may hold at most three distances, because
        // pointsOfPlaces has four entries.
        int rank = Math.Max(raceRank, 1 + racer.Against.Count(metres => metres >= distance));
        // Against is emptied after each result, so a second report without new rivals earns no
        // points for a place.
        bool metRivals = raceRank > 0 && racer.Against.Count > 0;
        // For 1800 metres the division gives 7 points; second place adds 6, and a bonus of 5 makes
        // 18. Distance alone reaches its limit of 10 at 2500 metres.
        racer.Score += Math.Min(distance / MetresForAPoint, MostForMetres)
            + (metRivals ? pointsOfPlaces[rank - 1] : 0)
            + Math.Clamp(bonusScore, 0, server.IsForTests ? MostBonusInTests : MostBonus);
        // A lone ride counts as a win here and so ends a run of bad luck. Remember also raises
        // Races, which the next condition reads.
        racer.Remember(distance, metRivals ? rank : 1);
        // If there are no last rivals, FirstOrDefault gives 0, for which Find returns null, and no
        // like is sent.
        if (metRivals && racer.Races % LikedEvery == 0 && server.Neighbours.Find(racer.LastRivals.FirstOrDefault()) is var (_, rival))
            friendships.Like(Neighbours.IdOf(rival), id, request.Now);
        (racer.Began, racer.Against, racer.FreeSince) = (null, [], request.Now);
        if (raceDataFile == Rivals.UploadOf(id)) rivals.Remember(id, racer, sceneName, distance, raceDataFile);
        standings.Save(id);
        // The card carries the score with its date, so that Everybody.PointsOf can read it without
        // the Racer. In another month it counts as 0.
        var card = players.Of(request);
        (card.Points, card.PointsOf) = (racer.Score, request.Now);
        players.Save(card);
        return new { CurScore = racer.Score, BestScore = racer.Score };
    }

    [Action("getLeaderboardList")]
    object Leaders(ServerRequest request, int seasonId)
    {
        var (id, racer) = Who(request);
        if (seasonId != racer.Season) throw No("That season is over");
        var (first, own) = standings.Leaders(id, request.Now);
        return new { SeasonId = seasonId, List = first, SelfRank = own, SecToUpdate = Standings.SecondsToUpdate(request.Now) };
    }

    [Action("claimScoreReward")]
    object Claim(ServerRequest request, int seasonId, int[] needScore)
    {
        var (id, racer) = Who(request);
        if (seasonId != racer.Season || !needScore.All(need => need <= racer.Score && standings.File.Ranks.Any(rank => rank.NeedScore == need)))
            throw No("That prize is not there");
        if (needScore.Any(racer.Claimed.Contains)) throw new ServerRefusal(PaidAlready, "That prize was taken");
        // The check above sees only earlier claims, so a prize named twice in one request is
        // reduced to one here.
        racer.Claimed.AddRange(needScore.Distinct());
        standings.SaveAtOnce(id);
        return new { };
    }

    [Action("claimPreviousSeasonScoreRewards")]
    object ClaimLate(ServerRequest request, int seasonId, int[] needScore)
    {
        // Paid scores are gone from the debt, so without this check a repeated request would be
        // told that nothing is owed.
        if (Who(request).Racer.Before is { } last && last.Season == seasonId && needScore.Any(last.Claimed.Contains))
            throw new ServerRefusal(PaidAlready, "That prize was taken");
        return Settle(request, seasonId, debt => needScore.All(debt.Scores.Contains), (racer, debt) =>
        {
            debt.Scores.RemoveAll(needScore.Contains);
            if (racer.Before?.Season == seasonId) racer.Before.Claimed.AddRange(needScore.Distinct());
        });
    }

    /// <summary>
    /// The game names a row of the prize table by its first place: if a row covers places 4 to 10,
    /// rank 7 is claimed with 4.
    /// </summary>
    [Action("claimFinalReward")]
    object ClaimPlace(ServerRequest request, int seasonId, int rewardStartRank) =>
        Settle(request, seasonId, debt => !debt.RankIsPaid && standings.File.PrizeOf(debt.Rank)?.StartRank == rewardStartRank,
            (racer, debt) => (debt.RankIsPaid, racer.PlacePaidIn) = (true, seasonId));

    /// <summary>
    /// The check comes before pay, so a refusal leaves the debt as it was. A debt stays listed
    /// until its place and all its scores are paid.
    /// </summary>
    object Settle(ServerRequest request, int seasonId, Func<Debt, bool> isOwed, Action<Racer, Debt> pay)
    {
        var (id, racer) = Who(request);
        if (racer.Debts.Find(debt => debt.Season == seasonId) is not { } debt || !isOwed(debt)) throw No("Nothing is owed");
        pay(racer, debt);
        if (debt.IsPaid) racer.Debts.Remove(debt);
        standings.SaveAtOnce(id);
        return new { };
    }

    (string Id, Racer Racer) Who(ServerRequest request)
    {
        string id = players.Of(request).GameUserId;
        return (id, standings.Of(id, request.Now));
    }

    static ServerRefusal No(string reason) => new(Refused, reason);
}
