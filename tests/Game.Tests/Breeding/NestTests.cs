/*
 * Checks how a pair of animals breeds in a nest: how long it takes, what skipping the wait costs,
 * how many pairs fit and what the breeding pen shows. A test puts a pair into the breeding data,
 * then moves the clock, the save or the ship, and reads the outcome from the nest, the pen or the
 * info panel. Settings such as the breeding time are changed before the pair goes in. Nests are
 * addressed by index, starting at 0, and the ocean ship keeps breeding data apart from that of the
 * space ship.
 */
namespace Game.Tests.Breeding;

public sealed class NestTests : BreedingGame
{
    /// <summary>
    /// The breeding time counts half days of 43,200 seconds: 0.5 gives 21,600, while 30 would give
    /// 1,296,000 and is cut to 24 half days. In the zero row the progress must still lie between 0
    /// and 1, which a NaN from dividing by zero would not.
    /// </summary>
    [Theory, InlineData(0.5f, 21_600), InlineData(30, 1_036_800), InlineData(0, 0)]
    public void A_pair_needs_its_half_days_but_never_more_than_twelve_days(float halfDays, int seconds)
    {
        Skin("zebra0").breedingTime = halfDays;
        Nest.Breeding(Skin("zebra0"));
        Assert.Equal(seconds, Nest.GetBreedingTime());
        Assert.InRange(Nest.GetBreedingTimeProgress(), 0, 1);
        if (seconds == 0) Assert.Equal(0, Nest.GetFastForwardCost());
    }

    /// <summary>
    /// Amounts go down to a round step that is wider for larger prices: 137 loses 12, but 1,999
    /// loses 249 although 2,000 is only one away.
    /// </summary>
    [Theory, InlineData(137, 125), InlineData(480, 450), InlineData(1_999, 1_750), InlineData(12_345, 12_000)]
    public void Prices_are_round(int price, int asked) => Assert.Equal(asked, EconomyManager.NiceRounding(price, isNeedZero: true));

    [Fact]
    public void Half_the_time_costs_half_the_price()
    {
        // With the scale at 0 the six hours cost 100. Taking 10,800 of the 21,600 seconds away
        // halves that, so the price follows the time remaining and not the full breeding time.
        Breeding.breedingCostScale = 0;
        Skin("zebra0").breedingTime = 0.5f;
        Nest.Breeding(Skin("zebra0"));
        Assert.Equal(100, Nest.GetFastForwardCost());
        Nest.ReduceTime(10_800);
        Assert.Equal(50, Nest.GetFastForwardCost());
    }

    [Fact]
    public void A_pair_is_still_there_when_the_player_comes_back_and_a_day_later_its_baby()
    {
        Nests.Breeding(Skin("zebra1"));
        Cloud.Provider.Storage.Save();
        ComeBack(daysLater: 0);
        Assert.Equal("zebra1", Nest.activeBreedVariant?.id);
        // The range leaves room for up to 600 seconds to go by between the save and the return.
        Assert.InRange(Nest.GetBreedingTimeRemaining(), Nest.GetBreedingTime() - 600, Nest.GetBreedingTime());
        Pass(TimeSpan.FromDays(1.1));
        Breeding.OnZooTransition();
        Assert.True(Skin("zebra1").hasBeenBred.Value);
        Assert.Equal("", Nest.activeBreedId.Value);
    }

    [Fact]
    public void Each_pair_is_seen_in_the_pen_once()
    {
        Nests.Breeding(Skin("zebra1"));
        var pen = Ship.breedingEnclosure!;
        Ship.SelectEnclosure(pen);
        // Selecting the pen is enough to bring its animals, as the test with the card shows.
        // Running the spawn routine as well gives a second chance to create the pair, and the wait
        // below lets a late double appear before the count is repeated.
        pen.Run(pen.SpawnInitialAnimals());
        PlayUntil(() => pen.animalList.Count == 2, atMost: 15);
        Wait(10);
        Assert.Equal(2, pen.animalList.Count);
        Nests.CancelBreedData(0);
        BreedingManager.ClearPen();
        Assert.Empty(pen.animalList);
    }

