namespace Trovano;

/// <summary>All packs that there are, and those that the publisher has put on sale.</summary>
public class OfferPacks
{
    internal const string Packs = "Ostrix/Config/OfferPacks", Contents = "Ostrix/Config/OfferRewards";
    const int Unnamed = 1000;

    public readonly List<OfferPackInfo> infos = [];
    public readonly List<string> activeOffers = [], activeSignificantOffers = [];

    /// <summary>When the offers begin and end; 0 until the publisher has said so.</summary>
    public long startTime { get; private set; }
    public long endTime { get; private set; }

    public void Initialise()
    {
        var contents = ConfigTable.Rows<Row>(Contents).ToLookup(static row => row.PurchaseId);
        foreach (var (row, line) in ConfigTable.Rows(Packs).Index())
        {
            if (OfferPackInfo.Create(Unnamed + 1 + row, line) is not { } pack) continue;
            pack.Holds((contents[pack.purchaseId].LastOrDefault()?.All ?? [])
                .Select(static reward => RewardInfo.Create(reward, reward, 1)).OfType<RewardInfo>());
            // If the player owns all hats already, a pack with a random hat gives him something else instead.
            foreach (var reward in pack.Rewards) reward.Replacement = PackGoods.InPlaceOf(reward.Type);
            infos.Add(pack);
        }
    }

    /// <summary>What a pack contains.</summary>
    internal sealed record Row([Filled] string PurchaseId, string[] Rewards, string[]? ExtraRewards = null)
    {
        internal IEnumerable<string> All => Rewards.Concat(ExtraRewards ?? []);
    }

    public int GetRemainingTime() => EventTimer.SecondsUntil(endTime);
    public bool IsTimeExired() => EventTimer.Instance.GetCurrTime() is var now && (now < startTime || now > endTime);

    /// <summary>Whether the player could buy this pack now, or this single thing at its lower price.</summary>
    internal bool Sells(string productId) => !IsTimeExired() && GetOfferPackInfo(productId, allOffer: false)?.IsActive() == true;

    /// <summary>Whether there is a pack on the page of offers.</summary>
    public bool IsActive()
    {
        foreach (var pack in infos)
            if (IsOnPage(pack)) return true;
        return false;
    }

    /// <summary>Packs of the chain have a window of their own. Single things that cost less stay in their usual place.</summary>
    public bool IsOnPage(OfferPackInfo pack) =>
        !IsTimeExired() && pack.Rewards.Count > 0 && !pack.IsBuyOrder() && activeOffers.Contains(pack.purchaseId) && pack.IsActive() && pack.IsCanPurchase();

    /// <summary>
    /// Finds a pack by the table's id, or by an id under which the publisher sells it or has sold it: a purchase may arrive after the sale.
    /// </summary>
    public OfferPackInfo? GetOfferPackInfo(string purchaseId, bool allOffer) => purchaseId == "" || !allOffer && !activeOffers.Contains(purchaseId)
        ? null
        : infos.Find(pack => pack.purchaseId == purchaseId || pack.beReplacedPurchaseId == purchaseId)
            ?? (UsualId(purchaseId) is { } usual ? infos.Find(pack => pack.purchaseId == usual) : null);

    /// <summary>Other ids under which packs were sold, each with the table's id: "sold under=usual id". Only the last ones are kept.</summary>
    readonly CloudString otherIds = new("OfferPacks_otherIds", PersistenceType.Latest);

    string? UsualId(string productId) => otherIds.Value.Split('|').Select(static pair => pair.Split('=')).FirstOrDefault(pair => pair[0] == productId)?[^1];

    void Remember(string soldUnder, string usual)
    {
        const int most = 20;
        if (UsualId(soldUnder) != usual)
            otherIds.Value = string.Join('|', otherIds.Value.Split('|', StringSplitOptions.RemoveEmptyEntries).Append($"{soldUnder}={usual}").TakeLast(most));
    }

    public void MergeLiveOpsData(LiveOpsResponseShopData? sale)
    {
        if (sale is not { package_list: { Count: > 0 } packages }) return;
        long start = SecondsOf(sale.start_time), end = SecondsOf(sale.end_time);
        if (sale.event_type == "normal")
        {
            if (startTime < 1 || start < startTime) startTime = start;
            endTime = Math.Max(endTime, end);
        }
        int place = 0;
        foreach (var package in packages)
        {
            if (!PaymentManager.Instance.IsExistProductData(package.item_series_id) || Find(package) is not { } pack) continue;
            (pack.startTime, pack.endTime, pack.index) = (start, end, place++);
            pack.percent = package.gift_type switch
            {
                nameof(SaleMode.Discount) => package.discount,
                nameof(SaleMode.AdditionalCoins) => package.coin_1,
                _ => pack.percent
            };
            PutOnSale(pack, sale.event_type);
        }
        infos.Sort(static (a, b) => a.index - b.index);
    }

    /// <summary>
    /// The index sorts the offers: first those for the best customers, then the usual ones, then the important ones. A pack that
    /// was on sale already keeps its lower number.
    /// </summary>
    void PutOnSale(OfferPackInfo pack, string kind)
    {
        const int behindVip = 200, behindOthers = 300, great = 100;
        if (kind == "significant")
        {
            pack.index += great;
            if (!activeSignificantOffers.Contains(pack.purchaseId)) activeSignificantOffers.Add(pack.purchaseId);
        }
        if (activeOffers.Contains(pack.purchaseId)) return;
        pack.index += kind == "vip" ? behindVip : behindOthers;
        activeOffers.Add(pack.purchaseId);
    }

    OfferPackInfo? Find(LiveOpsResponsePackageData package)
    {
        if (GetOfferPackInfo(package.item_series_id, allOffer: true) is { } known) return known;
        if (GetOfferPackInfo(package.client_iap_id, allOffer: true) is not { } own) return null;
        Remember(package.item_series_id, package.client_iap_id);
        (own.purchaseId, own.beReplacedPurchaseId) = (package.item_series_id, package.client_iap_id);
        return own;
    }

    /// <summary>Reads the hour of a time. "2026-12-25 18:00" and "2026122518" are the same.</summary>
    static long SecondsOf(string time)
    {
        const int hour = 10;
        string digits = time.Replace("-", "").Replace(":", "").Replace(" ", "");
        return digits.Length < hour ? 0 : EventTimer.Instance.GetSeconds(digits[..hour], "yyyyMMddHH");
    }
}
