namespace Trovano;

public sealed class VipUserData
{
    /// <summary>The shop was opened from the VIP screen.</summary>
    public bool IsVipSwitchToShop;

    public int GetCurrentVipLevel() => 0;
    public float GetTotalCost() => 0;
    public void AddVipExp(int count) { }

    /// <summary>What a purchase cost counts as experience.</summary>
    public void AddVipExp(ProductData product) { }
}