    [Fact]
    public void The_pen_is_fenced_and_dressed_like_the_first_one_of_the_ship()
    {
        var pen = Ship.breedingEnclosure!;
        Ship.SelectEnclosure(pen);
        PlayUntil(() => Array.TrueForAll(pen.fences, static fence => fence.Alive), atMost: 5);
        Assert.Null(pen.shelterUpgrades!.tempHome);
        // The decoration is given to the buffalo pen, yet the shelter is expected in the breeding
        // pen, which had none until now.
        DecorationManager.Instance.UpdateDecorationEnclosure(
            DecorationManager.Instance.GetDecoration("savannah_Decoration2005", false)!, Pen(GenusName.buffalo));
        Assert.True(pen.shelterUpgrades.tempHome.Alive);
        NothingWentWrong();
    }

    [Fact]
    public void The_second_nest_belongs_to_a_card()
    {
        Assert.Equal((1, 1), (Nests.GetBreedCountMax(), Nests.GetCurrentCanBreedCount()));
        Nests.Breeding(Skin("zebra0"));
        // The only nest is taken by then, so this pair must be turned away without replacing the
        // first.
        Nests.Breeding(Skin("zebra1"));
        Assert.Equal(("zebra0", null), (Nest.activeBreedVariant?.id, Nests.GetActiveBreedVariant(1)?.id));
    }

    [Fact]
    public void With_the_card_two_pairs_breed_at_once_and_two_more_in_the_sea()
    {
        // The card is found by what it grants, so the test does not depend on its id. The same
        // card raises the ocean's count to 2.
        var card = SubscribeModel.All.First(static card => card.Get(SubscribePlusType.AddBreedingItem) is not null);
        Assert.True(SubscribeManager.Instance.UnlockSubscribeById(card.Id));
        Nests.Breeding(Skin("zebra0"));
        Nests.Breeding(Skin("zebra1"));
        Assert.Equal(("zebra1", 0, 2), (Nests.GetActiveBreedVariant(1)?.id, Nests.GetCurrentCanBreedCount(),
            Breeding.GetBreedingDataByAirship(ZooAirshipType.OCEAN).GetCurrentCanBreedCount()));
        Ship.SelectEnclosure(Ship.breedingEnclosure);
        // Two nests with two animals each make four.
        PlayUntil(static () => Ship.breedingEnclosure!.animalList.Count == 4, atMost: 25);
        NothingWentWrong();
    }

    [Fact]
    public void The_sea_has_nests_of_its_own()
    {
        Nests.Breeding(Skin("zebra0"));
        Assert.Same(Nests, Breeding.GetBreedingDataByAirship(ZooAirshipType.SPACE));
        Assert.Equal(1, Breeding.GetBreedingDataByAirship(ZooAirshipType.OCEAN).GetCurrentCanBreedCount());
    }

    /// <summary>The space airship has no nests. The pen of an animal that breeds used to be empty there, and a touch on its face did nothing.</summary>
    [Theory, InlineData(ZooAirshipType.REGULAR, "zebra0"), InlineData(ZooAirshipType.SPACE, "pterodactyl0")]
    public void Whoever_misses_an_animal_reads_where_it_is_and_is_led_there(ZooAirshipType ship, string id)
    {
        Grow(8);
        Own(id);
        Skin(id).baseAnimalMeta!.HasZooSlotVerified(false);
        Ships.UnloadAirship();
        Frames(2);
        Ships.LoadAirship(ship, ZooTransitionReason.None);
        // The state is set by hand, so the test need not wait for the ship to become ready for
        // input.
        Ship.currentState = ZooAirshipState.INTERACTABLE;
        Nests.Breeding(Skin(id));

        Ship.SelectEnclosure(Pen(Skin(id).genusName));
        Assert.Contains(Skin(id).Name, UIController.Instance.zooAnimalInfoPanel!.GetInfoView(InfoViewType.Enclosure)!.infoNumberTamed!.Value);
        Scene.First<SkinAlbum>()!.Object.Child(0).Get<Button>()!.Click.Invoke();
        // The ship is fetched anew on each check and may be null, because the way from the space
        // ship leads to another ship.
        PlayUntil(static () => Ships.GetAirship()?.selectedEnclosure is ZooBreedingEnclosure, atMost: 30);
        NothingWentWrong();
    }

    [Fact]
    public void Somebody_whom_nobody_knows_can_be_sent_away()
    {
        // The id belongs to no known animal. It still occupies the nest, so the count stays at 0
        // until the entry is cancelled.
        Nest.activeBreedId.Value = "quagga0";
        Assert.Equal(0, Nests.GetCurrentCanBreedCount());
        Assert.True(Nest.IsLost);
        Nests.CancelBreedData(0);
        Assert.Equal(1, Nests.GetCurrentCanBreedCount());
    }
}
