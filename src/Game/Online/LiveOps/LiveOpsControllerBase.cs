namespace Trovano;

/// <summary>What the server says of one kind of offers.</summary>
public abstract class LiveOpsControllerBase
{
    /// <summary>None while there is no such event.</summary>
    public LiveOpsResponseShopData? liveOpsData { get; private set; }

    public virtual void UpdateLiveOpsData(LiveOpsResponseShopData? data) => liveOpsData = data;

    /// <summary>Empty for what this event does not offer.</summary>
    public string GetEventId(string productId) =>
        productId != "" && liveOpsData?.package_list.Exists(package => package.item_series_id == productId) == true ? liveOpsData.id : "";

    /// <summary>The store may not know yet what the server already sells.</summary>
    protected static bool IsExistGameProductData(LiveOpsResponsePackageData package) => PaymentManager.Instance.IsExistProductData(package.item_series_id);

    protected void PutOnSale()
    {
        if (liveOpsData is null) return;
        SpecialOfferManager.Instance.offerPacks.MergeLiveOpsData(liveOpsData);
        SpecialOfferManager.Instance.ShowSaleButton();
    }
}

/// <summary>The usual offers. While they run, no world is sold for less elsewhere.</summary>
public sealed class LiveOpsNormalController : LiveOpsControllerBase
{
    public override void UpdateLiveOpsData(LiveOpsResponseShopData? data)
    {
        base.UpdateLiveOpsData(data);
        PutOnSale();
        MapDiscountManager.Instance.UpdateDiscountAreaState();
    }
}

/// <summary>The great offers, among them those that follow one another.</summary>
public sealed class LiveOpsSignificantController : LiveOpsControllerBase
{
    public override void UpdateLiveOpsData(LiveOpsResponseShopData? data)
    {
        base.UpdateLiveOpsData(data);
        PutOnSale();
    }
}

/// <summary>Offers for those who have bought before.</summary>
public sealed class LiveOpsVipController : LiveOpsControllerBase
{
    public override void UpdateLiveOpsData(LiveOpsResponseShopData? data)
    {
        base.UpdateLiveOpsData(data);
        PutOnSale();
    }
}
