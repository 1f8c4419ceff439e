namespace Trovano;

/// <summary>How far the player is on the ladder of one pass, and what he has taken. This stays saved when the pass is over.</summary>
public sealed class BattlePassProgress(string passId)
{
    /// <summary>What the player gets instead if he owns the gift already.</summary>
    const string OrBadges = "|badgex20";

    readonly BattlePassRung[] ladder = BattlePassRung.Of(passId);

    readonly CloudInt currentExp = Saved(passId, "currentExp"), freeTaken = Saved(passId, "freeTaken"), goldenTaken = Saved(passId, "goldenTaken");
    readonly ShownGifts gifts = new(Key(passId, "gifts"));
    readonly CloudBool isPurchased = new(Key(passId, "IsPurchased"), false, PersistenceType.HighestAndLatest);

    static string Key(string passId, string what) => $"BattlePassDataController_{passId}_{what}";
    static CloudInt Saved(string passId, string what) => new(Key(passId, what), 0, PersistenceType.HighestAndLatest);

    public bool IsPurchased { get => isPurchased.Value; set => isPurchased.Value = value; }
    public int Stars => currentExp.Value;
    public int Rungs => ladder.Length;
    public int StarsToTheTop => ladder.Sum(static rung => rung.Stars);

    public int Reached
    {
        get
        {
            int left = currentExp.Value, rung = 0;
            while (rung < ladder.Length && left >= ladder[rung].Stars) left -= ladder[rung++].Stars;
            return rung;
        }
    }

    /// <summary>How many stars the player has towards the next rung, and how many it needs; both are 0 at the top.</summary>
    public (int Stars, int Of) ToTheNext
    {
        get
        {
            int reached = Reached;
            return reached == ladder.Length ? (0, 0) : (currentExp.Value - ladder.Take(reached).Sum(static rung => rung.Stars), ladder[reached].Stars);
        }
    }

    /// <returns>How many of the stars went beyond the top.</returns>
    public int Climb(int stars)
    {
        int room = Math.Max(0, StarsToTheTop - currentExp.Value), used = Math.Min(stars, room);
        currentExp.Value += used;
        return stars - used;
    }

    public int Taken(bool golden) => (golden ? goldenTaken : freeTaken).Value;
    public bool CanTake(bool golden) => (!golden || IsPurchased) && Taken(golden) < Reached;

    /// <summary>Whether the player has taken all gifts of both sides.</summary>
    public bool IsEmpty => freeTaken.Value >= ladder.Length && goldenTaken.Value >= ladder.Length;

    /// <summary>Marks all reached rungs of a side up to this one as taken, and returns what they hold.</summary>
    public List<RewardInfo> Take(bool golden, int upTo, IReadOnlyDictionary<int, string> others)
    {
        if (!CanTake(golden)) return [];
        var taken = golden ? goldenTaken : freeTaken;
        int from = taken.Value, to = Math.Min(upTo, Reached);
        taken.Value = Math.Max(from, to);
        return [.. Enumerable.Range(from, Math.Max(0, to - from))
            .Select(rung => gifts.Take(Place(rung + 1, golden), IdAt(rung + 1, golden, others))).OfType<RewardInfo>()];
    }

    /// <summary>What the player gets there, or what he got.</summary>
    public RewardInfo? RewardAt(int rung, bool golden, IReadOnlyDictionary<int, string> others) =>
        gifts.Of(Place(rung, golden), IdAt(rung, golden, others), isTaken: rung <= Taken(golden));

    static string Place(int rung, bool golden) => (golden ? "golden" : "free") + rung;

    string IdAt(int rung, bool golden, IReadOnlyDictionary<int, string> others) =>
        (others.GetValueOrDefault(rung) ?? (golden ? ladder[rung - 1].Golden : ladder[rung - 1].Free)) + OrBadges;

    /// <summary>The ids of gifts that are reached and not taken. The golden side only counts if it was bought.</summary>
    public IEnumerable<string> Unfetched(IReadOnlyDictionary<int, string> free, IReadOnlyDictionary<int, string> golden) =>
        Open(false, free).Concat(IsPurchased ? Open(true, golden) : []);

    IEnumerable<string> Open(bool side, IReadOnlyDictionary<int, string> others) =>
        Enumerable.Range(Taken(side), Math.Max(0, Reached - Taken(side))).Select(rung => IdAt(rung + 1, side, others));

    public void CountAsPaid()
    {
        freeTaken.Value = Reached;
        if (IsPurchased) goldenTaken.Value = Reached;
    }

    public void Reset()
    {
        (currentExp.Value, freeTaken.Value, goldenTaken.Value, isPurchased.Value) = (0, 0, 0, false);
    }
}
