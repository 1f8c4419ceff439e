/*
 * Passes shop requests to OstrixDravPayment and brings the answers back to the game. The requests
 * return nothing; their results arrive later through the internal methods, which hand them to
 * PaymentManager or PromotionIAPManager. If that manager has no Instance at the time, the answer
 * is dropped without an error.
 */
namespace Trovano;

public static partial class OstrixPackage
{
    /// <summary>How a purchase ended.</summary>
    public enum PayEvent { Success = 1, Fail = 2, Cancel = 3 }

    /// <summary>
    /// ReportProductReceipt casts these to the SDK's own type by number, so a changed number would
    /// report another kind of product.
    /// </summary>
    public enum ProductType { NonConsumables = 0, Consumables = 1, AutoSubscription = 2, NoneAutoSubscription = 3 }

    /// <summary>The play money that the player can still spend this month.</summary>
    public static double MoneyLeft => OstrixDravPayment.MoneyLeft;

    public static void RequestProductsInfo()
    {
        Log.Info("OstrixPackage RequestProductsInfo}");
        OstrixDravPayment.RequestProductsInfo();
    }

    public static void ProductInfoWithProductId(string productId)
    {
        Log.Info($"OstrixPackage ProductInfoWithProductId : {productId}");
        OstrixDravPayment.ProductInfoWithProductId(productId);
    }

    public static void Purchase(string productId)
    {
        Log.Info($"OstrixPackage Purchase : {productId}");
        OstrixDravPayment.Purchase(productId, "");
    }

    /// <summary>Tells the store that the goods of these orders have arrived. Until then it sends them again at every start.</summary>
    public static void SendGoodsOver(string[] orderIds) => OstrixDravPayment.SendGoodsOver(orderIds);

    public static void GetPromotionProduct() => OstrixDravPayment.GetPromotionProduct();
    public static void ReadyToContinuePurchaseFromPromotion() => OstrixDravPayment.ReadyToContinuePurchaseFromPromotion();
    /// <summary>
    /// The SDK takes these two arguments in the opposite order.
    /// </summary>
    public static void UpdateStorePromotionVisibility(string productId, bool visible) => OstrixDravPayment.UpdateStorePromotionVisibility(visible, productId);
    public static void CancelPromotion() => OstrixDravPayment.CancelPromotion();

    internal static void OnProductsInfo(List<ProductData> products)
    {
        // An empty list is held back, so the manager hears nothing if no products were found.
        if (products.Count > 0) PaymentManager.Instance?.RequestProductsCallback(products);
    }

    internal static void OnPurchase(string productId, PayEvent status, string orderId) =>
        PaymentManager.Instance?.PurchaseCallback(productId, status, orderId);

    internal static void OnPromotionProduct(ProductData product) => PromotionIAPManager.Instance?.GetPromotionProductDelegate(product);
}
