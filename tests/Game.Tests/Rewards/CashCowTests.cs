/*
 * Buys the cash cow on a ship with two animals, runs one cruise to its end, and checks that the
 * visitors pay double.
 */
using Game.Tests.Airship;

namespace Game.Tests.Rewards;

public class CashCowTests : ShipGame
{
    [Fact]
    public void On_the_next_cruise_every_visitor_pays_her_twice()
    {
        Board(0, ["buffalo0", "zebra0"], GenusName.buffalo, GenusName.zebra);
        Wait(1);
        EconomyManager.Instance.PurchaseCashCow(false);
        PlayUntil(static () => Ships.GetAirship<ZooAirshipRegular>()!.epicEnclosure!.HasAnimal("buffalo6"), atMost: 5);
        Owned.StartCruise(true);
        PlayUntil(static () => Ship.IsWaitingForGates, atMost: 12);
        int families = Owned.GetFamilyCount(Ships.currentPunterCount.Value);
        Ships.UIResponse_FinishCruiseSequence();
        PlayUntil(static () => Ship.currentState == ZooAirshipState.INTERACTABLE, atMost: 6);
        // Ten families at a ticket price of 5 would have to bring 100. The whole balance is
        // compared, not a difference, so money from elsewhere would break the equation.
        Assert.Equal(families * 2 * Owned.GetTotalTicketCost(ignoreCashCow: true), EconomyManager.Instance.CurrentMoney);
    }
}
