namespace Trovano;

/// <summary>
/// Brings the next mission at once: for one of several chances that are bought together, or once a day for coins. No page offers it, since the card that
/// counts down to the next mission keeps its film. So only developers meet it, in their console.
/// </summary>
public sealed class AdToIAP_RefreshMission() : AdToIAP_Singleton<AdToIAP_RefreshMission>("iap_refresh_mission", OnlineVideoType.new_mission)
{
    /// <summary>How many chances one purchase brings, how many purchases a day may be offered, and the price in coins.</summary>
    public int refreshCount = 3, dayOfIapPurchaseMaxCount = 3, costCoins = 500;

    readonly CloudCurrencyInt held = new("iSupportRefreshCount");
    readonly DailyCount bought = new("_RefreshMissionCount", isUniversal: true), paidInCoins = new("_UseFreeRefreshDay", isUniversal: true);

    public int RefreshCount => held.Value;
    public bool IsCanPurchase => bought.Value < dayOfIapPurchaseMaxCount;
    public bool IsForCoins => paidInCoins.Value == 0 && EconomyManager.Instance.CurrentMoney > costCoins;

    /// <summary>Bought chances are used before films.</summary>
    public override AdToIAP_Type AdToIAP_GetType() => RefreshCount > 0 ? AdToIAP_Type.IAP : base.AdToIAP_GetType();

    /// <summary>Uses a chance. It is kept if there is no place for another mission.</summary>
    public void OnRefreshCallBack()
    {
        if (RefreshCount < 1 || !MissionManager.Instance.AdSuccessNewMission(isAdTrigger: false)) return;
        held.Value--;
        Cloud.Provider.Storage.Save();
    }

    public void OnCoinCallBack()
    {
        if (!IsForCoins || !MissionManager.Instance.AdSuccessNewMission(isAdTrigger: false)) return;
        paidInCoins.Value++;
        EconomyManager.Instance.MakePayment(costCoins, "refreshMission", "");
    }

    public bool OnIapCallBack()
    {
        bought.Value++;
        held.Value += refreshCount;
        Cloud.Provider.Storage.Save();
        Tell(ChinaAdToIapConstants.IAP_SUCCESS);
        return true;
    }
}
