namespace Trovano;

/// <summary>The coins of a mission, and everybody who counts them.</summary>
static class MissionPay
{
    /// <param name="count">Missions that were paid by now.</param>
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
