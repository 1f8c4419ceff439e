namespace Trovano;

/// <summary>
/// Connects a price button with a product of the store: it shows the price, and the full price during a sale, and buys the product. Something that the
/// player owns has no price.
/// </summary>
public sealed class ShopRefresh : Component
{
    string wanted = "", sold = "";

    /// <summary>What the button sells. While the same thing costs less under another id, it is that one.</summary>
    public string purchaseId { get => sold; set => wanted = sold = value; }

    public OfferPackType offerPackType;
    public Text? currentPriceText, allPriceText, discountText;
    public Button? buyButton;
    public GameObject? allPriceObj, discountObj;
    public bool DiscountPriceKeepOneDecimalpoint = true;

    public ProductData? productData { get; private set; }

    /// <summary>Raised with the product as the store knows it now, and the price as it stands on the button.</summary>
    public event Action<ProductData, string>? OnProductRefresh;

    public override void OnCreate()
    {
        this.HearsWhenShown(OstrixEventKey.SHOP_REFRESH, Refresh);
        this.HearsWhenShown(OstrixEventKey.IAP_PAY_CHANGE, RequestProductInfo);
    }

    public override void OnEnable()
    {
        SettingsManager.Instance.OnLanguageChanged += RequestProductInfo;
        RequestProductInfo();
    }

    public override void OnDisable()
    {
        if (SettingsManager.Existing is { } settings) settings.OnLanguageChanged -= RequestProductInfo;
        LiveOpsManager.Existing?.RemoveShopRefresh(wanted);
    }

    public void Sell(string productId, OfferPackType kind = OfferPackType.None)
    {
        (purchaseId, offerPackType) = (productId, kind);
        if (Object.Shown) RequestProductInfo();
    }

    /// <summary>Asks the store about the price. Until it answers, the price that is already known is shown.</summary>
    public void RequestProductInfo()
    {
        allPriceObj.Live?.On = false;
        discountObj.Live?.On = false;
        if (purchaseId == "") return;
        sold = Bargains.Of(wanted);
        LiveOpsManager.Instance.AddShopRefresh(wanted, this);
        currentPriceText.Live?.Value = Texts.Get("Loading");
        PaymentManager.Instance.ProductInfoWithProductId(purchaseId);
        ShowKnown();
    }

    void ShowKnown()
    {
        if (PaymentManager.Instance.GetProductData(purchaseId) is { } known) Show(known);
    }

    void Refresh(EventData? data)
    {
        if (EventDataUtils.GetValue<ProductData?>(data, null) is { } product && product.productId == purchaseId) Show(product);
    }

    void Show(ProductData product)
    {
        bool isOwned = PurchaseRoutes.IsOwned(product.productId), isReduced = product.HasDiscount && !isOwned;
        productData = product;
        buyButton.Live?.Interactable = !isOwned;
        currentPriceText.Live?.Value = isOwned ? Texts.Get("purchased") : product.IsFree ? Texts.Get("vip_RewardText") : product.displayPrice;
        allPriceObj.Live?.On = isReduced;
        discountObj.Live?.On = isReduced;
        allPriceText.Live?.Value = product.BasePrice();
        discountText.Live?.Value = product.GetDiscountText(DiscountPriceKeepOneDecimalpoint);
        OnProductRefresh?.Invoke(product, product.displayPrice);
    }

    /// <param name="promoted">The id of the product for which the store has a purchase waiting. If the button has a cheaper id for the same thing,
    /// the player pays the lower price.</param>
    public void PurchaseFromPromotion(string promoted)
    {
        if (purchaseId == promoted)
        {
            PaymentManager.Instance.ReadyToContinuePurchaseFromPromotion(purchaseId);
            return;
        }
        OstrixPackage.CancelPromotion();
        Purchase();
    }

    public void Purchase()
    {
        if (productData is { IsFree: true }) PaymentManager.Instance.Take(purchaseId, offerPackType);
        else PaymentManager.Instance.Purchase(purchaseId, offerPackType);
        if (purchaseId.StartsWith("iap_sale_newuser_gift", StringComparison.Ordinal))
            Report.Event(NewUserGiftConstants.NEW_USER_GIFT, (NewUserGiftConstants.NEW_USER_GIFT_BUY_CLICK, purchaseId));
    }
}
