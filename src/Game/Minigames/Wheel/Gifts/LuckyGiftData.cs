namespace Trovano;

/// <summary>A gift on the ladder, for a number of turns of the wheel.</summary>
sealed record LuckyGiftData([Filled] string id, [Filled] string icon, [Between(1, 1000)] int draws,
    string coins = "", string energy = "", int tickets = 0, int badges = 0)
{
    public const string Table = "Ostrix/Config/LuckyGiftData";
    const string BadgeLadder = "_badge";

    /// <summary>True if the gift was taken since the ladder last began.</summary>
    CloudBool ReceiveStatus => field ??= new("LuckyGiftData_" + id, PersistenceType.Latest);

    static LuckyGiftController Gifts => LuckyDrawManager.Instance.giftCtr;

    /// <summary>There are two ladders. This gift is on the one for players who already have the badge shop.</summary>
    public bool IsForBadges => id.Contains(BadgeLadder, StringComparison.Ordinal);

    public bool IsReceived => ReceiveStatus.Value;
    public void Receive() => ReceiveStatus.Value = true;
    public void ResetReceiveStatus() => ReceiveStatus.Value = false;

    public bool IsArriveRewardCount() => Gifts.GetCurrentArriveNnm() >= draws;
    public float GetProcess() => Math.Clamp((float)Gifts.GetCurrentArriveNnm() / draws, 0, 1);
    public string GetProcessStr() => $"{Gifts.GetCurrentArriveNnm()}/{draws}";

    /// <summary>The rewards that the gift brings today.</summary>
    public List<RewardInfo> Open()
    {
        var (coinsLeast, cruises) = Pair(coins);
        var (energyLeast, energyMost) = Pair(energy);
        int earned = int.CreateSaturating(Math.Max(coinsLeast, (long)RewardManager.TourIncome() * cruises));
        return
        [
            .. Some(RewardType.Energy, LuckyDrawManager.HasUseForEnergy ? World.Dice.Range(energyLeast, energyMost + 1) : 0),
            .. Some(RewardType.Coin, earned),
            .. Some(RewardType.BoostTicket, BoostedRunManager.Instance.IsUnlocked() ? tickets : 0),
            .. Some(RewardType.Badge, BadgeManager.Instance.IsEnable() ? badges : 0),
        ];
    }

    public static IEnumerable<RewardInfo> Some(RewardType type, int count) =>
        count > 0 ? [new() { Type = type, GoodsId = type.ToString().ToLowerInvariant(), rewardCount = count }] : [];

    static (int, int) Pair(string text) =>
        text.Split('|') is [var first, var second] ? (OstrixNumbersUtils.ToInt(first), OstrixNumbersUtils.ToInt(second)) : default;

    /// <summary>
    /// Checks that the gifts of each ladder need more and more turns. The last row of the table tells when the ladder begins again, so it has to
    /// belong to the ladder with badges.
    /// </summary>
    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<LuckyGiftData>(path);
        Content.RequireOnce(rows, static row => row.id);
        if (!rows[^1].IsForBadges) throw Content.Wrong(rows[^1], "id", "the gifts with badges stand last, or their ladder never begins anew");
        foreach (var ladder in rows.GroupBy(static row => row.IsForBadges))
            foreach (var (before, row) in ladder.Zip(ladder.Skip(1)))
                if (row.draws <= before.draws) throw Content.Wrong(row, "draws", "a ladder goes up");
    }
}
