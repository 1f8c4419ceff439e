namespace Trovano;

/// <summary>What the challenges pay at one level of the first airship.</summary>
/// <param name="Coin">For an easy, a medium and a hard challenge.</param>
/// <param name="AdditionCoin">In addition, for doing all three.</param>
sealed record DailyMissionValue([Between(0, 100)] int ShipLevel, [Large] int[] Coin, [Large] int AdditionCoin)
{
    [ContentCheck(DailyMissionDataController.Coins + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Table<DailyMissionValue>(path);
        Content.RequireOnce(rows, static row => $"{row.ShipLevel}");
        if (rows.FirstOrDefault(static row => row.Coin.Length != 3) is { } incomplete)
            throw Content.Wrong(incomplete, "coin", "three amounts are needed: for an easy, a medium and a hard challenge");
    }
}
