using System.Globalization;
using Publisher;

namespace Trovano;

/// <summary>Something that the store sells, with the price as the store writes it. All screens that show it share one record.</summary>
public sealed class ProductData
{
    const string Table = "Ostrix/Config/IapConfig";

    public string productId = "", productName = "", currency = "", description = "", orderId = "";
    public OstrixPackage.ProductType productType;
    public float price;
    public int coin;
    public DiscountInfo? discount;
    string storesPrice = "";

    /// <summary>The price as the store writes it, but in the way of the player's language.</summary>
    public string displayPrice { get => Money.Local(storesPrice); set => storesPrice = value; }

    /// <summary>True for products such as coins. All others are bought once, or again only after they have run out.</summary>
    public bool IsSoldAgainAndAgain { get; private init; }

    public bool IsFree => price == 0;

    public bool HasDiscount => discount is not null;

    public string GetDiscountText(bool KeepOneDecimalpoint) => discount?.GetDiscountText(KeepOneDecimalpoint) ?? "";

    /// <summary>What the product costs when it is not on sale.</summary>
    public string BasePrice() => Money.Local(discount?.GetBasePrice(storesPrice, price, currency) ?? storesPrice);

    internal static string[] Rows => ConfigTable.Rows(Table);
    internal static IEnumerable<string> Ids => ConfigTable.Ids(Table);
    internal static IEnumerable<float> Prices => ConfigTable.Rows<Row>(Table).Select(static row => row.Price).Distinct();

    /// <summary>Null for a line without an id, or with too few fields.</summary>
    public static ProductData? Create(string line)
    {
        if (Content.Row<Row>(line) is not { } row) return null;
        string currency = OstrixLocalization.IsChinaChannel() ? "CNY" : "USD";
        var product = new ProductData
        {
            productId = row.Id, productName = row.Name, description = row.Description, displayPrice = row.PriceShown, currency = currency, coin = row.Coins,
            IsSoldAgainAndAgain = row.Kind == nameof(ProductKind.AgainAndAgain),
            price = (float)PriceTable.Shipped.In(currency, row.Price),
        };
        product.WordPrice();
        return product;
    }

    /// <summary>The kind and the market's own id are only for the store.</summary>
    sealed record Row([Filled] string Id, string Name, string Description, string PriceShown,
        float Price = 0, string Kind = "", string MarketId = "", [Large] int Coins = 0);

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var products = Content.Lines<Row>(path);
        Content.RequireOnce(products, static product => product.Id);
        foreach (var product in products)
        {
            Content.Require("kind", product.Kind, Enum.GetNames<ProductKind>(), product);
            Content.RequireBetween("price", product.Price, 0.01, Written.Usual, product);
            if (PurchaseRoutes.Claiming(product.Id) is [var first, var second, ..])
                throw Content.WrongText(product, product.Id, $"\"{product.Id}\" means {first.Name} and {second.Name}; whoever pays would get only the first");
        }
    }

    /// <summary>Takes over what the store answers, which is more recent than the game's own table. The discount is not the store's and stays.</summary>
    public void UpdateProduct(ProductData product)
    {
        if (product.productId != productId) return;
        (productName, description, storesPrice, currency, orderId) =
            (product.productName, product.description, product.storesPrice, product.currency, product.orderId);
        (price, productType, coin) = (product.price, product.productType, product.coin);
        WordPrice();
    }

    void WordPrice()
    {
        if (OstrixLocalization.IsChinaChannel()) displayPrice = price.ToString(CultureInfo.InvariantCulture) + "元";
    }
}
