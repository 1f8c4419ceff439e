/*
 * Checks the goods that stand in for films: revives, double coins, missions and visitors, and the
 * chain of bundles. Enter begins without films, so offers have prices, and OfferVideos turns films
 * on where a test compares the two. Buy waits until the order is delivered; after that the AdToIAP
 * singletons hold the bought chances, and each use takes one away. The tests count these chances
 * and check that nothing happens when there are none.
 */
using static Trovano.AdToIAP_Type;

namespace Game.Tests.China;

/// <summary>What players in China can buy on a day without films.</summary>
public class ForSaleTests : ChinaGame
{
    static AdToIAP_Revive Revive => AdToIAP_Revive.Instance;
    static AdToIAP_DoubleCoins Hour => AdToIAP_DoubleCoins.Instance;

    /// <summary>
    /// TransitionToGame only begins the change. Revives need a mounted player, so this waits for
    /// both the game state and the rider.
    /// </summary>
    static void Ride()
    {
        GM.Instance.TransitionToGame();
        PlayUntil(static () => GM.Instance.gameState == GameState.Game && Player.Instance.state == PlayerState.riding, atMost: 30);
    }

    /// <summary>
    /// Parts that are zero are left out: 3725 is 1 × 3600 + 2 × 60 + 5 and gives all three, 3600
    /// gives only the hour, and 0 gives an empty text.
    /// </summary>
    [Theory]
    [InlineData(3725, "1h2m5s"), InlineData(3600, "1h"), InlineData(59, "59s"), InlineData(61, "1m1s"), InlineData(0, "")]
    public void A_time_is_told_by_the_parts_that_it_has(int seconds, string told) => Assert.Equal(told, AdToIAP_Utils.secondToNomalTime(seconds));

    [Fact]
    public void Films_go_before_prices_and_what_is_paid_for_before_films()
    {
        Enter();
        Assert.Equal((IAP, IAP, IAP), (Revive.AdToIAP_GetType(), Hour.AdToIAP_GetType(), AdToIAP_ReplaceMission.Instance.AdToIAP_GetType()));
        OfferVideos();
        Assert.Equal((Ad, Ad, Ad), (Revive.AdToIAP_GetType(), Hour.AdToIAP_GetType(), AdToIAP_ReplaceMission.Instance.AdToIAP_GetType()));
        Buy("iap_revive");
        // Films are still on offer, but a revive in hand goes before them, so the type is back to
        // IAP.
        Assert.Equal((IAP, 1), (Revive.AdToIAP_GetType(), Revive.ReviveResidualCount.Value));
    }

    [Fact]
    public void An_hour_of_double_coins_pays_each_ride_twice()
    {
        Enter();
        Buy("iap_double_coin");
        // One long step of 600 seconds takes ten minutes off the hour, which is why the words
        // below tell of 50 minutes.
        Loop.Frame(600);
        AdManager.Instance.EachRunMoney = 100;
        int coins = Coins;
        Hour.ShowIAPOfferBar();
        Hour.PayRide();
        // The 100 coins of the ride are paid once more, and the amount kept for the ride becomes
        // 200 to match.
        Assert.Equal((coins + 100, 200), (Coins, AdManager.Instance.EachRunMoney));
        Assert.Contains("50分", Hour.Words);
    }

    [Fact]
    public void Coins_bring_one_revive_a_day_and_the_raven_makes_all_of_them_needless()
    {
        Enter();
        Ride();
        var hud = UIController.Instance;
        EconomyManager.Instance.EarnMoney(1000, "test", "");
        void Offer(int cost, bool bird = false) => hud.ShowReviveBar(cost, bird, adReady: false, canPay: true);

        // A price equal to all the coins can just be paid, and one coin more hides the button.
        Offer(Coins);
        Assert.True(hud.paidRevive!.Object.On && hud.reviveMoneyButton!.On);
        Offer(Coins + 1);
        Assert.False(hud.reviveMoneyButton!.On);
        Offer(10);
        // Answering with money uses up the revive for today, so the same cheap offer comes back
        // without its button.
        Revive.Answered(UIController.OfferBarResponse.ReviveMoney);
        Offer(10);
        Assert.False(hud.reviveMoneyButton!.On);
        // A single step of 86,400 seconds is a whole day, after which coins are accepted again.
        Loop.Frame(86_400);
        Offer(10);
        Assert.True(hud.reviveMoneyButton!.On);
        // The bird hides the whole paid part, not just the button for coins.
        Offer(10, bird: true);
        Assert.False(hud.paidRevive.Object.On);
    }

