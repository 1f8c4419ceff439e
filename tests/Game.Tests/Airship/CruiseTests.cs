/*
 * Plays cruises through to the money they bring. A typical test boards animals, starts the cruise,
 * plays until the visitors wait at the gates, opens these with UIResponse_FinishCruiseSequence and
 * plays on until the ship is INTERACTABLE again. The tests differ in what disturbs this course,
 * such as repeated taps, the map, a guide or a delayed button. Others leave the cruise out and set
 * its timer and count by hand, to watch visitors and coins on deck.
 */
using Trovano;

namespace Game.Tests.Airship;

public sealed class CruiseTests : ShipGame
{
    /// <summary>
    /// The text lists the tour in order. It starts with the type after the present one and ends
    /// with the present one.
    /// </summary>
    [Theory]
    [InlineData(ZooAirshipType.REGULAR, "SPACE OCEAN REGULAR")]
    [InlineData(ZooAirshipType.OCEAN, "REGULAR SPACE OCEAN")]
    public void A_tour_ends_where_it_began(ZooAirshipType from, string tour)
    {
        Ships.lastAirshipLoaded = from;
        var first = Ships.SetCruiseOrder(static _ => true);
        // The result has to be the first word of the tour, so the call gives the next stop and
        // leaves the others pending.
        Assert.StartsWith(first.ToString(), tour);
        Assert.True(Ships.HasPendingCruises());
        // When no type is admitted, the ship stays where it is and nothing is pending.
        Assert.Equal(from, Ships.SetCruiseOrder(static _ => false));
        Assert.False(Ships.HasPendingCruises());
    }

    [Fact]
    public void Visitors_pay_once_however_often_one_taps()
    {
        Board(0, ["buffalo0", "zebra0"], GenusName.buffalo, GenusName.zebra);
        Wait(1);
        Owned.StartCruise(true);
        // The second start must have no effect, which the count of 1 cruise shows at the end.
        Owned.StartCruise(true);
        PlayUntil(static () => Ship.IsWaitingForGates, atMost: 12);
        // Both are read while the visitors still wait, before the payment. 10 families at 12 coins
        // have to bring 120, however often the gates are tapped.
        int families = Owned.GetFamilyCount(Ships.currentPunterCount.Value), ticket = Owned.GetTotalTicketCost(false);
        Assert.Equal(ticket, Ships.GetCruiseTicketValue());
        for (int i = 0; i < 3; i++) Ships.UIResponse_FinishCruiseSequence();
        PlayUntil(static () => Ship.currentState == ZooAirshipState.INTERACTABLE, atMost: 6);
        Assert.Equal((families * ticket, 1, 1), (EconomyManager.Instance.CurrentMoney, Owned.cruiseCount.Value, Owned.openZoo));
        // If one of the extra taps had begun something that ends later, it would show in the count
        // or the state after this time.
        Wait(15);
        Assert.Equal((1, ZooAirshipState.INTERACTABLE), (Owned.cruiseCount.Value, Ship.currentState));
        // The camera has followed the visitors and come back.
        Assert.Equal(Eye.RestingPlace(Ship), Eye.Position.Z, 1f);
        // The coins have reached the counter.
        Assert.Equal($"{EconomyManager.Instance.CurrentMoney:n0}", UIController.Instance.zoo!.barTop!.GetInChildren<CoinCounterUI>()!.coinText!.Value);
        NothingWentWrong();
    }

    /// <summary>The way back from the map used to lead to the zoo's buttons instead of the gates, and the ship was never ready again.</summary>
    [Fact]
    public void No_map_opens_while_visitors_wait_at_the_gates()
    {
        Board(0, ["buffalo0"], GenusName.buffalo);
        Owned.StartCruise(true);
        PlayUntil(static () => Ship.IsWaitingForGates, atMost: 12);
        UIController.Instance.ShowLevelSelect();
        // The map is asked for and left again without a frame between, and the button of the gates
        // must still be there afterwards.
        UIController.Instance.LeaveTheMap();
        Frames(5);
        Assert.True(Ships.openGatesButton!.Shown);
    }

    [Fact]
    public void No_guide_holds_the_player_while_his_visitors_wait()
    {
        Board(0, ["buffalo0"], GenusName.buffalo);
        Wait(1);
        TutorialTextBox.Show("OpenMap");
        // The guide's box has time to open before the cruise starts, so it is really there to be
        // cleared away.
        Wait(0.3f);
        Owned.StartCruise(true);
        PlayUntil(static () => Ship.IsWaitingForGates, atMost: 12);
        Assert.False(UIController.Instance.inputBlocker!.Object.Shown);
    }

