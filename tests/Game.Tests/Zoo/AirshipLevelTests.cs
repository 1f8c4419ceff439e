/*
 * Tests how the airships grow: how the levels of several worlds are joined into one count, what
 * each level brings, what opens the other airships and how requirements are worked out and worded.
 * Helpers such as Grow and Own first set the state of the game, and the tests then ask the upgrade
 * controller, the world manager or a requirement. Some tests change the world data itself to get
 * small numbers.
 */
namespace Game.Tests.Zoo;

public sealed class AirshipLevelTests : ZooGame
{
    [Fact]
    public void The_first_lesson_opens_the_first_level()
    {
        // Upgrade levels count from zero, with -1 for an airship without a world, while the user's
        // level is one higher.
        Assert.Equal((-1, 0), (Regular.GetAirshipUpgradeLevel(), Airships.GetUserLevel()));
        Regular.UnlockWorld();
        Assert.Equal((0, 1), (Regular.GetAirshipUpgradeLevel(), Airships.GetUserLevel()));
        Assert.Equal(Area.Savannah, WorldManager.Instance.GetSelectedWorld(ZooAirshipType.REGULAR)?.area);
    }

    [Fact]
    public void Nothing_is_left_to_grow_after_the_last_level()
    {
        Grow(airshipLevel: 99);
        // Since levels start at 0, the last one is the maximum less one, however far beyond it the
        // request goes.
        Assert.Equal(Regular.GetAirshipMaxUpgradeLevel() - 1, Regular.GetAirshipUpgradeLevel());
    }

    [Fact]
    public void Worlds_lie_end_to_end()
    {
        Regular.areaUnlockOrder = [Area.Savannah, Area.jungle, Area.alpine];
        // The worlds are cut to 4, 3 and 3 levels. So 0 to 3 belong to Savannah, 4 to 6 to jungle,
        // 7 to 9 to alpine, and 10 lies past the end and gives None.
        foreach (var (area, levels) in new[] { (Area.Savannah, 4), (Area.jungle, 3), (Area.alpine, 3) })
        {
            var world = WorldManager.Instance.GetWorldMetaByArea(area)!;
            world.shipLevelUpgrades = world.shipLevelUpgrades[..levels];
        }

        Assert.Equal(10, Regular.GetAirshipMaxUpgradeLevel());
        Assert.Equal("Savannah Savannah Savannah Savannah jungle jungle jungle alpine alpine alpine None",
            string.Join(' ', Enumerable.Range(0, 11).Select(Regular.GetAreaAtLevel)));

        Regular.UnlockedAreaIdx.Value = 1;
        Regular.UpdateAreaLevel(0, 3);
        Regular.UpdateAreaLevel(1, 1);
        // The four levels of Savannah are complete, and level 1 of jungle comes after them: 4 + 1
        // = 5.
        Assert.Equal(5, Regular.GetAirshipUpgradeLevel());
    }

    [Fact]
    public void Every_regular_world_has_five_levels_and_every_level_something_new()
    {
        Assert.Equal(25, Regular.GetAirshipMaxUpgradeLevel());
        var met = new HashSet<GenusName>();
        for (int level = 0; level < 25; level++)
        {
            var news = Regular.GetAnimalsUnlockedAtLevel(level);
            // The first level of a world, at 0, 5, 10 and so on, has to bring at least two new
            // animals, the others at least one.
            Assert.True(news.Length >= (level % 5 == 0 ? 2 : 1), $"level {level} brings {string.Join(", ", news)}");
            // Add returns false for a genus met before, so an animal that is announced twice fails
            // here.
            Assert.All(news, genus => Assert.True(met.Add(genus), $"{genus} again at level {level}"));
        }
        // The comparison goes both ways: no animal of these worlds may be missing from the levels,
        // and none may turn up that does not live there. The range relies on the order of the
        // areas in the enum.
        var living = AnimalManager.Instance.GetAnimalsMeta().Where(s => s.area is >= Area.Savannah and <= Area.arctic && s.baseWorldMeta is not null);
        Assert.Equal(living.Select(static s => s.genusName).ToHashSet(), met);
    }

