namespace Trovano;

public static class RewardCalculations
{
    /// <summary>In coins: half of what a cruise earns, in steps of 50. The store adds it to some packs.</summary>
    public static int rewardCoinBaseInOpenBuiness() => OpenBusiness(RewardManager.TourIncome());

    internal static int OpenBusiness(int income) => income <= 200 ? 100 : income / 100 * 50 + 50;
}
