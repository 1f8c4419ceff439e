namespace Trovano;

/// <summary>Replaces a mission that the player does not like: for a film, or in China for one of several chances that are bought together.</summary>
public sealed class AdToIAP_ReplaceMission() : AdToIAP_Singleton<AdToIAP_ReplaceMission>("iap_replace_mission", OnlineVideoType.replace_mission)
{
    /// <summary>How many chances one purchase brings.</summary>
    public int replaceCount = 3;

    readonly CloudCurrencyInt held = new("iSupportReplaceCount");

    public int ReplaceCount => held.Value;

    /// <summary>Bought chances are used before films.</summary>
    public override AdToIAP_Type AdToIAP_GetType() => ReplaceCount > 0 ? AdToIAP_Type.IAP : base.AdToIAP_GetType();

    public string Words =>
        ReplaceCount > 0 ? OstrixLocalization.Format("REPLACE_MISSION_TEXT_IAP", ReplaceCount) : OstrixLocalization.Format("REPLACE_MISSION_TEXT_NONE", "");

    /// <summary>Replaces a mission. Without a film or a chance nothing happens; the player sees the price beside it.</summary>
    public void ReplaceMission(int slotIdx)
    {
        if (AdToIAP_GetType() == AdToIAP_Type.Ad)
        {
            AdManager.Instance.ShowAd_ReplaceMission(slotIdx);
            return;
        }
        if (ReplaceCount < 1 || !MissionManager.Instance.AdSuccessReplaceMission(slotIdx, isAdTrigger: false)) return;
        held.Value--;
        Cloud.Provider.Storage.Save();
    }

    public bool OnIapCallBack()
    {
        held.Value += replaceCount;
        Cloud.Provider.Storage.Save();
        Tell(ChinaAdToIapConstants.IAP_SUCCESS);
        return true;
    }

    internal void ReportShown() => Tell(ChinaAdToIapConstants.IAP_SHOW);
}
