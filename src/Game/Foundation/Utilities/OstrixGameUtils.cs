namespace Trovano;

public static partial class OstrixGameUtils
{
    /// <summary>A colour from six or eight hexadecimal digits, as online records write them. Any other text gives white.</summary>
    public static Colour HexToColor(string hex)
    {
        Colour.TryHex(hex, out var colour);
        return colour;
    }

    /// <summary>What a product costs, as the store writes it if it has answered.</summary>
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

    /// <summary>Adds an action to those that the button already has.</summary>
    public static void SetButtonOnClickListener(GameObject? on, Action? action)
    {
        if (action is not null) on.Live?.Get<Button>()?.Click.Add(action);
    }

    /// <summary>Writes a text for developers into the player's folder.</summary>
    public static void OutDocument(string fileName, string msg) => Files.Write("Document/" + fileName, msg + "\n");
}
