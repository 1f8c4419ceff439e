using System.Globalization;
using System.Text.RegularExpressions;

namespace Trovano;

/// <summary>By how much a product costs less than usual. <c>discount</c> is the part that is left to pay: 0.8 is a fifth off.</summary>
public sealed partial class DiscountInfo
{
    internal const string Table = "Ostrix/Config/Discount";

    public string productId = "";
    public float discount;

    /// <summary>The product that is the same thing at its full price; empty if there is none.</summary>
    public string SameAs { get; private set; } = "";

    /// <summary>True if something else comes with it.</summary>
    public bool BringsMore { get; private set; }

    /// <summary>Null for a line that holds no discount.</summary>
    public static DiscountInfo? Create(string data)
    {
        var info = new DiscountInfo();
        return info.Init(data) ? info : null;
    }

    public bool Init(string data)
    {
        if (Content.Row<Row>(data) is not { } row) return false;
        (productId, discount) = (row.ProductId, row.Discount);
        if (Content.Row<WholeRow>(data) is { } whole) (SameAs, BringsMore) = (whole.SameAs, whole.BringsMore);
        return true;
    }

    sealed record Row([Filled] string ProductId, [Between(0.01, 1)] float Discount);

    /// <summary>A line may end with the discount.</summary>
    sealed record WholeRow([Filled] string ProductId, [Between(0.01, 1)] float Discount, string SameAs = "", bool BringsMore = false);

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<WholeRow>(path);
        Content.RequireOnce(rows, static row => row.ProductId);
        foreach (var row in rows)
            foreach (string id in (string[])[row.ProductId, row.SameAs])
                if (id != "") Content.Require("product", id, ProductData.Ids, row);
    }

    /// <summary>The full price, written the way the store writes the lower one.</summary>
    public string GetBasePrice(string displayPrice, float price, string currency)
    {
        if (discount is <= 0 or >= 1 || displayPrice == "") return displayPrice;
        return currency == "" ? $"${price:N2}"
            : Amount().Replace(displayPrice, FullPrice(price).ToString(displayPrice.Contains('.') ? "N2" : "N0", CultureInfo.InvariantCulture));
    }

    /// <summary>The full price, rounded as prices are: to a cent below the next tenth, or to whole tens and hundreds in currencies without cents.</summary>
    float FullPrice(float price)
    {
        float full = price / discount;
        if (price % 1 != 0) return MathF.Round(full * 10) / 10 - 0.01f;
        if (full > 1000) return MathF.Round(full / 100) * 100;
        return price > 100 ? MathF.Round(full / 10) * 10 : MathF.Round(full);
    }

    /// <summary>Chinese shops tell what is left to pay, in tenths; all others tell what is taken off, in percent.</summary>
    public string GetDiscountText(bool KeepOneDecimalpoint) =>
        !Texts.Language.Contains("zh-", StringComparison.Ordinal) ? GetGlobalDiscountText()
        : KeepOneDecimalpoint ? GetChinaDiscountText()
        : GetChinaDiscountText_0();

    public string GetChinaDiscountText() => $"{discount * 10:N1}";
    public string GetChinaDiscountText_0() => $"{discount * 10:N0}";
    public string GetGlobalDiscountText() => $"{(1 - discount) * 100:N0}%";

    [GeneratedRegex(@"[\d,.]+")]
    private static partial Regex Amount();
}
