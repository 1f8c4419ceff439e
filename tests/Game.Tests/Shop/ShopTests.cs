/*
 * Plays purchases from the card in the shop to the goods in the zoo, with a local publisher in the
 * place of the store. Purchase opens a PurchaseWindow, Pay settles it, and the answer comes after
 * Rules.AnswerSeconds. Tests about timing set that very high and call PurchaseCallback themselves
 * at the moment they want, and tests about the goods alone call PurchaseSuccess directly. The
 * order id decides whether goods were already given, so tests that repeat an order choose equal or
 * different ids on purpose. The last tests cover rewards for videos and the order of the animal
 * cards.
 */
using Game.Tests.Road;
using Publisher;

namespace Game.Tests.Shop;

public class ShopTests : RoadGame
{
    /// <summary>
    /// The path of one card in the scene. Tests add the name of a part to it, so it must follow the
    /// shop's layout and the product id.
    /// </summary>
    const string Card = "Shop/Panel/Pages/Sheets/Coins/Goods/Viewport/Content/iap_pile_coins";

    static EconomyManager Economy => EconomyManager.Instance;
    static LocalPublisher Publisher => PublisherLink.Publisher;

    public ShopTests() => OpenTheZoo();

    [Fact]
    public void A_pack_of_coins_is_bought_at_its_price_and_brings_guests()
    {
        // Both numbers are read before paying, as the balance afterwards is compared with their
        // sum.
        int before = Economy.CurrentMoney, coins = Economy.GetMedSpecialTourValue();
        Hud.ShowShopAtPage(ShopUI.PageTarget.Coins, ignoreSales: true);
        Frames(40);
        Assert.Equal(("$3.49", $"+{coins:n0}"), (Words(Card + "/Price/Buy/Face/Label"), Words(Card + "/Amount")));

        TapButton(Card + "/Price/Buy");
        Assert.IsType<PurchaseWindow>(Publisher.Windows.Top).Pay();
        PlayUntil(() => Economy.CurrentMoney == before + coins, atMost: 2);
        // The coins and the word to the store are awaited apart, because the store is told only
        // after the goods are there.
        PlayUntil(static () => Publisher.Store.Orders[0].Delivered is not null, atMost: 2);
        // The purchase counts one tour of guests, and the shop has closed itself to let them be
        // seen.
        Assert.Equal((1, false), (ZooAirshipManager.Instance.IAPTourTwoCount.Value, Hud.shopUI!.Object.On));
    }

    /// <summary>The card of a world that the player owns moves behind the others.</summary>
    [Fact]
    public void What_is_owned_costs_nothing_and_less_than_nothing()
    {
        UnlockAreaManager.Instance.PurchaseSuccessUnlockArea(Area.olympus);
        Hud.ShowShopAtPage(ShopUI.PageTarget.UnlockMap, ignoreSales: true);
        Frames(40);
        // The card is found by its product id and not by its place, since owning it changes the
        // order.
        var price = Hud.shopUI!.ContentOf(ShopUI.PageTarget.UnlockMap)!.Find("iap_unlock_area_olympus/Price")!;
        Assert.Equal((Texts.Get("purchased"), false, false), (price.Find("Buy")!.Label.Value, price.Find("Discount")!.Shown, price.Find("Before")!.Shown));
    }

    [Fact]
    public void An_order_from_before_the_last_start_is_delivered_once_and_told()
    {
        int before = Economy.CurrentMoney, coins = Economy.GetSmallSpecialTourValue();
        // No Purchase comes first, so the game meets an order it did not start itself. The same id
        // comes twice, as it would at two starts in a row.
        for (int start = 0; start < 2; start++) PaymentManager.Instance.PurchaseCallback("iap_few_coins", OstrixPackage.PayEvent.Success, "test-1");
        PlayUntil(OstrixDialogUI.HasAnyDialog, atMost: 5);
        // Gives a second delivery time to show itself before the balance is compared with exactly
        // one pack.
        Frames(60);
        Assert.Equal(before + coins, Economy.CurrentMoney);
    }

