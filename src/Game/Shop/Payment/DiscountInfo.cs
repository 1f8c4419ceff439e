using System.Globalization;
using System.Text.RegularExpressions;

namespace Trovano;

/// <summary>The part of its full price that a product costs at the moment: 0.8 is a fifth off.</summary>
public sealed partial class DiscountInfo
{
    internal const string Table = "Ostrix/Config/Discount";

    public string productId = "";
    public float discount;

    /// <summary>None for a line that tells no discount.</summary>
    public static DiscountInfo? Create(string data)
    {
        var info = new DiscountInfo();
        return info.Init(data) ? info : null;
    }

    public bool Init(string data)
    {
        if (Content.Row<Row>(data) is not { } row) return false;
        (productId, discount) = (row.ProductId, row.Discount);
        return true;
    }

    sealed record Row([Filled] string ProductId, [Between(0.01, 1)] float Discount);

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<Row>(path);
        Content.RequireOnce(rows, static row => row.ProductId);
        foreach (var row in rows) Content.Require("product", row.ProductId, ProductData.Ids, row);
    }

    /// <summary>The price as the store words it, with the full amount in place of what is asked for.</summary>
    public string GetBasePrice(string displayPrice, float price, string currency)
    {
        if (discount is <= 0 or >= 1 || displayPrice == "") return displayPrice;
        return currency == "" ? $"${price:N2}" : Amount().Replace(displayPrice, FullPrice(price).ToString(displayPrice.Contains('.') ? "N2" : "N0", CultureInfo.InvariantCulture));
    }

    /// <summary>Rounded as prices are: to a cent below the next ten, or to whole tens and hundreds where money has no cents.</summary>
    float FullPrice(float price)
    {
        float full = price / discount;
        if (price % 1 != 0) return MathF.Round(full * 10) / 10 - 0.01f;
        if (full > 1000) return MathF.Round(full / 100) * 100;
        return price > 100 ? MathF.Round(full / 10) * 10 : MathF.Round(full);
    }

    /// <summary>Chinese shops tell what is left to pay, in tenths; all others what is taken off.</summary>
    public string GetDiscountText(bool KeepOneDecimalpoint) =>
        !Texts.Language.Contains("zh-", StringComparison.Ordinal) ? GetGlobalDiscountText() : KeepOneDecimalpoint ? GetChinaDiscountText() : GetChinaDiscountText_0();

    public string GetChinaDiscountText() => $"{discount * 10:N1}";
    public string GetChinaDiscountText_0() => $"{discount * 10:N0}";
    public string GetGlobalDiscountText() => $"{(1 - discount) * 100:N0}%";

    [GeneratedRegex(@"[\d,.]+")]
    private static partial Regex Amount();
}
