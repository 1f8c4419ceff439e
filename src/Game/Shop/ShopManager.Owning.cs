namespace Trovano;

public sealed partial class ShopManager
{
    /// <summary>True if the player owns the animal or the world that this product brings. Products of any other kind count as owned.</summary>
    public static bool GetPurchaseStatus(string purchaseId)
    {
        if (PaymentUtils.IsCashCow(purchaseId) || PaymentUtils.IsMissionMule(purchaseId) || PaymentUtils.IsReviveBird(purchaseId)
            || PaymentUtils.IsLuckyLamb(purchaseId) || PaymentUtils.IsGoldFish(purchaseId))
            return Economy.IsUnlockEpicAnimal(purchaseId);
        return !purchaseId.Contains("iap_unlock_area", StringComparison.Ordinal)
            || ZooAirshipUpgradeManager.Instance.IsAreaUnlocked(UnlockAreaManager.Instance.GetAreaByPurchaseId(purchaseId));
    }
}
