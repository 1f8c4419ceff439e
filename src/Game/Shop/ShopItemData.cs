namespace Trovano;

/// <summary>One card of the shop. What is sold elsewhere has its name and picture here too, and no page.</summary>
public sealed record ShopItemData(string Id, ShopUI.PageTarget type, string NameKey, string ImgName, string DescKey = "", string Label = "", string Extra = "")
{
    const string Table = "Ostrix/Config/ShopConfig";

    public static IEnumerable<ShopItemData> All => Content.Table<ShopItemData>(Table).Concat(GiftManager.Existing?.Cards ?? []);

    /// <summary>Also of a product that stands in for the card's own. While a thing costs less, it is sold under its id and a few letters more.</summary>
    public static ShopItemData? Of(string productId) => All.FirstOrDefault(card => card.Id == productId || LiveOpsManager.Existing?.GetReplacePurchaseId(card.Id) == productId)
        ?? All.Where(card => productId.StartsWith(card.Id + "_", StringComparison.Ordinal)).MaxBy(static card => card.Id.Length);

    /// <summary>An icon, or the path of a picture that is taken of an animal.</summary>
    public Sprite Picture => ImgName.Contains('/') ? Resources.Load<Sprite>(ImgName) ?? "gift" : ImgName;

    /// <summary>A card whose product is not sold, or whose name is none, would stand there for nothing.</summary>
    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var cards = Content.Table<ShopItemData>(path);
        Content.RequireOnce(cards, static card => card.Id);
        string[] products = [.. ProductData.Ids];
        foreach (var card in cards)
        {
            if (card.type != ShopUI.PageTarget.Energy) Content.Require("product", card.Id, products, card);
            // Animals bring their own names.
            if (!card.NameKey.StartsWith("Animal/", StringComparison.Ordinal)) Content.Require("text", card.NameKey, Texts.Terms, card);
            if (card.DescKey != "") Content.Require("text", card.DescKey, Texts.Terms, card);
        }
    }
}
