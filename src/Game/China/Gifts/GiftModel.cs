namespace Trovano;

public enum GiftType
{
    Normal,

    /// <summary>A pack with some coins at once, and a gift on each of the next days.</summary>
    Liberty,
    LimitActivities,
}

/// <summary>A gift pack: what it contains, how it is sold, and whether the player has bought it.</summary>
public sealed class GiftModel
{
    /// <summary>Used in place of an animal's id: all common animals of the trader, or all of his animals.</summary>
    public const string CommonAnimals = "all_normal", AllAnimals = "all_animal";

    const float LeastPrice = 1;
    const string ForOneStore = "iap_gifts_newer";

    readonly Row row;
    readonly string[] animals;
    readonly HatCategory[] outfits;
    readonly Area[] areas;
    readonly CloudBool bought;

    GiftModel(Row row)
    {
        (this.row, animals, outfits, areas) = (row, row.Animals ?? [], row.HatCategorys ?? [], row.Areas ?? []);
        bought = new("Gift" + row.GiftId, false, PersistenceType.Latest);
    }

    /// <summary>Null for a line without an id, or with too few fields.</summary>
    public static GiftModel? Create(string line) => Content.Row<Row>(line) is { } row ? new(row) : null;

    public string GiftId => row.GiftId;
    public string Name => row.GiftName;
    public string Description => row.GiftDes;

    /// <summary>The text that tells what the player has to do first; empty if he can buy it.</summary>
    public string WhyLocked => IsLock ? OstrixLocalization.Format("GIFT_UNLOCK_TIPS", UserLevel) : "";

    public GiftType Type => row.Type;
    public int Order => row.OrderOnGiftMenu;

    /// <summary>The level of the regular ship from which the pack can be bought.</summary>
    public int UserLevel => row.UserLevel;

    public bool IsLevelGift => UserLevel > 0;
    public bool IsUnlock => ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel() + 1 >= UserLevel;
    public bool IsLock => IsLevelGift && !IsUnlock;

    bool IsForever => Type == GiftType.Liberty || row.IsRepeated != 1;

    /// <summary>Always false for a pack that can be bought again and again.</summary>
    public bool IsPurchased => IsForever && bought.Value;

    public void SetPurchased()
    {
        if (IsForever) bought.Value = true;
    }

    internal void Debug_Reset() => bought.Value = false;

    /// <summary>True if this store sells the pack. A player who has already paid gets it in any case.</summary>
    public bool IsForSale => row.Available && (GiftId != ForOneStore || OstrixLocalization.IsTXYYBChannel())
        && PaymentManager.Instance.GetProductData(GiftId) is { } product
        && (TraderManager.Comes || !animals.Any(IsOfTheTrader))
        && (row.IsBigPay ? !OstrixLocalization.IsCMMMChannnel() && !OstrixLocalization.IsOperators() : product.price >= LeastPrice);

    /// <summary>The bonus on the pack's coins in percent. The pack that lasts a week has none.</summary>
    public int Bonus => row.Coins > 0 && Type != GiftType.Liberty ? OnlineParameter.GetBonusGifeValue() : 0;

    public bool HasRevives => row.ReviveCount > 0;
    public bool HasStops => row.UnlockCount > 0;
    public bool BringsFree(string kind) => animals.Contains(kind);

    static bool IsOfTheTrader(string animal) => animal is CommonAnimals or AllAnimals;

    static HatManager Wardrobe => HatManager.Instance;

    /// <summary>The hats in the pack that the player does not own yet.</summary>
    IEnumerable<string> Hats => Wardrobe.hatList.Where((hat, i) => outfits.Contains(hat.category) && !Wardrobe.hatsUnlocked[i].Value)
        .Select(static hat => hat.Object.Name).Where(static name => name != HatManager.BareHeadName);

    /// <summary>Everything that the player would get now, including the bonus.</summary>
    public List<RewardInfo> Goods
    {
        get
        {
            (RewardType Type, string Id, int Count)[] goods =
            [
                (RewardType.Coin, $"coinx{row.Coins * (100 + Bonus) / 100}", row.Coins),
                .. animals.Where(static animal => !IsOfTheTrader(animal)).Select(static animal => (RewardType.Animal, animal, 1)),
                .. Hats.Select(static hat => (RewardType.Hat, hat, 1)),
                (RewardType.Relive, $"relivex{row.ReviveCount}", row.ReviveCount),
                (RewardType.UnlockPoint, $"unlock_pointsx{row.UnlockCount}", row.UnlockCount),
                .. areas.Select(static area => (RewardType.UnlockArea, area.ToString(), 1)),
            ];
            return [.. goods.Where(static piece => piece.Count > 0).Select(static piece => RewardInfo.Create(piece.Type, piece.Id, 1)!)];
        }
    }

    /// <summary>True if the player already has everything in the pack.</summary>
    public bool IsOwned => animals.Length + outfits.Length + areas.Length > 0
        && Array.TrueForAll(animals, static animal => IsOfTheTrader(animal)
            ? !TraderManagerChina.Instance.HasMoreToFree(onlyCommon: animal == CommonAnimals) : ZooManager.Instance.HasAnimalById(animal))
        && !Hats.Any() && Array.TrueForAll(areas, WorldManager.Instance.IsAreaUnlockPrerequisiteComplete);

    /// <summary>True if it would bring the player nothing, or nothing more.</summary>
    public bool IsNeedless => IsPurchased || IsOwned && Goods.Count == 0;

    /// <summary>One of the game's icons.</summary>
    public string Picture => animals.Length > 0 ? "wagon" : outfits.Length > 0 ? "hat" : row.UnlockCount > 0 ? "airship" : row.Coins == 0 ? "heart" : "gift";

    /// <summary>A row of the table. Some columns are only for the publisher's tools.</summary>
    internal sealed record Row([Filled] string GiftId, GiftType Type = GiftType.Normal,
        string GiftName = "", string GiftDes = "", bool Available = false, int IsRepeated = 0,
        bool IsBigPay = false, int UserLevel = 0, bool IsHideInMenu = false,
        int OrderOnGiftMenu = 0, string ButtonTopfaceColor = "", string ButtonUnderColor = "",
        string IndicatorType = "", [Large] int Coins = 0, string[]? Animals = null,
        HatCategory[]? HatCategorys = null, int ReviveCount = 0, int UnlockCount = 0, Area[]? Areas = null);

    [ContentCheck(GiftManager.Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<Row>(path);
        Content.RequireOnce(rows, static row => row.GiftId);
        string[] animals = [CommonAnimals, AllAnimals, .. AnimalLook.AllSkins];
        foreach (var row in rows)
        {
            Content.Require("product", row.GiftId, ProductData.Ids, row);
            foreach (string text in (string[])[row.GiftName, row.GiftDes]) Content.Require("text", text, Texts.Terms, row);
            foreach (string animal in row.Animals ?? []) Content.Require("animal", animal, animals, row);
        }
    }
}
