namespace Trovano;

public static partial class OstrixGameUtils
{
    /// <summary>Six or eight hexadecimal digits, as online records write colours. Anything else is white.</summary>
    public static Colour HexToColor(string hex)
    {
        Colour.TryHex(hex, out var colour);
        return colour;
    }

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

    /// <summary>Adds to what the button does already.</summary>
    public static void SetButtonOnClickListener(GameObject? on, Action? action)
    {
        if (action is not null) on.Live?.Get<Button>()?.Click.Add(action);
    }

    /// <summary>A text for developers, in the player's folder.</summary>
    public static void OutDocument(string fileName, string msg) => Files.Write("Document/" + fileName, msg + "\n");
}
