namespace Publisher;

/// <summary>
/// Stores which clans are in the tournaments, and what was won. A tournament in which no player has done anything is not stored but computed
/// from its week.
/// </summary>
sealed class Tournaments(GameServer server)
{
    const int LongestMemory = 11;

    readonly Kept<ContestBook> book = server.Keep<ContestBook>("tournaments");

    public ClansFile Plan => server.Neighbours.File;
    public void Save() => book.Save();
    public void SaveAtOnce() => book.SaveAtOnce();

    /// <summary>The highest number of a clan with players that has entered a tournament. 0 if none has.</summary>
    public int LatestClan => book.Value.Contests.SelectMany(static contest => contest.Entries.Keys).DefaultIfEmpty().Max();

    public static Aim AimOf(ClansFile plan, int week) => plan.Tournaments[(week % plan.Tournaments.Length + plan.Tournaments.Length) % plan.Tournaments.Length];

    /// <summary>The tournament of a week. If it is not stored, a new one is made for each question, so it must not be changed.</summary>
    public Contest Of(int week) => book.Value.Contests.Find(contest => contest.Number == week)
        ?? new() { Number = week, OldClans = server.Neighbours.Clans.Count, Evening = Plan.Evening.Of(AimOf(Plan, week).Measure) };

    /// <summary>The last tournament whose final is over.</summary>
    public Contest LastOver(DateTime now) => Of(Week.At(now) is var week && now >= Week.End(week, Week.Rounds) ? week : week - 1);

    /// <summary>All tournaments in which the player has won a prize that he has not taken.</summary>
    public IEnumerable<Contest> ThatOwe(string player, DateTime now) => book.Value.Contests.Where(contest => contest.Owes(player, now));

    public void Forget(string player)
    {
        foreach (var contest in book.Value.Contests)
        {
            contest.Riders.Remove(player);
            contest.Rode.Remove(player);
        }
        Save();
    }

    /// <summary>The tournament of a week, to be changed. It is stored from now on.</summary>
    public Contest Kept(int week)
    {
        var contest = Of(week);
        if (book.Value.Contests.Contains(contest)) return contest;
        // The last ones that were begun, whatever their weeks: a clock that is far off for a moment must not end the tournament that runs.
        var last = book.Value.Contests.TakeLast(LongestMemory).ToList();
        book.Value.Contests.RemoveAll(old => !last.Contains(old)
            && !old.Riders.Keys.Any(player => old.Owes(player, Week.End(old.Number, Week.Rounds))));
        book.Value.Contests.Add(contest);
        return contest;
    }

    /// <summary>Whether a clan has entered this week's tournament and, from the second round on, whether it is still in it.</summary>
    public bool IsIn(int clan, int round, DateTime now)
    {
        var contest = Of(Week.At(now));
        return round <= 1 && contest.Entries.ContainsKey(clan) || round >= 1 && contest.Standing(round, now).Exists(entry => entry.Clan == clan);
    }

    /// <summary>Whether one or two more rides would be enough for the clan to reach the next round.</summary>
    public bool IsJustBelowTheLine(int clan, DateTime now)
    {
        const int near = 3;
        int week = Week.At(now), round = Week.RoundAt(now);
        if (round == 0 || now >= Week.End(week, round)) return false;
        int place = Of(week).Standing(round, now).FindIndex(entry => entry.Clan == clan) + 1;
        return place > Contest.GoOn(round) && place <= Contest.GoOn(round) + near;
    }

    sealed class ContestBook
    {
        public List<Contest> Contests = [];
    }
}
