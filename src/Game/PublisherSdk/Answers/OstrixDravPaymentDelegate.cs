/*
 * Sorts the store's answers by type number, reads from the JSON what each kind needs and calls the
 * registered delegate. Callback does the sorting; Paid serves payments, Products and Texts read
 * lists, and Told reads one text. Delegates come from the slots of this class, and an empty slot
 * or an unknown type means that nothing is called.
 */
using System.Text.Json.Nodes;
using static Trovano.OstrixDravConstants;

namespace Trovano;

/// <summary>Passes the store's answers on to the delegate that is registered for their kind.</summary>
public static partial class OstrixDravPaymentDelegate
{
    /// <summary>
    /// The numbers have gaps: 2002, for example, has no case in Callback and is ignored.
    /// </summary>
    public const int OstrixDravSDK_ResulType_Payment = 2001,
        OstrixDravSDK_ResulType_RequestProductsInfo = 2003,
        OstrixDravSDK_ResulType_FetchPromotionVisibility = 2007,
        OstrixDravSDK_ResulType_FetchStorePromotionOrder = 2008,
        OstrixDravSDK_ResulType_UpdateStorePromotionVisibility = 2009,
        OstrixDravSDK_ResulType_UpdateStorePromotionOrder = 2010,
        OstrixDravSDK_ResulType_GetPromotionProduct = 2011,
        OstrixDravSDK_ResulType_SendGoodsOver = 2013,
        OstrixDravSDK_ResulType_SendGoodsFail = 2014;

    internal static void Callback(int type, int code, JsonObject result)
    {
        var to = slots.Value;
        // Code 1 is success for requests. Payments do not use this flag but pass the code on as a
        // PayEvent.
        bool success = code == 1;
        switch (type)
        {
            case OstrixDravSDK_ResulType_Payment:
                Paid((PayEvent)code, result);
                break;
            case OstrixDravSDK_ResulType_RequestProductsInfo:
                // A failure is reported as false with null. After a success, an empty list is
                // still passed on with true, but a list that Products rejects leads to no call.
                if (!success) to.ProductsInfo?.Invoke(false, null);
                else if (Products(result) is { } products) to.ProductsInfo?.Invoke(true, products);
                break;
            case OstrixDravSDK_ResulType_FetchPromotionVisibility:
                // The cast has no range check: 2 gives Hide, while 7 gives a value without a name.
                to.PromotionVisibility?.Invoke(code, success ? (PROMOTION_VISIBLE)result.Whole("visible") : PROMOTION_VISIBLE.Default);
                break;
            case OstrixDravSDK_ResulType_FetchStorePromotionOrder:
                to.PromotionOrder?.Invoke(code, success ? Texts(result["storePromotionOrder"]) : []);
                break;
            case OstrixDravSDK_ResulType_UpdateStorePromotionVisibility:
                to.VisibilityUpdated?.Invoke(code);
                break;
            case OstrixDravSDK_ResulType_UpdateStorePromotionOrder:
                to.OrderUpdated?.Invoke(code);
                break;
            case OstrixDravSDK_ResulType_GetPromotionProduct:
                // Here the product's fields sit in the answer itself, whereas a payment nests them
                // under "product".
                to.PromotionProduct?.Invoke(code, success ? OstrixDravProductData.Create(result) : null);
                break;
            case OstrixDravSDK_ResulType_SendGoodsOver:
                to.GoodsOver?.Invoke(success, result.Text("error"));
                break;
            case OstrixDravSDK_ResulType_SendGoodsFail:
                to.GoodsFail?.Invoke(success, result.Text("error"));
                break;
        }
    }

    /// <summary>
    /// Both delegates run for each status, not just for a successful payment, so they have to look
    /// at it themselves.
    /// </summary>
    static void Paid(PayEvent status, JsonObject result)
    {
        slots.Value.Purchase?.Invoke(status, Told(result, "orderId", "orderId"), Told(result, "channelOrderid", "channelOrderId"),
            Told(result, "uniformProductId", "uniformProductId"), Told(result, "extra", "extra"));
        // The slots are read again on purpose of order: the purchase delegate has just run and may
        // have called Reset or set another delegate, and this call uses what is registered now.
        slots.Value.PurchaseUpdated?.Invoke(status, result["product"] is JsonObject product ? OstrixDravProductData.Create(product) : null);
    }

    /// <summary>
    /// The key is looked up, and the name appears only in the log; they differ for
    /// "channelOrderid", which is logged as "channelOrderId". A missing key is logged but does not
    /// stop the payment from being reported.
    /// </summary>
    static string Told(JsonObject result, string key, string name)
    {
        if (!result.ContainsKey(key)) Log.Info($"{name} is not set key!");
        return result.Text(key);
    }

    /// <summary>Null if the list is missing or holds anything but products.</summary>
    static List<OstrixDravProductData>? Products(JsonObject result)
    {
        if (result["data"] is not JsonArray data) return null;
        var products = new List<OstrixDravProductData>();
        foreach (var entry in data)
        {
            // Null entries are skipped, but any other entry that is not an object rejects the
            // whole list: a product and a null give one product, a product and the number 5 give
            // null.
            if (entry is null) continue;
            if (entry is not JsonObject product) return null;
            products.Add(OstrixDravProductData.Create(product));
        }
        return products;
    }

    /// <summary>
    /// A missing node or anything but an array gives an empty list, so the delegate gets no null.
    /// </summary>
    static List<string> Texts(JsonNode? list) => [.. (list as JsonArray ?? []).Select(Json.TextOf)];
}
