namespace Publisher;

/// <summary>Everybody who has ever raced, by his id.</summary>
sealed class RaceBook
{
    public Dictionary<string, Racer> Racers = [];
}

/// <summary>What a racer has done, and what the last season still owes him.</summary>
sealed class Racer
{
    const int Remembered = 5, UsualFirst = 300;

    public int Season, Score, BestDistance, Races;

    /// <summary>Prizes of this season that he took, by the points that they need.</summary>
    public List<int> Claimed = [];

    /// <summary>The same of the season before. A game that was cut off in a claim asks again, and it may be another month by then.</summary>
    public List<Taken> ClaimedBefore = [];

    /// <summary>Metres of his last races, the newest first.</summary>
    public List<int> Distances = [];

    /// <summary>Races without first or second place.</summary>
    public int Unlucky;

    /// <summary>When he set out on a race, until its result comes, and how far his rivals get in it.</summary>
    public DateTime? Began;
    public List<int> Against = [];

    /// <summary>The rides of his last race, and the people of his last ten: he meets none of them at once again.</summary>
    public List<string> LastRides = [];
    public List<int> LastRivals = [];

    /// <summary>The metres of his best ride on each track, which is kept as a file.</summary>
    public Dictionary<string, int> Own = [];

    public Debt? Owed;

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

/// <summary>The prize of a rank, by the points that it needs.</summary>
sealed record Taken(int Season, int Need);

/// <summary>Prizes of a season that is over.</summary>
sealed class Debt
{
    public int Season, Rank;
    public bool RankIsPaid;
    public List<int> Scores = [];

    public bool IsPaid => RankIsPaid && Scores.Count == 0;
}
