namespace Trovano;

/// <summary>What makes collected coins worth more at the moment.</summary>
/// <param name="LuckyDraw">What the lucky wheel adds to the multiplier. With it the coins are not doubled for an advert.</param>
/// <param name="WeeklyPercent">What this week's event adds, in percent.</param>
/// <param name="Lasso">What the lasso adds to the multiplier in its own area.</param>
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
