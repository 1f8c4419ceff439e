namespace Trovano;

public enum PromotionType { Text, EpicBundle, Coin }

/// <summary>What the game says about a product that the store recommends.</summary>
public sealed record PromotionIAPModel
{
    const string Table = "Ostrix/Config/PromotionIAP";

    public required string promotionIapId { get; init; }
    public required string titleTerm { get; init; }

    /// <summary>The id of a text that says what the product does, or the ids of the names of a bundle's animals.</summary>
    public string[] terms { get; init; } = [];
    public required PromotionType type { get; init; }

    public static IEnumerable<PromotionIAPModel> All => ConfigTable.Rows<PromotionIAPModel>(Table);

    public string title => Texts.Get(titleTerm);
    public bool IsType(PromotionType wanted) => type == wanted;

    /// <summary>What the product does, or a line for each animal of the bundle.</summary>
    public string describe => type switch
    {
        PromotionType.EpicBundle => string.Join('\n', terms.Select(static term => "+ " + Texts.Get(term))),
        PromotionType.Text => Texts.Get(terms[0]),
        _ => "",
    };

    /// <summary>The window with this product. Its button continues the purchase that waits in the store.</summary>
    public PackForSale Pack => new(promotionIapId, title, PurchaseRoutes.GoodsOf(promotionIapId))
    {
        Words = IsType(PromotionType.EpicBundle) ? "" : describe, State = PromotionIAPManager.IsOwned(promotionIapId) ? PackState.Owned : PackState.ForSale,
        Star = IsType(PromotionType.Text) && ShopItemData.Of(promotionIapId) is { } card ? ShopDetails.Star(card) : null,
        Buy = price => price.PurchaseFromPromotion(promotionIapId),
    };

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<PromotionIAPModel>(path);
        Content.RequireOnce(rows, static row => row.promotionIapId);
        foreach (var row in rows)
        {
            Content.Require("product", row.promotionIapId, ProductData.Ids, row);
            if (row.type != PromotionType.Coin && row.terms.Length == 0) throw Content.Wrong(row, "type", "nothing says what the product does");
            foreach (string term in row.terms.Append(row.titleTerm))
                if (!term.StartsWith("Animal/", StringComparison.Ordinal)) Content.Require("text", term, Texts.Terms, row);
        }
    }
}
