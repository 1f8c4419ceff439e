using static Engine.Anchor;

namespace Trovano;

/// <summary>The shop as a book: a page for each kind of goods, and what the player can spend.</summary>
static class ShopScreen
{
    const float NoteHeight = 92;

    static readonly Purse[] purses = [Purse.Coins, new("energy", static () => EnergyManager.Instance.EnergyCount)];

    /// <summary>In the order of their tabs.</summary>
    static readonly (ShopUI.PageTarget Page, string Term)[] pages =
    [
        (ShopUI.PageTarget.Coins, "shopCoins"),
        (ShopUI.PageTarget.Energy, "shopEnergy"),
    ];

    [Template("HUD/Shop")]
    static GameObject Build()
    {
        var root = Pages.Book("Shop", "shop", Hue.Red, purses);
        root.Find("Counters/energy")!.And<UIVisible_SpaceAirshipUnlocked>();
        var shop = root.Add<ShopUI>();
        var book = Pages.Tabs<TabItemViewShop>([.. pages.Select(page => (page.Term, Sheet(shop, page.Page), (GameObject?)null))]);
        shop.tabsRootView = book.GetInChildren<TabView>(hidden: true);
        for (int i = 0; i < pages.Length; i++) ((TabItemViewShop)shop.tabsRootView!._tabList[i]!).target = pages[i].Page;
        root.Find("Panel")!.Add(book);
        root.Find("Close")!.OnClick(static () => UIController.Instance.HideShop());
        return root.Hidden();
    }

    /// <summary>Where something is paid for in the store, a note says that it is none.</summary>
    static GameObject Sheet(ShopUI shop, ShopUI.PageTarget page)
    {
        bool isStore = page != ShopUI.PageTarget.Energy;
        var list = Kit.List("Goods").Fill(16, 16, 16, isStore ? NoteHeight + 30 : 16);
        shop.AddPage(page, list.Find("Viewport/Content")!);
        return Pages.Sheet($"{page}", list, isStore ? PlayMoneyNote.Build().Wide(Bottom, 16, NoteHeight, 16, 16) : null);
    }
}
