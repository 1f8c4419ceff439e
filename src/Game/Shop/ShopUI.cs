namespace Trovano;

/// <summary>The shop: which of its pages there are, and which one opens.</summary>
public sealed class ShopUI : Component
{
    public enum PageTarget { Coins, Energy, Animals, Sales, AnimalsEnergy, Subscribe, UnlockMap, Badge, Gifts, None = 100 }

    readonly Dictionary<PageTarget, GameObject> contents = [];

    public TabView? tabsRootView;

    /// <summary>Where the cards of a page go; none if the shop has no such page.</summary>
    public GameObject? ContentOf(PageTarget page) => contents.GetValueOrDefault(page);

    internal void AddPage(PageTarget page, GameObject content) => contents[page] = content;

    static bool HasOffers => SpecialOfferManager.Instance.IsOfferActive() || NewBPShopOfferUI.IsAvailable();

    public override void OnCreate() => Object.Add<UIBack>().hideUIEvent.Add(static () => UIController.Instance.LeaveShop());

    public override void OnEnable()
    {
        ShopManager.Existing?.RefreshView();
        SpecialOfferManager.Existing?.OnEnableOffers();
    }

    /// <summary>While there are offers they come first, unless the player asked for something that only one page has.</summary>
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

    /// <summary>Whoever looks for a world finds an offer only if there is a world in it.</summary>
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
