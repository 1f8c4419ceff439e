/*
 * Checks how a player buys the next stop of the airship with money when he cannot or does not get
 * it with coins. The tests open the level select, provoke or request the UnlockMapPrompt, buy, and
 * then compare the airship level with the unlock points. A purchase raises the level at once while
 * the map is open, and otherwise leaves a point to be used later. Level is read from the manager
 * on each use, so a test must store it before buying.
 */
namespace Game.Tests.China;

public class NextStopTests : ChinaGame
{
    static int Level => ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel();

    [Fact]
    public void Whoever_has_no_coins_can_buy_the_next_stop()
    {
        Enter(start: "zoo");
        // Spending every coin makes the upgrade below fail for lack of money, which is what brings
        // up the prompt.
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
        // No point may remain, since the purchase was already spent on the level. A point left
        // here would give a second stop for one payment.
        Assert.Equal(0, UnlockAreaManager.Instance.GetUnlockPointNum());
    }

    /// <summary>He has the coins, and what he buys is the stop without its requirements.</summary>
    [Fact]
    public void Whoever_lacks_a_requirement_is_told_which_and_pays_for_nothing_that_he_cannot_have()
    {
        Enter();
        EconomyManager.Instance.EarnMoney(10_000_000, "test", "");
        UIController.Instance.ShowLevelSelect();
        Frames(5);
        var levels = ZooAirshipUpgradeManager.Instance.GetActiveUpgradeControllerTyped<ZooAirshipUpgradeControllerRegular>()!;
        // The requirements are taken before the purchase, because afterwards the next upgrade is
        // another one.
        var (level, coins, needs) = (Level, Coins, levels.GetNextUpgrade()!.requirements);
        Assert.False(levels.CheckUpgradeRequirements(levels.GetNextUpgrade()!));
        levels.UpgradeShip(usePoint: false);
        Frames(5);
        string told = Scene.First<UnlockMapPrompt>()!.Object.FindDescendant("Missing")!.Get<Text>()!.Value;
        Assert.Contains(needs, need => told.Contains(need.GenerateLocalisedDescription()));
        Buy("iap_unlock_map");
        Frames(5);
        // The coins stay untouched although there are plenty of them: the money paid replaces both
        // the requirements and the cost in coins.
        Assert.Equal((level + 1, coins), (Level, Coins));
    }

    /// <summary>The traveller's chest holds a stop too, and much more, for 18 yuan. The stop alone costs 30.</summary>
    [Fact]
    public void Nobody_pays_more_for_the_stop_alone_than_for_a_pack_with_it()
    {
        Enter();
        UIController.Instance.ShowLevelSelect();
        Frames(5);
        // While the pack is on offer, the prompt shows the pack's price, and its button opens the
        // pack's window instead of buying the stop alone.
        Assert.Equal("18元", PriceOfTheStop());
        Scene.First<UnlockMapPrompt>()!.Object.FindDescendant("Buy")!.Get<Button>()!.Click.Invoke();
        Frames(5);
        Assert.Contains(Scene.Root.All<PackWindow>(), static window => window.Object.GetInChildren<ShopRefresh>()!.purchaseId == "iap_gifts_3");
        Buy("iap_gifts_3");
        CloseAll();
        Assert.Equal(1, UnlockAreaManager.Instance.GetUnlockPointNum());
        // The point from the pack is used up first. With the pack bought and no point in hand, the
        // prompt goes back to the stop's own price.
        UnlockAreaManager.Instance.UseUnlockPointNum();
        Assert.Equal("30元", PriceOfTheStop());

        // Opens the prompt itself and fails if the manager declines, so it can only be called
        // while a stop may be offered.
        static string PriceOfTheStop()
        {
            Assert.True(UnlockMapManager.Instance.CheckShowPrompt());
            Frames(5);
            return Scene.First<UnlockMapPrompt>()!.Object.GetInChildren<ShopRefresh>()!.currentPriceText!.Value;
        }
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