    /// <summary>
    /// The rows come in pairs, one level below the threshold and the threshold itself, so a shift
    /// by one is noticed.
    /// </summary>
    [Theory]
    [InlineData(Area.jurassic, 6, false)]
    [InlineData(Area.jurassic, 7, true)]
    [InlineData(Area.ocean, 2, false)]
    [InlineData(Area.ocean, 3, true)]
    [InlineData(Area.greatwall, 21, false)]
    [InlineData(Area.greatwall, 22, true)]
    public void Other_airships_wait_for_levels_of_the_first(Area area, int level, bool open)
    {
        Grow(level);
        Assert.Equal(open, WorldManager.Instance.IsAreaUnlockPrerequisiteComplete(area));
    }

    [Fact]
    public void A_world_on_trial_is_open_at_any_level_for_as_long_as_it_is_lent()
    {
        static bool IsOpen() => WorldManager.Instance.IsAreaUnlockPrerequisiteComplete(Area.jurassic);
        // At level 0 jurassic would be closed, as it needs level 7, so only the loan can open it.
        Grow(0);
        TryManager.Instance.SetStandaloneRewardTarget("jurassic", day: 1, isSubscribe: false);
        TryManager.Instance.SetStandaloneRewardTarget("jurassic", day: 2, isSubscribe: false);
        Assert.True(IsOpen());
        Assert.True(ZooAirshipManager.Instance.IsAirshipUnlocked(ZooAirshipType.SPACE), "its ship is lent with it");

        ComeBack(daysLater: 2);
        Assert.True(IsOpen());
        Pass(TimeSpan.FromDays(1));
        Assert.False(IsOpen());
    }

    [Fact]
    public void Requirements_follow_the_newest_world()
    {
        Grow(0);
        // The multiplier halves the 20 animals to 10. Nine therefore leave one to catch, and the
        // tenth fulfils the requirement, which also changes its wording.
        Regular.CurrentWorld!.progressCostMultiplier = 0.5f;
        var animals = new UpgradeRequirement(UpgradeRequirementType.TotalAnimalCount, 20, "", Area.None);
        string[] ids = [.. AnimalManager.Instance.GetAnimalsMeta().SelectMany(static s => s.GetVariants()).Select(static v => v.id).Take(10)];
        Own(ids[..9]);
        Assert.Equal((false, "Catch one more animal"), (Regular.CheckUpgradeRequirement(animals), animals.GenerateLocalisedDescription()));
        Own(ids[9]);
        Assert.Equal((true, "10 animals in your zoo"), (Regular.CheckUpgradeRequirement(animals), animals.GenerateLocalisedDescription()));
    }

    [Fact]
    public void A_requirement_that_begins_with_the_species_has_its_capital()
    {
        Grow(0);
        Own("zebra0");
        for (int level = 0; level < 2; level++) Owned.UpgradeGenus(GenusName.zebra, prepaidUpgrade: true);
        Assert.Equal("Zebra pen at level 1", UpgradeRequirement.Parse("AnimalHabitatLevel 1 zebra0").GenerateLocalisedDescription());
    }

    /// <summary>
    /// A third of 9 is 3, and the first step is the starting point: 1 leaves 9, 2 leaves 6, and 4
    /// leaves 9 - 3 * 3 = 0. With nothing left to do, the text tells what was done.
    /// </summary>
    [Theory]
    [InlineData(1, "Complete 9 missions")]
    [InlineData(2, "Complete 6 missions")]
    [InlineData(4, "0 missions completed")]
    public void Each_step_of_the_cash_cow_spares_a_third_of_the_missions(int cashCow, string told)
    {
        Grow(0);
        EconomyManager.Instance.cashCowPurchasedMultiplier.Value = cashCow;
        Assert.Equal(told, UpgradeRequirement.Parse("MissionsCompleted 9").GenerateLocalisedDescription());
    }

    [Fact]
    public void The_global_edition_asks_for_its_own_amounts()
    {
        var needs = WorldManager.Instance.GetWorldMetaByArea(Area.jungle)!.shipLevelUpgrades[0].requirements;
        // Comparing the whole list also checks that this level has a single requirement.
        Assert.Equal([13], needs.Select(static n => n.availableFloat));
    }
}
