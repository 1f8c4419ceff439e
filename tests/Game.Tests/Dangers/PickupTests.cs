/*
 * Checks what crates pay and how air is lost, regained and explained, without riding through a
 * run. The tests enter the zoo, set the airship and the amounts by hand, call the managers
 * directly and compare the result. Those about air get their OxygenManager from Dive, which
 * chooses the ocean airship first.
 */
namespace Game.Tests.Dangers;

public class PickupTests : FreshGame
{
    /// <summary>
    /// The bonus is a percentage, and halves go to the even number: 12.5 pays 12, 13.5 pays 14, and
    /// 3 with 50 percent is 4.5 and pays 4.
    /// </summary>
    [Theory, InlineData(12.5f, 0, 12), InlineData(13.5f, 0, 14), InlineData(3, 50, 4)]
    public void Crates_pay_whole_coins(float worth, int bonus, int coins) => Assert.Equal(coins, Pickup.Coins(worth, bonus));

    [Theory, InlineData(ZooAirshipType.REGULAR), InlineData(ZooAirshipType.SPACE)]
    public void A_crate_among_the_stars_holds_as_much_as_one_at_home(ZooAirshipType ship)
    {
        EnterTheZoo();
        var home = ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR)!;
        // The regular airship's progress sets the expected value for both cases, even when the
        // space airship was loaded last.
        home.UnlockedAreaIdx.Value = home.ConvertAreaToIndex(Area.arctic);
        ZooAirshipManager.Instance.lastAirshipLoaded = ship;
        int before = EconomyManager.Instance.CurrentMoney;
        Scene.Add<Pickup>("crate").Collect();
        Frames(60);
        Assert.Equal(new CoinBonuses().Apply(home.CurrentWorld!.crateValue), EconomyManager.Instance.CurrentMoney - before);
    }

    static OxygenManager Dive(float oxygen)
    {
        EnterTheZoo();
        ZooAirshipManager.Instance.lastAirshipLoaded = ZooAirshipType.OCEAN;
        var air = OxygenManager.Instance;
        air.oxygen = oxygen;
        return air;
    }

    [Theory, InlineData(-2, 6), InlineData(2, 5)]
    public void A_rescue_brings_air_for_half_a_dive_at_least(float before, float after)
    {
        var air = Dive(before);
        air.GainOxygenAfterRevive();
        Assert.Equal(after, air.oxygen);
    }

    [Fact]
    public void A_bubble_gives_what_its_stretch_of_the_way_gives_however_deep_the_need()
    {
        var air = Dive(-2);
        // The gain does not first pay off what is missing: from -2 the third amount leads to 3,
        // not to 1. A distance beyond the table gets its last entry, 4.
        air.oxygenIncreaseAmounts = [1, 2, 3, 4];
        air.CollectOxygen(600);
        Assert.Equal(3, air.oxygen);
        air.oxygen = -2;
        air.CollectOxygen(10_000);
        Assert.Equal(4, air.oxygen);
    }

    [Fact]
    public void Each_dive_begins_with_what_bubbles_are_for_until_the_first_one_and_whoever_falls_in_the_dark_reads_why()
    {
        var air = Dive(8);
        var hint = UIController.Instance.missionGame!.NowTryToArea!;
        UIController.Instance.missionGame.OnGameTransition();
        // The calls run from left to right: two dives without a bubble both show the hint, and the
        // one after a bubble does not.
        Assert.Equal((true, true, false), (IsTold(), IsTold(), Collect()));

        Assert.NotEqual(FallCause.Dark, Fall.Of("HIT_ANIMAL", null, null).Cause);
        // The same hit is put down to the dark once the air is below zero; with 8 left it was not.
        air.oxygen = -2;
        var fall = Fall.Of("HIT_ANIMAL", null, null) with { NeverHeldOn = true };
        Assert.Equal((Texts.Get("fallDark"), Texts.Get("fallDarkAdvice")), (fall.Words, fall.Advice));

        bool IsTold()
        {
            air.ResetOxygen();
            UIController.Instance.missionGame!.HideNowTryTo();
            for (int i = 0; i < 90; i++)
            {
                air.UpdateOxygen();
                Loop.Frame();
            }
            return hint.On;
        }

        bool Collect()
        {
            air.CollectOxygen(300);
            return IsTold();
        }
    }
}
