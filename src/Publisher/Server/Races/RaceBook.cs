namespace Publisher;

/// <summary>All players who have ever raced.</summary>
sealed class RaceBook(GameServer server)
{
    readonly Kept<Together> together = server.Keep<Together>("races");
    readonly KeptEach<Racer> racers = server.KeepEach<Racer>("races");

    public KeptEach<Racer> Racers
    {
        get
        {
            if (together.Value.Racers is not { Count: > 0 } all) return racers;
            racers.TakeOver(all.Select(static one => (one.Key, one.Value)));
            together.Value.Racers = null;
            together.Save();
            return racers;
        }
    }

    /// <summary>All racers, from the time when they were in this one file.</summary>
    sealed class Together
    {
        public Dictionary<string, Racer>? Racers;
    }
}

/// <summary>What a player has done in races, and the prizes of past seasons that he has not taken yet.</summary>
sealed class Racer
{
    const int Remembered = 5, UsualFirst = 300;

    public int Season, Score, BestDistance, Races;

    /// <summary>The prizes of this season that he has taken, by the points that they need.</summary>
    public List<int> Claimed = [];

    /// <summary>
    /// The season before. Another of his computers may still be in it. And if the connection broke while he was taking a prize, the game asks
    /// again, perhaps when the next month has begun.
    /// </summary>
    public SeasonPoints? Before;

    /// <summary>The last season for whose final place he has got his prize.</summary>
    public int PlacePaidIn;

    /// <summary>The distances of his last races in metres, newest first.</summary>
    public List<int> Distances = [];

    /// <summary>How many races in a row he was neither first nor second.</summary>
    public int Unlucky;

    /// <summary>When his current race began, and how far his rivals will get. Empty once its result has come.</summary>
    public DateTime? Began;
    public List<int> Against = [];

    /// <summary>When his last race ended or, if he has had none, when he first came. A race cannot have begun earlier.</summary>
    public DateTime FreeSince;

    /// <summary>The recorded rides in his last race, and the people he has met in recent races. He does not meet them again at once.</summary>
    public List<string> LastRides = [];
    public List<int> LastRivals = [];

    /// <summary>The distance of his best ride on each track. The ride itself is kept as a file.</summary>
    public Dictionary<string, int> Own = [];

    /// <summary>The prizes of past seasons that he has not taken yet.</summary>
    public List<Debt> Debts = [];

    /// <summary>The earliest of them once more. Older copies of the game know and save only one.</summary>
    public Debt? Owed
    {
        get => Debts.MinBy(static debt => debt.Season);
        set
        {
            if (value is not null && !Debts.Exists(debt => debt.Season == value.Season)) Debts.Add(value);
        }
    }

    /// <summary>
    /// What he can take now: the game takes one season after the other. One that ended while the clock was ahead has to wait for its month, and one
    /// whose prizes have left the table would wait for ever. Neither holds up the others.
    /// </summary>
    public Debt? Due(RacesFile prizes) => Debts.Where(debt => debt.Season < Season && debt.IsOpen(prizes)).MinBy(static debt => debt.Season);

    /// <summary>Goes to another season. If he was in it before, he gets his points back.</summary>
    public void Enter(int season)
    {
        var left = new SeasonPoints { Season = Season, Score = Score, BestDistance = BestDistance, Claimed = Claimed };
        var entered = Before?.Season == season ? Before : new();
        (Season, Score, BestDistance, Claimed, Before) = (season, entered.Score, entered.BestDistance, entered.Claimed, left);
    }

    /// <summary>
    /// The distance that he usually reaches, in metres: the middle one of his last races. After bad luck it is lowered, so that he meets slower
    /// rivals.
    /// </summary>
    public double Usual => (Distances.Count == 0 ? UsualFirst : Distances.Order().ElementAt(Distances.Count / 2)) * (Unlucky >= 2 ? 0.8 : 1);

    public void Remember(int metres, int rank)
    {
        Distances.Insert(0, metres);
        if (Distances.Count > Remembered) Distances.RemoveAt(Remembered);
        BestDistance = Math.Max(BestDistance, metres);
        Unlucky = rank <= 2 ? 0 : Unlucky + 1;
        Races++;
    }
}

/// <summary>What a player has done in one season.</summary>
sealed class SeasonPoints
{
    public int Season, Score, BestDistance;
    public List<int> Claimed = [];
}

/// <summary>The prizes of a past season that a player has not taken yet.</summary>
sealed class Debt
{
    public int Season, Rank;
    public bool RankIsPaid;
    public List<int> Scores = [];

    public bool IsPaid => RankIsPaid && Scores.Count == 0;

    public bool IsOpen(RacesFile prizes) =>
        !RankIsPaid && prizes.PrizeOf(Rank) is not null || Array.Exists(prizes.Ranks, prize => Scores.Contains(prize.NeedScore));
}
