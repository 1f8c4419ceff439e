using System.Globalization;

namespace Trovano;

public enum SaleType { Normal, UnlockPointBundle, EpicBundle, AnimalBundle, MapBundle, CoinBundle }

/// <summary>A product of the special sale. It is only offered as long as it makes sense for the player.</summary>
public sealed class SpecialSaleData
{
    internal const string Table = "Ostrix/Config/SpecialSale";

    const int LongestOpening = 7 * SecondsIn.Day;

    /// <summary>Coins can be bought once in each opening of the sale, all other products only once ever.</summary>
    readonly Deadline soldOut;
    readonly CloudBool bought;

    SpecialSaleData(Row row)
    {
        (purchaseId, titleKey, descKey, saleType) = (row.PurchaseId, row.TitleKey, row.DescKey, Enum.Parse<SaleType>(row.SaleType));
        if (saleType == SaleType.CoinBundle
            && float.TryParse(row.Percent.Replace("%", ""), NumberStyles.Float, CultureInfo.InvariantCulture, out float percent))
            coinPercent = percent / 100;
        bought = new("OfferPacks_" + purchaseId, false, PersistenceType.Highest);
        soldOut = new("SpecialSale_soldOut_" + purchaseId, LongestOpening);
    }

    public string purchaseId { get; }
    public string titleKey { get; }
    public string descKey { get; }
    public SaleType saleType { get; }

    /// <summary>0.3 means 30 percent more coins.</summary>
    public float coinPercent { get; }

    public SaleMode mode => saleType != SaleType.CoinBundle || coinPercent == 0 ? SaleMode.None : SaleMode.AdditionalCoins;

    public static List<SpecialSaleData> LoadConfig() => [.. ConfigTable.Rows(Table).Select(Create).OfType<SpecialSaleData>()];

    /// <summary>Null for a row with too few fields, or of an unknown kind.</summary>
    public static SpecialSaleData? Create(string line) => Content.Row<Row>(line) is { } row && Enum.TryParse(row.SaleType, out SaleType _) ? new(row) : null;

    int PackValue => saleType == SaleType.CoinBundle ? EconomyManager.Instance.GetCoinPackValue(purchaseId) : 0;

    public int coin => Coins(PackValue, coinPercent).All;
    public int extraCoin => Coins(PackValue, coinPercent).Extra;

    public string Words
    {
        get
        {
            string own = extraCoin > 0 ? Texts.Format(descKey, extraCoin) : Texts.Find(descKey) ?? "";
            // Buying coins brings visitors as well, here as in the shop.
            return saleType == SaleType.CoinBundle ? $"{own}\n{Texts.Get("purchaseCoins")}" : own;
        }
    }

    /// <summary>All coins together, and how many of them are extra.</summary>
    internal static (int All, int Extra) Coins(int pack, float percent) => ((int)MathF.Ceiling((percent + 1) * pack), (int)MathF.Ceiling(percent * pack));

    public IReadOnlyList<RewardInfo> Goods => saleType switch
    {
        SaleType.CoinBundle => RewardManager.Instance.GetRewards($"coinx{coin}"),
        SaleType.EpicBundle => EconomyManager.Instance.EpicBundle,
        _ => PackGoods.Of(purchaseId),
    };

    /// <summary>Whether the player owns the animal in this bundle.</summary>
    bool HasAnimal => PackGoods.Ids(purchaseId).Any(static id => RewardManager.Instance.GetReward(id) is { Type: RewardType.Animal } animal && animal.IsOwn());

    /// <summary>Whether the player owns everything in this bundle.</summary>
    bool HasAll => PackGoods.Ids(purchaseId).Select(static id => RewardManager.Instance.GetReward(id)!)
        .Where(static reward => !reward.IsCountable()).ToList() is { Count: > 0 } things
        && things.TrueForAll(static reward => reward.IsOwn());

    /// <summary>Whether there are enough animals that the player lacks and that have a place already.</summary>
    bool HasNewAnimals => ZooManager.Instance.GetRandomList().Count(static id => !AnimalManager.Instance.IsAnimalLocked(id, needBaseAnimal: true))
        >= PackGoods.Ids(purchaseId).Count();

    /// <summary>Whether the world in this bundle is open already.</summary>
    bool HasWorld => PackGoods.Ids(purchaseId).Any(static id => RewardManager.Instance.GetReward(id) is { } reward && IsOpen(reward));

    static bool IsOpen(RewardInfo reward) => reward.RewardArea is { } area && reward.Type == RewardType.UnlockArea && WorldManager.Instance.IsOwned(area);

    public bool IsActive() => saleType switch
    {
        SaleType.EpicBundle => !EconomyManager.Instance.IsPurchasedEpicBundle,
        SaleType.UnlockPointBundle => !UnlockAreaManager.Instance.HasAllPoints && !HasAnimal,
        SaleType.MapBundle => !HasWorld && !HasAnimal,
        SaleType.CoinBundle => soldOut.SecondsLeft == 0,
        SaleType.AnimalBundle => !bought.Value && HasNewAnimals,
        _ => !bought.Value && !HasAll,
    };

    /// <summary>Gives what the player has paid for, also if it is not offered any more.</summary>
    /// <returns>False if the player has got all three animals in another way meanwhile. Then the bundle is worth coins, wherever he bought it.</returns>
    internal bool Give(Purchase purchase)
    {
        if (saleType == SaleType.EpicBundle && EconomyManager.Instance.IsPurchasedEpicBundle) return false;
        bought.Value = true;
        soldOut.Set(LongestOpening);
        if (saleType == SaleType.EpicBundle) EconomyManager.Instance.PurchaseEpicBundle(purchase.Source, purchaseId);
        else if (saleType == SaleType.CoinBundle) PurchaseRoutes.SellTour(purchase, coin);
        else RewardManager.Instance.HandleRewards(purchase.Source, [.. Goods], null);
        Report.Event(AiBundleConstants.EVENT_AI_BUNDLE, (AiBundleConstants.PK_AI_BUNDLE_BUY, purchaseId));
        return true;
    }

    sealed record Row([Filled] string PurchaseId, string Unused = "", string OriginalPriceCN = "", string Percent = "", string PercentCN = "",
        string SaleType = "", string TitleKey = "", string DescKey = "", string IconPath = "", string ExtraIconPath = "", string ShowHelpBtn = "");

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<Row>(path);
        Content.RequireOnce(rows, static row => row.PurchaseId);
        foreach (var row in rows)
        {
            Content.Require("product", row.PurchaseId, ProductData.Ids, row);
            Content.Require("kind", row.SaleType, Enum.GetNames<SaleType>(), row);
            foreach (string term in (string[])[row.TitleKey, row.DescKey])
                if (term != "") Content.Require("text", term, Texts.Terms, row);
            if (row.SaleType is not (nameof(SaleType.CoinBundle) or nameof(SaleType.EpicBundle)))
                Content.Require("pack with contents", row.PurchaseId, ConfigTable.Ids(OfferPacks.Contents), row);
        }
    }
}
