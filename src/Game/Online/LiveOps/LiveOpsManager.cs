namespace Trovano;

/// <summary>Asks the game's server which offers there are. The usual ones open the sale, so the others wait for their answer, whatever it is.</summary>
public sealed partial class LiveOpsManager : Singleton<LiveOpsManager>
{
    /// <summary>In the order in which they are asked whose event a product belongs to.</summary>
    static readonly string[] kinds = [ACTION_SIGNIFICANT, ACTION_NORMAL, ACTION_PERMANENT, ACTION_VIP];

    const string ACTION_SIGNIFICANT = "getSignificantEvent", ACTION_NORMAL = "getActiveEvent", ACTION_PERMANENT = "getPermanentEvent", ACTION_VIP = "getVipEvent";

    readonly Dictionary<string, LiveOpsResponseShopData> sales = [];
    readonly List<(string Kind, LiveOpsResponseShopData Sale)> early = [];

    /// <summary>Products that stand in for those that the shop always sells, at another price.</summary>
    readonly Dictionary<string, string> standIns = [];

    bool isNormalKnown;

    public void RequestEventData()
    {
        foreach (string kind in kinds) Request(kind);
    }

    /// <summary>Again whenever the player has paid for something: some offers are meant for those who did.</summary>
    public void RequestVipEventData() => Request(ACTION_VIP);

    void Request(string kind)
    {
        object?[] data = ["channel", OstrixLocalization.channelCode];
        if (kind == ACTION_VIP) data = [.. data, "totalMoney", MathF.Round(VipManager.Instance.vipUserData.GetTotalCost() * 100) / 100];
        NetworkConnection.StartRequest<LiveOpsResponseShopData>(RequestDataBase.CreateKV(kind, data)!, sale => Take(kind, sale), (_, _) => Take(kind, null));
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
        if (kind == ACTION_PERMANENT)
        {
            foreach (var package in sale.package_list)
                if (PaymentManager.Instance.IsExistProductData(package.item_series_id)) standIns.TryAdd(package.client_iap_id, package.item_series_id);
            return;
        }
        SpecialOfferManager.Instance.offerPacks.MergeLiveOpsData(sale);
        SpecialOfferManager.Instance.ShowSaleButton();
    }

    /// <summary>The product that the store is asked for in its place; mostly itself.</summary>
    public string GetReplacePurchaseId(string purchaseId) => standIns.GetValueOrDefault(purchaseId, purchaseId);

    /// <summary>Empty for what no event offers.</summary>
    public string GetEventId(string productId) => productId == "" ? "" : kinds.Select(sales.GetValueOrDefault)
        .FirstOrDefault(sale => sale?.package_list.Exists(package => package.item_series_id == productId) == true)?.id ?? "";
}