    /// <summary>The publisher can let players wait some seconds for the button that opens the gates. Until then only a film is offered.</summary>
    [Theory]
    [InlineData("{}", true)]
    [InlineData("""{ "open": "on", "time": 3 }""", false)]
    public void The_gates_can_be_held_back(string record, bool atOnce)
    {
        // The record is changed before the cruise starts, so it is in place when the ship reaches
        // the gates.
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.AD_OPEN_ZOO, record);
        Board(0, ["buffalo0"], GenusName.buffalo);
        OfferVideos();
        Owned.StartCruise(true);
        PlayUntil(static () => Ship.IsWaitingForGates, atMost: 12);
        Wait(1);
        Assert.Equal(atOnce, Ships.openGatesButton!.Shown);
        Wait(3);
        Assert.True(Ships.openGatesButton.Shown);
    }

    [Fact]
    public void Twice_the_visitors_pay_twice()
    {
        Board(0, ["buffalo0"], GenusName.buffalo);
        Wait(1);
        Owned.StartCruise(true);
        PlayUntil(static () => Ship.IsWaitingForGates, atMost: 12);
        // The families are counted before they are doubled, so the payment is compared with twice
        // this number.
        int families = Owned.GetFamilyCount(Ships.currentPunterCount.Value);
        Ship.CruiseSequence_DoublePassengers();
        Wait(2);
        Ships.UIResponse_FinishCruiseSequence();
        PlayUntil(static () => Ship.currentState == ZooAirshipState.INTERACTABLE, atMost: 6);
        Assert.Equal(2 * families * Owned.GetTotalTicketCost(false), EconomyManager.Instance.CurrentMoney);
    }

    [Fact]
    public void Most_visitors_rush_in_and_others_follow()
    {
        Board(4, ["buffalo0"]);
        // Visitors stay only as long as a cruise lasts.
        EventTimer.Instance.StartEventTimer("cruiseStarted");
        Owned.cruiseCount.Value = 5;
        Wait(1);
        var visitors = VisitorPathManager.Instance;
        visitors.Run(visitors.BoardPunters(30, TourType.OpenBusiness));
        var times = Times(during: 3, () => visitors.punterList.Count);
        // Of 30 visitors, 21 come at the same moment. The other 9 follow about 0.2 seconds apart,
        // which takes less than the 3 seconds watched.
        Assert.Equal((30, 21), (times.Count, times.Count(t => t == times[0])));
        // Starts at 22, because the gap between the crowd and the first follower, number 21, is
        // not measured.
        for (int i = 22; i < 30; i++) Assert.InRange(times[i] - times[i - 1], 0.19f, 0.25f);
        // One visitor in ten has a voice, beginning with the first.
        Assert.Equal([0, 10, 20], visitors.loudPunters.Select(voice => visitors.punterList.IndexOf(voice)));

        // A carriage that heads east or west moves along X, the only axis compared below.
        var carriage = visitors.availableCarriageList.First(c => c.currentDirection is Direction.east or Direction.west);
        var place = carriage.Position;
        // Stops at the first frame in which the carriage has moved, so the 1.6 units are made in
        // one jump and not by gliding.
        PlayUntil(() => carriage.Position != place, atMost: 2.1f);
        Assert.Equal(1.6f, MathF.Abs(carriage.Position.X - place.X), 0.01f);

        visitors.PackupPunters(fadeOut: true);
        // The fade takes about a second: after 0.9 seconds all 30 are still there, after 1.1 none.
        Wait(0.9f);
        Assert.Equal(30, visitors.punterList.Count);
        Wait(0.2f);
        Assert.Empty(visitors.punterList);
        NothingWentWrong();
    }

    /// <summary>The camera does not pass every pen that visitors pay for.</summary>
    [Fact]
    public void The_price_on_the_ticket_is_what_each_family_pays()
    {
        Board(7, ["buffalo0", "reviveBird"], GenusName.buffalo);
        Owned.StartCruise(true);
        // The pattern is also false while there is no airship, so the wait simply goes on. This
        // cruise gets more time than the short ones above.
        PlayUntil(static () => Ships.GetAirship() is { IsWaitingForGates: true }, atMost: 60);
        Assert.Equal($"{Owned.GetTotalTicketCost(ignoreCashCow: true):N0}", Ships.cruiseTicketText!.Value);
    }

    /// <summary>
    /// A coin is worth the level times the multiplier: 7 * 2 = 14.
    /// </summary>
    [Theory]
    [InlineData(7, 2, 14)]
    [InlineData(1, 1, 1)]
    public void Coins_on_deck_are_few_and_worth_more_on_a_great_ship(int level, int cashCow, int worth)
    {
        Board(level, ["buffalo0"]);
        EconomyManager.Instance.cashCowPurchasedMultiplier.Value = cashCow;
        EventTimer.Instance.StartEventTimer("cruiseStarted");
        Owned.cruiseCount.Value = 5;
        VisitorPathManager.Instance.SetupPunters(40);
        var coins = AirshipCoinSpawner.Instance;
        (coins.coinTimerMin, coins.coinTimerMax) = (0.1f, 0.2f);
        // With a new coin after 0.1 to 0.2 seconds the deck fills quickly. The 5 seconds after
        // that would show any coin beyond the limit of 10.
        PlayUntil(() => coins.CoinsOnDeck.Count == coins.maxCoins, atMost: 40);
        Wait(5);
        Assert.Equal(10, coins.CoinsOnDeck.Count);

        // No new coin may take the place of the one that is collected, or the count of 9 would not
        // hold.
        coins.coinSpawningEnabled = false;
        // The reach is tiny, so that only the coin at the touched place is taken and the money
        // shows the worth of one.
        coins.coinClickDistance = 0.01f;
        Assert.True(coins.CheckForCoinClicks(coins.CoinsOnDeck[0].Position));
        Wait(4);
        Assert.Equal((9, worth), (coins.CoinsOnDeck.Count, EconomyManager.Instance.CurrentMoney));

        // Two coins at once enlarge the counter twice, and it has to return to its normal size.
        coins.coinClickDistance = 1000;
        coins.CheckForCoinClicks(default);
        Wait(4);
        Assert.Equal(1, Scene.First<CoinCounterUI>()!.Object.LocalScale.X, 0.001f);
        NothingWentWrong();
    }
}
