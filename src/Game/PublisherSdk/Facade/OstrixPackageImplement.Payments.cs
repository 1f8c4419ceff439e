/*
 * Turns the payment SDK's answers into the game's own events for products, purchases and promoted
 * products. DelegateAll hands these methods to the SDK, which calls them when an answer arrives.
 * Product records pass through Convert, and what the game cannot use ends in the log or is
 * dropped.
 */
using static Trovano.OstrixPackage;

namespace Trovano;

public static partial class OstrixPackageImplement
{
    /// <summary>
    /// Has no name in the SDK's enum as used here, so the switch in PurchaseDelegate casts it and
    /// treats it like PaySuccess.
    /// </summary>
    const int PaidEarlier = 3;

    static void RequestProductsInfoDelegate(bool success, List<OstrixDravProductData>? products)
    {
        Log.Info($"OstrixPackage RequestProductsInfoDelegate : {success}, {products?.Count ?? 0}");
        // Convert gives null for a record without an id and OfType drops it, so three records of
        // which one has no id reach the game as two.
        if (success && products is not null) OnProductsInfo([.. products.Select(Convert).OfType<ProductData>()]);
    }

    static void PurchaseDelegate(OstrixDravConstants.PayEvent status, string orderId, string channelOrderid, string productId, string extra)
    {
        Log.Info($"OstrixPackage PurchaseDelegate : {status}, {orderId}, {channelOrderid}, {productId}, {extra}");
        PayEvent? result = status switch
        {
            OstrixDravConstants.PayEvent.PayFail => PayEvent.Fail,
            OstrixDravConstants.PayEvent.PaySuccess or (OstrixDravConstants.PayEvent)PaidEarlier => PayEvent.Success,
            OstrixDravConstants.PayEvent.PayCancel => PayEvent.Cancel,
            _ => null,
        };
        // A status outside the switch leaves the result null, so it is logged and the game hears
        // nothing.
        if (result is { } known) OnPurchase(productId, known, orderId);
    }

    static void SendGoodsOverDelegate(bool success, string error) => Log.Info($"OstrixPackage SendGoodsOverDelegate : {success}, {error}");

    static void GetPromotionProductDelegate(int resultCode, OstrixDravProductData? product)
    {
        // A promoted product needs both the success code and an id to reach the game.
        if (resultCode == RESULT_CODE_SUCCESS && Convert(product) is { } promoted) OnPromotionProduct(promoted);
    }

    static void UpdateStorePromotionVisibilityDelegate(int resultCode) =>
        Log.Info($"OstrixPackage UpdateStorePromotionVisibilityDelegate : {resultCode}");

    /// <summary>Null for a record without an id.</summary>
    static ProductData? Convert(OstrixDravProductData? product) => string.IsNullOrEmpty(product?.ProductId) ? null : new()
    {
        productId = product.ProductId,
        productName = product.ProductName,
        price = (float)product.Price,
        currency = product.Currency,
        displayPrice = product.PriceDisplay,
        productType = (ProductType)product.ProductType,
        coin = product.Coin,
        description = product.Description,
        orderId = product.OrderId,
    };
}
