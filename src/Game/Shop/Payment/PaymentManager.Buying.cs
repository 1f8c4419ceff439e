namespace Trovano;

// From the press on a price to the answer of the store.
public sealed partial class PaymentManager
{
    const float LongestWait = 30, LongestVisit = 120;

    /// <summary>The products that the store has not answered about yet. The player may ask for a second one before that.</summary>
    readonly Dictionary<string, Question> inStore = [];

    readonly record struct Question(OfferPackType Pack, bool FromZoo, bool AtRest);

    /// <summary>Products that are paid for and wait until the player is in his zoo.</summary>
    readonly HashSet<string> onTheWay = [];

    double visitEnds;

    /// <summary>True while the player is in the store. A store that never answers holds the game up for two minutes at most.</summary>
    public bool InPlayingPurchase => inStore.Count > 0 && Time.Real < visitEnds;

    /// <summary>A purchase has just ended: a screen that counts down seconds for the player starts its count again.</summary>
    public bool isChickPurchase;

    public void Purchase(string purchaseId, OfferPackType packType) => Purchase(purchaseId, packType, () => OstrixPackage.Purchase(purchaseId));

    /// <summary>Hands over a product that costs nothing, without asking the store.</summary>
    public void Take(string productId, OfferPackType packType)
    {
        LiveOpsManager.Instance.IAPClick(productId);
        LiveOpsManager.Instance.IAPBuy(productId);
        PurchaseSuccess(productId, packType, SOURCE_PURCHASE, "");
    }

    /// <summary>The player has chosen the product on the store's own page, and the store waits for the game to go on with the purchase.</summary>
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
        if (PurchaseRoutes.IsOwned(purchaseId))
        {
            UIToast.ShowToast(Texts.Get("purchased"), 3);
            return;
        }
        OstrixLoading.ShowLoading(LongestWait);
        // A player who loses patience presses again, and would pay twice for one animal.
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

    /// <summary>Called when the store has answered. A purchase that was not asked for in this session was paid before the game last ended.</summary>
    public void PurchaseCallback(string productId, OstrixPackage.PayEvent status, string orderId)
    {
        bool isAwaited = inStore.Remove(productId, out var asked);
        isChickPurchase = isAwaited;
        OstrixLoading.HideLoading();
        switch (status)
        {
            // If the player has not waited for the answer he may be on a ride or receiving visitors by now, and handing over the goods would take him
            // out of it.
            case OstrixPackage.PayEvent.Success when isAwaited && (IsInZoo || !asked.FromZoo) && (ZooAirshipManager.Instance.IsAtRest || !asked.AtRest):
                PurchaseSuccess(productId, asked.Pack, SOURCE_PURCHASE, orderId);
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

    /// <summary>Hands over the goods when the player is back in the zoo, where he sees them arrive.</summary>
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
