/*
 * Lists the store's products, buys one by its ID and reports whether the goods were delivered.
 * Build registers the payment delegates first and requests the product list last, since the
 * answers come back through those delegates. Paid remembers the order of a successful purchase in
 * lastOrderId, and the two delivery buttons send that array through Tell. The buttons that need a
 * product ID go through WithProduct, which checks the field.
 */
using static Trovano.OstrixDravConstants;

namespace Trovano;

/// <summary>The store: listing the products, buying one, and reporting whether it was delivered.</summary>
public sealed class OstrixPayment : SdkPanel
{
    const string Prompt = "请输入商品ID", NoProduct = "请输入正确的商品ID";

    /// <summary>
    /// The order to report as delivered or failed. It is empty until a payment succeeds, and
    /// emptied again by one that does not.
    /// </summary>
    string[] lastOrderId = [];
    TextField productIdText = null!;

    /// <summary>
    /// Replaced as a whole when a product list arrives, and empty until then.
    /// </summary>
    public IReadOnlyList<OstrixDravProductData> products { get; private set; } = [];

    [Template("Scenes/PayScene")]
    static GameObject BuildScene() => SceneOf<OstrixPayment>();

    protected override void Build()
    {
        OstrixDravPaymentDelegate.SetPurchaseDelegate(Paid);
        OstrixDravPaymentDelegate.SetPurchaseUpdatedDelegate((status, product) =>
        {
            Say($"PurchaseUpdatedDelegate status: {status}");
            if (status == PayEvent.PaySuccess) Say($"channelOrderId:{product?.OrderId}");
        });
        OstrixDravPaymentDelegate.SetRequestProductsInfoDelegate((_, found) =>
        {
            // An answer without a list leaves the products found earlier in place.
            if (found is null) return;
            products = found;
            foreach (var product in found)
            {
                Say($"productId:{product.ProductId} {product.PriceDisplay}");
                Say($"{product.MarketId},Currency:{product.Currency} {product.Description}");
            }
        });
        OstrixDravPaymentDelegate.SetSendGoodsOverDelegate((success, error) => Say(success ? "发货发送成功！" : "发货发送失败！" + error));
        OstrixDravPaymentDelegate.SetSendGoodsFailDelegate((success, error) => Say(success ? "发货失败发送成功！" : "发货失败发送失败！" + error));
        // The prompt is also the field's starting text, so WithProduct must treat it as no entry.
        productIdText = Field(Prompt, Prompt);
        Button("支付-输入框", () => WithProduct("productIdText:", static id => OstrixDravPayment.Purchase(id, "")));
        Button("查询所有商品信息", OstrixDravPayment.RequestProductsInfo);
        Button("查询指定ID商品信息-输入框", () => WithProduct("productId:", OstrixDravPayment.ProductInfoWithProductId));
        Button("sendsGood发货成功通知", () => Tell(OstrixDravPayment.SendGoodsOver));
        Button("sendsGoodFail发货失败通知", () => Tell(static orders => OstrixDravPayment.SendGoodsFail(orders)));
        // Requested once without a press, after the delegate that receives the list is set.
        OstrixDravPayment.RequestProductsInfo();
    }

    /// <summary>
    /// Runs the action with the typed ID, or prints and shows the same refusal if the field is
    /// empty or untouched.
    /// </summary>
    void WithProduct(string label, Action<string> then)
    {
        if (productIdText.Value is "" or Prompt)
        {
            Say(NoProduct);
            Warn(NoProduct);
            return;
        }
        Say(label + productIdText.Value);
        then(productIdText.Value);
    }

    /// <summary>
    /// Prints the first order, or nothing after the label if there is none, and sends the whole
    /// array either way.
    /// </summary>
    void Tell(Action<string[]> send)
    {
        Say($" orderId:{lastOrderId.FirstOrDefault()}");
        send(lastOrderId);
    }

    void Paid(PayEvent status, string orderId, string channelOrderId, string productId, string extra)
    {
        // If order A is paid and the next purchase is cancelled, the array is empty again and A
        // can no longer be reported from here.
        lastOrderId = status == PayEvent.PaySuccess ? [orderId] : [];
        Say($"PurchaseDelegate status : {status},productId : {productId}, orderId : {orderId},channelOrderId{channelOrderId}, extra : {extra}");
        // A status other than success or cancel is printed as a failure.
        Say(status switch { PayEvent.PaySuccess => "Pay success", PayEvent.PayCancel => "PayCancel", _ => "PayFailed" });
    }
}
