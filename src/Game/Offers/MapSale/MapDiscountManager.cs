using Names = Trovano.ThinkingDataIapConstants;

namespace Trovano;

/// <summary>Whoever has looked at the film of a closed world can have it for less on the way out of the shop, for a day.</summary>
public sealed partial class MapDiscountManager : Singleton<MapDiscountManager>
{
    public enum DiscountStateEnum { CanTrigger, Discounting, WaitTrigger, WaitPayTrigger }

    const string DiscountTimer = "discountMap_discountCD_start";
    internal const string PauseTimer = "discountMap_nextPush_start";

    readonly CloudInt discountState = new("mapDiscount_state", 0, PersistenceType.HighestAndLatest);
    readonly CloudString wantMapName = new("mapDiscount_wantMapName", PersistenceType.HighestAndLatest);
    readonly GameWindow window = new("PackWindow");

    /// <summary>Worlds that another offer sells at the moment.</summary>
    readonly HashSet<string> saleAreaList = [];

    OnlineMapDiscountData onlineMapDiscountData = new();
    MapDiscountData[] mapDiscountItemDatas = [], availableItemDatas = [];
    bool isPlayKTVideo;

    public float payNextPushDurHour => onlineMapDiscountData.payNextPushDurHour;
    public float noPayNextTriggerDurHour => onlineMapDiscountData.noPayNextTriggerDurHour;

    public string WantMapName => wantMapName.Value;

    /// <summary>The player has seen the film of the world that he wants.</summary>
    public bool IsPlayKTVideo { get => isPlayKTVideo; set => isPlayKTVideo = WantMapName != "" ? value : isPlayKTVideo; }

    public DiscountStateEnum DiscountState { get => (DiscountStateEnum)discountState.Value; private set => discountState.Value = (int)value; }

    public override void OnCreate()
    {
        onlineMapDiscountData = OnlineParameter.Record<OnlineMapDiscountData>(OnlineParameConstants.MAP_DISCOUNT_DATA);
        mapDiscountItemDatas = MapDiscountData.LoadConfig();
        HomeButtons.Add(new("MapSale", HomePlace.HubWhile, 6, "map")
        {
            Activity = ActivityType.MapDiscount, Shown = () => GetRemainingTime() > 0, SecondsLeft = GetRemainingTime,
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

    /// <summary>Those on offer: what the player has asked about first. Worlds that are open by now drop out.</summary>
    public void UpdateMapDiscountData()
    {
        var wanted = Wanted;
        if (wanted == Area.None && WantMapName != "") wantMapName.Value = "";
        foreach (var map in mapDiscountItemDatas)
        {
            if (WorldManager.Instance.IsOwned(map.mapType)) map.isEnableShow = false;
            else if (map.mapType == wanted) map.isEnableShow = true;
        }
        availableItemDatas = [.. mapDiscountItemDatas.Where(static map => map.isEnableShow).OrderBy(map => map.mapType != wanted).ThenBy(static map => map.priority)];
        if (availableItemDatas.Length == 0 && DiscountState == DiscountStateEnum.Discounting) DiscountState = DiscountStateEnum.CanTrigger;
    }

    /// <summary>What an offer sells already does not become cheaper here as well, unless the player asks for it.</summary>
    public void UpdateDiscountAreaState()
    {
        foreach (var pack in SpecialOfferManager.Instance.offerPacks.infos.Where(static pack => pack.IsActive()))
            foreach (var reward in pack.Rewards.Where(static reward => reward is { Type: RewardType.UnlockArea, GoodsId: not "" })) saleAreaList.Add(reward.GoodsId);
        foreach (var map in mapDiscountItemDatas)
            if (!IsNoSaleMap(map.mapType)) map.isEnableShow = false;
        UpdateMapDiscountData();
    }

    public bool IsNoSaleMap(Area area) => !saleAreaList.Contains(area.ToString());

    /// <summary>The player looks at the film of a world. One that an offer sells already stays with that offer.</summary>
    public void SetWantMapName(Area area)
    {
        if (WorldManager.Instance.IsOwned(area) || !IsNoSaleMap(area) || DiscountState != DiscountStateEnum.CanTrigger) return;
        wantMapName.Value = area.ToString();
        Cloud.Provider.Storage.Save();
    }

    public int GetRemainingTime() => DiscountState != DiscountStateEnum.Discounting ? 0
        : Math.Max(0, (int)(onlineMapDiscountData.discountDurationHour * SecondsIn.Hour) - EventTimer.Instance.TimeSinceEvent(DiscountTimer));

    public void ShowMapDiscountMainUI()
    {
        if (GetRemainingTime() > 0) window.Open<PackWindow>()?.Show(() => [.. availableItemDatas.Select(Page)]);
    }

    /// <summary>Its first animal on the podium, and who else lives there.</summary>
    PackForSale Page(MapDiscountData map) => ShopDetails.Of(map.originalPurchaseId, OfferPackType.None) with
    {
        ProductId = map.purchaseId, SecondsLeft = GetRemainingTime, Seen = () => Report.Event(Names.EVENT_IAP_MAP_SALE, (Names.MAP_SHOW, map.mapType)),
    };
}
