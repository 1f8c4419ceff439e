namespace Trovano;

/// <summary>Puts the cards of the table "ShopConfig" onto the pages of the shop and keeps them up to date.</summary>
public sealed partial class ShopManager : Singleton<ShopManager>
{
    readonly List<ShopItemData> dataList = [];
    readonly List<ShopItemSortModel> allItems = [];

    ShopUI? shopUI;

    public ShopOnlineData onlineData { get; private set; } = new();
    public MuleExtra? missionMuleExtra => onlineData.missionMuleExtra;

    public bool IsMissionMuleExtraEnable() => missionMuleExtra is { IsOpen: true };

    static EconomyManager Economy => EconomyManager.Instance;

    public override void OnCreate()
    {
        dataList.AddRange(ShopItemData.All);
        onlineData = ShopOnlineData.Create();
        // The first question to the store also brings what was paid for earlier and never arrived.
        PaymentManager.Instance.RequestProductsData();
    }

    public override void OnStart()
    {
        InitView();
        RefreshView();
    }

    public void InitView()
    {
        shopUI = UIController.Instance.shopUI;
        if (!shopUI.Alive) return;
        foreach (var data in dataList)
        {
            if (shopUI.ContentOf(data.type) is not { } page) continue;
            var item = page.Add(data.type == ShopUI.PageTarget.Energy ? ShopCards.Energy(data) : ShopCards.Product(data)).Get<ShopPanelItemUI>()!;
            item.Initialise(data.Id, data.ImgName);
            allItems.Add(new() { sortIndex = allItems.Count, purchaseId = data.Id, data = data, itemObj = item });
        }
    }

    /// <summary>Whenever the shop opens: what a pack holds grows with the zoo.</summary>
    public void RefreshView()
    {
        foreach (var item in allItems)
        {
            item.itemObj.SetTitle(item.data.NameKey);
            item.itemObj.SetDesc(item.data.DescKey);
            item.itemObj.SetLabel(item.data.Label);
            if (item.data.type == ShopUI.PageTarget.Coins) item.itemObj.SetDesc($"+{Economy.GetCoinPackValue(item.purchaseId):n0}");
            else if (item.itemObj.Get<EnergyBundle>() is { } bundle) bundle.UpdateCost();
        }
    }
}
