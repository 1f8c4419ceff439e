using System.Globalization;

namespace Trovano;

/// <summary>Something that the store sells, with the price as the store words it. All who show it share one record.</summary>
public sealed class ProductData
{
    const int Fields = 8;

    public string productId = "", productName = "", currency = "", displayPrice = "", description = "", orderId = "";
    public OstrixPackage.ProductType productType;
    public float price;
    public int coin;
    public DiscountInfo? discount;

    public bool HasDiscount => discount is not null;

    public string GetDiscountText(bool KeepOneDecimalpoint) => discount?.GetDiscountText(KeepOneDecimalpoint) ?? "";

    /// <summary>What it costs when it is not on sale.</summary>
    public string BasePrice() => discount?.GetBasePrice(displayPrice, price, currency) ?? displayPrice;

    /// <summary>None for a line without an id, or with too few fields.</summary>
    public static ProductData? Create(string line)
    {
        string[] fields = line.Split(',');
        if (fields.Length < Fields || fields[0] == "") return null;
        _ = float.TryParse(fields[4], CultureInfo.InvariantCulture, out float price);
        _ = int.TryParse(fields[7], CultureInfo.InvariantCulture, out int coin);
        var product = new ProductData
        {
            productId = fields[0], productName = fields[1], description = fields[2], displayPrice = fields[3], price = price, coin = coin,
            currency = OstrixLocalization.IsChinaChannel() ? "CNY" : "USD",
        };
        product.WordPrice();
        return product;
    }

    /// <summary>The store knows better than the game's own table; a discount is the game's own.</summary>
    public void UpdateProduct(ProductData product)
    {
        if (product.productId != productId) return;
        (productName, description, displayPrice, currency, orderId) = (product.productName, product.description, product.displayPrice, product.currency, product.orderId);
        (price, productType, coin) = (product.price, product.productType, product.coin);
        WordPrice();
    }

    void WordPrice()
    {
        if (OstrixLocalization.IsChinaChannel()) displayPrice = price.ToString(CultureInfo.InvariantCulture) + "元";
    }
}
