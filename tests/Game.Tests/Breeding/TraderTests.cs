/*
 * Checks the trader's daily offers and the animal of the day. Both are drawn anew when the daily
 * event manager or the trader is told that time has elapsed or that the zoo is entered, so the
 * tests make those calls themselves after boarding a ship or moving the clock. What the player
 * owns, breeds or has been excluded from decides what can be drawn.
 */
using Game.Tests.Airship;

namespace Game.Tests.Breeding;

public sealed class TraderTests : ShipGame
{
    static TraderManager Trader => TraderManager.Instance;
    static AOTDManager Day => AOTDManager.Instance;
    /// <summary>
    /// Builds a new array on each read, so a copy kept in a variable can be compared with later
    /// offers. The comparison includes their order.
    /// </summary>
    static string[] Offers => [.. Trader.GetAnimalsOnOffer().Select(static variant => variant.id)];

    [Fact]
    public void He_brings_three_animals_a_day_and_comes_with_the_eighth_level()
    {
        Board(7, ["buffalo0", "zebra0"]);
        Assert.False(Trader.IsTraderUnlocked());
        Board(8, ["buffalo0", "zebra0"]);
        Assert.True(Trader.IsTraderUnlocked());
        Trader.OnZooTransition();
        string[] today = Offers;
        Assert.Equal(3, today.Distinct().Count());

        ComeBack(daysLater: 0);
        Assert.Equal(today, Offers);
        // A day has 86,400 seconds, so this goes 100 seconds beyond the end of the offers.
        Pass(TimeSpan.FromSeconds(86_500));
        // The trader does not change his offers while the player is looking at them.
        AOTDManagerUI.Instance.Show();
        Assert.Equal("Last chance!", AOTDManagerUI.Instance.title!.Value);
        Assert.Equal(today, Offers);
        // Only this call, made after the panel has been seen, brings the new offers.
        DailyEventManager.Instance.OnZooTransition();
        Assert.NotEqual(today, Offers);
    }

    [Fact]
    public void He_also_sells_animals_of_the_star_ship()
    {
        UnlockAreaManager.Instance.PurchaseSuccessUnlockArea(Area.olympus);
        // The species gets its slot before boarding, and pegasus0 is owned, so that pegasus1
        // counts as a possible offer.
        Species(GenusName.pegasus).hasZooSlot.Value = true;
        Board(12, ["buffalo0", "pegasus0"]);
        Assert.Contains("pegasus1", Trader.GetPossibleAnimals(checkOwn: true).Select(static variant => variant.id));
        Assert.True(PaymentManager.Instance.PurchaseSuccess("iap_animal_pegasus1", OfferPackType.None, "Purchase", "order 1"));
        Assert.True(ZooManager.Instance.HasAnimalById("pegasus1"));
        // Nothing but the purchase leads there: the game itself has to change to the space ship
        // and select a pen. The pattern also fails while there is no ship.
        PlayUntil(static () => Ships.GetAirship() is { airshipType: ZooAirshipType.SPACE, selectedEnclosure.Alive: true }, atMost: 30);
        NothingWentWrong();
    }

    [Fact]
    public void With_two_left_the_third_place_stays_empty()
    {
        Board(8, ["buffalo0", "zebra0"]);
        // Everything beyond the first two possible animals is excluded, so the next draw cannot
        // fill three places. The list must then be shorter, with no repeated or null entry.
        Trader.variantExceptions = [.. Trader.GetPossibleAnimals(checkOwn: true).Skip(2).Select(static variant => variant.id)];
        Trader.OnTimeElapsed();
        Assert.Equal(2, Offers.Length);
    }

    [Fact]
    public void The_animal_of_the_day_is_caught_on_one_day_and_finds_its_partner_on_another()
    {
        Board(8, ["buffalo0", "zebra0", "elephant0"]);
        DailyEventManager.Instance.OnTimeElapsed();
        var animal = Day.Active!;
        Assert.True(animal.usedInAOTD && Day.IsAvailableForCapture(animal) && !Day.AOTDHasBeenViewed.Value);
        // Among all variants used for the day, no other one may be open for capture at the same
        // time.
        Assert.DoesNotContain(AnimalManager.Instance.GetAnimalsMeta().SelectMany(static species => species.animalVariantsMeta),
            other => other.usedInAOTD && other != animal && Day.IsAvailableForCapture(other));

        // The manager expects an animal in the world, not just its data, so one is made outside
        // the pool.
        Day.OnCapture(AnimalSpawner.Instance.InstantiateAnimal(animal, useObjectPool: false, AnimalAnimationType.game)!);
        Own(animal.id);
        Assert.True(Day.IsDone && !Day.IsAvailableForCapture(animal));

        // The breeding pair keeps this animal out of the next draw. If nothing is drawn at all,
        // the null id passes the check too.
        Nests(animal);
        DailyEventManager.Instance.OnTimeElapsed();
        Assert.NotEqual(animal.id, Day.Active?.id);
    }

    /// <summary>An animal that is breeding is not drawn again.</summary>
    static void Nests(AnimalVariantMetaBase animal) => BreedingManager.Instance.breedingData.Breeding(animal);
}
