namespace Trovano;

// From a touch on a price to the answer of the store.
public sealed partial class PaymentManager
{
    const float LongestWait = 30, LongestVisit = 120;

    /// <summary>The store may be asked for a second thing before it has answered about the first.</summary>
    readonly Dictionary<string, Question> inStore = [];

    readonly record struct Question(OfferPackType Pack, bool FromZoo, bool AtRest);

    /// <summary>Paid for, and waiting until the player is at home.</summary>
    readonly HashSet<string> onTheWay = [];

    double visitEnds;

    /// <summary>The player is in the store. One that never answers holds nothing up for good.</summary>
    public bool InPlayingPurchase => inStore.Count > 0 && Time.Real < visitEnds;

    /// <summary>A purchase has just ended: who counts down seconds for the player begins again.</summary>
    public bool isChickPurchase;

    public void Purchase(string purchaseId, OfferPackType packType) => Purchase(purchaseId, packType, () => OstrixPackage.Purchase(purchaseId));

    /// <summary>It costs nothing, and is the player's at once.</summary>
    public void Take(string productId, OfferPackType packType)
    {
        LiveOpsManager.Instance.IAPClick(productId);
        LiveOpsManager.Instance.IAPBuy(productId);
        PurchaseSuccess(productId, packType, SOURCE_PURCHASE, "");
    }

    /// <summary>The player has met the product on the store's own page, which keeps the purchase waiting.</summary>
    public void ReadyToContinuePurchaseFromPromotion(string purchaseId) =>
        Purchase(purchaseId, OfferPackType.None, OstrixPackage.ReadyToContinuePurchaseFromPromotion);

    void Purchase(string purchaseId, OfferPackType packType, Action askTheStore)
    {
        if (!OstrixSDKManager.HasNetwork())
        {
            OstrixEventManager.Instance.PostNotify(OstrixEventKey.SHOW_NETWORK_ERROR_DIALOG);
            return;
        }
        if (GetProductData(purchaseId) is not { } product)
        {
            Log.Error($"\"{purchaseId}\" stands on a price button, but the store does not sell it");
            OstrixEventManager.Instance.PostNotify(OstrixEventKey.SHOW_PAY_ERROR_DIALOG);
            return;
        }
        OstrixLoading.ShowLoading(LongestWait);
        // Whoever loses patience presses again, and would pay twice for one animal.
        if (!product.IsSoldAgainAndAgain && (onTheWay.Contains(purchaseId) || InPlayingPurchase && inStore.ContainsKey(purchaseId))) return;
        AntiAddictionManager.Instance.VerifyPaymentAmount(product.price, product.currency, (allowed, _) =>
        {
            if (allowed) GoToTheStore(product, packType, askTheStore);
            else OstrixLoading.HideLoading();
        });
    }

    void GoToTheStore(ProductData product, OfferPackType packType, Action ask)
    {
        inStore[product.productId] = new(packType, IsInZoo, ZooAirshipManager.Instance.IsAtRest);
        visitEnds = Time.Real + LongestVisit;
        ask();
        if (packType == OfferPackType.Sale) LiveOpsManager.Instance.IAPClick(product.productId);
        PurchaseReports.Asked(product.productId);
    }

    /// <summary>The store has answered. What nobody asked for in this game was paid before the last one ended.</summary>
    public void PurchaseCallback(string productId, OstrixPackage.PayEvent status, string orderId)
    {
        bool isAwaited = inStore.Remove(productId, out var asked);
        isChickPurchase = isAwaited;
        OstrixLoading.HideLoading();
        switch (status)
        {
            // Whoever did not wait for the answer is on a ride by now, or opens his zoo, and guests would take him out of it.
            case OstrixPackage.PayEvent.Success when isAwaited && (IsInZoo || !asked.FromZoo) && (ZooAirshipManager.Instance.IsAtRest || !asked.AtRest):
                // The player sees what he has bought: no further greeting comes over it.
                UIPopupManager.Instance.IsSkipCurrentPopup |= PurchaseSuccess(productId, asked.Pack, SOURCE_PURCHASE, orderId);
                if (asked.Pack == OfferPackType.Sale) LiveOpsManager.Instance.IAPBuy(productId);
                if (GetProductData(productId) is { } product) PurchaseReports.Sold(product);
                break;
            case OstrixPackage.PayEvent.Success:
                Run(DeliverLate(productId, orderId));
                break;
            case OstrixPackage.PayEvent.Fail:
                OstrixEventManager.Instance.PostNotify(OstrixEventKey.SHOW_PAY_ERROR_DIALOG);
                PurchaseReports.Failed(productId);
                break;
            case OstrixPackage.PayEvent.Cancel when OstrixLocalization.IsChinaChannel():
                OstrixEventManager.Instance.PostNotify(OstrixEventKey.SHOW_PAY_CANCEL_DIALOG);
                break;
        }
        if (PaymentUtils.IsSubscribe(productId)) SubscribeAnalyticUtils.PurchaseAnalytic(productId, status == OstrixPackage.PayEvent.Success);
    }

    /// <summary>Goods are handed over in the zoo, where the player sees them come.</summary>
    Steps DeliverLate(string productId, string orderId)
    {
        onTheWay.Add(productId);
        while (HudState != HudStates.ZooOpen || !ZooAirshipManager.Instance.IsAtRest) yield return NextFrame;
        onTheWay.Remove(productId);
        if (!PurchaseSuccess(productId, OfferPackType.None, SOURCE_PURCHASE, orderId)) yield break;
        OstrixDialogUI.ShowDialog(Texts.Get("purchaseLateTitle"), Texts.Format("purchaseLateText", ShopDetails.Of(productId).Title), null);
    }

    static bool IsInZoo => GM.Existing?.gameState == GameState.Zoo;
    static string? HudState => UIController.Instance.uiAnim?.State().Name;
}
