/*
 * Tests what is sold or given around a purchase: the growth fund with its rungs, the gift for a
 * recharge, and the sale with its openings. Purchases go straight to PurchaseSuccess, as if the
 * store had already agreed. Gift and sale read their terms from the publisher's parameters, so
 * these are changed first, and then OnCreate and OnStart are called. The hours of the sale count
 * from FirstDay and Pass lets time go by, so the order of opening, buying and waiting decides what
 * a test sees.
 */
using Game.Tests.Road;

namespace Game.Tests.Offers;

/// <summary>The growth fund, the extra gift and the sale.</summary>
public class FundAndSaleTests : RoadGame
{
    /// <summary>
    /// xUnit makes a new instance for each test, so each begins with a zoo that has just been
    /// opened.
    /// </summary>
    public FundAndSaleTests() => OpenTheZoo();

    [Fact]
    public void The_fund_pays_on_the_next_level_of_the_ship_and_not_on_the_one_after()
    {
        var fund = GrowthFundManager.Instance;
        var (reached, next) = (fund.levelDatas[0], fund.levelDatas[1]);
        // The ship begins at level 1, so one step less than the rung's level reaches it exactly.
        // Without the purchase even a reached rung pays nothing.
        ReadyZoo.Grow(reached.level - 1);
        Assert.False(fund.HasReward());
        PaymentManager.Instance.PurchaseSuccess("iap_growthfund", OfferPackType.None, "Editor", "");
        Assert.Equal((true, false), (fund.IsClaimable(reached), fund.IsClaimable(next)));
        fund.TakeAll();
        Assert.Equal((false, true), (fund.HasReward(), reached.IsGet));

        var trial = fund.levelDatas.Single(static rung => rung.IsMapTrial);
        Assert.False(trial.IsPointless);
        // The rung offers a trial of one of these maps, and it loses its point only when the
        // player owns them all.
        foreach (var world in GrowthFundItemData.TryMaps) UnlockAreaManager.Instance.PurchaseSuccessUnlockArea(world);
        Assert.True(trial.IsPointless);
    }

    [Fact]
    public void When_nothing_is_left_but_a_choice_the_main_button_leads_to_it()
    {
        var fund = GrowthFundManager.Instance;
        ReadyZoo.Grow(fund.levelDatas.Single(static rung => rung.IsMapTrial).level);
        // All other rungs are marked as taken, so the choice of a map is the only thing left for
        // the main button.
        foreach (var rung in fund.levelDatas)
            if (!rung.IsMapTrial) rung.ForceGet();
        PaymentManager.Instance.PurchaseSuccess("iap_growthfund", OfferPackType.None, "Editor", "");
        Frames(10);
        // The name Take alone may not be enough, so the parent is checked too. Single throws if
        // there is no such button or more than one.
        Scene.Root.All<Button>().Single(static button => button.Object is { Name: "Take", Parent.Name: "Main" }).Click.Invoke();
        Frames(2);
        Assert.NotNull(Scene.First<GrowthFundTryMapUI>());
    }

    /// <summary>Three days with her would be over before a week that the player has paid for.</summary>
    [Fact]
    public void The_funds_days_with_the_unicorn_wait_until_a_paid_week_is_over()
    {
        var fund = GrowthFundManager.Instance;
        var trial = fund.levelDatas.Single(static rung => rung.rewardid == "try_3_unicorn");
        ReadyZoo.Grow(trial.level - 1);
        PaymentManager.Instance.PurchaseSuccess("iap_growthfund", OfferPackType.None, "Editor", "");
        SubscribeManager.Instance.UnlockSubscribeById("iap_subscribe_unicorn");
        fund.ShowMainUI();
        // The level is reached and the fund is paid, so only the running subscription holds the
        // rung back. Opening the page must not take it either.
        Assert.Equal((false, false), (trial.IsGet, fund.IsClaimable(trial)));
        // Eight days are longer than the paid week.
        Pass(TimeSpan.FromDays(8));
        Assert.True(fund.IsClaimable(trial));
    }

    /// <summary>The button disappears only when all levels were paid, not when there is nothing else to sell.</summary>
    [Fact]
    public void The_fund_stays_with_whoever_has_paid_for_it_until_its_last_level()
    {
        var fund = GrowthFundManager.Instance;
        PaymentManager.Instance.PurchaseSuccess("iap_growthfund", OfferPackType.None, "Editor", "");
        PaymentManager.Instance.PurchaseSuccess("iap_remove_all_ads", OfferPackType.None, "Editor", "");
        ReadyZoo.Grow(ZooAirshipUpgradeManager.Instance.GetRegularAirshipMaxLevel() - 1);
        // The last level is reached, but its rungs are not taken yet, so the button has to stay.
        Assert.True(fund.IsEnabled());
        foreach (var rung in fund.levelDatas) rung.ForceGet();
        Assert.False(fund.IsEnabled());
    }

