using Names = Trovano.ThinkingDataIapConstants;

namespace Trovano;

/// <summary>If the player has looked at the film of a closed world, he is offered that world for less when he leaves the shop, for one day.</summary>
public sealed partial class MapDiscountManager : Singleton<MapDiscountManager>
{
    public enum DiscountStateEnum { CanTrigger, Discounting, WaitTrigger, WaitPayTrigger }

    const string DiscountTimer = "discountMap_discountCD_start";
    internal const string PauseTimer = "discountMap_nextPush_start";

    readonly CloudInt discountState = new("mapDiscount_state", 0, PersistenceType.HighestAndLatest);
    readonly CloudString wantMapName = new("mapDiscount_wantMapName", PersistenceType.HighestAndLatest);
    readonly CloudBool isSeen = new("mapDiscount_isSeen", false, PersistenceType.Latest);
    readonly GameWindow window = new("PackWindow");

    /// <summary>Worlds that are sold by another offer at the moment.</summary>
    readonly HashSet<string> saleAreaList = [];

    OnlineMapDiscountData onlineMapDiscountData = new();
    MapDiscountData[] mapDiscountItemDatas = [], availableItemDatas = [];
    bool isPlayKTVideo;

    public float payNextPushDurHour => onlineMapDiscountData.payNextPushDurHour;
    public float noPayNextTriggerDurHour => onlineMapDiscountData.noPayNextTriggerDurHour;

    public string WantMapName => wantMapName.Value;

    /// <summary>True if the player has seen the film of the world that he wants.</summary>
    public bool IsPlayKTVideo { get => isPlayKTVideo; set => isPlayKTVideo = WantMapName != "" ? value : isPlayKTVideo; }

    public DiscountStateEnum DiscountState { get => (DiscountStateEnum)discountState.Value; private set => discountState.Value = (int)value; }

    public override void OnCreate()
    {
        onlineMapDiscountData = OnlineParameter.Record<OnlineMapDiscountData>(OnlineParameConstants.MAP_DISCOUNT_DATA);
        mapDiscountItemDatas = MapDiscountData.LoadConfig();
        HomeButtons.Add(new("MapSale", HomePlace.HubWhile, 6, "map")
        {
            Activity = ActivityType.MapDiscount, Shown = () => GetRemainingTime() > 0, IsNew = () => !isSeen.Value, SecondsLeft = GetRemainingTime,
            Click = () =>
            {
                ShowMapDiscountMainUI();
                Report.Event(Names.EVENT_IAP_MAP_SALE, (Names.BUTTON_CLICK, 1));
            },
        });
    }

    public override void OnStart()
    {
        UpdateMapDiscountData();
        Repeat(Keep, 1, 1);
    }

    Area Wanted => Enum.TryParse(WantMapName, ignoreCase: true, out Area area) ? area : Area.None;

    /// <summary>Chooses the worlds on offer: first the one that the player has asked for. Worlds that are open by now are left out.</summary>
    public void UpdateMapDiscountData()
    {
        var wanted = Wanted;
        if (wanted == Area.None && WantMapName != "") wantMapName.Value = "";
        foreach (var map in mapDiscountItemDatas)
        {
            if (WorldManager.Instance.IsOwned(map.mapType)) map.isEnableShow = false;
            else if (map.mapType == wanted) map.isEnableShow = true;
        }
        availableItemDatas =
            [.. mapDiscountItemDatas.Where(static map => map.isEnableShow).OrderBy(map => map.mapType != wanted).ThenBy(static map => map.priority)];
        if (availableItemDatas.Length == 0 && DiscountState == DiscountStateEnum.Discounting) DiscountState = DiscountStateEnum.CanTrigger;
    }

    /// <summary>Leaves out worlds that another offer sells already.</summary>
    public void UpdateDiscountAreaState()
    {
        foreach (var pack in SpecialOfferManager.Instance.offerPacks.infos.Where(static pack => pack.IsActive()))
            foreach (var reward in pack.Rewards.Where(static reward => reward is { Type: RewardType.UnlockArea, GoodsId: not "" }))
                saleAreaList.Add(reward.GoodsId);
        foreach (var map in mapDiscountItemDatas)
            if (!IsNoSaleMap(map.mapType)) map.isEnableShow = false;
        UpdateMapDiscountData();
    }

    public bool IsNoSaleMap(Area area) => !saleAreaList.Contains(area.ToString());

    /// <summary>Called when the player looks at the film of a world. Ignored if another offer sells that world already.</summary>
    public void SetWantMapName(Area area)
    {
        if (WorldManager.Instance.IsOwned(area) || !IsNoSaleMap(area) || DiscountState != DiscountStateEnum.CanTrigger) return;
        wantMapName.Value = area.ToString();
        Cloud.Provider.Storage.Save();
    }

    public int GetRemainingTime() => DiscountState != DiscountStateEnum.Discounting ? 0
        : Math.Max(0, (int)(onlineMapDiscountData.discountDurationHour * SecondsIn.Hour) - EventTimer.Instance.TimeSinceEvent(DiscountTimer));

    internal bool Sells(string productId) => GetRemainingTime() > 0 && Array.Exists(availableItemDatas, map => map.purchaseId == productId);

    public void ShowMapDiscountMainUI()
    {
        if (GetRemainingTime() <= 0) return;
        isSeen.Value = true;
        window.Open<PackWindow>()?.Show(() => [.. availableItemDatas.Select(Page)]);
    }

    /// <summary>The page of a world: its first animal on the podium, and the others that live there.</summary>
    PackForSale Page(MapDiscountData map) => ShopDetails.Of(map.originalPurchaseId, OfferPackType.None) with
    {
        ProductId = map.purchaseId, SecondsLeft = GetRemainingTime, Seen = () => Report.Event(Names.EVENT_IAP_MAP_SALE, (Names.MAP_SHOW, map.mapType)),
    };
}
