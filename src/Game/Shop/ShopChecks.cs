namespace Trovano;

static class ShopChecks
{
    /// <summary>A card whose product is not sold, or whose name is none, would stand there for nothing.</summary>
    [ContentCheck("Ostrix/Config/ShopConfig.csv")]
    static void Cards(string path)
    {
        var rows = Content.Table<CardRow>(path);
        Content.RequireOnce(rows, static row => row.Id);
        string[] products = [.. ConfigTable.Rows("Ostrix/Config/IapConfig").Select(static line => line.Split(',')[0])];
        foreach (var row in rows)
        {
            if (row.Page != ShopUI.PageTarget.Energy) Content.Require("product", row.Id, products, row);
            // Animals bring their own names.
            if (!row.Name.StartsWith("Animal/", StringComparison.Ordinal)) Content.Require("text", row.Name, Texts.Terms, row);
            if (row.Description != "") Content.Require("text", row.Description, Texts.Terms, row);
        }
    }

    sealed record CardRow(string Id, ShopUI.PageTarget Page, string Name, string Picture, string Description = "", string Label = "", string Extra = "");
}
