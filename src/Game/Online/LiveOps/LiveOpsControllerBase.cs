namespace Trovano;

/// <summary>The server's data about one kind of offers.</summary>
public abstract class LiveOpsControllerBase
{
    /// <summary>Null while there is no such event.</summary>
    public LiveOpsResponseShopData? liveOpsData { get; private set; }

    public virtual void UpdateLiveOpsData(LiveOpsResponseShopData? data) => liveOpsData = data;

    /// <summary>The id of the event if it offers this product, else an empty text.</summary>
    public string GetEventId(string productId) =>
        productId != "" && liveOpsData?.package_list.Exists(package => package.item_series_id == productId) == true ? liveOpsData.id : "";

    /// <summary>False for a product that the server already offers but the store doesn't know yet.</summary>
    protected static bool IsExistGameProductData(LiveOpsResponsePackageData package) => PaymentManager.Instance.IsExistProductData(package.item_series_id);

    protected void PutOnSale()
    {
        if (liveOpsData is null) return;
        SpecialOfferManager.Instance.offerPacks.MergeLiveOpsData(liveOpsData);
        SpecialOfferManager.Instance.ShowSaleButton();
    }
}

/// <summary>The usual offers. While they run, worlds are not sold at a discount elsewhere.</summary>
public sealed class LiveOpsNormalController : LiveOpsControllerBase
{
    public override void UpdateLiveOpsData(LiveOpsResponseShopData? data)
    {
        base.UpdateLiveOpsData(data);
        PutOnSale();
        MapDiscountManager.Instance.UpdateDiscountAreaState();
    }
}

/// <summary>The special offers, among them the chain of offers that follow one another.</summary>
public sealed class LiveOpsSignificantController : LiveOpsControllerBase
{
    public override void UpdateLiveOpsData(LiveOpsResponseShopData? data)
    {
        base.UpdateLiveOpsData(data);
        PutOnSale();
    }
}

/// <summary>Offers for players who have bought something before.</summary>
public sealed class LiveOpsVipController : LiveOpsControllerBase
{
    public override void UpdateLiveOpsData(LiveOpsResponseShopData? data)
    {
        base.UpdateLiveOpsData(data);
        PutOnSale();
    }
}
