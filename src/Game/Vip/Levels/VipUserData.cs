namespace Trovano;

/// <summary>What the player has paid in the store, and the level that it gave him.</summary>
public sealed class VipUserData
{
    readonly CloudInt vipLevel = new("VipUserData_vipLevel", 0, PersistenceType.Highest);
    readonly CloudFloat currentVipExp = new("VipUserData_currentVipExp", 0, PersistenceType.Highest);
    readonly CloudFloat currentCostTotal = new("VipUserData_currentCostTotal", 0, PersistenceType.Highest);

    /// <summary>The shop was opened from the VIP screen.</summary>
    public bool IsVipSwitchToShop;

    public int GetCurrentVipLevel() => vipLevel.Value;
    public float GetCurrentVipExp() => currentVipExp.Value;
    public float GetTotalCost() => currentCostTotal.Value;

    public void AddVipExp(int count)
    {
        if (count > 0) AddVipExpDirect(count);
    }

    /// <summary>What a purchase cost counts as experience.</summary>
    public void AddVipExp(ProductData? product)
    {
        if (product is null) return;
        currentCostTotal.Value = (float)Math.Round(currentCostTotal.Value + product.price, 2);
        AddVipExpDirect(product.price);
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
        if (old < vipLevel.Value) OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_HOME_VIP);
        Cloud.Provider.Storage.Save();
    }
}
