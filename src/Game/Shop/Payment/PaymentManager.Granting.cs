using Names = Trovano.ThinkingDataBaseEventsConstants;

namespace Trovano;

// The one place where something that was paid for, exchanged for a code or given away becomes the player's.
public sealed partial class PaymentManager
{
    public const string SOURCE_PURCHASE = "Purchase", SOURCE_EDITOR = "Editor";

    const int Remembered = 20;

    /// <summary>True once the player has paid for something.</summary>
    public readonly CloudBool firstPayment = new("PaymentManager_firstPayment", false, PersistenceType.Highest);

    /// <summary>
    /// The last orders whose goods were handed out. If the game ends before the store is told, the store sends such an order again, and it must not
    /// be handed out twice.
    /// </summary>
    readonly CloudString delivered = new("PaymentManager_delivered", "", PersistenceType.Latest);

    /// <summary>False if there is nothing to hand out for this product. The order then stays open, and the store sends it again.</summary>
    public bool PurchaseSuccess(string purchaseId, OfferPackType packType, string sourceType, string orderId)
    {
        bool isOrder = sourceType == SOURCE_PURCHASE && orderId != "";
        if (isOrder && delivered.Value.Split('|').Contains(orderId))
        {
            Run(Confirm(orderId, GetProductData(purchaseId)));
            return false;
        }
        if (GetProductData(purchaseId) is not { } product || !PurchaseRoutes.Give(new(product, sourceType, packType)))
        {
            Log.Error($"Nobody hands out \"{purchaseId}\", which was paid for");
            return false;
        }
        if (isOrder) delivered.Value = string.Join('|', delivered.Value.Split('|').Append(orderId).TakeLast(Remembered));
        CountAsPaid(product, sourceType);
        MapDiscountManager.Existing?.DiscountPaySuccess(purchaseId);
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.IAP_PURCHASE_SUCCESS);
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.IAP_PAY_CHANGE, new OstrixAny<string>(purchaseId));
        SpecialOfferManager.Instance.ShowSaleButton();
        PromotionIAPManager.Existing?.PopView();
        Cloud.Provider.Storage.Save();
        if (isOrder) Run(Confirm(orderId, product));
        ReportFirstPayment();
        PurchaseReports.Given(purchaseId, packType);
        return true;
    }

    /// <summary>Tells the store that the goods have arrived, once the saved game holds them. After that the store does not send the order again.</summary>
    static Steps Confirm(string orderId, ProductData? product)
    {
        yield return All(Cloud.Kept());
        OstrixPackage.SendGoodsOver([orderId]);
        if (product is not null)
            AntiAddictionManager.Instance.ReportProductReceipt(product.productId, product.productType, product.price, product.currency, orderId);
    }

    /// <summary>Counts a purchase for VIP and gifts. The goods of a code don't count, because nobody paid for them.</summary>
    static void CountAsPaid(ProductData product, string sourceType)
    {
        if (sourceType is not (SOURCE_PURCHASE or SOURCE_EDITOR)) return;
        if (!PaymentUtils.IsSubscribe(product.productId))
        {
            AdManager.Instance.SetIniterstitialPayment();
            VipManager.Instance.vipUserData.AddVipExp(product);
        }
        RechargeGiftManager.Instance.UpdateRechargeData(product);
        BadgeManager.Instance.RewardByIap(product.productId);
    }

    void ReportFirstPayment()
    {
        if (firstPayment.Value) return;
        firstPayment.Value = true;
        CustomAnalyticUtils.Instance.CheckFirstBuyIapIn48Hour();
        Report.Event(Names.EVENT_BASE_EVENT,
            (Names.PK_FIRST_PAY_DAY, EventTimer.Instance.cloudAppDayStartCount), (Names.PK_FIRST_PAY_LEVEL, CustomAnalyticUtils.Instance.GetLevel()));
    }
}
