namespace Trovano;

/// <summary>Changes prices in the shop: the store then sells another product in place of the usual one.</summary>
public sealed class LiveOpsPermanentController : LiveOpsControllerBase
{
    /// <summary>The price buttons that are shown now, by the ids of their products.</summary>
    readonly Dictionary<string, ShopRefresh> _permanentIapDict = [];

    /// <summary>Maps the game's own product ids to the ones that the store sells instead. An entry never changes during a game.</summary>
    readonly Dictionary<string, string> _replaceDict = [];

    public string GetReplacePurchaseId(string purchaseId) => _replaceDict.GetValueOrDefault(purchaseId, purchaseId);

    public void AddShopRefresh(string purchaseId, ShopRefresh shopRefresh) => _permanentIapDict[purchaseId] = shopRefresh;

    public void RemoveShopRefresh(string purchaseId) => _permanentIapDict.Remove(purchaseId);

    /// <summary>Takes over the new prices. Buttons that are already shown are updated.</summary>
    public override void UpdateLiveOpsData(LiveOpsResponseShopData? data)
    {
        base.UpdateLiveOpsData(data);
        foreach (var package in data?.package_list ?? [])
        {
            if (package.client_iap_id == "" || !IsExistGameProductData(package)) continue;
            _replaceDict.TryAdd(package.client_iap_id, package.item_series_id);
            if (_permanentIapDict.Remove(package.client_iap_id, out var button) && button.Alive) button.RequestProductInfo();
        }
    }
}