    [Fact]
    public void One_purchase_earns_the_extra_gift_and_it_comes_back_when_it_was_not_taken()
    {
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.RECHARGE_DATA,
            """{ "open": "on", "start_time": "20251231", "end_time": "20260103", "data": ["badgex8"], "price": "9.99-INR399" }""");
        var gift = RechargeGiftManager.Instance;
        gift.OnCreate();
        gift.OnStart();
        // Together these are 11.98, more than the 9.99 asked for, but purchases are not added up:
        // a single one has to reach the price.
        foreach (float price in (float[])[4.99f, 6.99f]) gift.UpdateRechargeData(new() { price = price });
        Assert.False(gift.IsCanReward());
        gift.UpdateRechargeData(new() { price = 9.99f });
        Assert.True(gift.IsCanReward());
        int before = BadgeManager.Instance.Badges;
        // While the offer still runs, this pays nothing, because the player can take the gift
        // himself.
        gift.Run(gift.PayExpired());
        Assert.Equal(before, BadgeManager.Instance.Badges);
        Pass(TimeSpan.FromDays(4));
        // The second round shows that the gift is paid once: badgex8 adds 8 and not 16.
        for (int i = 0; i < 2; i++) gift.Run(gift.PayExpired());
        Assert.Equal(before + 8, BadgeManager.Instance.Badges);
    }

    /// <summary>
    /// After the dash come three letters of a currency and its price. IN is too short, so the
    /// special price is dropped and the 4.99 stays. An empty text gives zeros and does not throw.
    /// </summary>
    [Theory, InlineData("4.99-INR399", 4.99, "INR", 399), InlineData("4.99-IN", 4.99, "", 0), InlineData("", 0, "", 0)]
    public void A_price_may_be_another_in_one_currency(string written, double price, string currency, double special)
    {
        var record = new RechargeGiftOnlineData { price = written };
        Assert.Equal((price, currency, special), (record.Price, record.SpecialCurrency, record.SpecialPrice));
    }

    /// <summary>
    /// Sends the openings as an online parameter, starts the controller anew and returns its pack.
    /// A second call with the same openings therefore acts like the next start of the game. From
    /// and To are hours from FirstDay, where negative ones lie before it, and Ids goes into the
    /// JSON as it is, so each id brings its own quotes.
    /// </summary>
    static SpecialSalePack Sale(params (int From, int To, string Ids)[] windows)
    {
        string Hour(int hours) => $"{FirstDay.AddHours(hours):yyyyMMddHH}";
        string sent = string.Join(',', windows.Select(w => $$"""{ "start": "{{Hour(w.From)}}", "end": "{{Hour(w.To)}}", "ids": [{{w.Ids}}] }"""));
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.SPECIAL_SALE_DATA, $$"""{ "open": "on", "sale_info": [{{sent}}] }""");
        SpecialSaleController.Instance.OnCreate();
        SpecialSaleController.Instance.OnStart();
        return SpecialSaleController.Instance.salePack!;
    }

    [Fact]
    public void Between_two_openings_the_sale_waits()
    {
        var sale = Sale((-1, 2, "\"iap_sale_feast\""), (5, 8, "\"iap_sale_pile_coins\""));
        // Two openings make three windows, since the gap from hour 2 to hour 5 is a window of its
        // own. Now is hour 0, inside the first.
        Assert.Equal((3, false), (sale.Windows.Count, sale.activePackData!.IsWaitPackData()));
        PaymentManager.Instance.PurchaseSuccess("iap_sale_feast", OfferPackType.SpecialSale, "Editor", "");
        Cloud.Provider.Storage.SaveToDisk();
        Frames(2);
        sale = Sale((-1, 2, "\"iap_sale_feast\""), (5, 8, "\"iap_sale_pile_coins\""));
        // The only stall of the first opening is sold, so the pack already waits, and its end is
        // the start of the second opening at hour 5.
        Assert.Equal((true, sale.Windows[2].StartTime), (sale.activePackData!.IsWaitPackData(), sale.activePackData.EndTime));
        // Before a first opening there is no waiting, and so no pack at all.
        Assert.Null(Sale((3, 8, "\"iap_sale_pile_coins\"")).activePackData);

        // The sale opens while the player is in his zoo.
        var button = HomeButtons.All.Single(static button => button.Name == "Sale");
        Assert.False(button.Shown());
        // Hour 4 lies inside the opening from 3 to 8.
        Pass(TimeSpan.FromHours(4));
        Assert.True(button.Shown());
    }

    /// <summary>The sale does not open again after its last opening, so its button must not say that it will, at the next start either.</summary>
    [Fact]
    public void Whoever_has_bought_all_of_the_last_opening_waits_for_nothing()
    {
        // The button is looked up at each call, because the sale is started anew between the
        // checks.
        var button = () => HomeButtons.All.Single(static button => button.Name == "Sale");
        Sale((-1, 2, "\"iap_sale_feast\""));
        Assert.True(button().Shown());
        PaymentManager.Instance.PurchaseSuccess("iap_sale_feast", OfferPackType.SpecialSale, "Editor", "");
        Assert.False(button().Shown());
        Sale((-1, 2, "\"iap_sale_feast\""));
        Assert.False(button().Shown());
    }

    [Fact]
    public void Coins_are_sold_once_in_each_opening_of_the_sale()
    {
        Sale((-1, 2, "\"iap_sale_pile_coins\", \"iap_sale_feast\""));
        foreach (string stall in (string[])["iap_sale_pile_coins", "iap_sale_feast"])
            PaymentManager.Instance.PurchaseSuccess(stall, OfferPackType.SpecialSale, "Editor", "");
        Assert.Equal([], Stalls());
        Pass(TimeSpan.FromDays(28));
        // After 28 days the coins can be bought again, while the feast stays sold.
        Assert.Equal(["iap_sale_pile_coins"], Stalls());

        static IEnumerable<string> Stalls() => SpecialSaleController.Instance.salePack!.Windows[0].specialSaleDatas
            .Where(static stall => stall.IsActive()).Select(static stall => stall.purchaseId);
    }

    [Fact]
    public void Whoever_has_what_he_pays_for_gets_something_in_its_place()
    {
        // With all hats owned the dresser's offer has none to give, and 25 badges come in its
        // place.
        foreach (var hat in HatManager.Instance.hatsUnlocked) hat.Value = true;
        int badges = BadgeManager.Instance.Badges;
        PaymentManager.Instance.PurchaseSuccess("iap_offer_dresser", OfferPackType.None, "Editor", "");
        Assert.Equal(badges + 25, BadgeManager.Instance.Badges);

        UnlockAreaManager.Instance.PurchaseSuccessUnlockArea(Area.olympus);
        int coins = EconomyManager.Instance.CurrentMoney;
        PaymentManager.Instance.PurchaseSuccess("iap_sale_olympus", OfferPackType.SpecialSale, "Editor", "");
        Assert.True(ZooManager.Instance.HasAnimalById("pegasus3"));
        // The map is already open, so coins replace it, while the pegasus still comes. Only the
        // lower bound matters here, half the value of a small special tour.
        Assert.InRange(EconomyManager.Instance.CurrentMoney - coins, EconomyManager.Instance.GetSmallSpecialTourValue() / 2, int.MaxValue);
    }

    [Fact]
    public void No_level_is_sold_to_whoever_has_paid_for_all_that_are_left()
    {
        // The sale is started anew for each question, so its stalls are judged by the points the
        // player has now.
        bool IsSold() => Sale((-1, 2, "\"iap_sale_level\"")).Windows[0].specialSaleDatas.Any(static stall => stall.IsActive());
        var ship = ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR)!;
        int left = ship.GetAirshipMaxUpgradeLevel() - ship.GetAirshipUpgradeLevel();
        // With two levels not yet paid for the stall is open, and with one it is closed.
        UnlockAreaManager.Instance.AddUnlockPoint(left - 2);
        Assert.True(IsSold());
        UnlockAreaManager.Instance.AddUnlockPoint(1);
        Assert.False(IsSold());
    }

    /// <summary>The player has won all hats, and the window has to tell what he gets instead.</summary>
    [Fact]
    public void An_extra_gift_holds_badges_for_who_has_all_hats()
    {
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.RECHARGE_DATA,
            """{ "open": "on", "start_time": "20251231", "end_time": "20260103", "data": ["rewardcoinx10", "random_hat"], "price": "1.99" }""");
        var gift = RechargeGiftManager.Instance;
        gift.OnCreate();
        gift.OnStart();
        foreach (var hat in HatManager.Instance.hatsUnlocked) hat.Value = true;
        gift.UpdateRechargeData(new() { price = 1.99f });
        gift.Show();
        // The second of the goods is the random hat, and the window already shows the 25 badges
        // that the next lines pay.
        Assert.Equal("x25", Scene.First<PackWindow>()!.Object.Find("Panel/Story/Goods")!.Child(1).Find("Amount")!.Get<Text>()!.Value);
        int before = BadgeManager.Instance.Badges;
        gift.RewardRechargeGift();
        Assert.Equal(before + 25, BadgeManager.Instance.Badges);
    }

    /// <summary>The mark disappears when the button is pressed, and returns when its version changes.</summary>
    [Fact]
    public void Each_opening_of_the_sale_is_new()
    {
        Sale((-1, 2, "\"iap_sale_feast\""), (5, 8, "\"iap_sale_pile_coins\""));
        var button = HomeButtons.All.Single(static button => button.Name == "Sale");
        string first = Version();
        // At hour 5.5 the second opening runs, from 5 to 8, and the button must carry another
        // version than at hour 0.
        Pass(TimeSpan.FromHours(5.5));
        Assert.NotEqual(first, Version());

        string Version() => button.Shown() ? button.Version!() : "";
    }

    [Fact]
    public void Whoever_began_with_the_chain_of_nodes_meets_no_sale()
    {
        // The field is written by its name as text, so a new name for it has to be changed here
        // too.
        ByName.Write(npsManager.Instance, "isActive", true);
        Assert.Null(Sale((-1, 2, "\"iap_sale_feast\"")).activePackData);
        ByName.Write(npsManager.Instance, "isActive", false);
        // The flag is gone, but an update does not bring the sale back: what was decided at its
        // start holds.
        SpecialSaleController.Instance.UpdatePackData();
        Assert.Null(SpecialSaleController.Instance.activePackData);
    }

    /// <summary>
    /// Both numbers are rounded up, each by itself. As a float 0.3 is a little more than 0.3, so
    /// 12000 gives just over 3600 and becomes 3601, while the whole is 15600. For 1000 the product
    /// is exactly 300.
    /// </summary>
    [Theory, InlineData(1000, 1300, 300), InlineData(12_000, 15_600, 3601)]
    public void A_part_of_a_coin_is_a_coin(int pack, int all, int extra) => Assert.Equal((all, extra), SpecialSaleData.Coins(pack, 0.3f));

    /// <summary>Coins from the shop bring guests too, and its page says so.</summary>
    [Fact]
    public void Coins_of_the_sale_bring_guests_who_celebrate()
    {
        Sale((-1, 2, "\"iap_sale_pile_coins\""));
        Assert.Contains(Texts.Get("purchaseCoins"), ShopDetails.Of("iap_sale_pile_coins").Words);
        PaymentManager.Instance.PurchaseSuccess("iap_sale_pile_coins", OfferPackType.SpecialSale, "Editor", "");
        // The purchase adds one tour that waits for the airship, which then has to reach its
        // cruise without an error.
        Assert.Equal(1, ZooAirshipManager.Instance.IAPTourTwoCount.Value);
        PlayUntil(static () => ZooAirshipManager.Instance.GetAirship()!.currentState == ZooAirshipState.CRUISE, atMost: 5);
        NothingWentWrong();
    }

    [Fact]
    public void Extra_coins_are_among_those_that_are_shown()
    {
        var coins = SpecialSaleData.Create("iap_sale_pile_coins,,,30%,,CoinBundle,a,b,,,")!;
        // Both are read before the purchase: the pack's plain value for the sum, and the purse for
        // the difference.
        int pack = EconomyManager.Instance.GetCoinPackValue("iap_sale_pile_coins"), before = EconomyManager.Instance.CurrentMoney;
        // The 30% in the fourth column becomes 0.3, and the coins shown are 1.3 times the pack,
        // rounded up. The purse must grow by just this number.
        Assert.Equal(((int)MathF.Ceiling(1.3f * pack), 0.3f), (coins.coin, coins.coinPercent));
        PaymentManager.Instance.PurchaseSuccess("iap_sale_pile_coins", OfferPackType.SpecialSale, "Editor", "");
        Assert.Equal(before + coins.coin, EconomyManager.Instance.CurrentMoney);
        // A kind that is not known, here with two letters swapped, gives null and does not throw.
        Assert.Null(SpecialSaleData.Create("iap_sale_pile_coins,,,30%,,CoinBundel,a,b,,,"));
    }
}
