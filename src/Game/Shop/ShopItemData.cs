namespace Trovano;

/// <summary>One card of the shop. Products that are sold elsewhere have a record here too, for their name and picture, but no page.</summary>
public sealed record ShopItemData(string Id, ShopUI.PageTarget type, string NameKey, string ImgName, string DescKey = "", string Label = "", string Extra = "")
{
    const string Table = "Ostrix/Config/ShopConfig";

    public static IEnumerable<ShopItemData> All => Content.Table<ShopItemData>(Table).Concat(GiftManager.Existing?.Cards ?? []);

    /// <summary>
    /// The card of a product. Also finds it by the id under which the same thing is sold for less: that is the card's id and a few letters more.
    /// </summary>
    public static ShopItemData? Of(string productId) =>
        All.FirstOrDefault(card => card.Id == productId || LiveOpsManager.Existing?.GetReplacePurchaseId(card.Id) == productId)
        ?? All.Where(card => productId.StartsWith(card.Id + "_", StringComparison.Ordinal)).MaxBy(static card => card.Id.Length);

    /// <summary><c>ImgName</c> is the name of an icon, or the path of a picture that is taken of an animal.</summary>
    public Sprite Picture => ImgName.Contains('/') ? Resources.Load<Sprite>(ImgName) ?? "gift" : ImgName;

    /// <summary>Refuses a card whose product is not sold, or whose name is no text.</summary>
    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var cards = Content.Table<ShopItemData>(path);
        Content.RequireOnce(cards, static card => card.Id);
        string[] products = [.. ProductData.Ids];
        foreach (var card in cards)
        {
            if (card.type != ShopUI.PageTarget.Energy) Content.Require("product", card.Id, products, card);
            // The names of animals come from their own files.
            if (!card.NameKey.StartsWith("Animal/", StringComparison.Ordinal)) Content.Require("text", card.NameKey, Texts.Terms, card);
            if (card.DescKey != "") Content.Require("text", card.DescKey, Texts.Terms, card);
        }
    }
}
