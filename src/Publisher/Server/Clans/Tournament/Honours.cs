namespace Publisher;

/// <summary>The honour points of clans, which come from their places in the last ten tournaments.</summary>
sealed class Honours(GameServer server)
{
    const int Weeks = 10, Final = 20, SemiFinal = 10, SecondRound = 5, FirstRound = 2;
    static readonly int[] first = [100, 70, 50, 35];

    readonly Tournaments tournaments = new(server);

    int week = int.MinValue;
    List<(int Clan, int Score)> board = [];

    public List<(int Clan, int Score)> Board(DateTime now)
    {
        // The tournament counts as soon as its last round is over, although the next week begins only on Monday.
        int ended = Week.At(now) is var running && now >= Week.End(running, Week.Rounds) ? running : running - 1;
        if (ended == week) return board;
        var scores = new Dictionary<int, int>();
        for (int number = ended; number > ended - Weeks; number--)
            foreach (var (clan, points) in PointsOf(tournaments.Of(number))) scores[clan] = scores.GetValueOrDefault(clan) + points;
        board = [.. scores.Select(static entry => (entry.Key, entry.Value)).OrderByDescending(static entry => entry.Value).ThenBy(static entry => entry.Key)];
        week = ended;
        return board;
    }

    static Dictionary<int, int> PointsOf(Contest contest)
    {
        var points = new Dictionary<int, int>();
        for (int round = 1; round <= Week.Rounds; round++)
        {
            var standing = contest.Standing(round, Week.End(contest.Number, round));
            for (int place = 0; place < standing.Count; place++)
                points[standing[place].Clan] = round switch
                {
                    1 => FirstRound,
                    2 => SecondRound,
                    3 => SemiFinal,
                    _ => place < first.Length ? first[place] : Final
                };
        }
        return points;
    }

    public int ScoreOf(int clan, DateTime now) => Board(now).Find(entry => entry.Clan == clan).Score;

    /// <summary>The clan's place in the list. 0 if it has no points.</summary>
    public int RankOf(int clan, DateTime now) => Board(now).FindIndex(entry => entry.Clan == clan) + 1;
}
