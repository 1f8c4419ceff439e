/*
 * Checks what the zoo earns and how often: ticket prices, families, passengers, cruise lengths,
 * buffs and the coins of a new player. Build gives a species some skins and marks its pen as built
 * without payment, so the sums start from known numbers. Tests of duration move the clock with
 * Pass or ComeBack and then ask the managers again.
 */
namespace Game.Tests.Zoo;

public sealed class IncomeTests : ZooGame
{
    static void Build(GenusName genus, int skins)
    {
        Own([.. Species(genus).animalVariantsMeta.Take(skins).Select(static v => v.id)]);
        Species(genus).enclosureBuilt.Value = true;
    }

    [Fact]
    public void Visitors_pay_for_the_deck_and_for_every_skin()
    {
        Assert.Equal(10, Owned.GetTotalTicketCost(true));
        // Three skins at 4 make 12, times 1.1 is 13.2, which is expected as 14. The 10 that the
        // deck brings without animals lifts the ticket to 24.
        Species(GenusName.zebra).incomePerSkin = 4;
        Species(GenusName.zebra).animalUpgrades.ApplyModifier(new() { key = UpgradeKeys.ticketValueMultiplier, value = 1.1f });
        Build(GenusName.zebra, 3);
        Assert.Equal(14, Owned.GetGenusValue(GenusName.zebra, true));
        Assert.Equal(24, Owned.GetTotalTicketCost(true));

        EconomyManager.Instance.cashCowPurchasedMultiplier.Value = 2;
        Owned.UpdateTicketRadio();
        // The argument true leaves the purchased multiplier out, so only the first price doubles
        // from 24 to 48.
        Assert.Equal((48, 24), (Owned.GetTotalTicketCost(false), Owned.GetTotalTicketCost(true)));
    }

    /// <summary>
    /// Seven passengers make 3 families, and a single one still makes 2. The rate counts with
    /// openZoo at 4 but no longer at 5: 3 times 1.5 is 4.5, expected as 5, while the last row falls
    /// back to 3.
    /// </summary>
    [Theory]
    [InlineData(7, 1, 0, 3)]
    [InlineData(1, 1, 0, 2)]
    [InlineData(7, 1.5f, 4, 5)]
    [InlineData(1, 1.5f, 4, 3)]
    [InlineData(7, 1.5f, 5, 3)]
    public void Passengers_come_in_families(int passengers, float rate, int cruisesDone, int families)
    {
        OnlineParameter.GetGameConfig().openBusinessRate = rate;
        Owned.openZoo = cruisesDone;
        Assert.Equal(families, Owned.GetFamilyCount(passengers));
    }

    [Fact]
    public void Passengers_are_drawn_once_for_a_cruise()
    {
        Grow(0);
        Build(GenusName.zebra, 1);
        Build(GenusName.elephant, 1);
        int aboard = Owned.GetPassengerCount();
        Assert.Equal(aboard, Owned.GetPassengerCount());
        // Until the visitors are forgotten the same number must come back; afterwards a new draw
        // has to lie from 9 to 13, both included.
        ZooAirshipManager.Instance.ForgetVisitors();
        Assert.InRange(Owned.GetPassengerCount(), 9, 13);
    }

    [Fact]
    public void Each_cruise_keeps_the_visitors_away_for_longer()
    {
        var lengths = new List<int>();
        for (int done = 0; done < 7; done++)
        {
            Owned.cruiseCount.Value = done;
            lengths.Add(Owned.GetCruiseLength());
        }
        // The wait grows from nothing to six hours and stays there from the sixth cruise on.
        Assert.Equal([0, 180, 600, 1800, 10800, 21600, 21600], lengths);

        Owned.cruiseCount.Value = 2;
        EventTimer.Instance.StartEventTimer("cruiseStarted");
        // The upgrade brings the 600 seconds of this cruise down to 120, not to the 540 that a
        // plain factor of 0.9 would give. The buff then halves that to 60 for as long as it runs.
        UpgradeManager.Instance.globalUpgrades.ApplyModifier(new() { key = UpgradeKeys.babyOpenBusinessCDMultiplier, value = 0.9f });
        Assert.Equal(120, Owned.GetCruiseLength());
        Assert.Equal(120, Owned.TimeLeftOnCruise);

        BuffManager.Instance.AddBuff(BuffType.ZooopenCD, seconds: 30, param: 50);
        Assert.Equal(60, Owned.GetCruiseLength());
        Pass(TimeSpan.FromSeconds(31));
        Assert.Equal(120, Owned.GetCruiseLength());
        // 31 and 90 seconds make 121 since the start, just past the 120 that count again without
        // the buff.
        Pass(TimeSpan.FromSeconds(90));
        Assert.True(Owned.TimeLeftOnCruise < 1);
    }

    [Fact]
    public void Buffs_add_up_and_outlast_a_night()
    {
        const int day = 86400;
        BuffManager.Instance.AddBuff(BuffType.MoreGold, day, param: 50);
        BuffManager.Instance.AddBuff(BuffType.MoreGold, 3 * day, param: 20);
        // The two buffs of 50 must join into two days. After one day 50 still holds, and after the
        // second only the 20 is left.
        BuffManager.Instance.AddBuff(BuffType.MoreGold, day, param: 50);

        ComeBack(daysLater: 1);
        Assert.Equal(50, BuffManager.Instance.GetBuffData(BuffType.MoreGold)?.param);
        Pass(TimeSpan.FromDays(1));
        Assert.Equal(20, BuffManager.Instance.GetBuffData(BuffType.MoreGold)?.param);
    }

    /// <summary>The lesson only lets the player press the next button, so he must be able to pay for it.</summary>
    [Fact]
    public void A_new_player_can_pay_for_two_pens_and_after_the_first_cruise_for_the_first_level()
    {
        Regular.UnlockWorld();
        Own("buffalo0", "zebra0");
        Assert.True(Owned.UpgradeGenus(GenusName.buffalo, false));
        Assert.True(Owned.UpgradeGenus(GenusName.zebra, false));

        EconomyManager.Instance.EarnMoney(Owned.GetAverageTourValue(), "cruise", "");

        Assert.True(Regular.IsCurrentUpgradeReady(hasMoneyAsWell: true));
    }

    /// <summary>
    /// If the player closes the game during the first cruise after raising the buffalo's pen, the gates only open again once that pen has three levels.
    /// </summary>
    [Fact]
    public void The_first_cruise_stays_within_reach()
    {
        Regular.UnlockWorld();
        Build(GenusName.buffalo, 1);
        // The argument true means prepaid, so the levels need no coins here.
        Assert.True(Owned.UpgradeGenus(GenusName.buffalo, true));
        Owned.UIResponse_StartCruise();
        Assert.NotEqual(ZooAirshipState.CRUISE, ZooAirshipManager.Instance.GetAirship()!.currentState);

        Assert.True(Owned.UpgradeGenus(GenusName.buffalo, true));
        Assert.True(Owned.UpgradeGenus(GenusName.buffalo, true));
        Owned.UIResponse_StartCruise();
        Assert.Equal(ZooAirshipState.CRUISE, ZooAirshipManager.Instance.GetAirship()!.currentState);
    }
}
