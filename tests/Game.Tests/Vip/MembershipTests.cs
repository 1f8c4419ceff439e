/*
 * Exercises weekly memberships from sale to effect: the page with its arrows and prices, the
 * payment, the coins and bonuses of a running week, its share in the VIP total, and the notices
 * that advertise it. The constructor enters the zoo and switches on all parts of the page. Tests
 * that need other switches change the same parameter again and call BeginAnew, so that the game
 * starts with them. Purchases go either through the publisher's PurchaseWindow or straight through
 * UnlockSubscribeById, and the page is then read by its object paths.
 */
using Publisher;

namespace Game.Tests.Vip;

/// <summary>The page that sells a week of membership, the notice after a ride, and what a week brings elsewhere.</summary>
public sealed class MembershipTests : FreshGame
{
    const string Club = "iap_subscribe_unicorn", Card = "iap_subscribe_weeklycard", Tamer = "iap_subscribe_tamer",
        All = """{"subscribe": {"open": "on"}, "subscribeNewUi": {"open": "on"}, "switch_ui": {"open": "on"}}""";

    static SubscribeManager Cards => SubscribeManager.Instance;
    static SubscribeNewView Page => Scene.First<SubscribeNewView>()!;
    /// <summary>
    /// The product behind the price button tells which membership the page shows, so tests compare
    /// this id and not texts or pictures.
    /// </summary>
    static string Shown => Page.Object.Find("Drawer/Footer/Week/Price")!.Get<ShopRefresh>()!.purchaseId;

