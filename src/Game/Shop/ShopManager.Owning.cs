namespace Trovano;

public sealed partial class ShopManager
{
    /// <summary>The helper or the world of this product is the player's already. What is neither counts as owned: it is not sold one by one.</summary>
    public static bool GetPurchaseStatus(string purchaseId)
    {
        if (PaymentUtils.IsCashCow(purchaseId) || PaymentUtils.IsMissionMule(purchaseId) || PaymentUtils.IsReviveBird(purchaseId) || PaymentUtils.IsLuckyLamb(purchaseId) || PaymentUtils.IsGoldFish(purchaseId))
            return Economy.IsUnlockEpicAnimal(purchaseId);
        return !purchaseId.Contains("iap_unlock_area", StringComparison.Ordinal)
            || ZooAirshipUpgradeManager.Instance.IsAreaUnlocked(UnlockAreaManager.Instance.GetAreaByPurchaseId(purchaseId));
    }
}
