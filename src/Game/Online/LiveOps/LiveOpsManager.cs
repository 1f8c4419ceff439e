namespace Trovano;

/// <summary>Asks the game's server which offers there are. The usual ones open the sale, so the others wait for their answer, whatever it is.</summary>
public sealed partial class LiveOpsManager : Singleton<LiveOpsManager>
{
    /// <summary>In the order in which they are asked whose event a product belongs to.</summary>
    static readonly string[] kinds = [ACTION_SIGNIFICANT, ACTION_NORMAL, ACTION_VIP];

    const string ACTION_SIGNIFICANT = "getSignificantEvent", ACTION_NORMAL = "getActiveEvent", ACTION_VIP = "getVipEvent";

    readonly Dictionary<string, LiveOpsResponseShopData> sales = [];
    readonly List<(string Kind, LiveOpsResponseShopData Sale)> early = [];
    bool isNormalKnown;

    public void RequestEventData()
    {
        foreach (string kind in kinds)
            NetworkConnection.StartRequest<LiveOpsResponseShopData>(RequestDataBase.CreateKV(kind, "channel", OstrixLocalization.channelCode)!, sale => Take(kind, sale), (_, _) => Take(kind, null));
    }

    internal void Take(string kind, LiveOpsResponseShopData? sale)
    {
        if (kind == ACTION_NORMAL) isNormalKnown = true;
        if (sale is not null && !isNormalKnown) early.Add((kind, sale));
        else if (sale is not null) Merge(kind, sale);
        if (kind != ACTION_NORMAL) return;
        foreach (var (other, waiting) in early) Merge(other, waiting);
        early.Clear();
        MapDiscountManager.Instance.UpdateDiscountAreaState();
    }

    void Merge(string kind, LiveOpsResponseShopData sale)
    {
        sales[kind] = sale;
        SpecialOfferManager.Instance.offerPacks.MergeLiveOpsData(sale);
        SpecialOfferManager.Instance.ShowSaleButton();
    }

    /// <summary>Empty for what no event offers.</summary>
    public string GetEventId(string productId) => productId == "" ? "" : kinds.Select(sales.GetValueOrDefault)
        .FirstOrDefault(sale => sale?.package_list.Exists(package => package.item_series_id == productId) == true)?.id ?? "";
}