    /// <summary>The power may fail after any frame. If the store heard of the delivery too early, it would not deliver again.</summary>
    [Fact]
    public void The_store_hears_of_the_goods_when_they_are_on_the_disk()
    {
        int bought = Economy.CurrentMoney + Economy.GetMedSpecialTourValue();
        PaymentManager.Instance.Purchase("iap_pile_coins", OfferPackType.None);
        Assert.IsType<PurchaseWindow>(Publisher.Windows.Top).Pay();
        byte[] disk = [];
        // The disk is copied at each check until the order is marked as delivered. What remains is
        // the last state before the store heard of it, the worst moment for a power cut.
        PlayUntil(() =>
        {
            bool isTold = Publisher.Store.Orders[0].Delivered is not null;
            if (!isTold) disk = Disk;
            return isTold;
        }, atMost: 3);
        string order = Publisher.Store.Orders[0].Id;
        // The game starts again from that copy, so the balance below can only come from what was
        // already saved.
        ComeBack(daysLater: 0, disk);
        Assert.Equal(bought, Economy.CurrentMoney);
        // The order id was saved together with the coins. The same order is refused with false and
        // adds nothing.
        Assert.False(PaymentManager.Instance.PurchaseSuccess("iap_pile_coins", OfferPackType.None, "Purchase", order));
        Assert.Equal(bought, Economy.CurrentMoney);
    }

    [Fact]
    public void A_store_that_is_slow_lets_the_player_go_on_and_still_delivers()
    {
        int before = Economy.CurrentMoney;
        PaymentManager.Instance.Purchase("iap_few_coins", OfferPackType.None);
        // Nothing is paid yet. The loading cover is up and has to give way by itself within the
        // limit below, although the window still waits.
        Frames(5);
        Assert.True(OstrixLoading.IsLoading);
        PlayUntil(static () => !OstrixLoading.IsLoading, atMost: 31);
        Assert.IsType<PurchaseWindow>(Publisher.Windows.Top).Pay();
        PlayUntil(() => Economy.CurrentMoney == before + Economy.GetSmallSpecialTourValue(), atMost: 3);
    }

    /// <summary>The player is on a ride when the store answers. The visitors that he bought come when he is home.</summary>
    [Fact]
    public void What_a_slow_store_sells_does_not_break_into_a_ride()
    {
        // The store's own answer is put so far off that it cannot come during the test. The
        // callback below takes its place, at a moment that the test chooses.
        Publisher.Rules.AnswerSeconds = 1000;
        PaymentManager.Instance.Purchase("iap_few_coins", OfferPackType.None);
        Assert.IsType<PurchaseWindow>(Publisher.Windows.Top).Pay();
        PlayUntil(static () => !OstrixLoading.IsLoading, atMost: 31);
        Ride();
        // A picture of the ride's display, compared after every frame. Anything that the delivery
        // opened or hid would change it.
        var (hud, before) = (HudState(), Economy.CurrentMoney);
        // Visitors only come to the first ship, and the game must not fly there now.
        ZooAirshipManager.Instance.lastAirshipLoaded = ZooAirshipType.OCEAN;
        // The answer arrives in the middle of the ride. The goods must wait, and neither the game
        // state nor the display may change.
        PaymentManager.Instance.PurchaseCallback("iap_few_coins", OstrixPackage.PayEvent.Success, "test-1");
        for (int i = 0; i < 60; i++)
        {
            Loop.Frame();
            Assert.Equal((GameState.Game, hud), (State.gameState, HudState()));
        }
        // Back to the first ship before landing, or the visitors would have nowhere to come to.
        ZooAirshipManager.Instance.lastAirshipLoaded = ZooAirshipType.REGULAR;

        FallAndSeeTheResults();
        Touch("Results/bar_bot/Button_Zoo");
        // Only a lower limit is checked, so other income on the way home does no harm.
        PlayUntil(() => Economy.CurrentMoney >= before + Economy.GetSmallSpecialTourValue(), atMost: 20);
    }

