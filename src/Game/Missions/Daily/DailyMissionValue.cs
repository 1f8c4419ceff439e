namespace Trovano;

/// <summary>What the challenges pay on a level of the first airship.</summary>
/// <param name="Coin">For an easy, a medium and a hard one.</param>
/// <param name="AdditionCoin">For all three.</param>
sealed record DailyMissionValue([Between(0, 100)] int ShipLevel, [Large] int[] Coin, [Large] int AdditionCoin);
