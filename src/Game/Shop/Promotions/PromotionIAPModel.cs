namespace Trovano;

public enum PromotionType { Text, EpicBundle, Coin }

/// <summary>What the game says about a product that the store recommends, a row of the table "PromotionIAP".</summary>
public sealed class PromotionIAPModel
{
    const int Fields = 4;

    string titleTerm = "";
    string[] terms = [];

    public string promotionIapId { get; private init; } = "";
    public PromotionType type { get; private init; }
    public string title => Texts.Get(titleTerm);

    /// <summary>What it does, or a line for each animal of the bundle.</summary>
    public string describe => type switch
    {
        PromotionType.EpicBundle => string.Join('\n', terms.Select(static term => "+ " + Texts.Get(term))),
        PromotionType.Text => Texts.Get(terms[0]),
        _ => "",
    };

    /// <summary>As the shop shows the product, or the animals of the bundle.</summary>
    public IEnumerable<Sprite> Pictures => ShopItemData.All
        .Where(card => type == PromotionType.EpicBundle ? terms.Contains(card.NameKey) : card.Id == promotionIapId).Select(static card => card.Picture);

    /// <summary>None for a line with too few fields, or of no known type.</summary>
    public static PromotionIAPModel? Create(string line)
    {
        string[] fields = line.Split(',');
        return fields.Length < Fields || !Enum.TryParse(fields[3], out PromotionType type) || type.ToString() != fields[3] ? null
            : new() { promotionIapId = fields[0], titleTerm = fields[1], terms = fields[2].Split('|'), type = type };
    }

    public static IEnumerable<PromotionIAPModel> All => ConfigTable.Rows("Ostrix/Config/PromotionIAP").Select(Create).OfType<PromotionIAPModel>();
}
