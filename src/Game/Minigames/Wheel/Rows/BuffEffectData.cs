namespace Trovano;

/// <summary>A number that luck decides: from a least to a most, in steps. For coins they are the least amount and a percentage of a cruise.</summary>
sealed class BuffEffectData(BuffEffectType type, int least, int most, int step)
{
    public BuffEffectType buffEffectType => type;
    public int buffEffectMin = least, buffEffectMax = most, numberInteger = step;

    /// <summary>0 leaves it to the table.</summary>
    public int baseValue, percent;

    /// <summary>From "100/500/50".</summary>
    public static BuffEffectData? Create(string text, BuffEffectType type) =>
        text.Split('/') is [var least, var most, var step] ? new(type, OstrixNumbersUtils.ToInt(least), OstrixNumbersUtils.ToInt(most), OstrixNumbersUtils.ToInt(step)) : null;

    public int GetEffectValue() => buffEffectType switch
    {
        BuffEffectType.Coin => GetCoin(),
        BuffEffectType.Ticket when !BoostedRunManager.Instance.IsUnlocked() => 0,
        BuffEffectType.Energy when npsManager.Instance.IsActive => 0,
        _ when numberInteger == 0 => 0,
        _ => World.Dice.Range(buffEffectMin / numberInteger, (buffEffectMax + numberInteger) / numberInteger) * numberInteger,
    };

    /// <summary>So many whole cruises, rounded up.</summary>
    public int GetCoin()
    {
        int least = baseValue != 0 ? baseValue : buffEffectMin, cruises = (percent != 0 ? percent : buffEffectMax) / 100;
        if (numberInteger == 0) return least;
        long earned = (long)RewardManager.TourIncome() * cruises;
        return int.CreateSaturating(Math.Max(least, (earned + numberInteger - 1) / numberInteger * numberInteger));
    }
}
