/*
 * Holds the delegates that wait for the store's answers, with one slot and one setter for each. A
 * setter replaces what its slot held, and null empties it. Callback, in the same class, reads the
 * slots when an answer arrives and calls the one that fits; a payment answer goes to both Purchase
 * and PurchaseUpdated.
 */
using static Trovano.OstrixDravConstants;

namespace Trovano;

public static partial class OstrixDravPaymentDelegate
{
    /// <summary>
    /// Callback casts the store's number to this type, so the values must stay as they are. Default
    /// is also what a failed request reports; only the result code tells the two apart.
    /// </summary>
    public enum PROMOTION_VISIBLE { Default = 0, Visible = 1, Hide = 2 }

    public delegate void PurchaseDelegate(PayEvent status, string orderId, string channelOrderid, string productId, string extra);
    /// <summary>
    /// Called after PurchaseDelegate with the same status; product is null if the answer holds no
    /// product object.
    /// </summary>
    public delegate void PurchaseUpdatedDelegate(PayEvent status, OstrixDravProductData? product);
    /// <summary>
    /// The list is null if success is false and set if it is true.
    /// </summary>
    public delegate void RequestProductsInfoDelegate(bool success, List<OstrixDravProductData>? products);
    public delegate void FetchPromotionVisibilityDelegate(int resultCode, PROMOTION_VISIBLE visible);
    /// <summary>
    /// The list is empty, not null, if resultCode is not 1 or the answer holds no array.
    /// </summary>
    public delegate void FetchStorePromotionOrderDelegate(int resultCode, List<string> productIds);
    public delegate void UpdateStorePromotionVisibilityDelegate(int resultCode);
    public delegate void UpdateStorePromotionOrderDelegate(int resultCode);
    /// <summary>
    /// The product is null if resultCode is not 1.
    /// </summary>
    public delegate void GetPromotionProductDelegate(int resultCode, OstrixDravProductData? product);
    /// <summary>
    /// Success means code 1; error is the answer's own text and is passed in both cases.
    /// </summary>
    public delegate void SendGoodsOverDelegate(bool success, string error);
    public delegate void SendGoodsFailDelegate(bool success, string error);

    sealed class Slots
    {
        public PurchaseDelegate? Purchase;
        public PurchaseUpdatedDelegate? PurchaseUpdated;
        public RequestProductsInfoDelegate? ProductsInfo;
        public FetchPromotionVisibilityDelegate? PromotionVisibility;
        public FetchStorePromotionOrderDelegate? PromotionOrder;
        public UpdateStorePromotionVisibilityDelegate? VisibilityUpdated;
        public UpdateStorePromotionOrderDelegate? OrderUpdated;
        public GetPromotionProductDelegate? PromotionProduct;
        public SendGoodsOverDelegate? GoodsOver;
        public SendGoodsFailDelegate? GoodsFail;
    }

    /// <summary>
    /// Reset puts a new object here, so a Slots reference kept from before still holds the removed
    /// delegates. Read slots.Value afresh where that matters.
    /// </summary>
    static readonly PerGame<Slots> slots = new(static () => new());

    public static void SetPurchaseDelegate(PurchaseDelegate? call) => slots.Value.Purchase = call;
    /// <summary>
    /// Reset carries this slot over, so it takes another call of this setter, with null, to empty
    /// it.
    /// </summary>
    public static void SetPurchaseUpdatedDelegate(PurchaseUpdatedDelegate? call) => slots.Value.PurchaseUpdated = call;
    public static void SetRequestProductsInfoDelegate(RequestProductsInfoDelegate? call) => slots.Value.ProductsInfo = call;
    public static void SetFetchPromotionVisibilityDelegate(FetchPromotionVisibilityDelegate? call) => slots.Value.PromotionVisibility = call;
    public static void SetFetchStorePromotionOrderDelegate(FetchStorePromotionOrderDelegate? call) => slots.Value.PromotionOrder = call;
    public static void SetUpdateStorePromotionVisibilityDelegate(UpdateStorePromotionVisibilityDelegate? call) => slots.Value.VisibilityUpdated = call;
    public static void SetUpdateStorePromotionOrderDelegate(UpdateStorePromotionOrderDelegate? call) => slots.Value.OrderUpdated = call;
    public static void SetGetPromotionProductDelegate(GetPromotionProductDelegate? call) => slots.Value.PromotionProduct = call;
    public static void SetSendGoodsOverDelegate(SendGoodsOverDelegate? call) => slots.Value.GoodsOver = call;
    public static void SetSendGoodsFailDelegate(SendGoodsFailDelegate? call) => slots.Value.GoodsFail = call;

    /// <summary>Removes all delegates except the one for all purchases.</summary>
    public static void Reset() => slots.Value = new() { PurchaseUpdated = slots.Value.PurchaseUpdated };
}
