namespace Publisher;

/// <summary>The points of all racers in each season, for the login and the races.</summary>
sealed class Standings(GameServer server)
{
    /// <summary>For how many seconds a leaderboard stays the same. In between only the points of real players change.</summary>
    const int Fresh = 600;

    const int Shown = 50;

    readonly RaceBook book = new(server);
    readonly PlayerBook players = new(server);
    readonly Town town = new(server);
    (RaceSeason Season, DateTime Moment, LeaderRow[] Rows) invented;

    public RacesFile File { get; } = server.Read<RacesFile>("Races");

    public Racer Of(string gameUserId, DateTime now)
    {
        var racer = book.Racers.Of(gameUserId);
        if (racer.FreeSince == default) racer.FreeSince = now;
        var season = RaceSeason.At(now);
        if (racer.Season != season.Id) Begin(racer, gameUserId, season);
        return racer;
    }

    public void Save(string gameUserId) => book.Racers.Save(gameUserId);
    public void SaveAtOnce(string gameUserId) => book.Racers.SaveAtOnce(gameUserId);

    /// <summary>Deletes a racer and returns what was stored about him, if anything.</summary>
    public Racer? Forget(string gameUserId) => book.Racers.Remove(gameUserId);

    /// <summary>
    /// Begins a new season for a racer. The prizes that he has not taken are kept for him. If the clock went back, he returns to his earlier
    /// season, and nothing is due for that yet.
    /// </summary>
    void Begin(Racer racer, string gameUserId, RaceSeason season)
    {
        if (racer.Score > 0)
        {
            var over = new RaceSeason(racer.Season);
            int rank = Board(over, over.End).FindIndex(row => row.GameUserId == gameUserId) + 1;
            // If the clock was set back, the same season may end twice.
            racer.Debts.RemoveAll(debt => debt.Season == racer.Season);
            racer.Debts.Add(new()
            {
                Season = racer.Season, Rank = rank, RankIsPaid = racer.PlacePaidIn == racer.Season,
                Scores = [.. File.Ranks.Select(static prize => prize.NeedScore).Where(need => need <= racer.Score && !racer.Claimed.Contains(need))],
            });
            racer.Debts.RemoveAll(static debt => debt.IsPaid);
        }
        racer.Enter(season.Id);
        Save(gameUserId);
    }

    public (List<LeaderRow> First, LeaderRow Own) Leaders(string gameUserId, DateTime now)
    {
        var racer = Of(gameUserId, now);
        var board = Board(RaceSeason.At(now), now);
        return (board[..Math.Min(Shown, board.Count)], board.Find(row => row.GameUserId == gameUserId) ?? Row(gameUserId, racer));
    }

    public static int SecondsToUpdate(DateTime now) => Fresh - (int)(Clock.SecondsOf(now) % Fresh);

    /// <summary>Everybody who has points in the season, the best first.</summary>
    List<LeaderRow> Board(RaceSeason season, DateTime now)
    {
        var moment = now.AddTicks(-(now.Ticks % (Fresh * TimeSpan.TicksPerSecond)));
        if (invented.Rows is null || invented.Season != season || invented.Moment != moment) invented = (season, moment, [.. Invent(season, moment)]);
        var own = book.Racers.All.Where(racer => racer.Value.Season == season.Id && racer.Value.Score > 0).Select(racer => Row(racer.Id, racer.Value));
        return [.. invented.Rows.Concat(own).Where(static row => row.CurScore > 0).OrderByDescending(static row => row.CurScore)
            .Select(static (row, place) => row with { Rank = place + 1 })];
    }

    LeaderRow Row(string gameUserId, Racer racer)
    {
        var (card, clan) = (players.Find(gameUserId), town.ClanOf(gameUserId));
        return new(gameUserId, 0, card?.Name ?? "", card?.Avatar ?? "", racer.Score, racer.BestDistance, clan?.Name ?? "", clan?.Avatar ?? "");
    }

    /// <summary>The rows of the invented people. Their points are not stored but computed from how much they ride and how good they are.</summary>
    IEnumerable<LeaderRow> Invent(RaceSeason season, DateTime now)
    {
        foreach (var home in server.Neighbours.Clans)
            foreach (var person in home.Members)
            {
                var clan = town.ClanOf(Neighbours.IdOf(person));
                yield return new(Neighbours.IdOf(person), 0, server.Neighbours.NameOf(person, home.Language),
                    Neighbours.FaceOf(person), person.RacePoints(season.Start, now),
                    (int)(Rivals.UsualMetres(person) * (1.4 + Fate.Of(person.Number, season.Id, 51))), clan?.Name ?? "", clan?.Avatar ?? "");
            }
    }
}

/// <summary>A row of the leaderboard. The game reads its fields by these names.</summary>
sealed record LeaderRow(string GameUserId, int Rank, string Name, string Avatar, int CurScore, int BestDistance, string ClanName, string ClanAvatar);
