/*
 * Checks the numbers on the progress page against the managers they come from. The constructor
 * opens the regular world, gives the player three animals and builds the page; the tests then
 * change what is owned or unlocked and call UpdateProgress, since the page is asked to count again
 * each time. Row finds the part of the page that belongs to one world.
 */
namespace Game.Tests.Flow;

public class ProgressTests : Zoo.ZooGame
{
    readonly ProgressScreen page;

    public ProgressTests()
    {
        Regular.UnlockWorld();
        Own("buffalo0", "buffalo1", "zebra0");
        // The page is built hidden inside its menu, so the search has to include hidden objects.
        page = Scene.Add(new GameObject("menu").With(ProgressScreen.Build())).GetInChildren<ProgressScreen>(hidden: true)!;
    }

    /// <summary>
    /// Single also fails if a world is missing from the page or stands there twice.
    /// </summary>
    ProgressScreenWorld Row(Area area) => page.worlds.Single(row => row.area == area);

    [Fact]
    public void A_world_tells_who_was_found_and_a_closed_one_not_even_its_name()
    {
        page.UpdateProgress();
        var savannah = Row(Area.Savannah);
        Assert.Equal("Savannah", savannah.label.Value);
        // The three are the animals given in the constructor. The total is left open, so that new
        // species don't break the test.
        Assert.StartsWith("Caught 3 / ", savannah.animalsFound.text.Value);
        Assert.Equal(["???", "???"], [Row(Area.ocean).label.Value, Row(Area.jurassic).label.Value]);
        Assert.Equal(0, Row(Area.ocean).faces.ChildCount);

        // An animal offered as a reward from a closed world is enough to reveal that world's name.
        TryManager.Instance.SetStandaloneRewardTarget("ocean", 3, false);
        page.UpdateProgress();
        Assert.Equal("Ocean", Row(Area.ocean).label.Value);
    }

    /// <summary>The wardrobe, the nests and the map have to show the same numbers.</summary>
    [Fact]
    public void One_thing_has_one_count_on_every_page()
    {
        UnlockAreaManager.Instance.PurchaseSuccessUnlockArea(Area.jurassic);
        page.UpdateProgress();
        var hats = HatManager.Instance.GetHatsOrderered(includeLocked: true);
        // The list with the locked hats has one entry more than the page counts, hence the
        // subtraction.
        Assert.Equal($"Hats 1 / {hats.Count - 1}", page.hatsUnlocked.text.Value);
        Assert.Equal($"Babies 0 / {BreedingManager.Instance.GetTotalPossibleBabyCount()}", page.babiesFound.text.Value);
        // Only the world that was just bought may be named; the other two still show question
        // marks.
        Assert.Equal([true, false, false], ((Area[])[Area.jurassic, Area.olympus, Area.greatwall]).Select(area => Row(area).label.Value != "???"));
    }

    [Fact]
    public void Nobody_is_done_before_the_parks_are_built()
    {
        // Everything but the parks is completed here: each variant is owned and bred, each
        // enclosure built and upgraded to its last level, and three hats are credited to each
        // species.
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
        {
            foreach (var skin in species.animalVariantsMeta)
            {
                ZooManager.Instance.AddDatabaseAnimal(skin.id);
                skin.hasBeenBred.Value = true;
            }
            species.enclosureBuilt.Value = true;
            ZooManager.Instance.SetGenusUpgradeLevel(species.genusName, species.upgradeModifiers.Count);
            species.hatRewardCount.Value = 3;
        }
        foreach (var hat in HatManager.Instance.hatsUnlocked) hat.Value = true;
        page.UpdateProgress();
        Assert.Equal("100%", Row(Area.Savannah).percentageText.Value);
        Assert.False(page.parks.Object.On);
        // The savannah is whole, yet the total has to stay below 100% while the parks are hidden
        // and unbuilt.
        Assert.NotEqual("100%", page.totalPercentageText.Value);
    }

    /// <summary>The player begins with one of the hats, which is not counted.</summary>
    [Fact]
    public void Ranks_do_not_run_out_of_hats_before_the_collection_is_whole()
    {
        page.UpdateProgress();
        // Adds up the hats that the worlds ask for and takes away those that can be won. A result
        // of 2 would mean that two ranks have no hat left to give; zero or less is enough.
        int lacking = page.worlds.Sum(static world => world.Collected.HatTarget) - (HatManager.Instance.numberOfAvailableHats - 1);
        Assert.True(lacking <= 0, $"Each species brings its riders three hats: {lacking} more are wanted in content/Hats/Collection.json");
    }

    /// <summary>Hats that came with the savannah's ranks, or were won elsewhere, used to be missing from the other worlds for ever.</summary>
    [Fact]
    public void Whoever_has_every_hat_lacks_none_in_any_world()
    {
        Grow(24);
        foreach (var species in AnimalManager.Instance.SpeciesOf(Area.Savannah)) species.hatRewardCount.Value = 6;
        page.UpdateProgress();
        // The savannah's six rewards per species must not be credited to the jungle.
        Assert.Equal("Hats 0 / 18", Row(Area.jungle).hatsUnlocked.text.Value);
        HatManager.Instance.UnlockAllHat();
        page.UpdateProgress();
        // Owning the hats is what counts here, wherever they were won: no reward count of the
        // jungle was touched.
        Assert.Equal("Hats 18 / 18", Row(Area.jungle).hatsUnlocked.text.Value);
    }

    [Fact]
    public void The_numbers_below_are_never_the_same_one_twice()
    {
        // Which statistics appear is left to chance, so one visit could pass by luck; twenty make
        // a repetition likely to show.
        for (int visit = 0; visit < 20; visit++)
        {
            page.UpdateProgress();
            Assert.Equal(page.randomStatisticText.Length, page.randomStatisticText.Select(static text => text.Value).Distinct().Count());
        }
    }
}
