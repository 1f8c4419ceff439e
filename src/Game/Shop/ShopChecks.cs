/*
 * Checks the tables of discounts and promotions: a product may have one row in each and must be
 * among the ids of "IapConfig". The texts of a promotion must also be known terms.
 */
namespace Trovano;

static class ShopChecks
{
    internal static IEnumerable<string> Products => ConfigTable.Ids("Ostrix/Config/IapConfig");

    [ContentCheck("Ostrix/Config/Discount.csv")]
    static void Discounts(string path)
    {
        var rows = Content.Table<DiscountRow>(path);
        Content.RequireOnce(rows, static row => row.Product);
        foreach (var row in rows) Content.Require("product", row.Product, Products, row);
    }

    [ContentCheck("Ostrix/Config/PromotionIAP.csv")]
    static void Promotions(string path)
    {
        var rows = Content.Table<PromotionRow>(path);
        Content.RequireOnce(rows, static row => row.Product);
        foreach (var row in rows)
        {
            Content.Require("product", row.Product, Products, row);
            // The description may hold several terms. "a|b" with the title "c" checks a, b and c;
            // an empty description gives one empty term, which is skipped.
            foreach (string term in row.Description.Split('|').Append(row.Title))
                if (term != "" && !term.StartsWith("Animal/", StringComparison.Ordinal)) Content.Require("text", term, Texts.Terms, row);
        }
    }

    sealed record PromotionRow(string Product, string Title, PromotionType Type, string Description = "");

    sealed record DiscountRow(string Product, [Between(0.05f, 1)] float FractionPaid);
}
