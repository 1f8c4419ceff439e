using static Trovano.OstrixDravConstants;

namespace Trovano;

public static partial class OstrixDravPaymentDelegate
{
    public delegate void PurchaseDelegate(PayEvent status, string orderId, string channelOrderid, string productId, string extra);
    public delegate void PurchaseUpdatedDelegate(PayEvent status, OstrixDravProductData? product);
    public delegate void RequestProductsInfoDelegate(bool success, List<OstrixDravProductData>? products);
    public delegate void UpdateStorePromotionVisibilityDelegate(int resultCode);
    public delegate void GetPromotionProductDelegate(int resultCode, OstrixDravProductData? product);
    public delegate void SendGoodsOverDelegate(bool success, string error);
    public delegate void SendGoodsFailDelegate(bool success, string error);

    sealed class Slots
    {
        public PurchaseDelegate? Purchase;
        public PurchaseUpdatedDelegate? PurchaseUpdated;
        public RequestProductsInfoDelegate? ProductsInfo;
        public UpdateStorePromotionVisibilityDelegate? VisibilityUpdated;
        public GetPromotionProductDelegate? PromotionProduct;
        public SendGoodsOverDelegate? GoodsOver;
        public SendGoodsFailDelegate? GoodsFail;
    }

    static readonly PerGame<Slots> slots = new(static () => new());

    public static void SetPurchaseDelegate(PurchaseDelegate? call) => slots.Value.Purchase = call;
    public static void SetPurchaseUpdatedDelegate(PurchaseUpdatedDelegate? call) => slots.Value.PurchaseUpdated = call;
    public static void SetRequestProductsInfoDelegate(RequestProductsInfoDelegate? call) => slots.Value.ProductsInfo = call;
    public static void SetUpdateStorePromotionVisibilityDelegate(UpdateStorePromotionVisibilityDelegate? call) => slots.Value.VisibilityUpdated = call;
    public static void SetGetPromotionProductDelegate(GetPromotionProductDelegate? call) => slots.Value.PromotionProduct = call;
    public static void SetSendGoodsOverDelegate(SendGoodsOverDelegate? call) => slots.Value.GoodsOver = call;
    public static void SetSendGoodsFailDelegate(SendGoodsFailDelegate? call) => slots.Value.GoodsFail = call;

    /// <summary>Forgets everyone but those who follow every purchase.</summary>
    public static void Reset() => slots.Value = new() { PurchaseUpdated = slots.Value.PurchaseUpdated };
}
