namespace Trovano;

/// <summary>
/// The same thing may be sold under several ids: one with its usual price, and others for sales. A player who wants it pays the lowest price that is on
/// offer at the moment, wherever he presses.
/// </summary>
static class Bargains
{
    /// <summary>The id with the lowest price for this product now; usually the same id.</summary>
    public static string Of(string productId)
    {
        var store = PaymentManager.Instance;
        string usual = store.GetDiscountInfo(productId) is { SameAs: not "", BringsMore: false } reduced ? reduced.SameAs : productId;
        string best = Cheaper(productId, LiveOpsManager.Instance.GetReplacePurchaseId(usual));
        foreach (var sale in store.Discounts)
            if (sale.SameAs == usual && IsOnSale(sale.productId)) best = Cheaper(best, sale.productId);
        return best;

        string Cheaper(string one, string other) =>
            store.GetProductData(other)?.price < store.GetProductData(one)?.price ? other : one;
    }

    static bool IsOnSale(string productId) =>
        MapDiscountManager.Existing?.Sells(productId) == true || SpecialOfferManager.Existing?.offerPacks.Sells(productId) == true
        || SpecialSaleController.Existing?.Sells(productId) == true || PVPManager.Existing?.SellsForLess(productId) == true;
}
