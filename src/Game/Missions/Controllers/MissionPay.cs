namespace Trovano;

/// <summary>Pays the coins of a mission, and tells all features that count them.</summary>
static class MissionPay
{
    /// <param name="count">How many missions were paid by now.</param>
    public static void Give(int coins, int count)
    {
        CustomAnalyticUtils.Instance.iEachRunMissionGetCoins += coins;
        CustomAnalyticUtils.Instance.addIncomeBetweenOpenBusiness(coins);
        EconomyManager.Instance.EarnMoney(coins, "mission", $"{count}", save: false, sendAnalytics: true);
        AdManager.Instance.EachRunMoney += coins;
        Report.CoinsEarned("mission", coins);
        StartScreenManager.Instance.TotalFreeCoin.Value += coins;
    }
}
