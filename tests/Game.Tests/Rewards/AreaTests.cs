/*
 * Checks which area a shop product unlocks, how a won area is reported back, and how an unlock
 * point pays for a ship upgrade. xUnit builds a new instance for each test case, so the
 * constructor enters the zoo again before each one. The tests then drive the singleton managers
 * directly.
 */
namespace Game.Tests.Rewards;

public class AreaTests : FreshGame
{
    static UnlockAreaManager Areas => UnlockAreaManager.Instance;

    public AreaTests() => EnterTheZoo("zoo");

    [Theory]
    [InlineData("iap_unlock_area_jurassic_discount", Area.jurassic)]
    [InlineData("iap_unlock_area_moon", Area.None)]
    [InlineData("iap_few_coins", Area.None)]
    public void A_product_names_its_world(string product, Area area) => Assert.Equal(area, Areas.GetAreaByPurchaseId(product));

    [Fact]
    public void A_world_that_was_won_is_told_even_when_its_ship_lies_moored()
    {
        bool told = false;
        // Ownership must hold as soon as the call returns, while the callback may come later
        // because the animation is on. Hence the flag that is polled below.
        RewardManager.Instance.HandleRewards("test", RewardManager.Instance.GetRewards("area_olympus"), useRewardUI: false, showAni: true, () => told = true);
        Assert.True(Areas.IsPurchasedUnlockArea(Area.olympus));
        PlayUntil(() => told, atMost: 40);
        Assert.True(RewardInfo.Create("area_olympus", "area_olympus", 1)!.IsOwn() || !ZooAirshipUpgradeManager.Instance.IsAreaUnlocked(Area.olympus));
    }

    [Fact]
    public void A_point_raises_the_ship_without_coins()
    {
        Areas.AddUnlockPoint(1);
        var ship = ZooAirshipUpgradeManager.Instance.GetUpgradeControllerTyped<ZooAirshipUpgradeControllerRegular>(ZooAirshipType.REGULAR)!;
        int level = ship.GetAirshipUpgradeLevel();
        ship.UpgradeShip(usePoint: true);
        Frames(3);
        // One point buys one level and is used up by it.
        Assert.Equal((level + 1, false), (ship.GetAirshipUpgradeLevel(), Areas.HasUnlockPoint()));
    }
}
