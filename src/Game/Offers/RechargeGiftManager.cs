namespace Trovano;

public sealed class RechargeGiftManager : Singleton<RechargeGiftManager>
{
    /// <summary>The shop was opened from the gift's own screen.</summary>
    public bool isRechargeToShopBuy;

    public void OnZooTransition() { }
}
