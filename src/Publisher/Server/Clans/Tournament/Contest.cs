namespace Publisher;

/// <summary>
/// One week's tournament. What players rode is kept; everything else, all other clans and the invented fellows of one's own,
/// follows from the week and the date. It is as hard as the clans that entered it are strong.
/// </summary>
sealed class Contest
{
    /// <summary>So many begin each round, and the best of them the next.</summary>
    static readonly int[] places = [24, 16, 12, 8];

    /// <summary>The strongest and the weakest of the others, against a clan of whose players one rides for an evening.</summary>
    static readonly (double Best, double Last)[] others = [(1.2, 0.05), (1.2, 0.35), (1.25, 0.4), (1.25, 0.4)];

    /// <summary>What an invented fellow adds to a round, against a player's evening.</summary>
    const double Fellow = 0.05;
    const int Usual = 12;

    public int Number;

    /// <summary>How many invented clans there were when it began. The same ones ride to its end, also when others have come since.</summary>
    public int OldClans;

    /// <summary>What a player does in twenty minutes in the saddle, in what is measured this week.</summary>
    public double Evening;

    /// <summary>Clans with players: how many invented fellows they had when they entered, and what their players have ridden in each round.</summary>
    public Dictionary<int, Entry> Entries = [];

    /// <summary>Clans of old that a player joined when they were already in it, and what he has ridden for them in each round.</summary>
    public Dictionary<int, int[]> Helped = [];

    /// <summary>Who has ridden for which clan, and who of them was paid. Whoever leaves his clan keeps his prize.</summary>
    public Dictionary<string, HashSet<int>> Riders = [];
    public HashSet<string> Paid = [];

    /// <summary>How much each of them has ridden in each round, for whomever.</summary>
    public Dictionary<string, int[]> Rode = [];

    public sealed class Entry
    {
        public int Fellows;
        public int[] Ridden = new int[Week.Rounds];
    }

    /// <summary>So many go on from a round.</summary>
    public static int GoOn(int round) => round < Week.Rounds ? places[round] : 0;

    public List<(int Clan, int Score)> Standing(int round, DateTime now)
    {
        var clans = round == 1
            ? [.. Entries.Keys, .. Others(places[0] - Entries.Count)]
            : Standing(round - 1, Week.End(Number, round - 1)).Take(places[round - 1]).Select(static entry => entry.Clan).ToList();
        // Those who are invented take their places by lot, anew in each round.
        var invented = clans.Where(clan => !Entries.ContainsKey(clan)).OrderBy(clan => Fate.Of(clan, Number, round)).ToList();
        return [.. clans.Select(clan => (Clan: clan, Score: Score(clan, invented.IndexOf(clan) / Math.Max(1.0, invented.Count - 1), round, now)))
            .OrderByDescending(static entry => entry.Score).ThenBy(static entry => entry.Clan)];
    }

    /// <summary>Of the strongest clan that has players. In a week without any, the others are as they usually are.</summary>
    int Fellows => Entries.Values.Select(static entry => entry.Fellows).DefaultIfEmpty(Usual).Max();

    int Score(int clan, double place, int round, DateTime now)
    {
        double luck = 0.92 + 0.16 * Fate.Of(clan, Number, 100 + round), grown = Grown(clan, round, Week.PartOf(Number, round, now));
        if (Entries.TryGetValue(clan, out var entry)) return entry.Ridden[round - 1] + (int)(Evening * Fellow * entry.Fellows * luck * grown);
        var (best, last) = others[round - 1];
        // Some weeks are harder than others, or the same effort would always come to the same place.
        luck *= 0.8 + 0.4 * Fate.Of(0, Number, 1);
        return (int)(Evening * (1 + Fellow * Fellows) * double.Lerp(best, last, place) * luck * grown) + (Helped.GetValueOrDefault(clan)?[round - 1] ?? 0);
    }

    /// <summary>In steps, as people come, ride and go again.</summary>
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
