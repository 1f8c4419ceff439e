/*
 * Turns what a player owns, and what a list of rewards promises, into arrays of counts that can be
 * compared place by place. A test takes Now before and after a purchase and sets the difference
 * against With; Told puts such a difference into words.
 */
namespace Game.Tests.Shop;

/// <summary>How much a player owns of everything that is sold by number.</summary>
static class CountedGoods
{
    /// <summary>
    /// The order of this table is the order of all the arrays, so counts must not be kept across a
    /// change to it. Functions stand here instead of values so that each call of Now reads the
    /// present state.
    /// </summary>
    static readonly (RewardType Type, Func<int> Owned)[] kinds =
    [
        (RewardType.Coin, static () => EconomyManager.Instance.CurrentMoney),
        (RewardType.Badge, static () => BadgeManager.Instance.Badges), (RewardType.Diamond, static () => EvolutionManager.Instance.Diamond),
        (RewardType.Animal, static () => ZooManager.Instance.AnimalCountTotal_AlreadyGet()),
        (RewardType.Hat, static () => HatManager.Instance.numberOfUnlockedHats),
        (RewardType.UnlockPoint, static () => UnlockAreaManager.Instance.GetUnlockPointNum()),
        (RewardType.Boost, static () => new CloudCurrencyInt("BoostEvent_buffCountboostStart").Value),
        (RewardType.Relive, static () => AdToIAP_Revive.Instance.ReviveResidualCount.Value),
    ];

    public static int[] Now => [.. kinds.Select(static kind => kind.Owned())];

    /// <summary>How much of each these goods should add.</summary>
    public static int[] With(IReadOnlyList<RewardInfo> goods) =>
        [.. kinds.Select(kind => goods.Where(one => one.Type == kind.Type).Sum(static one => one.IsCountable() ? one.RewardCount : 1))];

    /// <summary>
    /// Goods that did not change are left out: 450, 0, -1 becomes "Coin +450, Diamond -1".
    /// </summary>
    public static string Told(int[] counts) =>
        string.Join(", ", kinds.Zip(counts).Where(static kind => kind.Second != 0).Select(static kind => $"{kind.First.Type} {kind.Second:+#;-#}"));
}
