namespace Trovano;

/// <summary>An offer of tries of a lasso for coins. Each offer has an id for its own waiting time.</summary>
public sealed record LassoCoinExchangeTimesData(string coinId, int coinNumber, int tryTimes)
{
    const float Dearest = 1_000_000;

    /// <summary>Reads a text like "one_300_1": the id, the price in coins, and the number of tries.</summary>
    [Example("one_300_1")]
    public static LassoCoinExchangeTimesData Parse(string text) =>
        text.Split('_') is [var id, var coins, var tries]
            ? new(id, (int)Written.Number(coins, "a price", 1, Dearest), (int)Written.Number(tries, "a number of tries", 1, 100))
            : throw new FormatException($"\"{text}\" is no offer; write one like \"one_300_1\"");
}