    /// <summary>A new day opens a new scene, and whatever waited for the goods in the old one is gone.</summary>
    [Fact]
    public void Goods_arrive_although_the_zoo_was_opened_anew()
    {
        int before = Economy.CurrentMoney, coins = Economy.GetSmallSpecialTourValue();
        // Longer than the loading cover stays, so that the cover is gone and the ride has begun
        // while the order is still open.
        Publisher.Rules.AnswerSeconds = 35;
        PaymentManager.Instance.Purchase("iap_few_coins", OfferPackType.None);
        Assert.IsType<PurchaseWindow>(Publisher.Windows.Top).Pay();
        PlayUntil(static () => !OstrixLoading.IsLoading, atMost: 31);
        Ride();
        Pass(TimeSpan.FromSeconds(10));
        // From here on the store answers almost at once, so the reopened zoo does not have to sit
        // out the long delay again.
        Publisher.Rules.AnswerSeconds = 0.05f;
        Scene.Open("GameScene", Resources.Build("Scenes/GameScene")!);
        TouchToStart();
        PlayUntil(() => EconomyManager.Instance.CurrentMoney >= before + coins, atMost: 30);
        Frames(600);
        // There is still only one order, and the store has been told of its delivery. The goods
        // came from the first payment and not from a new one.
        Assert.NotNull(Assert.Single(Publisher.Store.Orders).Delivered);
    }

    /// <summary>The visitors of a cruise stand at the gates when the store answers.</summary>
    [Fact]
    public void What_a_slow_store_sells_does_not_break_into_the_opening_of_the_zoo()
    {
        Publisher.Rules.AnswerSeconds = 1000;
        PaymentManager.Instance.Purchase("iap_few_coins", OfferPackType.None);
        Assert.IsType<PurchaseWindow>(Publisher.Windows.Top).Pay();
        PlayUntil(static () => !OstrixLoading.IsLoading, atMost: 31);
        var ship = ZooAirshipManager.Instance.GetAirship()!;
        ZooManager.Instance.StartCruise(true);
        // The ship now stands in the middle of its arrival. This state must outlast the store's
        // answer.
        PlayUntil(() => ship.IsWaitingForGates, atMost: 30);
        int before = Economy.CurrentMoney;
        PaymentManager.Instance.PurchaseCallback("iap_few_coins", OstrixPackage.PayEvent.Success, "test-1");
        Frames(120);
        // For 120 frames the answer changes nothing: the ship still waits and no coin is added.
        Assert.Equal((true, before), (ship.IsWaitingForGates, Economy.CurrentMoney));
        // Ends the arrival by hand. Only then may the coins that were held back come in.
        ship.CruiseSequence_Finish();
        PlayUntil(() => Economy.CurrentMoney >= before + Economy.GetSmallSpecialTourValue(), atMost: 60);
    }

