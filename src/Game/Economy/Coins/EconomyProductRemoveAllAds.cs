namespace Trovano;

/// <summary>The purchase that removes all adverts.</summary>
public sealed class EconomyProductRemoveAllAds : IEconomyProduct
{
    internal const string Purchased = "removeAllAdsPurchased";
    const float BeforeReload = 0.5f;

    CloudBool removeAllAdsPurchased => field ??= new(Purchased, false, PersistenceType.Highest);

    public bool IsPurchased => removeAllAdsPurchased.Value;
    public EconomyProductId ProductId => EconomyProductId.RemoveAllAds;

    public bool DoesCorrespondToStoreProductId(string? storeProductId) => storeProductId?.Contains(ProductId.Id, StringComparison.Ordinal) == true;

    public void Purchase()
    {
        if (IsPurchased) return;
        AdManager.Instance.SetIniterstitialPayment();
        PurchaseReports.AtLevel(UserBuyLevelIAPConstants.REMOVE_ALL_ADS);
        removeAllAdsPurchased.Value = true;
        UIController.Instance.RunUIVisibleCondition();
        Cloud.Provider.Storage.Save();
        EconomyManager.Instance.Run(Reload());
    }

    /// <summary>Loads the scene anew, because everything that shows adverts was built with them.</summary>
    static Steps Reload()
    {
        yield return Waits.RealSeconds(BeforeReload);
        // The store may answer so late that the player is riding again.
        GM.Instance.KeepWhatTheRideHasEarned();
        Scene.Load("GameScene");
    }
}
