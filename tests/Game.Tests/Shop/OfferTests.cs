/*
 * Follows special offers from the message that starts them to the moment they are sold out or
 * over. Sell merges an event straight into OfferPacks, past LiveOpsManager; the tests then buy
 * through HandleRewards, move the clock with Pass and look at which packs are active, in which
 * order, and which page the shop opens. Some tests need no event and check one part alone: the tag
 * on the button, the windows of a special sale, the names in the reports, or a pack of worlds.
 */
using Game.Tests.Road;

namespace Game.Tests.Shop;

public class OfferTests : RoadGame
{
    static SpecialOfferManager Offers => SpecialOfferManager.Instance;
    static OfferPacks Packs => Offers.offerPacks;

    public OfferTests() => OpenTheZoo();

    /// <summary>
    /// Start and end lie three days apart around the day of the game, so Pass with three days is
    /// enough to end a sale.
    /// </summary>
    static void Sell(string kind, params string[] products) => Packs.MergeLiveOpsData(new()
    {
        event_type = kind, start_time = "2025-12-31 00:00", end_time = "2026-01-03 00:00",
        package_list = [.. products.Select(static id => new LiveOpsResponsePackageData { item_series_id = id })],
    });

    [Fact]
    public void Offers_open_with_the_usual_event_and_stand_in_its_order()
    {
        // A significant event alone opens nothing; the normal one does.
        Sell("significant", "iap_offer_dresser");
        Assert.False(Offers.IsOfferActive());
        Sell("normal", "iap_unknown", "iap_offer_daily");
        Sell("vip", "iap_offer_feast");
        Assert.True(Offers.IsOfferActive());
        // The order comes from the kind and not from the time of arrival: vip at 200, normal at
        // 300, significant at 400. The unknown product is passed over and takes no place, so the
        // daily offer still gets 300. Packs outside the events follow from 1001.
        Assert.Equal([("iap_offer_feast", 200), ("iap_offer_daily", 300), ("iap_offer_dresser", 400)],
            Packs.infos.Take(3).Select(static pack => (pack.purchaseId, pack.index)));
        Assert.All(Packs.infos.Skip(3), static pack => Assert.InRange(pack.index, 1001, 1000 + Packs.infos.Count));

        Assert.True(Offers.IsNotificationNeeded());
        KnowBadges();
        // Asked for the badges, the shop still opens at the sales while there is something new,
        // and that visit clears the notification. With ignoreSales the wish of the caller holds.
        Hud.ShowShopAtPage(ShopUI.PageTarget.Badge, ignoreSales: false);
        Assert.False(Offers.IsNotificationNeeded());
        Assert.Equal(ShopUI.PageTarget.Sales, OpenPage);
        Hud.ShowShopAtPage(ShopUI.PageTarget.Badge, ignoreSales: true);
        Assert.Equal(ShopUI.PageTarget.Badge, OpenPage);
        Assert.True(Scene.First<ShopUI>()!.Object.Find("Counters/badge")!.On);
        // None of the offers contains a world, so the page of worlds stays open.
        Hud.ShowShopAtPage(ShopUI.PageTarget.UnlockMap, ignoreSales: false);
        Assert.Equal(ShopUI.PageTarget.UnlockMap, OpenPage);
        Pass(TimeSpan.FromDays(3));
        Assert.False(Offers.IsOfferActive());
        // The golden pass keeps the page open, and nothing of the sale is left there.
        Assert.DoesNotContain(Packs.infos, Packs.IsOnPage);
    }

    [Fact]
    public void When_all_offers_end_while_the_shop_is_open_nobody_looks_at_an_empty_page()
    {
        Sell("normal", "iap_offer_daily");
        Hud.ShowShopAtPage(ShopUI.PageTarget.Sales, ignoreSales: false);
        Frames(2);
        Assert.Equal(ShopUI.PageTarget.Sales, OpenPage);
        // The shop stays open while the offers run out, so it has to leave the empty page by
        // itself within two frames.
        Pass(TimeSpan.FromDays(3));
        Frames(2);
        Assert.Equal(ShopUI.PageTarget.Animals, OpenPage);
        // Whoever was on another page at that moment still has the tab.
        Hud.shopUI!.tabsRootView!.SwitchTo(0);
        Frames(2);
        Assert.Equal(ShopUI.PageTarget.Animals, OpenPage);
        NothingWentWrong();
    }

