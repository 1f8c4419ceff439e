namespace Trovano;

// Crates and the coin packs of the shop hold more the more a cruise earns.
public sealed partial class EconomyManager
{
    const int LeastCrateValue = 5;

    /// <summary>How many coins a crate holds. It depends on the newest world of the airship.</summary>
    public int GetCrateValue(int index)
    {
        if (!npsManager.Instance.IsActive) return WorldManager.Instance.GetWorldMetaByIdx(index)?.crateValue ?? 0;
        float value = npsManager.Instance.crateValueMultiplier * ZooManager.Instance.GetAverageTourValue();
        return ZooManager.Instance.GetNiceRoundedNumber((int)MathF.Max(LeastCrateValue, value));
    }

    /// <summary>Rounds an amount down to a number that reads well.</summary>
    public static int NiceRounding(int i, bool isNeedZero) => i switch
    {
        < 100 => Math.Max(i, isNeedZero ? 0 : 1),
        <= 200 => i / 25 * 25,
        <= 500 => i / 50 * 50,
        <= 1_000 => i / 100 * 100,
        <= 2_000 => i / 250 * 250,
        <= 10_000 => i / 500 * 500,
        _ => i / 1_000 * 1_000,
    };

    public int GetNiceScaledZooTourFraction(float unscaledValue) =>
        NiceRounding((int)MathF.Ceiling(ZooManager.Instance.GetAverageTourValue() * unscaledValue), false);

    // The store takes play money, and every month brings the same amount of it. It always buys the coins of two to four
    // evenings of play, however large the zoo is.
    public int GetSmallSpecialTourValue()
    {
        const int least = 300;
        return NiceRounding(
            Math.Max((int)(GetABTestValue_Default() * least), (int)(GetABTestValue() * ZooManager.Instance.GetAverageTourValueForIAP())), false);
    }

    // These are multiples of the small value. If each were rounded down by itself, a larger pack would sometimes be the worse deal.
    public int GetMedSpecialTourValue() => 2 * GetSmallSpecialTourValue();
    public int GetLargeSpecialTourValue() => 5 * GetSmallSpecialTourValue();

    public int GetCoinPackValue(string? coinPackName) =>
        PaymentUtils.IsSmallTour(coinPackName) ? GetSmallSpecialTourValue()
        : PaymentUtils.IsMediumTour(coinPackName) ? GetMedSpecialTourValue()
        : PaymentUtils.IsLargeTour(coinPackName) ? GetLargeSpecialTourValue()
        : 0;

    public float GetABTestValue_Default() => IsTested && IsGroup(ABGroupID.D) ? 0.75f : 1;

    /// <summary>A pack holds more on a larger airship. How much depends on the player's test group.</summary>
    public float GetABTestValue()
    {
        if (!IsTested) return 1;
        const int highest = 25;
        int level = Math.Min(ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel(), highest);
        if (IsGroup(ABGroupID.A) || IsGroup(ABGroupID.D)) return Helper2D.Map(Math.Max(level, 0), 0, highest, 1, 1.5f);
        if (IsGroup(ABGroupID.B)) return Grow(level, turn: 5, atTurn: 1.3f, atEnd: 1.5f);
        if (IsGroup(ABGroupID.C)) return Grow(level, turn: 10, atTurn: 1.4f, atEnd: 2);
        return 1;

        static float Grow(int level, int turn, float atTurn, float atEnd) => level <= turn
            ? Helper2D.Map(Math.Max(level, 0), 0, turn, 1, atTurn)
            : Helper2D.Map(level, turn + 1, highest, atTurn, atEnd);
    }

    static bool IsTested => ABTestManager.Instance.IsSupportType(ABTestManager.FunLabelType.IAP);
    static bool IsGroup(ABGroupID id) => ABTestManager.Instance.IsGroup(id);
}
