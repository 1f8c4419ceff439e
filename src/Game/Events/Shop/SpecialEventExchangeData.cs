using System.Globalization;

namespace Trovano;

/// <summary>Something that a festival gives for its tokens.</summary>
public sealed record SpecialEventExchangeData(string rewardId, int cost, string group = "")
{
    const string Table = "Ostrix/Config/SpecialExchange";

    /// <summary>Of several the first that the player lacks: so the second year has a prize too.</summary>
    public RewardInfo? Reward => RewardManager.Instance.GetReward(rewardId);

    /// <summary>From "reward id,price,group"; none without a price.</summary>
    public static SpecialEventExchangeData? Create(string line) => line.Trim().Split(',') is [var reward, var price, var group, ..]
        && int.TryParse(price, NumberStyles.Integer, CultureInfo.InvariantCulture, out int cost) ? new(reward, cost, group.ToLowerInvariant()) : null;

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        foreach (var row in Content.Lines<Row>(path)) RewardChecks.Require(row.Reward, row);
    }

    sealed record Row(string Reward, [Between(1, 10_000)] int Tokens, string Group);
}
