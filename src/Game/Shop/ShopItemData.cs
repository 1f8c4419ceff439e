namespace Trovano;

/// <summary>One card of the shop, a row of the table "ShopConfig".</summary>
public sealed class ShopItemData
{
    const int Fields = 7;

    public string Id = "", NameKey = "", DescKey = "", ImgName = "", Label = "", Extra = "";
    public ShopUI.PageTarget type;

    /// <summary>None for a line without an id, or with too few fields.</summary>
    public static ShopItemData? Create(string line)
    {
        string[] fields = line.Split(',');
        return fields.Length < Fields || fields[0] == "" ? null : new()
        {
            Id = fields[0], NameKey = fields[2], DescKey = fields[3], ImgName = fields[4], Label = fields[5], Extra = fields[6],
            type = Enum.TryParse(fields[1], ignoreCase: true, out ShopUI.PageTarget page) ? page : ShopUI.PageTarget.None,
        };
    }

    public static IEnumerable<ShopItemData> All => ConfigTable.Rows("Ostrix/Config/ShopConfig").Select(Create).OfType<ShopItemData>();

    /// <summary>Also of a product that stands in for the card's own.</summary>
    public static ShopItemData? Of(string productId) => All.FirstOrDefault(card => card.Id == productId || LiveOpsManager.Existing?.GetReplacePurchaseId(card.Id) == productId);

    /// <summary>An icon, or the path of a picture that is taken of an animal.</summary>
    public Sprite Picture => ImgName.Contains('/') ? Resources.Load<Sprite>(ImgName) ?? "gift" : ImgName;

    /// <summary>In the player's language, as far as the shop has a card for it.</summary>
    public static string NameOf(string productId, string otherwise) => Of(productId) is { } card ? Texts.Find(card.NameKey) ?? otherwise : otherwise;
}
