/*
 * Covers the unicorn that a subscription lends: its arrival, what comes with it, and its going
 * home when the time is up. UnlockSubscribeById, a store purchase or a gift starts the loan, and
 * the ship's epic enclosure, the starting animal and the breeding nests have to follow it. Arrival
 * and end can come some frames after their cause, so the tests poll with PlayUntil. The end is
 * reached with Pass while the game runs, or with a save and ComeBack when it falls into a time
 * when the game is closed.
 */
using Publisher;

namespace Game.Tests.Vip;

public sealed class LentAnimalTests : FreshGame
{
    const string Club = "iap_subscribe_unicorn";

    static SubscribeManager Cards => SubscribeManager.Instance;
    static ZooManager Zoo => ZooManager.Instance;
    static ZooAirshipRegular Ship => ZooAirshipManager.Instance.GetAirship<ZooAirshipRegular>()!;
    /// <summary>
    /// Needs the regular ship to be the current one, since Ship is used without a check for null.
    /// </summary>
    static bool IsAboard => Ship.epicEnclosure!.HasAnimal("unicorn");
    static AnimalVariantMeta Unicorn => AnimalManager.Instance.GetAnimalVariant("unicorn")!;

    public LentAnimalTests()
    {
        EnterTheZoo("late");
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.SUBSCRIBE_DATA, """{"subscribe": {"open": "on"}, "subscribeNewUi": {"open": "on"}}""");
    }

    [Fact]
    public void It_moves_in_can_be_ridden_and_goes_home_when_the_week_is_over()
    {
        Assert.True(Cards.UnlockSubscribeById(Club));
        PlayUntil(static () => IsAboard, atMost: 10);
        Zoo.SetStartingAnimal(Unicorn, false);
        Zoo.AddNameToDatabase("unicorn", "f1");
        Pass(TimeSpan.FromDays(6.9));
        // There is still 0.1 day left: 2,400 frames let a check for the end come round, and it
        // must not take the animal.
        Frames(60 * 40);
        Assert.True(IsAboard);
        Assert.Equal("unicorn", Zoo.GetStartingAnimal()?.id);
        // 6.9 + 0.2 days is 7.1, just past the week. The unicorn can't be ridden any more, so the
        // starting animal must fall back to buffalo0.
        Pass(TimeSpan.FromDays(0.2));
        PlayUntil(static () => !IsAboard, atMost: 40);
        Assert.Equal("buffalo0", Zoo.GetStartingAnimal()?.id);
        NothingWentWrong();
        Assert.True(Cards.UnlockSubscribeById(Club));
        PlayUntil(static () => IsAboard, atMost: 10);
        Assert.True(Zoo.HasAnimalName("unicorn"));
        NothingWentWrong();
    }

    [Fact]
    public void Paid_for_in_the_store_it_comes_at_once()
    {
        double purse = PublisherLink.Publisher.Store.MoneyLeft;
        PaymentManager.Instance.Purchase(Club, OfferPackType.None);
        // The purchase window opens some frames later, and Pay can be called only once it is on
        // top.
        PlayUntil(static () => PublisherLink.Publisher.Windows.Top is PurchaseWindow, atMost: 5);
        ((PurchaseWindow)PublisherLink.Publisher.Windows.Top!).Pay();
        PlayUntil(static () => IsAboard && Ship.selectedAdultAnimal?.Get<Animal>()?.animalVariantMeta?.id == "unicorn", atMost: 15);
        Assert.Equal(4.99, purse - PublisherLink.Publisher.Store.MoneyLeft, 2);
        // The 4.99 paid here must not count towards the VIP levels.
        Assert.Equal(0, VipManager.Instance.vipUserData.GetCurrentVipExp());
        NothingWentWrong();
    }

    /// <summary>
    /// A late order or a prize can bring the lent animal during a ride. After the ride the ship is built anew, and the animal has to be there.
    /// </summary>
    [Fact]
    public void One_that_comes_while_the_player_rides_waits_at_home_and_has_a_name()
    {
        VipManager.Instance.CheckAndConstructVipSectionGroup(true);
        Zoo.AddAnimalByAnimalId("elephantVIP0");
        GM.Instance.RideHere();
        PlayUntil(static () => GM.Instance.gameState == GameState.Game, atMost: 30);
        Cards.UnlockSubscribeById(Club);
        Frames(5);
        // It must have its name already during the ride, before the ship is built again.
        Assert.NotEqual("", Zoo.GetAnimalName("unicorn"));
        GM.Instance.TransitionGameToZoo();
        ArriveAtHome();
        Frames(2);
        Assert.True(IsAboard);
        Assert.True(VipManager.Instance.vipEnclosure!.HasAnimal("elephantVIP0"));
        NothingWentWrong();
    }

    [Fact]
    public void Who_is_in_space_flies_home_to_meet_it_and_the_next_week_only_turns_to_it()
    {
        AnswerGreetings();
        UnlockAreaManager.Instance.PurchaseSuccessUnlockArea(Area.jurassic);
        GM.Instance.Run(GM.Instance.ZooToZooCoroutine(ZooAirshipType.SPACE, ZooTransitionReason.None));
        PlayUntil(static () => ZooAirshipManager.Instance.GetAirship<ZooAirshipSpace>()?.currentState == ZooAirshipState.INTERACTABLE, atMost: 30);
        Cards.UnlockSubscribeById(Club);
        PlayUntil(static () => Selected?.Get<Animal>()?.animalVariantMeta?.id == "unicorn", atMost: 30);
        var unicorn = Selected;
        PlayUntil(static () => Scene.First<ArrivalGreeting>() is null, atMost: 10);
        // Without this the unicorn would still be selected, and the check below would pass even if
        // the second week did nothing.
        Ship.DeselectAll();
        Assert.Null(Selected);
        Cards.UnlockSubscribeById(Club);
        Frames(5);
        Assert.Same(unicorn, Selected);
        Assert.Null(Scene.First<ArrivalGreeting>());
        NothingWentWrong();
    }

    [Fact]
    public void It_comes_in_an_evening_without_buttons_and_then_there_are_both_daylight_and_buttons_again()
    {
        AnswerGreetings();
        // Kept to compare with: during the arrival another environment is current, and afterwards
        // this one must be back.
        var day = Engine.Environment.Current;
        Cards.UnlockSubscribeById(Club);
        PlayUntil(static () => Ship.currentState == ZooAirshipState.UPGRADING, atMost: 5);
        Frames(90);
        Assert.Equal((false, false), (UIController.Instance.zoo!.Object.Shown, Engine.Environment.Current == day));
        PlayUntil(static () => ZooAirshipManager.Instance.IsAtRest, atMost: 15);
        Assert.Equal((true, true, day), (IsAboard, UIController.Instance.zoo!.Object.Shown, Engine.Environment.Current));
        NothingWentWrong();
    }

    /// <summary>
    /// Null on a ship of another type, so it can be polled during the flight home from space.
    /// </summary>
    static ZooAnimal? Selected => ZooAirshipManager.Instance.GetAirship<ZooAirshipRegular>()?.selectedAdultAnimal.Live;

    /// <summary>Each week can be renewed until its last second, and works until then.</summary>
    [Fact]
    public void Weeks_that_are_over_together_end_half_a_minute_apart()
    {
        foreach (string id in (string[])["iap_subscribe_weeklycard", "iap_subscribe_tamer"]) Cards.UnlockSubscribeById(id);
        Pass(TimeSpan.FromDays(7));
        // Once the time is up the cards no longer count as active, but their benefit is still
        // granted until they leave curentActiveList, one after the other.
        Assert.Equal((false, 1), (Cards.HasActiveSubscribe(), Cards.GetSubscribeAddValueByType(SubscribePlusType.AddBreedingItem)));
        PlayUntil(static () => Cards.curentActiveList.Count == 1, atMost: 31);
        double first = Time.Real;
        PlayUntil(static () => Cards.curentActiveList.Count == 0, atMost: 31);
        Assert.Equal(30, Time.Real - first, 0.1);
        NothingWentWrong();
    }

    [Fact]
    public void One_that_ends_while_the_game_is_closed_leaves_no_trouble()
    {
        Cards.UnlockSubscribeById(Club);
        PlayUntil(static () => IsAboard, atMost: 10);
        Zoo.SetStartingAnimal(Unicorn, false);
        Cloud.Provider.Storage.Save();
        // Eight days pass while nothing runs, so the end of the week has to be noticed on the
        // return, and the saved starting animal replaced.
        ComeBack(daysLater: 8);
        Assert.False(IsAboard);
        Assert.False(Cards.IsSupportAddValueByType(SubscribePlusType.AddBreedingItem));
        Assert.Equal("buffalo0", Zoo.GetStartingAnimal()?.id);
        NothingWentWrong();
    }

    [Theory, InlineData("sub_3_unicorn"), InlineData("try_3_unicorn")]
    public void A_gift_lends_it_with_all_that_belongs_to_it(string id)
    {
        var gift = RewardInfo.Create(id, id, 1)!;
        // Either field may hold the three days, so the larger one is taken.
        Assert.Equal((RewardType.Animal, "unicorn", 3), (gift.Type, gift.GoodsId, Math.Max(gift.SubscribeTryDay, gift.TryDay)));
        gift.Handle("test", false, null);
        PlayUntil(static () => IsAboard, atMost: 20);
        // The gift grants the benefits without counting as an active subscription.
        Assert.Equal((true, false), (Cards.IsSupportAddValueByType(SubscribePlusType.RareAnimalRadio), Cards.HasActiveSubscribe()));
        Pass(TimeSpan.FromDays(3.1));
        PlayUntil(static () => !IsAboard, atMost: 40);
        NothingWentWrong();
    }

    [Fact]
    public void A_pair_in_the_second_nest_has_its_baby_although_the_week_is_over()
    {
        Cards.UnlockSubscribeById(Club);
        var nests = BreedingManager.Instance.breedingData;
        AnimalVariantMeta first = AnimalManager.Instance.GetAnimalVariant("zebra2")!, second = AnimalManager.Instance.GetAnimalVariant("zebra5")!;
        // Cleared so that a true value at the end comes from this breeding.
        first.hasBeenBred.Reset();
        second.hasBeenBred.Reset();
        nests.Breeding(first);
        nests.Breeding(second);
        // zebra2 took the nest with index 0, so zebra5 has to be in the second one.
        Assert.Equal("zebra5", nests.GetActiveBreedVariant(1)?.id);
        Cloud.Provider.Storage.Save();
        ComeBack(daysLater: 8);
        BreedingManager.Instance.OnZooTransition();
        // Asked for again after ComeBack, because first and second were fetched before it.
        Assert.True(AnimalManager.Instance.GetAnimalVariant("zebra5")!.hasBeenBred.Value);
        NothingWentWrong();
    }

    [Fact]
    public void One_that_was_given_for_good_stays_when_the_week_is_over()
    {
        Zoo.AddAnimalByAnimalId("unicorn");
        Cards.UnlockSubscribeById(Club);
        PlayUntil(static () => IsAboard, atMost: 10);
        Pass(TimeSpan.FromDays(7.1));
        // The end of the benefit shows that the loan is over; only then does it mean something
        // that the unicorn is still aboard.
        PlayUntil(static () => !Cards.IsSupportAddValueByType(SubscribePlusType.AddBreedingItem), atMost: 40);
        Frames(10);
        Assert.True(IsAboard);
        Assert.Contains(Zoo.GetGenusUnlockedVariantsMeta(GenusName.epic)!, static epic => epic.id == "unicorn");
        NothingWentWrong();
    }

    [Fact]
    public void Who_was_given_it_for_good_is_led_from_its_page_to_the_membership()
    {
        Zoo.AddDatabaseAnimal("unicorn");
        // Spawned at once, so the animal is aboard before the subscription starts, and this very
        // one must still be alive afterwards.
        Ship.epicEnclosure!.SpawnAnimalImmediate(out var unicorn, out _, Unicorn, -1, checkForDuplicates: true);
        var way = PageOf(unicorn!);
        way.Click.Invoke();
        PlayUntil(static () => Scene.First<SubscribeNewView>() is { Object.Shown: true }, atMost: 5);
        Cards.UnlockSubscribeById(Club);
        Frames(5);
        // The unicorn lives here already, so nothing arrives.
        Assert.Equal((false, true), (way.Object.On, unicorn.Alive));
        NothingWentWrong();
    }

    [Fact]
    public void Who_is_only_lent_it_is_led_to_the_shop_if_both_make_it_better()
    {
        AnswerGreetings();
        Cards.UnlockSubscribeById(Club);
        PlayUntil(static () => Selected?.Get<Animal>()?.animalVariantMeta?.id == "unicorn" && ZooAirshipManager.Instance.IsAtRest, atMost: 30);
        // While it is lent and nothing else improves it the button is off; the entry with
        // luckyLamb then makes the button lead to ShopUI.
        Assert.False(PageOf(Selected!).Object.On);
        Cards.epicAnimalController.AddUpgradeAnimalData("unicorn", "luckyLamb");
        PageOf(Selected!).Click.Invoke();
        PlayUntil(static () => Scene.First<ShopUI>() is { Object.Shown: true }, atMost: 5);
        NothingWentWrong();
    }

    /// <summary>
    /// Enclosure, animal and tab are chosen in this order, and the panel gets 20 frames to show
    /// them. The button is returned even when it is off, so callers can check On.
    /// </summary>
    static Button PageOf(ZooAnimal animal)
    {
        Ship.SelectEnclosure(Ship.epicEnclosure);
        Ship.SelectAdultAnimal(animal);
        UIController.Instance.zooAnimalInfoPanel!.OnTabPressed_Animal();
        Frames(20);
        return Scene.First<InfoViewEpicAnimal>()!.upgradeButton!.Get<Button>()!;
    }

    /// <summary>
    /// Turned back 30 days, the loan goes on, but with no more than 604,800 seconds, one week,
    /// left. Turned ahead 30 days, it is over and the rest doesn't fall below 0. After the second
    /// return it must be over in both cases.
    /// </summary>
    [Theory, InlineData(-30, true), InlineData(30, false)]
    public void A_clock_that_was_turned_neither_takes_it_at_once_nor_lends_it_for_ever(int days, bool runs)
    {
        Cards.UnlockSubscribeById(Club);
        Cloud.Provider.Storage.Save();
        ComeBack(daysLater: days);
        Assert.Equal(runs, Cards.HasActiveSubscribe());
        Assert.InRange(Cards.SecondsLeft(Cards.GetSubscribeModel(Club)), 0, 7 * 86400);
        ComeBack(daysLater: 8);
        Assert.False(Cards.HasActiveSubscribe());
    }
}