    [Fact]
    public void A_bought_revive_carries_on_and_one_that_comes_late_is_kept()
    {
        Enter();
        Ride();
        // Nobody is asking for a revive at this moment, so the purchase is stored as one chance.
        Revive.OnIapCallBack();
        Assert.Equal(1, Revive.ReviveResidualCount.Value);
        var hud = UIController.Instance;
        hud.offerBarResponse = UIController.OfferBarResponse.None;
        hud.ShowReviveBar(10, ownsReviveBird: false, adReady: true, canPay: true);
        // A film is ready, but it isn't offered while a bought revive is in hand.
        Assert.False(hud.reviveAdButton!.On);
        Revive.OnUseChanceToRevie();
        // The second use finds no chance left; the count must stay at 0 and not fall below it.
        Revive.OnUseChanceToRevie();
        Assert.Equal((0, UIController.OfferBarResponse.RevivePaid), (Revive.ReviveResidualCount.Value, hud.offerBarResponse));
    }

    /// <summary>The raven saves its owner once in a ride. After that he can use what he had bought before.</summary>
    [Fact]
    public void Whoever_buys_the_raven_can_still_use_the_revives_that_he_has()
    {
        Enter(start: "zoo");
        Revive.ReviveResidualCount.Value = 2;
        EconomyManager.Instance.PurchaseReviveBird(selectAnimal: false);
        Ride();
        var hud = UIController.Instance;
        // Two crashes in one ride: the bird answers the first, and one of the two stored revives
        // the second, which leaves 2 - 1 = 1.
        foreach (var saves in (UIController.OfferBarResponse[])[UIController.OfferBarResponse.ReviveBird, UIController.OfferBarResponse.RevivePaid])
        {
            Frames(120);
            Player.Instance.MountedCrash(false, "HIT_ANIMAL", false);
            PlayUntil(() => hud.IsAskingForRevive, atMost: 5);
            // The paid offer appears only at the second crash, when the bird has already been
            // used.
            Assert.Equal(saves == UIController.OfferBarResponse.RevivePaid, hud.paidRevive!.Object.Shown);
            // OnUseChanceToRevie takes a chance and answers the bar itself, while the bird has to
            // be answered through the bar.
            if (saves == UIController.OfferBarResponse.RevivePaid) Revive.OnUseChanceToRevie();
            else hud.ReviveOfferBarResponse(saves);
            // The player may be revived only once the bar has taken the answer and shows its
            // restart object.
            PlayUntil(() => hud.reviveOfferBarRestartObject!.Shown, atMost: 5);
            Player.Instance.RevivePlayer();
            PlayUntil(static () => Player.Instance.state == PlayerState.riding, atMost: 5);
        }
        Assert.Equal((1, true), (Revive.ReviveResidualCount.Value, GM.Instance.Ride.reviveUsed));
    }

    [Fact]
    public void Without_a_chance_no_mission_is_given_away()
    {
        Enter();
        var offer = AdToIAP_ReplaceMission.Instance;
        var missions = MissionManager.Instance.GetActiveMissionController()!;
        var before = missions.trackedMissions[0].missionInstance;
        offer.ReplaceMission(0);
        // With no chance the count stays at 0 and the very same mission remains in its place.
        Assert.Equal((0, before), (offer.ReplaceCount, missions.trackedMissions[0].missionInstance));
        Buy("iap_replace_mission");
        offer.ReplaceMission(0);
        // One purchase brings three chances, so 2 are left after this use.
        Assert.Equal(2, offer.ReplaceCount);
        Assert.NotEqual(before, missions.trackedMissions[0].missionInstance);
    }

