namespace Trovano;

/// <summary>What makes picked up coins worth more at this moment.</summary>
/// <param name="LuckyDraw">How many times more the lucky draw gives; it takes the place of the advert's doubling.</param>
/// <param name="WeeklyPercent">What this week's event adds.</param>
/// <param name="Lasso">What the lasso adds to the multiplier in the area it was made for.</param>
public readonly record struct CoinBonuses(int? LuckyDraw = null, bool ReviveAdvert = false, float WeeklyPercent = 0, float Lasso = 0)
{
    public int Apply(int coins)
    {
        float multiplier = (LuckyDraw ?? 0) + 1 + Lasso;
        if (LuckyDraw is null && ReviveAdvert) coins *= 2;
        coins += (int)(WeeklyPercent / 100 * coins);
        return coins + (int)(multiplier * coins);
    }
}
