namespace Trovano;

/// <summary>The shop's pages: which of them are open to the player, and which one he sees first.</summary>
public sealed class ShopUI : Component
{
    public enum PageTarget { Coins, Energy, Animals, Sales, AnimalsEnergy, Subscribe, UnlockMap, Badge, Gifts, None = 100 }

    readonly Dictionary<PageTarget, GameObject> contents = [];

    public TabView? tabsRootView;

    /// <summary>The object that holds the cards of a page; null if the shop has no such page.</summary>
    public GameObject? ContentOf(PageTarget page) => contents.GetValueOrDefault(page);

    internal void AddPage(PageTarget page, GameObject content) => contents[page] = content;

    static bool HasOffers => SpecialOfferManager.Instance.IsOfferActive() || NewBPShopOfferUI.IsAvailable();

    public override void OnCreate() => Object.Add<UIBack>().hideUIEvent.Add(static () => UIController.Instance.LeaveShop());

    public override void OnEnable()
    {
        ShopManager.Existing?.RefreshView();
        SpecialOfferManager.Existing?.OnEnableOffers();
    }

    /// <summary>While there are offers their page is shown first, unless the player came for something that only the wanted page has.</summary>
    public void MoveToPage(PageTarget target, bool ignoreSales)
    {
        if (!tabsRootView.Alive) return;
        foreach (var tab in tabsRootView._tabList) tab!.SetEnable(IsOpen(((TabItemViewShop)tab).target));
        Object.Find("Counters/badge")?.On = IsOpen(PageTarget.Badge);
        Object.Find("Panel/Vip")?.On = VipManager.Instance.IsVipEnable();
        if (target == PageTarget.AnimalsEnergy) target = PageTarget.Energy;
        if (!ignoreSales && LeadsToOffers(target)) target = PageTarget.Sales;
        int index = tabsRootView._tabList.FindIndex(tab => tab!.Object.On && ((TabItemViewShop)tab).target == target);
        tabsRootView.SwitchTo(index >= 0 ? index : tabsRootView._tabList.FindIndex(static tab => tab!.Object.On));
    }

    /// <summary>A player who came to buy a world is shown the offers only if one of them holds a world.</summary>
    static bool LeadsToOffers(PageTarget wanted) => wanted switch
    {
        PageTarget.Energy or PageTarget.Subscribe => false,
        PageTarget.UnlockMap => SpecialOfferManager.Instance.HasUnlockAreaBundleOpen(),
        _ => HasOffers,
    };

    bool IsOpen(PageTarget page) => page switch
    {
        PageTarget.Energy => ZooAirshipManager.Instance.IsAirshipUnlocked(ZooAirshipType.SPACE) && EnergyManager.IsNeeded,
        PageTarget.Sales => HasOffers,
        PageTarget.UnlockMap => !npsManager.Instance.IsActive,
        PageTarget.Subscribe => SubscribeView.IsOpen,
        PageTarget.Badge => BadgeManager.Instance.IsEnable() && !BadgeManager.Instance.DisableForTutorial(),
        _ => ContentOf(page)?.ChildCount > 0,
    };
}
