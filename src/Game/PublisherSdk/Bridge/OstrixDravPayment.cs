/*
 * Passes the game's shop requests to the publisher's store. The request methods return nothing:
 * those that carry OstrixDravSDK.Receiver are answered to OstrixDravSDK, which hands the answer to
 * OstrixDravPaymentDelegate. The SDK has to be started before them, or the address has no name.
 */
namespace Trovano;

/// <summary>The store. Its answers come to the delegates of <see cref="OstrixDravPaymentDelegate"/>.</summary>
public static class OstrixDravPayment
{
    static Publisher.Store Store => PublisherLink.Publisher.Store;

    public static double MoneyLeft => Store.MoneyLeft;

    public static void RequestProductsInfo() => Store.RequestProducts(OstrixDravSDK.Receiver);
    public static void ProductInfoWithProductId(string productId) => Store.RequestProduct(productId, OstrixDravSDK.Receiver);
    public static void Purchase(string productId, string extra) => Store.Purchase(productId, extra, OstrixDravSDK.Receiver);
    public static void SendGoodsOver(string[] orders) => Store.Deliver(orders, OstrixDravSDK.Receiver);

    public static void GetPromotionProduct() => Store.Promotions.Ask(OstrixDravSDK.Receiver);
    public static void ReadyToContinuePurchaseFromPromotion() => Store.Promotions.Buy(OstrixDravSDK.Receiver);
    /// <summary>
    /// The arguments change places on the way to Show. No address is passed, so the caller is not
    /// told the result here.
    /// </summary>
    public static void UpdateStorePromotionVisibility(bool visible, string productId) => Store.Promotions.Show(productId, visible);
    public static void CancelPromotion() => Store.Promotions.Close();
}
