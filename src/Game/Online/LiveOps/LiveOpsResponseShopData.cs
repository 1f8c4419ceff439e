namespace Trovano;

/// <summary>A sale as the game's server describes it.</summary>
public sealed class LiveOpsResponseShopData
{
    /// <summary>"normal", "significant" or "vip".</summary>
    public string event_type = "";

    /// <summary>Clicks and purchases are reported for it.</summary>
    public string id = "";
    public string start_time = "", end_time = "";
    public List<LiveOpsResponsePackageData> package_list = [];
}

/// <summary>One product of it. It may be another price for one that the game knows by its own id.</summary>
public sealed class LiveOpsResponsePackageData
{
    public string item_series_id = "", gift_type = "", discount = "", client_iap_id = "", coin_1 = "";
}
