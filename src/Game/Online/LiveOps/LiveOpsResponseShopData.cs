namespace Trovano;

/// <summary>A sale as the server describes it.</summary>
public sealed class LiveOpsResponseShopData
{
    /// <summary>"normal", "significant" or "vip".</summary>
    public string event_type = "";

    /// <summary>Clicks and purchases are reported with this id.</summary>
    public string id = "";
    public string start_time = "", end_time = "";
    public List<LiveOpsResponsePackageData> package_list = [];
}

/// <summary>A product of a sale. It may stand in for a product that the game knows as <c>client_iap_id</c>.</summary>
public sealed class LiveOpsResponsePackageData
{
    public string item_series_id = "", gift_type = "", discount = "", client_iap_id = "", coin_1 = "";
}
