namespace Trovano;

/// <summary>
/// The strength of an effect: a random number from least to most, in steps. Coins are not random: the player gets the income of most / 100 cruises,
/// and at least the number least.
/// </summary>
sealed class BuffEffectData(BuffEffectType type, int least, int most, int step)
{
    public BuffEffectType buffEffectType => type;
    public int buffEffectMin = least, buffEffectMax = most, numberInteger = step;

    /// <summary>The publisher's numbers for coins; 0 uses those of the table.</summary>
    public int baseValue, percent;

    /// <summary>Reads a text like "100/500/50".</summary>
    public static BuffEffectData? Create(string text, BuffEffectType type) =>
        text.Split('/') is [var least, var most, var step]
            ? new(type, OstrixNumbersUtils.ToInt(least), OstrixNumbersUtils.ToInt(most), OstrixNumbersUtils.ToInt(step)) : null;

    public int GetEffectValue() => buffEffectType switch
    {
        BuffEffectType.Coin => GetCoin(),
        BuffEffectType.Ticket when !BoostedRunManager.Instance.IsUnlocked() => 0,
        BuffEffectType.Energy when npsManager.Instance.IsActive => 0,
        _ when numberInteger == 0 => 0,
        _ => World.Dice.Range(buffEffectMin / numberInteger, (buffEffectMax + numberInteger) / numberInteger) * numberInteger,
    };

    /// <summary>The income of some cruises, rounded up to whole steps.</summary>
    public int GetCoin()
    {
        int least = baseValue != 0 ? baseValue : buffEffectMin, cruises = (percent != 0 ? percent : buffEffectMax) / 100;
        if (numberInteger == 0) return least;
        long earned = (long)RewardManager.TourIncome() * cruises;
        return int.CreateSaturating(Math.Max(least, (earned + numberInteger - 1) / numberInteger * numberInteger));
    }
}
