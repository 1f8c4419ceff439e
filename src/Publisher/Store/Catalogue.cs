/*
 * Loads the price table once, in the constructor, and answers from a dictionary by product id
 * afterwards. Each row goes through Read, which gives a product in dollars or null, and for
 * another currency through Abroad with a price from the settings. Rows that cannot be read are
 * reported and left out.
 */
using System.Globalization;

namespace Publisher;

/// <summary>The list of prices. It is made from the game's own table of products, so everything that the game offers can be bought.</summary>
sealed class Catalogue
{
    readonly Dictionary<string, Product> products = [];

    public IEnumerable<Product> All => products.Values;

    public Catalogue(PublisherSettings settings, string currency)
    {
        string table = settings.Products;
        if (!File.Exists(table)) { settings.Complain($"{table} is missing: nothing is for sale"); return; }
        int line = 1;
        foreach (var row in File.ReadLines(table).Skip(1))
        {
            line++;
            if (row.Length == 0) continue;
            if (Read(row.Split(',')) is { } product)
                products[product.Id] = currency == "USD" ? product : Abroad(product, currency, settings.PriceIn(currency, product.Price));
            else settings.Complain($"{table}:{line}: \"{row}\" is no product");
        }
    }

    public Product? Find(string id) => products.GetValueOrDefault(id);

    static Product Abroad(Product product, string currency, double price) =>
        product with { Price = price, PriceText = price.ToString(CultureInfo.InvariantCulture) + "元", Currency = currency };

    static Product? Read(string[] fields)
    {
        if (fields.Length < 8 || fields[0].Length == 0) return null;
        if (!double.TryParse(fields[4], CultureInfo.InvariantCulture, out double price)) return null;
        if (!Enum.TryParse(fields[5], out ProductKind kind)) return null;
        // A coin count that is no number becomes 0 and does not reject the row.
        _ = int.TryParse(fields[7], out int coins);
        return new Product(fields[0], fields[1], fields[2], fields[3], price, "USD", kind, coins);
    }
}
