namespace Publisher;

/// <summary>Which clan is in this week's tournament, and what was won. Everything that nobody has touched follows from the week.</summary>
sealed class Tournaments(GameServer server)
{
    const int LongestMemory = 11;

    readonly Kept<ContestBook> book = server.Keep<ContestBook>("tournaments");

    public ClansFile Plan => server.Neighbours.File;
    public void Save() => book.Save();
    public void SaveAtOnce() => book.SaveAtOnce();

    public static Aim AimOf(ClansFile plan, int week) => plan.Tournaments[(week % plan.Tournaments.Length + plan.Tournaments.Length) % plan.Tournaments.Length];

    /// <summary>One that nobody has entered is made anew for each question.</summary>
    public Contest Of(int week) => book.Value.Contests.Find(contest => contest.Number == week)
        ?? new() { Number = week, OldClans = server.Neighbours.Clans.Count, Evening = Plan.Evening.Of(AimOf(Plan, week).Measure) };

    /// <summary>To be written into.</summary>
    public Contest Kept(int week)
    {
        var contest = Of(week);
        if (book.Value.Contests.Contains(contest)) return contest;
        book.Value.Contests.RemoveAll(old => Math.Abs(old.Number - week) > LongestMemory);
        book.Value.Contests.Add(contest);
        return contest;
    }

    /// <summary>In the contest itself, or still in it in a certain round.</summary>
    public bool IsIn(int clan, int round, DateTime now)
    {
        var contest = Of(Week.At(now));
        return round <= 1 && contest.Entries.ContainsKey(clan) || round >= 1 && contest.Standing(round, now).Exists(entry => entry.Clan == clan);
    }

    /// <summary>A ride or two, and it would go on.</summary>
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
