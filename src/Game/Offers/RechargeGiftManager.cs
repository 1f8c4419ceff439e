namespace Trovano;

public sealed class RechargeGiftManager : Singleton<RechargeGiftManager>
{
    /// <summary>The shop was opened from the gift's own screen.</summary>
    public bool isRechargeToShopBuy;

    public void OnZooTransition() { }

    /// <summary>What was bought counts towards the gift.</summary>
    public void UpdateRechargeData(ProductData product) { }
}
