namespace Trovano;

/// <summary>Another price for what the shop always sells: another product of the store stands in for it.</summary>
public sealed class LiveOpsPermanentController : LiveOpsControllerBase
{
    /// <summary>Price buttons that are seen now, by what they sell.</summary>
    readonly Dictionary<string, ShopRefresh> _permanentIapDict = [];

    /// <summary>By the game's own product, what the store is asked for. What has been promised once stays.</summary>
    readonly Dictionary<string, string> _replaceDict = [];

    public string GetReplacePurchaseId(string purchaseId) => _replaceDict.GetValueOrDefault(purchaseId, purchaseId);

    public void AddShopRefresh(string purchaseId, ShopRefresh shopRefresh) => _permanentIapDict[purchaseId] = shopRefresh;

    public void RemoveShopRefresh(string purchaseId) => _permanentIapDict.Remove(purchaseId);

    /// <summary>Buttons that are on the screen already change their price.</summary>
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
