using System.Globalization;

namespace Trovano;

/// <summary>Something that a festival sells for its tokens.</summary>
public sealed record SpecialEventExchangeData(string rewardId, int cost, string group = "")
{
    const string Table = "Ostrix/Config/SpecialExchange";

    /// <summary>The first of several rewards that the player lacks, so that there is a prize for him in the second year, too.</summary>
    public RewardInfo? Reward => RewardManager.Instance.GetReward(rewardId);

    /// <summary>Reads "reward id,price,group"; null without a price.</summary>
    public static SpecialEventExchangeData? Create(string line) => line.Trim().Split(',') is [var reward, var price, var group, ..]
        && int.TryParse(price, NumberStyles.Integer, CultureInfo.InvariantCulture, out int cost) ? new(reward, cost, group.ToLowerInvariant()) : null;

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        foreach (var row in Content.Lines<Row>(path)) RewardChecks.Require(row.Reward, row);
    }

    sealed record Row(string Reward, [Between(1, 10_000)] int Tokens, string Group);
}
