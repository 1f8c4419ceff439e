/*
 * Turns the store's JSON description of a product into an object, copying the fields by key and
 * converting the price from text to a number.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>A product as the store describes it.</summary>
public sealed class OstrixDravProductData
{
    /// <summary>
    /// Create casts the number it receives to this enum without a check, so the values must stay as
    /// the store sends them.
    /// </summary>
    public enum ProductTypeEnum { NonConsumables = 0, Consumables = 1, Auto_Subscription = 2, None_Auto_Subscription = 3 }

    public string OrderId = "", ProductId = "", MarketId = "", PriceDisplay = "";
    public double Price;
    public string Currency = "", ProductName = "", Description = "";
    public int Coin;
    public ProductTypeEnum ProductType;
    public string PeriodUnit = "", Extra = "";

    public static OstrixDravProductData Create(JsonObject data)
    {
        // The invariant culture reads "4.99" as 4.99 even on a phone whose language uses a decimal
        // comma. An empty or unreadable price becomes 0, so 0 does not prove that a product is
        // free.
        _ = double.TryParse(data.Text("price"), CultureInfo.InvariantCulture, out double price);
        return new()
        {
            OrderId = data.Text("orderId"),
            ProductId = data.Text("productId"),
            MarketId = data.Text("marketId"),
            PriceDisplay = data.Text("priceDisplay"),
            Price = price,
            Currency = data.Text("currency"),
            ProductName = data.Text("productName"),
            Description = data.Text("description"),
            Coin = data.Whole("coin"),
            ProductType = (ProductTypeEnum)data.Whole("ProductType"),
            Extra = data.Text("extra"),
        };
    }
}
