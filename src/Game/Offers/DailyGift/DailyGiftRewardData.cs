using System.Globalization;

namespace Trovano;

/// <summary>What the first, second or third film of a day brings: a part of a pack of coins that grows with the zoo, or badges.</summary>
/// <param name="coinsRatio">A percentage of the pack, rounded down to tens: 0.5 percent of 2,500 coins gives 10 coins.</param>
public sealed record DailyGiftRewardData(int id, float coinsRatio, int coinsMin, int badges)
{
    const string Table = "Ostrix/Config/DailyGiftConfig";

    public static List<DailyGiftRewardData> LoadConfig() => [.. ConfigTable.Rows(Table).Select(Create).OfType<DailyGiftRewardData>()];

    /// <summary>Reads "4.5_60|0": the percentage, the least number of coins, and the badges. Null for a row that gives nothing.</summary>
    public static DailyGiftRewardData? Create(string line)
    {
        if (Content.Row<Row>(line) is not { } row) return null;
        string[] parts = (BadgeManager.Instance.IsEnable() ? row.WithBadges : row.WithoutBadges).Split('|'), coins = parts[0].Split('_');
        if (!float.TryParse(coins[0], NumberStyles.Float, CultureInfo.InvariantCulture, out float ratio)) return null;
        int badges = OstrixNumbersUtils.ToInt(parts.ElementAtOrDefault(1));
        return ratio > 0 || badges > 0 ? new(row.Id, ratio, OstrixNumbersUtils.ToInt(coins.ElementAtOrDefault(1)), badges) : null;
    }

    public int GetCoins() => Math.Max(coinsMin, (int)(coinsRatio * EconomyManager.Instance.GetCoinPackValue("few_coins")) / 1000 * 10);
    public int GetBadges() => badges;

    /// <summary>Badges are only given if there are no coins.</summary>
    public RewardInfo Reward => RewardManager.Instance.GetReward(GetCoins() >= 1 ? $"coinx{GetCoins()}" : $"badgex{badges}")!;

    sealed record Row(int Id, [Filled] string WithoutBadges, [Filled] string WithBadges);

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        foreach (var row in Content.Lines<Row>(path))
            foreach (string reward in (string[])[row.WithoutBadges, row.WithBadges])
                if (reward.Split('|', '_') is not { Length: 3 } parts
                    || !Array.TrueForAll(parts, static part => double.TryParse(part, CultureInfo.InvariantCulture, out double number) && number >= 0))
                    throw Content.WrongText(row, reward, $"\"{reward}\" pays nothing; write a ratio, the least coins and badges like \"4.5_60|0\"");
    }
}
