namespace Trovano;

/// <summary>Puts the cards of the table "ShopConfig" onto the pages of the shop and keeps them up to date.</summary>
public sealed partial class ShopManager : Singleton<ShopManager>
{
    readonly List<ShopItemSortModel> allItems = [];

    public ShopOnlineData onlineData { get; private set; } = new();
    public MuleExtra? missionMuleExtra => onlineData.missionMuleExtra;

    readonly GameWindow details = new("PackWindow");

    public void ShowDetails(string purchaseId, OfferPackType packType) => details.Open<PackWindow>()?.Show(ShopDetails.Of(purchaseId, packType));

    public bool IsMissionMuleExtraEnable() => missionMuleExtra is { IsOpen: true };

    static EconomyManager Economy => EconomyManager.Instance;

    public override void OnCreate()
    {
        onlineData = ShopOnlineData.Create();
        // Asking for the products also makes the store hand over what was paid earlier and never arrived.
        PaymentManager.Instance.RequestProductsData();
    }

    /// <summary>Makes the cards when the shop opens for the first time, and not earlier, because their animals have to be photographed.</summary>
    void InitView(ShopUI shopUI)
    {
        foreach (var data in ShopItemData.All)
        {
            if (shopUI.ContentOf(data.type) is not { } page) continue;
            var item = page.Add(data.type == ShopUI.PageTarget.Energy ? ShopCards.Energy(data) : ShopCards.Product(data)).Get<ShopPanelItemUI>()!;
            item.Initialise(data.Id, data.Picture);
            if (data.type == ShopUI.PageTarget.UnlockMap && item.mainImage?.Object.Parent is { } picture)
                UnlockAreaManager.Instance.LoadVideoButton(data.Id, picture);
            allItems.Add(new() { sortIndex = allItems.Count, purchaseId = data.Id, data = data, itemObj = item });
        }
    }

    /// <summary>Called whenever the shop opens, because what a pack holds grows with the zoo.</summary>
    public void RefreshView()
    {
        if (allItems.Count == 0 && UIController.Instance.shopUI is { Alive: true } shop) InitView(shop);
        foreach (var item in allItems)
        {
            item.itemObj.SetTitle(item.data.NameKey);
            item.itemObj.SetDesc(item.data.DescKey);
            item.itemObj.SetLabel(item.data.Label);
            item.itemObj.Object.GetInChildren<BadgeOnUI>(hidden: true)?.SetupIAP(item.purchaseId);
            if (item.data.type == ShopUI.PageTarget.Coins) item.itemObj.SetDesc($"+{CoinsIn(item.purchaseId):n0}");
            else if (item.data.type == ShopUI.PageTarget.Animals) item.itemObj.Object.On = IsOfUse(item.purchaseId);
            else if (item.itemObj.Get<EnergyBundle>() is { } bundle) bundle.UpdateCost();
        }
        if (UIController.Instance.shopUI?.ContentOf(ShopUI.PageTarget.Animals) is { } helpers) OstrixShopRemoveAdsTips.Refresh(helpers);
        Sort(ShopUI.PageTarget.Animals, OnlineParameter.GetShopEpicAnimalOrderData(), Economy.IsUnlockEpicAnimal);
        EpicAnimalManager.Instance.RefreshAndSortEpicShopPanel();
        Sort(ShopUI.PageTarget.UnlockMap, OnlineParameter.GetShopMapOrderData(), IsReachable);
        ShowGifts();
    }

    /// <summary>A world that is only on trial does not count as owned, so it can still be bought.</summary>
    internal static bool IsOwned(string productId) =>
        Economy.IsUnlockEpicAnimal(productId) || Economy.IsPurchasedRemoveAd(productId) || GiftManager.Existing?.IsGiftPurchasedById(productId) == true
        || PaymentUtils.IsUnlockArea(productId) && UnlockAreaManager.Instance.GetAreaByPurchaseId(productId) is var area && WorldManager.Instance.IsOwned(area);

    static int CoinsIn(string productId) =>
        PurchaseRoutes.GoodsOf(Bargains.Of(productId)).Where(static goods => goods.Type == RewardType.Coin).Sum(static goods => goods.RewardCount);

    /// <summary>False for the goldfish, who helps in the sea, as long as the player has no ship there.</summary>
    internal static bool IsOfUse(string productId) =>
        !PaymentUtils.IsGoldFish(productId) || ZooAirshipManager.Instance.IsAirshipUnlocked(ZooAirshipType.OCEAN) || Economy.IsPurchasedGoldfish();

    /// <summary>True if the player may get this world by playing on, without paying.</summary>
    static bool IsReachable(string productId) =>
        WorldManager.Instance.IsAreaUnlockPrerequisiteComplete(UnlockAreaManager.Instance.GetAreaByPurchaseId(productId));

    /// <summary>
    /// Orders the cards of a page as the publisher wants, or else as in the table. What the player need not buy any more goes behind the rest.
    /// </summary>
    void Sort(ShopUI.PageTarget page, string wanted, Func<string, bool> isLast)
    {
        const int behind = 100;
        var order = Json.Object(wanted);
        var items = allItems.FindAll(item => item.data.type == page);
        foreach (var (place, item) in items.Index())
        {
            item.sortIndex = order?.ContainsKey(item.purchaseId) == true ? order.Whole(item.purchaseId) : place;
            if (item.sortIndex / behind % 10 == 0 && isLast(item.purchaseId)) item.sortIndex += behind;
        }
        foreach (var (place, item) in items.OrderBy(static item => item.sortIndex).Index()) item.itemObj.Object.SiblingIndex = place;
    }
}
