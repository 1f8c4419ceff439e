using static Engine.Anchor;

namespace Trovano;

/// <summary>Builds the shop: a book with a page for each kind of goods, and the counters of what the player can spend.</summary>
static class ShopScreen
{
    /// <summary>The ribbon is narrow enough for the two signs beside it.</summary>
    const float NoteHeight = 92, TabHeight = 84, RibbonWidth = 320;

    static readonly Purse[] purses = [Purse.Coins, Purse.Energy, Purse.Badges];

    /// <summary>The pages in the order of their tabs.</summary>
    static readonly (ShopUI.PageTarget Page, string Term, string Icon)[] usual =
    [
        (ShopUI.PageTarget.Sales, "shopOffers", "offer"),
        (ShopUI.PageTarget.Animals, "shopAnimals", "paw"),
        (ShopUI.PageTarget.Coins, "shopCoins", "coinsPile"),
        (ShopUI.PageTarget.Subscribe, "shopCards", "card"),
        (ShopUI.PageTarget.Energy, "shopEnergy", "energy"),
        (ShopUI.PageTarget.UnlockMap, "shopWorlds", "map"),
        (ShopUI.PageTarget.Badge, "shopBadges", "badge"),
    ];

    static readonly (ShopUI.PageTarget Page, string Term, string Icon) gifts = (ShopUI.PageTarget.Gifts, "shopGifts", "giftGold");

    [Template("HUD/Shop")]
    static GameObject Build()
    {
        var root = Pages.Book("Shop", "shop", Hue.Red, purses, isWide: true);
        root.Find("Counters/energy")!.And<UIVisible_SpaceAirshipUnlocked>();
        var shop = root.Add<ShopUI>();
        (ShopUI.PageTarget Page, string Term, string Icon)[] pages = OstrixLocalization.IsChinaChannel() ? [gifts, .. usual] : usual;
        var book = Pages.Tabs<TabItemViewShop>([.. pages.Select(page => (page.Term, Sheet(shop, page.Page), (GameObject?)null))]);
        shop.tabsRootView = book.Find("Tabs")!.Get<TabView>();
        book.Find("Tabs")!.Wide(Top, -56, TabHeight, 36, 36);
        foreach (var (i, tab) in shop.tabsRootView!._tabList.Index())
        {
            ((TabItemViewShop)tab!).target = pages[i].Page;
            foreach (var face in tab.Object.Children) Illustrate(face, pages[i].Icon);
        }
        root.Find("Panel/Title")!.Sized(RibbonWidth, 88);
        root.Find("Panel")!.With(book, VipLevelRefreshUI.Build().At(TopLeft, 4, 44), ExtraGiftSign.Build().At(TopRight, -4, 44));
        root.Find("Close")!.OnClick(static () => UIController.Instance.LeaveShop());
        return root.Hidden();
    }

    /// <summary>Puts the tab's name below an icon: six names would not fit beside each other otherwise.</summary>
    static void Illustrate(GameObject face, string icon)
    {
        face.Find("Text")!.Wide(Bottom, 8, 24, 6, 6).Set<Text>(static t => t.Style = t.Style.At(20));
        face.With(Kit.Icon("Icon", icon, 50).At(Top, 0, -4));
    }

    /// <summary>Pages whose goods are paid for in the store have a note that this is only play money.</summary>
    static GameObject Sheet(ShopUI shop, ShopUI.PageTarget page)
    {
        // The badge shop brings tabs of its own.
        if (page == ShopUI.PageTarget.Badge) return Pages.Sheet($"{page}", Kit.Box("Badges").Fill(-14, -62, -14, -14).With(BadgePage.Build()));
        bool isStore = page != ShopUI.PageTarget.Energy;
        // A discount's label stands out above its card, and the list would cut it off.
        const float label = 12;
        var list = Kit.List("Goods", narrowest: Pages.NarrowestRow).Fill(16, 16 - label, 16, isStore ? NoteHeight + 30 : 16);
        var content = list.Rows.Set<Column>(static c => c.Margin = new(0, label, 0, 0));
        if (page == ShopUI.PageTarget.Sales) content.Add<OfferPanel>();
        if (page == ShopUI.PageTarget.Subscribe) content.Add<SubscribeView>();
        shop.AddPage(page, content);
        return Pages.Sheet($"{page}", list, isStore ? PlayMoneyNote.Build().Wide(Bottom, 16, NoteHeight, 16, 16) : null);
    }
}
