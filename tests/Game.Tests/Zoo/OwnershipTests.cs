/*
 * Checks which animals count as owned, and what follows from it for saving, counting, gifts and
 * the start of a run. Owning an animal and having a place for it are separate: an animal of a
 * closed world is recorded without a pen. Tests that call ComeBack ask again after a restart, so
 * they cover the save as well.
 */
namespace Game.Tests.Zoo;

public sealed class OwnershipTests : ZooGame
{
    [Fact]
    public void An_animal_is_taken_in_once()
    {
        Grow(0);
        Owned.AddIndividualAnimal(Skin("buffalo0"), "M_1_1_1_1", true);
        Owned.AddNameToDatabase("buffalo0", "F_2_2_2_2");

        // Null means that nothing was added. The refused animal must not touch the name either:
        // the gender is still read from the F of the name stored before it.
        Assert.Null(Owned.AddIndividualAnimal(Skin("buffalo0"), "M_3_3_3_3", true));

        Assert.Equal(1, Owned.AnimalCountTotal_AlreadyGet());
        Assert.Equal("F", Owned.GetAnimalGenderString("buffalo0"));
    }

    [Fact]
    public void What_was_caught_is_still_there_tomorrow()
    {
        Grow(0);
        Owned.AddIndividualAnimal(Skin("zebra0"), "", true);

        ComeBack();

        Assert.True(Owned.HasAnimalById("zebra0"));
        Assert.False(Owned.CanCaptureAnimal(Skin("zebra0")));
        Assert.Equal(0, Regular.GetAirshipUpgradeLevel());
    }

    /// <summary>On a slow computer the zoo opens before everything has been prepared.</summary>
    [Fact]
    public void What_was_caught_is_kept_while_the_ship_is_still_made_ready()
    {
        Grow(0);
        Scene.Add(new GameObject("late").And<ZooAhead>());
        Frames(10);
        Owned.AddIndividualAnimal(Skin("zebra0"), "", true);
        ComeBack();
        Assert.True(Owned.HasAnimalById("zebra0"));
    }

    [Fact]
    public void An_animal_of_a_world_that_is_closed_is_owned_without_a_place()
    {
        Grow(0);
        // Here null only means that there is no place, for the animal is owned all the same. A
        // caller can't tell failure from the result alone and has to ask HasAnimalById.
        Assert.Null(Owned.AddIndividualAnimal(Skin("gorilla0"), "", true));
        Assert.Null(Owned.AddAnimalByAnimalId("tiger0"));
        Assert.True(Owned.HasAnimalById("gorilla0") && Owned.HasAnimalById("tiger0"));
        Assert.Equal((null, null), (Owned.GetEnclosureOfGenus(GenusName.gorilla), Owned.GetEnclosureOfGenus(GenusName.tiger)));
    }

    [Fact]
    public void Skins_count_from_the_day_that_the_natural_one_is_caught()
    {
        Own("zebra1", "zebra2");
        // Without zebra0 the two skins count as 0; once it is there all three count at once.
        Assert.Equal(0, Owned.GetGenusAnimalCount(GenusName.zebra, false, true));
        Own("zebra0");
        Assert.Equal(3, Owned.GetGenusAnimalCount(GenusName.zebra, false, true));
    }

    [Fact]
    public void Skins_that_are_only_sold_or_count_only_once_they_are_caught_can_be_left_out()
    {
        var (zebras, sold) = (Species(GenusName.zebra), Skin("zebra1"));
        sold.onlySpawnsIfIAPPurchased = Skin("zebra2").doNotCountUnlessCaptured = true;
        Own("zebra0", "zebra1");
        Assert.Contains(sold, Owned.GetGenusUnlockedVariantsMeta(zebras));
        // Passing false for ignoreIapAnimal drops the sold skin, although it is owned; the default
        // keeps it in the list.
        Assert.DoesNotContain(sold, Owned.GetGenusUnlockedVariantsMeta(zebras, ignoreIapAnimal: false));
        Assert.Equal(zebras.GetVariantCount(), Owned.GetGenusAnimalMax(GenusName.zebra, ignoreDoNotCountUnlessCapturedAnimals: false));
        // By default the maximum leaves out the skins flagged doNotCountUnlessCaptured, such as
        // zebra2, which is not owned here.
        Assert.Equal(zebras.GetVariantCount() - zebras.animalVariantsMeta.Count(static skin => skin.doNotCountUnlessCaptured),
            Owned.GetGenusAnimalMax(GenusName.zebra));
    }

    [Fact]
    public void A_random_gift_counts_as_owned_when_nothing_is_left_to_give()
    {
        Grow(0);
        Assert.False(Owned.HasAnimalById("random_animal"));
        var all = Owned.GetRandomList();
        // Asking for five more than exist gives the whole list, without repeats or fillers. Once
        // all are owned the answer is null, not an empty list.
        Assert.Equal(all.Order(), Owned.GetAvailableRandomAnimal(all.Count + 5)!.Order());

        Own([.. all]);

        Assert.True(Owned.HasAnimalById("random_animal"));
        Assert.Null(Owned.GetAvailableRandomAnimal(1));
    }

    /// <summary>The gift promises "Three new animals move in at once", so it holds no animal that has to wait for the first of its kind.</summary>
    [Fact]
    public void A_random_gift_moves_in_at_once_if_it_can()
    {
        Grow(6);
        Own("buffalo0", "zebra0");
        // The gift is drawn at random, so one good draw would prove little.
        for (int gift = 0; gift < 20; gift++)
            Assert.DoesNotContain(Owned.GetAvailableRandomAnimal(3)!, static animal => AnimalManager.Instance.IsAnimalLocked(animal, needBaseAnimal: true));
    }

    [Fact]
    public void Runs_begin_on_the_buffalo_until_the_player_chooses()
    {
        // Nothing is owned yet, and still there is an animal to start on.
        Assert.Equal("buffalo0", Owned.GetStartingAnimal()?.id);
        Own("buffalo0", "zebra0");
        Owned.SetStartingAnimal(Skin("zebra0"), isRandom: false);
        Assert.Equal("zebra0", Owned.GetStartingAnimal()?.id);
    }
}