    [Fact]
    public void Nobody_pays_twice_for_one_animal()
    {
        Publisher.Rules.AnswerSeconds = 1000;
        // Each of these may be bought only once. The first order is paid but unanswered when the
        // same id is asked for again.
        foreach (string wantedOnce in (string[])["iap_cash_cow", "iap_newbie_offer", "iap_sale_newuser_gift1", "iap_subscribe_weeklycard"])
        {
            PaymentManager.Instance.Purchase(wantedOnce, OfferPackType.None);
            Assert.IsType<PurchaseWindow>(Publisher.Windows.Top).Pay();
            PlayUntil(static () => !OstrixLoading.IsLoading, atMost: 31);
            PaymentManager.Instance.Purchase(wantedOnce, OfferPackType.None);
            Frames(5);
            // No window means that the second request was stopped before the player could pay.
            Assert.Null(Publisher.Windows.Top);
        }
        // When it was bought on two computers, the second order is paid in coins.
        int before = Economy.CurrentMoney;
        // The two ids differ, so both orders are accepted, unlike a repeated one. Together they
        // must bring two to three times the coins of the small pack: if that were 100, any sum
        // from 200 to 300 would pass.
        for (int order = 1; order < 3; order++)
            Assert.True(PaymentManager.Instance.PurchaseSuccess("iap_cash_cow", OfferPackType.None, "Purchase", $"test-{order}"));
        Assert.InRange(Economy.CurrentMoney - before, Economy.GetSmallSpecialTourValue() * 2, Economy.GetSmallSpecialTourValue() * 3);
    }

    [Fact]
    public void The_bundle_shows_all_that_it_brings()
    {
        Assert.True(PaymentManager.Instance.PurchaseSuccess("iap_epic_bundle", OfferPackType.None, "Purchase", "test-1"));
        // The window must be shown and not merely exist, since its items are counted next.
        PlayUntil(static () => Scene.First<RewardUI>() is { Object.Shown: true }, atMost: 5);
        Assert.Equal(4, Scene.First<RewardUI>()!.Object.All<RewardItemUI>().Count);
        Scene.First<RewardUI>()!.ButtonClose();
        // After the window is closed, the ship goes on to select an enclosure that is still alive
        // in the scene.
        PlayUntil(static () => ZooAirshipManager.Instance.GetAirship()?.selectedEnclosure is { Alive: true }, atMost: 10);
    }

    /// <summary>The player has got all three animals in another way before the store answers.</summary>
    [Theory, InlineData("iap_epic_bundle"), InlineData("iap_epic_bundle_sale")]
    public void A_bundle_of_which_everything_is_there_is_worth_its_price_in_coins(string bundle)
    {
        // The three animals are given outside of any purchase, so the bundle finds nothing left to
        // add.
        foreach (var give in (Action<bool>[])[Economy.PurchaseCashCow, Economy.PurchaseMissionMule, Economy.PurchaseReviveBird]) give(false);
        int before = Economy.CurrentMoney;
        Assert.True(PaymentManager.Instance.PurchaseSuccess(bundle, OfferPackType.None, "Purchase", "test-1"));
        // Only some gain is asked for, not a certain sum, so the test holds for both bundles at
        // their different prices.
        Assert.True(Economy.CurrentMoney > before);
    }

    [Fact]
    public void Who_buys_what_a_greeting_offers_is_still_greeted_by_the_next()
    {
        // Set by the second greeting alone. If the purchase emptied or blocked the queue, it would
        // stay false and the wait would run out.
        bool hasNext = false;
        UIPopupManager.Instance.EnqueuePopupExecuteQueue(Sell(), isOwed: true);
        UIPopupManager.Instance.EnqueuePopupExecuteQueue(Next(), isOwed: true);
        UIPopupManager.Instance.ContinuePopupExecute();
        PlayUntil(static () => Publisher.Windows.Top is PurchaseWindow, atMost: 5);
        ((PurchaseWindow)Publisher.Windows.Top!).Pay();
        PlayUntil(() => hasNext, atMost: 5);
        Assert.Equal(150, EvolutionManager.Instance.Diamond);

        static Steps Sell()
        {
            // The purchase starts inside the greeting, which then holds its turn until the
            // diamonds are there. The test pays from outside in the meantime.
            PaymentManager.Instance.Purchase("iap_few_diamond", OfferPackType.None);
            while (EvolutionManager.Instance.Diamond == 0) yield return Waits.NextFrame;
        }

        Steps Next()
        {
            hasNext = true;
            yield break;
        }
    }

