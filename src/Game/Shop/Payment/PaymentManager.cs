namespace Trovano;

/// <summary>The products of the store: the game's own table, and what the store answers about them.</summary>
public sealed partial class PaymentManager : Singleton<PaymentManager>
{
    /// <summary>A product in the chain of offers that costs nothing in China. The store doesn't know it.</summary>
    internal const string FreeLink = "iap_progressive_bundle2_cn";

    readonly Dictionary<string, ProductData> ProductDataDict = [];
    readonly Dictionary<string, DiscountInfo> discounts = [];

    public ProductData? GetProductData(string productId) => ProductDataDict.GetValueOrDefault(productId);
    public bool IsExistProductData(string productId) => ProductDataDict.ContainsKey(productId);
    internal IEnumerable<DiscountInfo> Discounts => discounts.Values;
    public DiscountInfo? GetDiscountInfo(string productId) => discounts.GetValueOrDefault(productId);

    /// <summary>How many coins the product holds; -1 for something that is not sold.</summary>
    public int getProductAmount(string productId) => GetProductData(productId)?.coin ?? -1;

    public override void OnCreate()
    {
        foreach (string line in ConfigTable.Rows(DiscountInfo.Table))
            if (DiscountInfo.Create(line) is { } discount) discounts[discount.productId] = discount;
        ReadProducts(ProductData.Rows);
        Add(new() { productId = FreeLink });
    }

    /// <summary>Reads the table. Of two rows with one id the later one counts, and invalid rows are left out.</summary>
    internal void ReadProducts(IEnumerable<string> rows)
    {
        foreach (var product in rows.Select(ProductData.Create).OfType<ProductData>()) Add(product);
    }

    public void SetProductOrderId(string productId, string orderId) => GetProductData(productId)?.orderId = orderId;

    public void RequestProductsData() => OstrixPackage.RequestProductsInfo();

    /// <summary>Asks the store about a product. The answer reaches every price button by the event `SHOP_REFRESH`.</summary>
    public void ProductInfoWithProductId(string productId)
    {
        if (productId != "") OstrixPackage.ProductInfoWithProductId(productId);
    }

    public void RequestProductsCallback(IReadOnlyList<ProductData> products)
    {
        foreach (var answered in products)
            if (UpdateProductData(answered) is { } product)
                OstrixEventManager.Instance.PostNotify(OstrixEventKey.SHOP_REFRESH, new OstrixAny<ProductData>(product));
        // VIP levels are priced in the currency of the player's store.
        VipManager.Existing?.vipExpData.SetCurrentCurrency(products.LastOrDefault(static product => product.currency != "")?.currency ?? "");
    }

    /// <summary>Null for a record without an id.</summary>
    public ProductData? UpdateProductData(ProductData product)
    {
        if (product.productId == "") return null;
        if (GetProductData(product.productId) is not { } known) return Add(product);
        known.UpdateProduct(product);
        return known;
    }

    ProductData Add(ProductData product)
    {
        product.discount = GetDiscountInfo(product.productId);
        return ProductDataDict[product.productId] = product;
    }
}