    [Fact]
    public void The_next_mission_comes_at_once_for_a_chance_and_once_a_day_for_coins()
    {
        Enter();
        var offer = AdToIAP_RefreshMission.Instance;
        var missions = MissionManager.Instance.GetActiveMissionController()!;
        missions.OnMissionAbandon(0);
        // There is a gap but no chance yet, so the gap must stay open.
        offer.OnRefreshCallBack();
        Assert.False(missions.IsTrackingFull);
        Buy("iap_refresh_mission");
        offer.OnRefreshCallBack();
        // The first call fills the gap and takes one of three chances. This one finds the list
        // full and must take none, so 2 remain.
        offer.OnRefreshCallBack();
        Assert.Equal((2, true), (offer.RefreshCount, missions.IsTrackingFull));
        // Enough for three refreshes, so a lack of money can't be what stops the second one.
        EconomyManager.Instance.EarnMoney(3 * offer.costCoins, "test", "");
        int coins = Coins;
        for (int i = 0; i < 2; i++)
        {
            missions.OnMissionAbandon(0);
            offer.OnCoinCallBack();
        }
        // Only the first gap was filled and paid for; the second one stays open until another day.
        Assert.Equal((coins - offer.costCoins, false), (Coins, missions.IsTrackingFull));
    }

    [Fact]
    public void More_visitors_have_a_price_while_there_is_no_film()
    {
        Enter();
        ZooManager.Instance.StartCruise(true);
        PlayUntil(static () => ZooAirshipManager.Instance.GetAirship() is { IsWaitingForGates: true }, atMost: 120);
        Frames(60);
        var bar = UIController.Instance.Object.FindDescendant("DoublePassengersBar")!;
        var (film, price) = (bar.Find("Button")!, bar.Find("Paid/Price")!);
        // The film button and the price exclude each other, and they swap as soon as films are
        // available.
        Assert.Equal((false, true), (film.Shown, price.Shown));
        OfferVideos();
        Frames(2);
        Assert.Equal((true, false), (film.Shown, price.Shown));
        // Taken before the purchase, as the number that the bought chance has to double.
        int usual = ZooManager.Instance.GetPassengerCount();
        Buy("iap_open_door");
        Frames(120);
        ZooAirshipManager.Instance.GetAirship()!.CruiseSequence_Finish();
        PlayUntil(static () => !AdToIAP_Ticket.Instance.IsHasDouble, atMost: 20);
        Assert.Equal(2 * usual, ZooAirshipManager.Instance.currentPunterCount.Value);
    }

    [Fact]
    public void The_second_link_of_the_chain_is_free_here()
    {
        Enter();
        // The middle link has FreeLink as its series id, and its client id tells which bundle it
        // stands for.
        SpecialOfferManager.Instance.offerPacks.MergeLiveOpsData(new()
        {
            event_type = "significant", start_time = "2026-05-31 00:00", end_time = "2026-06-03 00:00",
            package_list =
            [
                new() { item_series_id = "iap_progressive_bundle1" },
                new() { item_series_id = PaymentManager.FreeLink, client_iap_id = "iap_progressive_bundle2" },
                new() { item_series_id = "iap_progressive_bundle3" }
            ],
        });
        Buy("iap_progressive_bundle1");
        // Counted after the first bundle was paid for, so the free link must leave the number of
        // orders as it is.
        int orders = Publisher.Store.Orders.Count, badges = BadgeManager.Instance.Badges;
        CascadingOfferManager.Instance.Show();
        Frames(30);
        var price = Scene.First<PackWindow>()!.Object.GetInChildren<ShopRefresh>()!;
        Assert.Equal((PaymentManager.FreeLink, "免费"), (price.purchaseId, price.currentPriceText!.Value));
        price.Purchase();
        Frames(5);
        // The free link gives its 15 badges without an order and leaves the list, which puts the
        // third bundle first.
        Assert.Equal((orders, badges + 15, "iap_progressive_bundle3"),
            (Publisher.Store.Orders.Count, BadgeManager.Instance.Badges, CascadingOfferManager.Instance.BuyOrderList[0].purchaseId));
    }
}