    /// <summary>While the player is in the store, the countdown after a crash stands still.</summary>
    [Fact]
    public void A_store_that_never_answers_does_not_stop_the_clock_for_good()
    {
        Publisher.Rules.AnswerSeconds = 1_000_000;
        PaymentManager.Instance.Purchase("iap_few_coins", OfferPackType.None);
        Assert.IsType<PurchaseWindow>(Publisher.Windows.Top).Pay();
        // Checked first, so that the false after three minutes shows that the purchase was given
        // up and not that it never began.
        Assert.True(PaymentManager.Instance.InPlayingPurchase);
        Pass(TimeSpan.FromMinutes(3));
        Assert.False(PaymentManager.Instance.InPlayingPurchase);
    }

    /// <summary>Codes give the same goods, but no money was paid for them.</summary>
    [Theory]
    [InlineData("Purchase", 1, 12), InlineData("Exchange", 0, 0)]
    public void Only_what_was_paid_for_counts_as_paid(string source, int paid, int badges)
    {
        int before = Economy.CurrentMoney, coins = Economy.GetMedSpecialTourValue();
        Assert.True(PaymentManager.Instance.PurchaseSuccess("iap_pile_coins", OfferPackType.None, source, ""));
        Assert.Equal((before + coins, 1, paid, badges),
            (Economy.CurrentMoney, ZooAirshipManager.Instance.IAPTourTwoCount.Value,
                AdManager.Instance.interstitialData.intersisitalPayment.Value, BadgeManager.Instance.Badges));
    }

    [Fact]
    public void An_animal_on_sale_is_the_same_animal()
    {
        // Adds a row for a product whose id is the animal's id between iap_animal_ and _sale.
        // Delivery must take both off to find zebra3.
        PaymentManager.Instance.ReadProducts(["iap_animal_zebra3_sale,Mint Zebra,,$0.99,0.99,Once,x,0"]);
        Assert.True(PaymentManager.Instance.PurchaseSuccess("iap_animal_zebra3_sale", OfferPackType.None, "Purchase", "test-9"));
        Assert.True(ZooManager.Instance.HasAnimalById("zebra3"));
    }

    [Fact]
    public void Of_two_rows_with_one_id_the_later_one_counts()
    {
        // The first and third rows have all eight fields, while the second has only six and is no
        // product. It must not keep the third from replacing the first, whose amount is 5.
        PaymentManager.Instance.ReadProducts(["iap_few_coins,A,,$1.00,1.00,x,x,5", "iap_few_coins,B,,$2.00,2.00,x", "iap_few_coins,C,,$3.00,3.00,x,x,7"]);
        Assert.Equal(("C", 7),
            (PaymentManager.Instance.GetProductData("iap_few_coins")!.productName, PaymentManager.Instance.getProductAmount("iap_few_coins")));
    }

    /// <summary>Of three sizes the middle one is never the worst bargain.</summary>
    [Theory]
    [InlineData("iap_few_coins", 40, "iap_pile_coins", 80, "iap_mountain_coins", 200),
        InlineData("iap_few_diamond", 150, "iap_pile_diamond", 300, "iap_mountain_diamond", 700)]
    public void The_middle_size_is_worth_its_price(string small, float few, string medium, float more, string large, float most)
    {
        // Compares goods per dollar. At $3.49 the middle pack of coins gives 80 / 3.49, about
        // 22.9, which must reach at least the lower figure of the other two.
        Assert.True(more / Price(medium) >= MathF.Min(few / Price(small), most / Price(large)));

        static float Price(string product) => PaymentManager.Instance.GetProductData(product)!.price;
    }

