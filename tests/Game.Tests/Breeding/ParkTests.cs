/*
 * Checks the parks that join the row of pens on a fully grown ship: when they appear, what their
 * levels cost and earn, and how they colour the ship. Each test boards a ship of a given level
 * with given animals, then works through the park manager or the park's own enclosure. Ticket
 * values depend on the cash cow multiplier, so the ticket ratio is updated after that multiplier
 * is changed and before a value is read.
 */
using Game.Tests.Airship;

namespace Game.Tests.Breeding;

public sealed class ParkTests : ShipGame
{
    static ParkManager Parks => ParkManager.Instance;

    /// <summary>
    /// Gives the first park in the row, or null when the ship has none.
    /// </summary>
    static ZooWorldEnclosure? Park() => Chain().OfType<ZooWorldEnclosure>().FirstOrDefault();

    [Fact]
    public void A_park_comes_with_the_last_level_of_the_ship()
    {
        Board(23, ["buffalo0"], GenusName.buffalo);
        Assert.Null(Park());
        Board(24, ["buffalo0"], GenusName.buffalo);
        Assert.NotNull(Park());
    }

    [Fact]
    public void Parks_take_their_places_in_the_row_of_pens()
    {
        Board(23, []);
        var pens = Chain();
        Ship.OnAirshipUpgraded(ParkManager.unlockShipLevel);

        var row = Chain();
        // The old pens must keep their order with the parks taken out. Reading the row from its
        // end as well shows that the links agree in both directions.
        Assert.Equal(pens, row.Where(static pen => pen is not ZooWorldEnclosure));
        Assert.Equal(Ship.GetAssignedWorlds().Count, row.Count - pens.Count);
        Assert.Equal(row, ChainFromItsEnd());
    }

    [Fact]
    public void Each_level_costs_more_is_there_as_soon_as_it_is_paid_and_earns_more()
    {
        Board(24, ["buffalo0"], GenusName.buffalo);
        var park = Park()!;
        var paid = new List<int>();
        EconomyManager.Instance.cashCowPurchasedMultiplier.Value = 3;
        ZooManager.Instance.UpdateTicketRadio();
        // The five levels cost 32,250,000 together, so this sum covers them all and the loop ends
        // because no level is left.
        EconomyManager.Instance.EarnMoney(50_000_000, "test", "");
        while (Parks.CanUpgradePark(park.areaNameEnum))
        {
            // The price is measured as the drop in money around the call, so it is what was really
            // taken. At level 2 a ticket is worth 90, and the multiplier of 3 makes it 270.
            int before = EconomyManager.Instance.CurrentMoney;
            Assert.True(park.UpgradeCheck(prepaidUpgrade: true));
            paid.Add(before - EconomyManager.Instance.CurrentMoney);
            if (Parks.GetParkLevel(park.areaNameEnum) == 2)
                Assert.Equal((90, 270),
                    (Parks.GetTicketValue(park.areaNameEnum, ignoreCashCow: true), Parks.GetTicketValue(park.areaNameEnum, ignoreCashCow: false)));
        }
        Assert.Equal([250_000, 1_000_000, 3_000_000, 8_000_000, 20_000_000], paid);
        Assert.False(park.UpgradeCheck(prepaidUpgrade: false));
        park.UpgradeScenery();
        Assert.All(park.sceneryUpgrades, static sight => Assert.True(sight.On));

        Parks.ResetEnclosures();
        // A park that has been reset reports -1, not 0.
        Assert.Equal(-1, Parks.GetParkLevel(park.areaNameEnum));
    }

    /// <summary>Both name the price of a ticket. What the cash cow adds is told at the end of the cruise.</summary>
    [Fact]
    public void The_page_of_a_park_and_its_sign_name_the_same_worth()
    {
        // As from the player's sixth day on.
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.SUBSCRIBE_DATA, """{"subscribe": {"open": "on"}, "subscribeNewUi": {"open": "on"}}""");
        // The game is begun anew after the parameters change and before boarding, so that it
        // starts with them.
        BeginAnew();
        Board(24, ["buffalo0"], GenusName.buffalo);
        // A multiplier other than 1 is needed here: if one of the two texts included it and the
        // other did not, they would differ.
        EconomyManager.Instance.cashCowPurchasedMultiplier.Value = 2;
        ZooManager.Instance.UpdateTicketRadio();
        var park = Park()!;
        Parks.UpgradeParkLevel(park.areaNameEnum);
        Ship.SelectEnclosure(park);
        Frames(2);
        park.ShowValuePopup();
        Assert.Equal(park.enclosureText!.Value, UIController.Instance.zooAnimalInfoPanel!.GetInfoView(InfoViewType.Park)!.infoCruiseValue!.Value);
    }

    [Fact]
    public void The_ship_wears_the_colours_of_a_park_until_another_is_chosen()
    {
        Board(24, ["buffalo0"], GenusName.buffalo);
        Parks.SetAirshipThemeOverride(ZooAirshipType.REGULAR, Area.alpine);
        Parks.SetAirshipThemeOverride(ZooAirshipType.REGULAR, Area.ocean);
        // The first theme, alpine, is still in force after ocean was asked for on the regular
        // ship. With it, ship level 24 is drawn as visual level 14.
        Assert.Equal((Area.alpine, 14), (Parks.GetAirshipThemeOverrideAsArea(ZooAirshipType.REGULAR), Ship.ShipVisualLevel(24)));
    }
}
