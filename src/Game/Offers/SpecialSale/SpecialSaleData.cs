using System.Globalization;

namespace Trovano;

public enum SaleType { Normal, UnlockPointBundle, EpicBundle, AnimalBundle, MapBundle, CoinBundle }

/// <summary>A stall of the sale. It is there as long as what it sells makes sense for the player.</summary>
public sealed class SpecialSaleData
{
    internal const string Table = "Ostrix/Config/SpecialSale";

    const int LongestOpening = 7 * SecondsIn.Day;

    /// <summary>Coins are sold once in each opening of the sale, anything else once in a life.</summary>
    readonly Deadline soldOut;
    readonly CloudBool bought;

    SpecialSaleData(Row row)
    {
        (purchaseId, titleKey, descKey, saleType) = (row.PurchaseId, row.TitleKey, row.DescKey, Enum.Parse<SaleType>(row.SaleType));
        if (saleType == SaleType.CoinBundle && float.TryParse(row.Percent.Replace("%", ""), NumberStyles.Float, CultureInfo.InvariantCulture, out float percent)) coinPercent = percent / 100;
        bought = new("OfferPacks_" + purchaseId, false, PersistenceType.Highest);
        soldOut = new("SpecialSale_soldOut_" + purchaseId, LongestOpening);
    }

    public string purchaseId { get; }
    public string titleKey { get; }
    public string descKey { get; }
    public SaleType saleType { get; }

    /// <summary>0.3 are 30 percent more coins.</summary>
    public float coinPercent { get; }

    public SaleMode mode => saleType != SaleType.CoinBundle || coinPercent == 0 ? SaleMode.None : SaleMode.AdditionalCoins;

    public static List<SpecialSaleData> LoadConfig() => [.. ConfigTable.Rows(Table).Select(Create).OfType<SpecialSaleData>()];

    /// <summary>None for a row with too few fields, or of no kind.</summary>
    public static SpecialSaleData? Create(string line) => Content.Row<Row>(line) is { } row && Enum.TryParse(row.SaleType, out SaleType _) ? new(row) : null;

    int PackValue => saleType == SaleType.CoinBundle ? EconomyManager.Instance.GetCoinPackValue(purchaseId) : 0;

    public int coin => Coins(PackValue, coinPercent).All;
    public int extraCoin => Coins(PackValue, coinPercent).Extra;

    public string Words
    {
        get
        {
            string own = extraCoin > 0 ? Texts.Format(descKey, extraCoin) : Texts.Find(descKey) ?? "";
            // Coins bring guests, here as in the shop.
            return saleType == SaleType.CoinBundle ? $"{own}\n{Texts.Get("purchaseCoins")}" : own;
        }
    }

    /// <summary>The extra ones are among them all.</summary>
    internal static (int All, int Extra) Coins(int pack, float percent) => ((int)MathF.Ceiling((percent + 1) * pack), (int)MathF.Ceiling(percent * pack));

    public IReadOnlyList<RewardInfo> Goods => saleType switch
    {
        SaleType.CoinBundle => RewardManager.Instance.GetRewards($"coinx{coin}"),
        SaleType.EpicBundle => EconomyManager.Instance.EpicBundle,
        _ => PackGoods.Of(purchaseId),
    };

    /// <summary>Levels that are paid for already count: one more of them would never be used.</summary>
    static bool IsNearlyGrown => ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR) is { } ship
        && ship.GetAirshipUpgradeLevel() + UnlockAreaManager.Instance.GetUnlockPointNum() + 1 >= ship.GetAirshipMaxUpgradeLevel();

    /// <summary>The player has the animal that comes with it.</summary>
    bool HasAnimal => PackGoods.Ids(purchaseId).Any(static id => RewardManager.Instance.GetReward(id) is { Type: RewardType.Animal } animal && animal.IsOwn());

    /// <summary>Nothing in it would be new.</summary>
    bool HasAll => PackGoods.Ids(purchaseId).Select(static id => RewardManager.Instance.GetReward(id)!).Where(static reward => !reward.IsCountable()).ToList() is { Count: > 0 } things
        && things.TrueForAll(static reward => reward.IsOwn());

    /// <summary>As many as are promised are left, and have a place already.</summary>
    bool HasNewAnimals => ZooManager.Instance.GetRandomList().Count(static id => !AnimalManager.Instance.IsAnimalLocked(id, needBaseAnimal: true)) >= PackGoods.Ids(purchaseId).Count();

    /// <summary>The world that it opens is open.</summary>
    bool HasWorld => PackGoods.Ids(purchaseId).Any(static id => RewardManager.Instance.GetReward(id) is { } reward && IsOpen(reward));

    static bool IsOpen(RewardInfo reward) => reward.RewardArea is { } area && reward.Type == RewardType.UnlockArea && WorldManager.Instance.IsOwned(area);

    public bool IsActive() => saleType switch
    {
        SaleType.EpicBundle => !EconomyManager.Instance.IsPurchasedEpicBundle,
        SaleType.UnlockPointBundle => !IsNearlyGrown && !HasAnimal,
        SaleType.MapBundle => !HasWorld && !HasAnimal,
        SaleType.CoinBundle => soldOut.SecondsLeft == 0,
        SaleType.AnimalBundle => !bought.Value && HasNewAnimals,
        _ => !bought.Value && !HasAll,
    };

    /// <summary>Paid is paid: also when its stall is gone by now.</summary>
    /// <returns>False when all three helpers have come in another way meanwhile: the bundle is worth coins then, wherever it was bought.</returns>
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

    sealed record Row([Filled] string PurchaseId, string Unused = "", string OriginalPriceCN = "", string Percent = "", string PercentCN = "", string SaleType = "", string TitleKey = "", string DescKey = "", string IconPath = "", string ExtraIconPath = "", string ShowHelpBtn = "");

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
            if (row.SaleType is not (nameof(SaleType.CoinBundle) or nameof(SaleType.EpicBundle))) Content.Require("pack with contents", row.PurchaseId, ConfigTable.Ids(OfferPacks.Contents), row);
        }
    }
}