    [Fact]
    public void Two_purchases_at_once_reach_their_own_rules()
    {
        int before = Economy.CurrentMoney;
        // Both are asked for before either is paid, so each answer has to find its own product.
        PaymentManager.Instance.Purchase("iap_few_diamond", OfferPackType.None);
        PaymentManager.Instance.Purchase("iap_few_coins", OfferPackType.None);
        // Pays whichever window is on top, so the test does not depend on their order. The two
        // frames let the next one come up.
        for (int i = 0; i < 2; i++)
        {
            Frames(2);
            Assert.IsType<PurchaseWindow>(Publisher.Windows.Top).Pay();
        }
        PlayUntil(() => Economy.CurrentMoney > before && EvolutionManager.Instance.Diamond == 150, atMost: 3);
        // The state must end only when both purchases are done, and not stay behind after them.
        Assert.False(PaymentManager.Instance.InPlayingPurchase);
    }

    [Fact]
    public void A_film_that_is_closed_early_gives_nothing_and_the_game_goes_on()
    {
        OfferVideos();
        int gifts = 0;
        AdManager.Instance.GiveForVideo("test", () => gifts++);
        Frames(5);
        // The game stands still while a film runs.
        Assert.Equal(0, Time.Scale);
        Assert.IsType<VideoWindow>(Publisher.Windows.Top).Skip();
        PlayUntil(OstrixDialogUI.HasAnyDialog, atMost: 2);
        Frames(5);
        // Skipping must start time again as well as withhold the gift. A scale left at 0 would
        // freeze the game.
        Assert.Equal((1f, 0), (Time.Scale, gifts));

        OfferVideos();
        AdManager.Instance.GiveForVideo("test", () => gifts++);
        // This film runs to its end. Exactly one gift shows that the skipped one is not made good
        // later.
        PlayUntil(() => gifts == 1, atMost: 10);
    }

    [Fact]
    public void A_reward_that_comes_late_is_not_for_whoever_asks_next()
    {
        int first = 0, second = 0;
        OfferVideos();
        AdManager.Instance.GiveForVideo("test", () => first++);
        Frames(5);
        // Read while the first film is still the current one, as it is the mark by which its
        // reward can be told from the next.
        string film = OstrixDravRewardAd.GetInstance.customData;
        Assert.IsType<VideoWindow>(Publisher.Windows.Top).Skip();
        PlayUntil(OstrixDialogUI.HasAnyDialog, atMost: 2);
        OfferVideos();
        AdManager.Instance.GiveForVideo("test", () => second++);
        Frames(5);
        // The event is written as JSON and then put as a text into a second JSON message, the form
        // in which the callback reads it.
        string late = Json.Write(new Dictionary<string, object> { ["type"] = 1, ["code"] = (int)OstrixDravAdEvent.AdReward, ["customData"] = film });
        OstrixDravQorCallback.Instance!.OstrixDravQorCallbackResult(Json.Write(new Dictionary<string, object> { ["flag"] = 1, ["data"] = late }));
        // The first film was given up and the second has not finished, so the late reward belongs
        // to neither.
        Assert.Equal((0, 0), (first, second));
        // The refused message must not use up the second film's own reward.
        PlayUntil(() => second == 1, atMost: 10);
    }

    [Fact]
    public void Helpers_that_are_owned_go_behind_the_others()
    {
        // The lamb has the lowest number and would stand before the other two if it were not
        // owned. One number is written as text, which has to be read as well.
        Publisher.Parameters.Change(OnlineParameConstants.SHOP_EPIC_ANIMAL_ORDER_DATA, """{"iap_lucky_lamb": 1, "iap_cash_cow": 5, "iap_goldfish": "7"}""");
        Economy.PurchaseLuckyLamb(false);
        Hud.ShowShop();
        // Hidden cards are included, so the order is that of all cards on the page and not only of
        // those in view.
        var names = Hud.shopUI!.ContentOf(ShopUI.PageTarget.Animals)!.All<ShopPanelItemUI>(hidden: true).Select(static card => card.Object.Name).ToList();
        Assert.Equal("iap_lucky_lamb", names[^1]);
        Assert.True(names.IndexOf("iap_cash_cow") < names.IndexOf("iap_goldfish"));
    }
}
