namespace Game.Tests.China;

public class NextStopTests : ChinaGame
{
    static int Level => ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel();

    [Fact]
    public void Whoever_has_no_coins_can_buy_the_next_stop()
    {
        Enter(start: "zoo");
        EconomyManager.Instance.MakePayment(Coins, "test", "");
        UIController.Instance.ShowLevelSelect();
        Frames(5);
        int level = Level;
        ZooAirshipUpgradeManager.Instance.GetActiveUpgradeControllerTyped<ZooAirshipUpgradeControllerRegular>()!.UpgradeShip(usePoint: false);
        Frames(5);
        Assert.NotNull(Scene.First<UnlockMapPrompt>());
        Assert.Equal(level, Level);
        Buy("iap_unlock_map");
        Frames(5);
        Assert.Equal((level + 1, 0), (Level, Coins));
        Assert.Equal(0, UnlockAreaManager.Instance.GetUnlockPointNum());
    }

    [Fact]
    public void A_stop_that_is_paid_for_while_no_map_is_open_is_kept()
    {
        Enter(start: "zoo");
        int level = Level;
        Buy("iap_unlock_map");
        Assert.Equal((level, 1), (Level, UnlockAreaManager.Instance.GetUnlockPointNum()));
    }

    [Theory]
    [InlineData(9, 3, 0.35f), InlineData(6, 1, 0), InlineData(6, 5, 1)]
    public void The_map_shows_the_newest_world(int areas, int newest, float at) => Assert.Equal(at, UnlockMapManager.Scroll(areas, newest), 3);
}
