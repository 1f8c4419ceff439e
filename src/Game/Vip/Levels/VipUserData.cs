using Names = Trovano.ThinkingDataVipConstants;

namespace Trovano;

/// <summary>How much the player has paid in the store, and the VIP level that he has reached with it.</summary>
public sealed class VipUserData
{
    readonly CloudInt vipLevel = new("VipUserData_vipLevel", 0, PersistenceType.Highest);
    readonly CloudFloat currentVipExp = new("VipUserData_currentVipExp", 0, PersistenceType.Highest);
    readonly CloudFloat currentCostTotal = new("VipUserData_currentCostTotal", 0, PersistenceType.Highest);

    readonly CloudBool cbFirstVipToShopBuy = new("VipUserData_cbFirstVipToShopBuy", false, PersistenceType.Highest);

    /// <summary>True if the shop was opened from the VIP page.</summary>
    public bool IsVipSwitchToShop;

    public int GetCurrentVipLevel() => vipLevel.Value;
    public float GetCurrentVipExp() => currentVipExp.Value;
    public float GetTotalCost() => currentCostTotal.Value;

    public void AddVipExp(int count)
    {
        if (count > 0) AddVipExpDirect(count);
    }

    /// <summary>Adds a purchase. It brings as much experience as it has cost.</summary>
    public void AddVipExp(ProductData? product)
    {
        if (product is null) return;
        currentCostTotal.Value = (float)Math.Round(currentCostTotal.Value + product.price, 2);
        AddVipExpDirect(product.price);
        LiveOpsManager.Instance.RequestVipEventData();
        ReportTheWay(product.productId);
    }

    /// <summary>Reports a player's first purchase after the VIP page has led him to the shop.</summary>
    void ReportTheWay(string productId)
    {
        if (!IsVipSwitchToShop || cbFirstVipToShopBuy.Value || PaymentUtils.IsSubscribe(productId)) return;
        cbFirstVipToShopBuy.Value = true;
        Report.Event(Names.EVENT_VIP, (Names.PK_FIRST_PURCHASE, productId));
    }

    public void AddVipExpDirect(double value)
    {
        currentVipExp.Value += (float)value;
        UpdateVipLevel();
        Cloud.Provider.Storage.SaveToDisk();
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_VIP_REWARD_STATE);
    }

    void UpdateVipLevel()
    {
        int old = vipLevel.Value;
        foreach (var level in VipManager.Instance.vipDatas)
        {
            if (!level.IsUnlockVip()) continue;
            vipLevel.Value = level.VipLevel;
            level.SetCoinNumberWhenUnlockedValue();
        }
        Cloud.Provider.Storage.Save();
        if (old >= vipLevel.Value) return;
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_HOME_VIP);
        ReportLevels(old, vipLevel.Value);
    }

    /// <summary>Tells advertisers once about each level that a player reaches.</summary>
    static void ReportLevels(int old, int reached)
    {
        for (int level = Math.Max(old, 1); level <= reached; level++)
        {
            string name = $"vip_level_{level}";
            if (CustomAnalyticUtils.Instance.IsRecordAnalytic(name)) continue;
            CustomAnalyticUtils.Instance.RecordAnalytic(name);
            Report.Advertisers(name);
        }
        Report.Event(Names.EVENT_VIP, (Names.PK_LEVEL_BEFORE, old), (Names.PK_LEVEL_AFTER, reached));
        Report.Event(Names.EVENT_VIP, (Names.PK_LEVEL_UP, $"{reached}_{old}"));
    }
}
