namespace Trovano;

/// <summary>Shows in the zoo what the store recommends on its own page, and lets the player buy it there.</summary>
public sealed class PromotionIAPManager : Singleton<PromotionIAPManager>
{
    const float FirstQuestion = 0.2f, Pause = 6;

    readonly GameWindow window = new("PackWindow");
    PromotionIAPModel[] promotions = [];
    Routine? asking;

    public override void OnCreate() => promotions = [.. PromotionIAPModel.All];

    public PromotionIAPModel? GetModelById(string promotionId) => Array.Find(promotions, model => model.promotionIapId == promotionId);

    /// <summary>Asks the store again and again, until it recommends something or the player leaves for a ride.</summary>
    public void GetPromotionProduct()
    {
        asking?.Stop();
        asking = Run(Ask());
    }

    Steps Ask()
    {
        yield return Seconds(FirstQuestion);
        foreach (var owned in promotions.Where(static model => IsOwned(model.promotionIapId))) HideInStore(owned.promotionIapId);
        while (GM.Instance.gameState != GameState.Game)
        {
            if (IsPlayerFree && PushedPopups.CanSell) OstrixPackage.GetPromotionProduct();
            yield return Seconds(Pause);
        }
    }

    /// <summary>True if the player is in the zoo, and nothing else is open, or waits to greet him, that a recommendation would cover.</summary>
    static bool IsPlayerFree => GM.Instance.gameState == GameState.Zoo && UIController.Instance.uiAnim?.State().Name == HudStates.ZooOpen
        && Scene.First<WindowScreen>() is null && UIBackController.Here is not { HasWindow: true } && !OstrixDialogUI.HasAnyDialog()
        && !UIPopupManager.Instance.IsGreeting;

    public void GetPromotionProductDelegate(ProductData product)
    {
        // The player may have gone on since the store was asked. It will be asked again.
        if (!IsPlayerFree || GetModelById(product.productId) is null) return;
        bool hasNoMissionsToSkip = PaymentUtils.IsMissionMule(product.productId) && EconomyManager.Instance.WaitsForNoMission;
        if (hasNoMissionsToSkip || !ShopManager.IsOfUse(product.productId)) OstrixPackage.CancelPromotion();
        else if (PushedPopups.TakeTurnToSell()) ShowView(product.productId);
    }

    public void ShowView(string promotionId)
    {
        if (EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds)) return;
        asking?.Stop();
        if (GetModelById(promotionId) is { } model) Run(Recommend(model));
    }

    Steps Recommend(PromotionIAPModel model)
    {
        if (IsOwned(model.promotionIapId)) HideInStore(model.promotionIapId);
        window.Open<PackWindow>()?.Show(model.Pack);
        while (window.IsOpen) yield return NextFrame;
        OstrixPackage.CancelPromotion();
    }

    /// <summary>Called when the player has bought the product or turned it down, so that the store stops waiting.</summary>
    public void PopView()
    {
        window.Close();
        OstrixPackage.CancelPromotion();
    }

    internal static bool IsOwned(string productId) =>
        PaymentUtils.IsEpicBundle(productId) ? EconomyManager.Instance.IsPurchasedEpicBundle : EconomyManager.Instance.IsUnlockEpicAnimal(productId);

    internal static void HideInStore(string productId)
    {
        if (OstrixSDKManager.HasNetwork()) OstrixPackage.UpdateStorePromotionVisibility(productId, false);
    }
}
