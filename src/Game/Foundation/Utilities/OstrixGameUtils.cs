namespace Trovano;

public static partial class OstrixGameUtils
{
    /// <summary>What a product costs, in the store's own words where it has any.</summary>
    public static string GetPriceDisplay(ProductData? product)
    {
        if (product is null) return "$0.1";
        if (OstrixLocalization.IsChinaChannel())
            return PaymentUtils.IsAnimal(product.productId) && TraderManagerChina.Instance.IsFreeBuyAnimalWithPurchaseId(product.productId)
                ? ""
                : product.displayPrice;
        if (product.currency.Length == 0) return "$" + product.price;
        return Texts.RightToLeft ? product.price + product.currency : product.displayPrice;
    }

    public static string GetFirstUpperStr(string? s) => string.IsNullOrEmpty(s) ? "" : char.ToUpperInvariant(s[0]) + s[1..];
}
