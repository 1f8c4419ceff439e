/*
 * Checks how pens are built and raised, what that costs, and which pen the player is advised to
 * spend on. UpgradeGenus serves both purposes: its first paid call builds the pen, and later ones
 * add levels up to nine. The advice is tested with a purse filled to a known sum, because it
 * depends on what the player can afford. The last tests cover saved levels, the prices of the
 * chain and rounding.
 */
namespace Game.Tests.Zoo;

public sealed class PenUpgradeTests : ZooGame
{
    [Fact]
    public void A_pen_is_paid_level_by_level_and_teaches_its_species()
    {
        Own("zebra0");
        // The animal is owned but the purse can't pay, so the call must refuse.
        Assert.False(Owned.UpgradeGenus(GenusName.zebra, false));
        EconomyManager.Instance.EarnMoney(100_000, "test", "");
        int before = EconomyManager.Instance.CurrentMoney, cost = Owned.GetBuildCost(Species(GenusName.zebra));
        Assert.True(Owned.UpgradeGenus(GenusName.zebra, false));
        Assert.Equal(before - cost, EconomyManager.Instance.CurrentMoney);

        for (int level = 0; level < 9; level++)
        {
            Assert.True(Owned.GetGenusNextUpgradeCost(GenusName.zebra) > 0);
            Assert.True(Owned.UpgradeGenus(GenusName.zebra, false));
        }

        before = EconomyManager.Instance.CurrentMoney;
        // A cost of 0 means fully grown, not free: the next call is refused and takes no coins.
        // The total is 9 after ten paid calls, as building is no level.
        Assert.Equal(0, Owned.GetGenusNextUpgradeCost(GenusName.zebra));
        Assert.False(Owned.UpgradeGenus(GenusName.zebra, false));
        Assert.Equal((before, 9), (EconomyManager.Instance.CurrentMoney, Owned.GetTotalUpgradeCount(Area.Savannah)));

        float learned = Species(GenusName.zebra).animalUpgrades.GetUpgrade(UpgradeKeys.rideLength)!.Value;
        ComeBack();
        Assert.Equal(9, Owned.GetGenusUpgradeLevel(GenusName.zebra));
        // What the species has learned must be the same after a restart, neither lost nor applied
        // twice.
        Assert.Equal(learned, Species(GenusName.zebra).animalUpgrades.GetUpgrade(UpgradeKeys.rideLength)!.Value);
    }

    [Fact]
    public void The_player_is_advised_of_the_dearest_pen_within_reach_and_the_cheapest_beyond()
    {
        Grow(4);
        Own("buffalo0", "zebra0", "elephant0", "lion0");
        AnimalMeta[] byPrice =
            [.. ((GenusName[])[GenusName.buffalo, GenusName.zebra, GenusName.elephant, GenusName.lion]).Select(Species).OrderBy(Owned.GetBuildCost)];
        EconomyManager.Instance.ClearMoney();
        // The purse holds exactly the second price, which puts the line between byPrice[1] and
        // byPrice[2]. This needs those two prices to differ.
        EconomyManager.Instance.EarnMoney(Owned.GetBuildCost(byPrice[1]), "test", "");

        Assert.Equal((byPrice[1], byPrice[2]), (Owned.GetExpensiveRequiredHabitat(), Owned.GetCheapestUnaffordableUpgradeOrHabitat()));
        // No pen is built yet, so there is nothing to upgrade, only pens to build.
        Assert.Null(Owned.GetExpensiveAffordableUpgrade());
    }

    /// <summary>Pens of the farther ships look dearer, but grow without coins. With some thousand coins the player was advised of nothing else.</summary>
    [Fact]
    public void Nobody_is_advised_of_a_pen_that_is_not_for_sale()
    {
        Own("zebra0", "clownfish0");
        foreach (var species in ((GenusName[])[GenusName.zebra, GenusName.clownfish]).Select(Species))
            species.hasZooSlot.Value = species.enclosureBuilt.Value = true;
        EconomyManager.Instance.EarnMoney(10_000, "test", "");
        Assert.Equal(Species(GenusName.zebra), Owned.GetExpensiveAffordableUpgrade());
    }

    /// <summary>A present can be an animal whose world is still closed. Its pen can't be built, but was the dearest of all.</summary>
    [Fact]
    public void Nobody_is_advised_to_build_a_pen_that_has_no_place_yet()
    {
        Grow(0);
        Own("zebra0", "polarbear0");
        EconomyManager.Instance.EarnMoney(100_000, "test", "");
        Assert.Equal(Species(GenusName.zebra), Owned.GetExpensiveRequiredHabitat());
    }

    [Fact]
    public void Levels_that_no_longer_exist_are_forgotten()
    {
        // A stored 12 lies above the nine levels there are, and loading must cut it to 9.
        new CloudInt("zebraUpgradeLevels", 0, PersistenceType.Highest).Value = 12;
        Cloud.Provider.Storage.Save();
        Frames(2);
        Owned.LoadGenusUpgrades();
        Assert.Equal(9, Owned.GetGenusUpgradeLevel(GenusName.zebra));
    }

    [Fact]
    public void The_chain_prices_by_its_tables_and_beyond_them_by_their_ends()
    {
        var chain = npsManager.Instance;
        chain.enclosureCosts = [[100, 200], [617, 1000]];
        chain.zooUpgradeCosts = [500, 900];
        chain.dayRangeCostScales = [new(0, 3, 2), new(4, 9, 10)];

        // The scale of 2 from the first range of days applies: 617 becomes 1234 and is rounded to
        // 1250. Indices of 30 and 8 lie outside the table and take its last corner, 1000 times 2.
        Assert.Equal((1250, 2000), (Owned.GetNPSEnclosureUpgradeCostRounded(1, 1), Owned.GetNPSEnclosureUpgradeCostRounded(30, 8)));
        // Level 1 reads the first entry, 500 times 2, and level 40 the last, 900 times 2.
        Assert.Equal((1000, 1800), (Owned.GetNPSZooUpgradeCost(1), Owned.GetNPSZooUpgradeCost(40)));
        Assert.Equal(150, Owned.GetNPSEnclosureBuildCostRounded(Species(GenusName.zebra)));
    }

    /// <summary>
    /// The step grows with the price: 87 goes to the nearest 5, 1234 to the nearest 50 and 4567 to
    /// the nearest 100. Below zero the price is 0.
    /// </summary>
    [Theory]
    [InlineData(1234, 1250)]
    [InlineData(4567, 4600)]
    [InlineData(87, 85)]
    [InlineData(0, 0)]
    [InlineData(-5, 0)]
    public void Prices_are_easy_to_read(float exact, int read) => Assert.Equal(read, Owned.GetNiceRoundedNumber(exact));
}
