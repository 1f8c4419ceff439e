namespace Trovano;

/// <summary>Tries of a lasso for coins. The id names the offer's own cool-down.</summary>
public sealed record LassoCoinExchangeTimesData(string coinId, int coinNumber, int tryTimes)
{
    const float Dearest = 1_000_000;

    /// <summary>"one_300_1"</summary>
    [Example("one_300_1")]
    public static LassoCoinExchangeTimesData Parse(string text) =>
        text.Split('_') is [var id, var coins, var tries]
            ? new(id, (int)Written.Number(coins, "a price", 1, Dearest), (int)Written.Number(tries, "a number of tries", 1, 100))
            : throw new FormatException($"\"{text}\" is no offer; write one like \"one_300_1\"");
}