    public MembershipTests()
    {
        EnterTheZoo("late");
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.SUBSCRIBE_DATA, All);
    }

    /// <summary>
    /// Invokes the click handler directly, without a tap at a place on the screen. A wrong path
    /// fails here at once.
    /// </summary>
    static void Press(string button) => Page.Object.Find(button)!.Get<Button>()!.Click.Invoke();

    [Fact]
    public void Its_arrows_go_round_and_a_place_that_is_not_there_is_the_first()
    {
        // The places are 0 for Club, 1 for Card and 2 for Tamer, so 3 does not exist and gives
        // Club. From there Left wraps round to Tamer, the first Right wraps back to Club, and the
        // next one reaches Card.
        Cards.SetSubscribeViewVisiable(true, 3);
        Assert.Equal(Club, Shown);
        foreach (var (arrow, then) in ((string, string)[])[("Left", Tamer), ("Right", Club), ("Right", Card)])
        {
            Press("Stage/" + arrow);
            Assert.Equal(then, Shown);
        }
        NothingWentWrong();
    }

    [Fact]
    public void Without_a_choice_there_is_only_the_first()
    {
        // This leaves out "switch_ui". Place 1, which would otherwise be Card, then shows Club,
        // and the right arrow is off.
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.SUBSCRIBE_DATA, """{"subscribe": {"open": "on"}, "subscribeNewUi": {"open": "on"}}""");
        BeginAnew();
        Cards.SetSubscribeViewVisiable(true, 1);
        Assert.Equal((Club, false), (Shown, Page.Object.Find("Stage/Right")!.On));
    }

    [Fact]
    public void Who_is_ready_only_when_the_player_looks_at_another_stays_away()
    {
        Cards.SetSubscribeViewVisiable(true, 0);
        // The arrow is pressed at once, while the figure of the first membership may still be
        // loading. The thirty frames after the new model has appeared give a latecomer time to
        // turn up, which would make the count differ from three.
        Press("Stage/Right");
        PlayUntil(static () => Page.Object.Find("Stage/Star")!.Get<Film>()!.Model is not null, atMost: 10);
        Frames(30);
        // Two calves and their nest.
        Assert.Equal(3, Page.Object.Find("Stage/Star")!.Get<Film>()!.Filmed<PodiumCast>()!.Object.ChildCount);
        NothingWentWrong();
    }

    [Fact]
    public void A_week_is_paid_from_the_page_and_the_price_gives_way_to_its_time()
    {
        Cards.SetSubscribeViewVisiable(true, 1);
        Frames(2);
        // The button only opens the publisher's window, and Pay completes the purchase there. The
        // page shows the result some frames later, hence the wait for the running time before the
        // price is checked.
        Press("Drawer/Footer/Week/Price/Buy");
        PlayUntil(static () => PublisherLink.Publisher.Windows.Top is PurchaseWindow, atMost: 5);
        ((PurchaseWindow)PublisherLink.Publisher.Windows.Top!).Pay();
        PlayUntil(static () => Page.Object.Find("Drawer/Footer/Week/Running")!.On, atMost: 10);
        Assert.Equal((true, false), (Cards.HasActiveSubscribe(Cards.GetSubscribeModel(Card)), Page.Object.Find("Drawer/Footer/Week/Price")!.On));
        NothingWentWrong();
    }

    [Fact]
    public void Who_buys_the_week_while_she_is_lent_finds_no_price_afterwards()
    {
        // A lent unicorn is not a paid week, so the price must still be on. Only the purchase
        // replaces it by the running time.
        RewardInfo.Create("sub_3_unicorn", "sub_3_unicorn", 1)!.Handle("test", false, null);
        Cards.SetSubscribeViewVisiable(true, 0);
        Frames(2);
        Assert.Equal((Club, true), (Shown, Page.Object.Find("Drawer/Footer/Week/Price")!.On));
        Cards.SetSubscribeViewVisiable(false, 0);
        Cards.UnlockSubscribeById(Club);
        Frames(60);
        Cards.SetSubscribeViewVisiable(true, 0);
        Frames(2);
        Assert.Equal((false, true), (Page.Object.Find("Drawer/Footer/Week/Price")!.On, Page.Object.Find("Drawer/Footer/Week/Running")!.On));
    }

    /// <summary>When a damaged save is restored from the cloud, the managers have already begun.</summary>
    [Fact]
    public void A_week_that_the_cloud_brings_late_begins_all_the_same()
    {
        AnswerGreetings();
        // Starting the timer by hand stands for a save that arrives with a week begun 86,400
        // seconds, or one day, ago. It counts as paid for at once, but its bonus is only expected
        // within 31 seconds of play, because nothing announces the change to the manager.
        EventTimer.Instance.StartEventTimer(Card + "_subscribe_timer", startTimerXSecondsAgo: 86_400);
        Assert.True(SubscribeManager.IsPaidFor(Cards.GetSubscribeModel(Card)!));
        PlayUntil(static () => Cards.IsSupportAddValueByType(SubscribePlusType.ReviveEveryGame), atMost: 31);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void She_arrives_over_the_rainbow_wherever_he_buys_her(bool onTheShipOfTheStars)
    {
        AnswerGreetings();
        if (onTheShipOfTheStars)
        {
            UnlockAreaManager.Instance.PurchaseSuccessUnlockArea(Area.jurassic);
            GM.Instance.Run(GM.Instance.ZooToZooCoroutine(ZooAirshipType.SPACE, ZooTransitionReason.None));
            PlayUntil(static () => ZooAirshipManager.Instance.GetAirship<ZooAirshipSpace>()?.currentState == ZooAirshipState.INTERACTABLE, atMost: 30);
            Frames(60);
        }
        Cards.UnlockSubscribeById(Club);
        // The greeting has to appear before its absence means anything: without the first wait the
        // second would be fulfilled at once.
        PlayUntil(static () => Scene.First<ArrivalGreeting>() is not null, atMost: 40);
        PlayUntil(static () => Scene.First<ArrivalGreeting>() is null, atMost: 10);
        // From whichever ship he buys her, she ends up in the epic enclosure of the regular one.
        Assert.True(ZooAirshipManager.Instance.GetAirship<ZooAirshipRegular>()!.epicEnclosure!.HasAnimal("unicorn"));
        NothingWentWrong();
    }

    [Fact]
    public void Coins_come_with_each_week_that_promises_them()
    {
        // Both numbers are read before the purchase, so the sum is fixed. Tamer adds one pack;
        // Card promises no coins, so the same sum must hold after it.
        int coins = EconomyManager.Instance.CurrentMoney, pack = EconomyManager.Instance.GetSmallSpecialTourValue();
        Cards.UnlockSubscribeById(Tamer);
        Assert.Equal(coins + pack, EconomyManager.Instance.CurrentMoney);
        Assert.Contains("20", LastingEffects.CaptureTime());
        Cards.UnlockSubscribeById(Card);
        Assert.Equal(coins + pack, EconomyManager.Instance.CurrentMoney);
    }

    /// <summary>The shop sells the first card until the memberships have a page of their own.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void The_shop_has_a_page_of_cards_until_they_have_a_stage(bool hasStage)
    {
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.SUBSCRIBE_DATA, hasStage ? All : """{"subscribe": {"open": "on"}}""");
        BeginAnew();
        TouchToStart();
        PlayUntil(static () => HudState() == "UI_zooOpen", atMost: 10);
        UIController.Instance.ShowShopAtPage(ShopUI.PageTarget.Subscribe, false);
        Frames(3);
        var item = Scene.First<SubscribeItemView>();
        Assert.Equal(!hasStage, item is { Object.Shown: true });
        // With a stage the shop has no card to buy, and the test ends here. Without one, the card
        // on the shop's page is Tamer's, as the last check shows.
        if (hasStage) return;
        item!.Object.Find("Week/Price/Buy")!.Get<Button>()!.Click.Invoke();
        PlayUntil(static () => PublisherLink.Publisher.Windows.Top is PurchaseWindow, atMost: 5);
        ((PurchaseWindow)PublisherLink.Publisher.Windows.Top!).Pay();
        PlayUntil(() => item.Object.Find("Week/Running")!.On, atMost: 10);
        Assert.True(Cards.HasActiveSubscribe(Cards.GetSubscribeModel(Tamer)));
        NothingWentWrong();
    }

    /// <summary>The first week counts after three days, and no week counts twice.</summary>
    [Fact]
    public void What_a_week_cost_counts_for_vip_once()
    {
        Cards.UnlockSubscribeById(Card);
        // The days add up: nothing is counted on days 1 and 3, 1.99 is on day 5, and it is still
        // 1.99 on day 6, although the game has started once more.
        foreach (var (days, paid) in ((int, float)[])[(1, 0), (2, 0), (2, 1.99f), (1, 1.99f)])
        {
            ComeBack(days);
            Assert.Equal(paid, VipManager.Instance.vipUserData.GetTotalCost(), 0.001);
        }
        // Day 8 lies beyond the seven days of the first week, so the second purchase begins a new
        // one. It is counted at the next start, without the wait of the first: 2 × 1.99 = 3.98,
        // which is enough for level 1.
        Pass(TimeSpan.FromDays(2));
        Cards.UnlockSubscribeById(Card);
        ComeBack();
        Assert.Equal(3.98, VipManager.Instance.vipUserData.GetTotalCost(), 0.001);
        Assert.Equal(1, VipManager.Instance.vipUserData.GetCurrentVipLevel());
        NothingWentWrong();
    }

    [Fact]
    public void More_rare_animals_come_with_the_lucky_lamb_as_well()
    {
        // The membership alone gives 100, and the lucky lamb adds another 100 to it and does not
        // replace it.
        Cards.UnlockSubscribeById(Club);
        Assert.Contains("100", LastingEffects.RareAnimals());
        EconomyManager.Instance.luckyLambPurchased.Value = true;
        Assert.Contains("200", LastingEffects.RareAnimals());
    }

    /// <summary>
    /// A ride of 800 metres is still short and one of 801 is not. In the second case the long ride
    /// breaks the row, so the last 500 stands alone, just like the single ride of the third.
    /// </summary>
    [Theory, InlineData(true, 500, 800), InlineData(false, 500, 801, 500), InlineData(false, 500)]
    public void Two_short_rides_in_a_row_bring_a_notice_where_there_is_room(bool comes, params int[] rides)
    {
        var notices = Notices();
        // One second more than the two minutes that must pass since Notices started the timer.
        Pass(TimeSpan.FromSeconds(121));
        foreach (int metres in rides) notices.UpdateEndGameCount(metres);
        notices.Notification(SubscribeNotificationType.EndGame);
        // With no room the notice is held back but not lost: the next call, with room for one,
        // still gets it.
        Assert.Null(notices.UpdateBarCount(0));
        Assert.Equal(comes, notices.UpdateBarCount(1) is not null);
    }

    [Fact]
    public void A_notice_comes_twice_in_a_life_and_not_within_two_minutes()
    {
        // The timer has only just started, so the first attempt fails. Each round then waits 121
        // seconds: rounds 0 and 1 bring a notice and round 2 does not, as two have been shown. The
        // second attempt in a round always falls within two minutes.
        var notices = Notices();
        Assert.False(Comes());
        for (int time = 0; time < 3; time++)
        {
            Pass(TimeSpan.FromSeconds(121));
            Assert.Equal(time < 2, Comes());
            Assert.False(Comes());
        }

        // Two rides of 300 metres fulfil the condition of short rides each time, so only the wait
        // or the limit of two can refuse the notice.
        bool Comes()
        {
            for (int ride = 0; ride < 2; ride++) notices.UpdateEndGameCount(300);
            notices.Notification(SubscribeNotificationType.EndGame);
            return notices.UpdateBarCount(1) is not null;
        }
    }

    /// <summary>
    /// Builds a controller of its own, apart from the one in SubscribeManager, after the parameter
    /// has been set. In the text, the space between the last two braces is needed: two together
    /// would count as the end of an inserted value.
    /// </summary>
    static SubscribeNotificationController Notices()
    {
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.SUBSCRIBE_NOTIFICATTION_DATA, $$"""{"end_game": {"open": "on", "iap": "{{Card}}"} }""");
        var notices = new SubscribeNotificationController();
        notices.StartEventTimer();
        return notices;
    }

    [Fact]
    public void Who_taps_the_notice_is_greeted_by_its_page_once()
    {
        AnswerGreetings();
        // The request is entered by hand in place of a tap on the notice. The popup queue uses it
        // to open the page at Card, and the index of -1 afterwards shows that it is used up and
        // cannot open the page again.
        Cards.notificationController.AddNotificationMedel(Cards.GetSubscribeModel(Card)!);
        UIPopupManager.Instance.EnqueuePopupExecuteQueue(Cards.PopupQueue(), isOwed: true);
        UIPopupManager.Instance.ContinuePopupExecute();
        PlayUntil(static () => Scene.First<SubscribeNewView>() is not null, atMost: 5);
        Assert.Equal((Card, -1), (Shown, Cards.notificationController.GetPopupQueueIndex()));
        NothingWentWrong();
    }

    [Fact]
    public void A_gift_that_does_the_same_for_an_hour_adds_to_it()
    {
        Cards.UnlockSubscribeById(Tamer);
        // The gift halves what the membership leaves over, and the two are not simply added. If
        // the membership gives 20%, 80 remain, half of that is 40, and the row says 60%. The
        // bracket after it appears only once the gift is running.
        int own = Math.Abs(Cards.GetSubscribeAddValueByType(SubscribePlusType.CatureAnimalTime));
        var list = GamePrefabsLoader.LoadUiPrefabs("Buff/BuffListUI")!;
        list.On = true;
        Assert.Equal($"Faster taming: {own}%", Row());
        BuffManager.Instance.AddBuff("buff_tametime50", SecondsIn.Hour);
        Assert.StartsWith($"Faster taming: {own + (100 - own) / 2}% (", Row());

        // Waits two frames for the list to follow the change, and insists on a single row, so both
        // effects must be merged into one.
        string Row()
        {
            Frames(2);
            return Assert.Single(list.All<BuffItemUI>(), static row => row.infoText!.Value.StartsWith("Faster taming")).infoText!.Value;
        }
    }
}
