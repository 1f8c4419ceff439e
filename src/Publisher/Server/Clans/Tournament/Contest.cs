namespace Publisher;

/// <summary>
/// The tournament of one week. Only what players have ridden is stored. The results of all other clans and of invented members are computed
/// from the week and the time. The stronger the clans with players are, the stronger are the others.
/// </summary>
sealed class Contest
{
    /// <summary>How many clans take part in each round. The best ones of a round go on to the next.</summary>
    static readonly int[] places = [24, 16, 12, 8];

    /// <summary>The strength of the best and of the last invented clan in each round. 1 is a clan in which one player rides for an evening.</summary>
    static readonly (double Best, double Last)[] others = [(1.2, 0.05), (1.2, 0.35), (1.25, 0.4), (1.25, 0.4)];

    /// <summary>How much an invented member adds in a round, as a part of a player's evening.</summary>
    const double Fellow = 0.05;
    const int Usual = 12, Prizes = 4;

    public int Number;

    /// <summary>The number of invented clans when the tournament began. The same ones take part until its end, even if others are added meanwhile.</summary>
    public int OldClans;

    /// <summary>How much a player achieves in twenty minutes of riding, in the unit that counts this week.</summary>
    public double Evening;

    /// <summary>The clans with players: how many invented members they had when they entered, and how much their players have ridden in each round.</summary>
    public Dictionary<int, Entry> Entries = [];

    /// <summary>Invented clans that a player joined when they were already in the tournament, and how much he has ridden for them in each round.</summary>
    public Dictionary<int, int[]> Helped = [];

    /// <summary>Which clans each player has ridden for, and which players have taken their prize. A player who leaves his clan keeps his claim to it.</summary>
    public Dictionary<string, HashSet<int>> Riders = [];
    public HashSet<string> Paid = [];

    /// <summary>How much each player has ridden in each round, for all clans together.</summary>
    public Dictionary<string, int[]> Rode = [];

    public sealed class Entry
    {
        public int Fellows;
        public int[] Ridden = new int[Week.Rounds];
    }

    /// <summary>How many clans go on from a round to the next.</summary>
    public static int GoOn(int round) => round < Week.Rounds ? places[round] : 0;

    /// <summary>The place of the best clan for which this player has ridden. 0 if it wins no prize, or before the end.</summary>
    public int PrizeOf(string player, DateTime now)
    {
        if (!Riders.TryGetValue(player, out var clans) || Week.End(Number, Week.Rounds) is var end && now < end) return 0;
        int place = Standing(Week.Rounds, end).FindIndex(entry => clans.Contains(entry.Clan)) + 1;
        return place <= Prizes ? place : 0;
    }

    public bool Owes(string player, DateTime now) => !Paid.Contains(player) && PrizeOf(player, now) > 0;

    public List<(int Clan, int Score)> Standing(int round, DateTime now)
    {
        var clans = round == 1
            ? [.. Entries.Keys, .. Others(places[0] - Entries.Count)]
            : Standing(round - 1, Week.End(Number, round - 1)).Take(places[round - 1]).Select(static entry => entry.Clan).ToList();
        // The strength of the invented clans is drawn anew in each round.
        var invented = clans.Where(clan => !Entries.ContainsKey(clan)).OrderBy(clan => Fate.Of(clan, Number, round)).ToList();
        return [.. clans.Select(clan => (Clan: clan, Score: Score(clan, invented.IndexOf(clan) / Math.Max(1.0, invented.Count - 1), round, now)))
            .OrderByDescending(static entry => entry.Score).ThenBy(static entry => entry.Clan)];
    }

    /// <summary>The number of invented members in the strongest clan with players, or a usual number if no such clan takes part.</summary>
    int Fellows => Entries.Values.Select(static entry => entry.Fellows).DefaultIfEmpty(Usual).Max();

    int Score(int clan, double place, int round, DateTime now)
    {
        double luck = 0.92 + 0.16 * Fate.Of(clan, Number, 100 + round), grown = Grown(clan, round, Week.PartOf(Number, round, now));
        if (Entries.TryGetValue(clan, out var entry)) return entry.Ridden[round - 1] + (int)(Evening * Fellow * entry.Fellows * luck * grown);
        var (best, last) = others[round - 1];
        // Some weeks are harder than others. Otherwise the same effort would always lead to the same place.
        luck *= 0.8 + 0.4 * Fate.Of(0, Number, 1);
        return (int)(Evening * (1 + Fellow * Fellows) * double.Lerp(best, last, place) * luck * grown) + (Helped.GetValueOrDefault(clan)?[round - 1] ?? 0);
    }

    /// <summary>How much of a round's result has been reached by now. It grows in steps, because people come, ride and go again.</summary>
    double Grown(int clan, int round, double part)
    {
        const int visits = 18;
        double all = 0, done = 0;
        for (int i = 0; i < visits; i++)
        {
            double size = 0.4 + Fate.Of(clan, Number * Week.Rounds + round, 200 + i);
            all += size;
            if (Fate.Of(clan, Number * Week.Rounds + round, 300 + i) < part) done += size;
        }
        return done / all;
    }

    IEnumerable<int> Others(int count) => Enumerable.Range(1, OldClans).Where(clan => !Entries.ContainsKey(clan))
        .OrderByDescending(Helped.ContainsKey).ThenBy(clan => Fate.Of(clan, Number, 0)).Take(count);
}
