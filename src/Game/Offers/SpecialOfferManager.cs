namespace Trovano;

/// <summary>Packs that are on sale for a few days: their button, their page in the shop, and what a buyer gets.</summary>
public sealed class SpecialOfferManager : Singleton<SpecialOfferManager>
{
    public OfferPacks offerPacks { get; } = new();

    public override void OnCreate()
    {
        offerPacks.Initialise();
        HomeButtons.Add(new("Offers", HomePlace.Live, 2, "offer")
        {
            Shown = IsOfferActive, SecondsLeft = GetRemainingTime,
            Click = static () => UIController.Instance.ShowShopAtPage(ShopUI.PageTarget.Sales, ignoreSales: false),
            IsNew = IsNotificationNeeded, Picture = static () => ShopManager.Instance.onlineData.saleIcon.Of(EventTimer.Instance.GetCurrTimeLocal()),
        });
    }

    public bool IsOfferActive() => (offerPacks.IsActive() || CustomPackageManager.Existing?.IsAnyAvailable == true)
        && !EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds);
    public int GetRemainingTime() => offerPacks.IsActive() ? offerPacks.GetRemainingTime() : CustomPackageManager.Instance.GetRemindSeconds();

    /// <summary>Whether one of the offers opens a world.</summary>
    public bool HasUnlockAreaBundleOpen() => IsOfferActive()
        && offerPacks.infos.Exists(pack => offerPacks.IsOnPage(pack)
            && (PaymentUtils.IsUnlockArea(pack.purchaseId) || pack.HasRewardType(RewardType.UnlockArea)));

    string NotificationKey => offerPacks.IsActive() ? $"{offerPacks.startTime}-{offerPacks.endTime}" : CustomPackageManager.Instance.GetId();

    /// <summary>The button has a mark for new offers until the player has been in the shop.</summary>
    public bool IsNotificationNeeded() => IsOfferActive() && OstrixPrefs.GetInt(NotificationKey) == 0;

    public void OnEnableOffers()
    {
        if (IsNotificationNeeded()) OstrixPrefs.SetInt(NotificationKey, 1);
    }

    public void SetNotificationKey() => HomeButtons.Refresh();
    public void ShowSaleButton()
    {
        SpecialSaleController.Existing?.UpdatePackData();
        HomeButtons.Refresh();
    }

    /// <summary>
    /// The pack with this product, also after the sale. Null for a single thing that only costs less for a
    /// while: its own feature hands it out.
    /// </summary>
    internal OfferPackInfo? PackOf(string productId) => offerPacks.GetOfferPackInfo(productId, allOffer: true) is { Rewards.Count: > 0 } pack ? pack : null;

    public bool IsOfferPack(string productId) => PackOf(productId) is not null;

    /// <summary>False if this is no pack, or an empty one.</summary>
    public bool HandleRewards(string productId, string source)
    {
        if (PackOf(productId) is not { } pack) return false;
        pack.CountPurchase();
        RewardManager.Instance.HandleRewards(source, pack.Rewards, null);
        return true;
    }

    /// <summary>Greets the player with the page of offers, and ends when he has closed the shop.</summary>
    public Steps PopupQueue()
    {
        UIController.Instance.ShowShopAtPage(ShopUI.PageTarget.Sales, ignoreSales: false);
        while (UIController.Instance.shopUI is { Alive: true, Object.Shown: true }) yield return NextFrame;
        while (ShopManager.Instance.IsGiftOpen) yield return NextFrame;
        Report.Event(ThinkingDataIapConstants.IAP_SHOP, (ThinkingDataIapConstants.ENTRANCE, ThinkingDataIapConstants.SALE_PUSH));
    }
}