    /// <summary>
    /// Without settings the tag changes every 24 hours and starts again after the fifth. With 48
    /// hours, day 3 is still in the second span and shows 2. A list of two numbers alternates, and
    /// an interval of 0 stays at the first tag.
    /// </summary>
    [Theory]
    [InlineData("{}", "1 2 3 4 5 1"), InlineData("""{ "interval": 48 }""", "1 1 2 2 3 3"),
        InlineData("""{ "order": [4, 2] }""", "4 2 4 2 4 2"), InlineData("""{ "interval": 0 }""", "1 1 1 1 1 1")]
    public void The_button_of_the_offers_wears_another_tag_each_day(string sent, string tags)
    {
        var icon = Json.Fill<SaleIcon>(sent);
        // Looks one second into each day, clear of the border between two tags.
        Assert.Equal(tags, string.Join(' ', Enumerable.Range(0, 6).Select(day => icon.NumberAt(day * SecondsIn.Day + 1))));
        Assert.NotNull(icon.Of(SecondsIn.Day));
        Assert.Null(Json.Fill<SaleIcon>("""{ "open": false }""").Of(SecondsIn.Day));
    }

    /// <summary>
    /// Works only once the shop has been built, as it goes from the index of the open tab to the
    /// target of that tab.
    /// </summary>
    static ShopUI.PageTarget OpenPage => ((TabItemViewShop)Hud.shopUI!.tabsRootView!._tabList[Hud.shopUI.tabsRootView.GetIndex()]!).target;

