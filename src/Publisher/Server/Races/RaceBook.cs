namespace Publisher;

/// <summary>Everybody who has ever raced.</summary>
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

    /// <summary>Before each had a file of his own.</summary>
    sealed class Together
    {
        public Dictionary<string, Racer>? Racers;
    }
}

/// <summary>What a racer has done, and what the last season still owes him.</summary>
sealed class Racer
{
    const int Remembered = 5, UsualFirst = 300;

    public int Season, Score, BestDistance, Races;

    /// <summary>Prizes of this season that he took, by the points that they need.</summary>
    public List<int> Claimed = [];

    /// <summary>
    /// The season that he was in before. Another of his computers may still be in it, and a game that was cut off in a claim asks again when it
    /// may be another month.
    /// </summary>
    public SeasonPoints? Before;

    /// <summary>The last season whose place was paid.</summary>
    public int PlacePaidIn;

    /// <summary>Metres of his last races, the newest first.</summary>
    public List<int> Distances = [];

    /// <summary>Races without first or second place.</summary>
    public int Unlucky;

    /// <summary>When he set out on a race, until its result comes, and how far his rivals get in it.</summary>
    public DateTime? Began;
    public List<int> Against = [];

    /// <summary>The last race was over then, or the server met him.</summary>
    public DateTime FreeSince;

    /// <summary>The rides of his last race, and the people of his last ten: he meets none of them at once again.</summary>
    public List<string> LastRides = [];
    public List<int> LastRivals = [];

    /// <summary>The metres of his best ride on each track, which is kept as a file.</summary>
    public Dictionary<string, int> Own = [];

    public Debt? Owed;

    /// <summary>He may have been in it already, and finds his points there.</summary>
    public void Enter(int season)
    {
        var left = new SeasonPoints { Season = Season, Score = Score, BestDistance = BestDistance, Claimed = Claimed };
        var entered = Before?.Season == season ? Before : new();
        (Season, Score, BestDistance, Claimed, Before) = (season, entered.Score, entered.BestDistance, entered.Claimed, left);
    }

    /// <summary>The middle one of his last races; who is out of luck meets somebody slower.</summary>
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

/// <summary>What a racer has done in one season.</summary>
sealed class SeasonPoints
{
    public int Season, Score, BestDistance;
    public List<int> Claimed = [];
}

/// <summary>Prizes of a season that is over.</summary>
sealed class Debt
{
    public int Season, Rank;
    public bool RankIsPaid;
    public List<int> Scores = [];

    public bool IsPaid => RankIsPaid && Scores.Count == 0;
}
