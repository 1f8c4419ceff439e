namespace Trovano;

static class ShopChecks
{
    internal static IEnumerable<string> Products => ConfigTable.Rows("Ostrix/Config/IapConfig").Select(static line => line.Split(',')[0]);

    /// <summary>A card whose product is not sold, or whose name is none, would stand there for nothing.</summary>
    [ContentCheck("Ostrix/Config/ShopConfig.csv")]
    static void Cards(string path)
    {
        var rows = Content.Table<CardRow>(path);
        Content.RequireOnce(rows, static row => row.Id);
        string[] products = [.. Products];
        foreach (var row in rows)
        {
            if (row.Page != ShopUI.PageTarget.Energy) Content.Require("product", row.Id, products, row);
            // Animals bring their own names.
            if (!row.Name.StartsWith("Animal/", StringComparison.Ordinal)) Content.Require("text", row.Name, Texts.Terms, row);
            if (row.Description != "") Content.Require("text", row.Description, Texts.Terms, row);
        }
    }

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
            foreach (string term in row.Description.Split('|').Append(row.Title))
                if (term != "" && !term.StartsWith("Animal/", StringComparison.Ordinal)) Content.Require("text", term, Texts.Terms, row);
        }
    }

    sealed record PromotionRow(string Product, string Title, PromotionType Type, string Description = "");

    sealed record DiscountRow(string Product, [Between(0.05f, 1)] float FractionPaid);

    sealed record CardRow(string Id, ShopUI.PageTarget Page, string Name, string Picture, string Description = "", string Label = "", string Extra = "");
}