    /// <summary>
    /// Times may come as numbers or as text, and "ON" counts while "yes" does not. The entry 5 is
    /// dropped. A start that can't be read counts as 0, so the length of that window is the Unix
    /// time of its end. Broken or empty settings switch the sale off without an error.
    /// </summary>
    [Theory]
    [InlineData("""{ "open": "on", "use_new_title": "ON", "sale_info": [{ "start": 2026010400, "end": "2026010500", "ids": ["b", 7] }, 5, { "start": "soon", "end": "2026010200" }] }""", true, true, "b,7:86400 :1767312000")]
    [InlineData("""{ "open": "on", "use_new_title": "yes", "sale_info": "none" }""", true, false, "")]
    [InlineData("[1]", false, false, ""), InlineData("", false, false, "")]
    public void The_windows_of_a_special_sale_stay_as_they_were_sent(string sent, bool isOn, bool hasNewTitle, string windows)
    {
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.SPECIAL_SALE_DATA, sent);
        var sale = OnlineSpecialSaleData.Create();
        Assert.Equal((isOn, hasNewTitle, windows), (sale.IsEnable(), sale.enableNewTitle,
            string.Join(' ', sale.saleItemDatas.Select(static window => $"{string.Join(',', window.purchaseIds)}:{window.totalSeconds}"))));
    }

    [Fact]
    public void A_helper_among_the_offers_is_reported_by_another_name()
    {
        // The kind of purchase differs: the cow is bought as part of a sale, the goldfish by
        // itself, and only the first gets "Bundle" in its name.
        PaymentManager.Instance.PurchaseSuccess("iap_clan_cash_cow", OfferPackType.Sale, "Editor", "");
        PaymentManager.Instance.PurchaseSuccess("iap_goldfish", OfferPackType.None, "Editor", "");
        string sent = PublisherLink.Publisher.Disk.Read(Publisher.Analytics.File)!;
        // None of the four names is contained in another, so a plain search of the text tells them
        // apart.
        Assert.Equal(["Level_Bundle_Cash_Cow", "Level_Gold_Fish"],
            ((string[])["Level_Cash_Cow", "Level_Bundle_Cash_Cow", "Level_Gold_Fish", "Level_Bundle_Gold_Fish"]).Where(sent.Contains));
    }

    [Fact]
    public void A_pack_of_worlds_is_offered_until_all_of_them_are_open()
    {
        var pack = OfferPackInfo.Create(0, "iap_unlock_area_combination,None,,,,,,0,0,0")!;
        pack.Holds([RewardInfo.Create(RewardType.UnlockArea, "olympus", 1)!, RewardInfo.Create(RewardType.UnlockArea, "insect", 1)!]);
        // The pack stays active while at least one of its worlds is closed; the first purchase is
        // not enough to end it.
        Assert.True(pack.IsActive());
        UnlockAreaManager.Instance.PurchaseSuccessUnlockArea(Area.olympus);
        Assert.True(pack.IsActive());
        UnlockAreaManager.Instance.PurchaseSuccessUnlockArea(Area.insect);
        Assert.False(pack.IsActive());
    }

    [Fact]
    public void A_deal_of_the_day_can_be_had_twice_and_again_tomorrow()
    {
        Sell("normal", "iap_offer_daily");
        var deal = Packs.GetOfferPackInfo("iap_offer_daily", allOffer: false)!;
        // Both halves must hold in each round: the deal can be bought, and its rewards are really
        // given.
        for (int i = 0; i < 2; i++) Assert.True(deal.IsCanPurchase() && Offers.HandleRewards(deal.purchaseId, "Purchase"));
        Assert.False(deal.IsCanPurchase());
        Pass(TimeSpan.FromDays(1));
        Assert.Equal((true, 2), (deal.IsCanPurchase(), deal.AvailablePurchaseNum));
    }

    /// <summary>The packs of the chain are sold in a window of their own.</summary>
    [Fact]
    public void When_the_page_of_offers_is_sold_out_nothing_leads_there()
    {
        Sell("normal", "iap_offer_daily", "iap_progressive_bundle1", "iap_lasso_lasso1014");
        for (int i = 0; i < 2; i++)
        {
            // The daily offer can be bought twice, so the page is still worth a visit after the
            // first time. After the second it is not, although the other two products were not
            // bought.
            Assert.True(Offers.IsOfferActive());
            Offers.HandleRewards("iap_offer_daily", "Purchase");
        }
        Assert.False(Offers.IsOfferActive());
    }

    [Fact]
    public void A_pack_that_was_sold_under_another_id_is_known_after_the_sale()
    {
        // The reduced product has to be in the price list before the event names it.
        PaymentManager.Instance.ReadProducts(["iap_offer_feast_half,Feast,,$0.99,0.99,Consumables,x,0"]);
        Packs.MergeLiveOpsData(new()
        {
            event_type = "normal", start_time = "2025-12-31 00:00", end_time = "2026-01-03 00:00",
            package_list = [new() { item_series_id = "iap_offer_feast_half", client_iap_id = "iap_offer_feast" }],
        });
        // The link between the two ids must survive the save, for the game comes back long after
        // the event is over. The search by the reduced id must then find the pack under its usual
        // one.
        Cloud.Provider.Storage.Save();
        ComeBack(daysLater: 10);
        Assert.Equal("iap_offer_feast", Packs.GetOfferPackInfo("iap_offer_feast_half", allOffer: true)?.purchaseId);
    }

    [Fact]
    public void A_clock_that_was_a_year_ahead_does_not_sell_out_the_deal_of_the_day()
    {
        Sell("normal", "iap_offer_daily");
        var deal = Packs.GetOfferPackInfo("iap_offer_daily", allOffer: false)!;
        int year = 365 * 24 * 3600;
        // Moves the clock of the events by 31,536,000 seconds. Both purchases are noted in that
        // future and must not count against today once the clock is right again.
        EventTimer.TimeZoneOffset += year;
        for (int i = 0; i < 2; i++) Assert.True(deal.IsCanPurchase() && Offers.HandleRewards(deal.purchaseId, "Purchase"));
        EventTimer.TimeZoneOffset -= year;
        Assert.Equal((true, 2), (deal.IsCanPurchase(), deal.AvailablePurchaseNum));
    }

    [Fact]
    public void Each_link_of_the_chain_opens_the_next()
    {
        // The links are sent as 3, 1, 2 and must be listed by their buyOrder. Only the first is
        // open; once bought it leaves the list, and the second loses its lock.
        Sell("normal", "iap_progressive_bundle3", "iap_progressive_bundle1", "iap_progressive_bundle2");
        Assert.Equal(["1", "2 locked", "3 locked"], Links());
        Offers.HandleRewards("iap_progressive_bundle1", "Purchase");
        Assert.Equal(["2", "3 locked"], Links());

        static IEnumerable<string> Links() =>
            CascadingOfferManager.Instance.BuyOrderList.Select(static pack => pack.buyOrder + (pack.IsClock ? " locked" : ""));
    }
}
