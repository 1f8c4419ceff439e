/*
 * Checks how EconomyManager earns, spends and rounds coins, and how the counter on screen runs up
 * to an amount. The constructor enters the zoo and then replaces its worlds with plain ones, so
 * that prices don't depend on the game's own table. Tests that spend or earn share the purse of
 * the EconomyManager singleton, which begins empty here.
 */
namespace Game.Tests.Economy;

public class CoinTests : FreshGame
{
    readonly EconomyManager economy;

    public CoinTests()
    {
        EnterTheZoo();
        var worlds = WorldManager.Instance;
        worlds.WorldList.Clear();
        // Each world gets the same step of 50, which the upgrade prices below rest on.
        foreach (var area in Enum.GetValues<Area>())
            if (area != Area.None) worlds.WorldList.Add(new() { area = area, costRoundingValue = 50 });
        economy = EconomyManager.Instance;
    }

    [Fact]
    public void The_last_coin_can_be_spent_and_no_other()
    {
        economy.EarnMoney(100, "run", "");
        Assert.False(economy.MakePayment(101, "hat", "crown"));
        Assert.Equal(100, economy.CurrentMoney);
        Assert.True(economy.MakePayment(100, "hat", "crown"));
        // Spending lowers the purse but not the total ever earned.
        Assert.Equal((0, 100), (economy.CurrentMoney, StatsManager.Instance.moneyEarned.Value));
        Assert.Equal(0, Log.Errors);
    }

    [Fact]
    public void A_full_purse_stays_full()
    {
        economy.EarnMoney(int.MaxValue - 10, "run", "");
        // The sum would be 90 above the largest int. It must stop there and not turn negative.
        economy.EarnMoney(100, "run", "");
        Assert.Equal(int.MaxValue, economy.CurrentMoney);
    }

    /// <summary>
    /// Amounts are cut down and not rounded to the nearest, in steps that grow: 199 falls to 175,
    /// 1,999 to 1,750 and 9,999 to 9,500. Below 100 they stay as they are, except that 0 becomes 1.
    /// </summary>
    [Theory]
    [InlineData(99, 99)]
    [InlineData(0, 1)]
    [InlineData(199, 175)]
    [InlineData(249, 200)]
    [InlineData(1_999, 1_750)]
    [InlineData(9_999, 9_500)]
    [InlineData(10_001, 10_000)]
    public void Amounts_are_cut_to_numbers_that_read_well(int coins, int shown) =>
        Assert.Equal(shown, EconomyManager.NiceRounding(coins, false));

    /// <summary>
    /// Group 8 raises 1,000 to 1,500 in the arctic. In the jungle 10 becomes 50, as a price is at
    /// least one whole step.
    /// </summary>
    [Theory]
    [InlineData(Area.Savannah, 1_000, 0, 1_000)]
    [InlineData(Area.greatwall, 1_000, 0, 1_000)]
    [InlineData(Area.arctic, 1_000, 8, 1_500)]
    [InlineData(Area.jungle, 10, 1, 50)]
    public void Upgrades_cost_whole_steps_in_every_world(Area area, int cost, int group, int price)
    {
        // Must be saved before the second manager is made, since that one reads the group.
        new CloudInt("upgradeCostABGroup", PersistenceType.Highest) { Value = group }.Flush();
        // The zoo has already asked for prices, and a player's group is read only once.
        var later = new GameObject("EconomyManager").Add<EconomyManager>();
        Assert.Equal(price, later.ProcessCostReduction(cost, area));
    }

    [Theory]
    [InlineData(150, 10)]
    [InlineData(2_500, 50)]
    [InlineData(5_000, 100)]
    [InlineData(25_000, 500)]
    [InlineData(99_999, 1_000)]
    public void Steps_grow_with_the_cost(int cost, int step) => Assert.Equal(step, economy.GetRoundingValue(cost));

    /// <summary>From four millions on it used to stop three coins short.</summary>
    [Fact]
    public void The_counter_reaches_its_amount_with_millions_too()
    {
        const int purse = 5_001_234;
        double shown = 5_000_000;
        for (int frame = 0; frame < 200; frame++) shown = RunningCounter.Follow(shown, purse);
        // Compared exactly: the counter has to land on the amount within 200 frames and not just
        // come near it.
        Assert.Equal(purse, shown);
    }
}
