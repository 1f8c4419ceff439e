/*
 * Checks what sets the kinds of ship apart: how farther ships spend earned upgrades, and how the
 * regular one links its special pen and grows its rigging. The first test adds a bare ship to the
 * scene and hands it a stub of upgrades; the others take the regular ship from Board.
 */
using Trovano;

namespace Game.Tests.Airship;

public sealed class ShipKindTests : ShipGame
{
    /// <summary>A ship with this many earned upgrades, and room for this many.</summary>
    sealed class Earned(int pending, int room) : IEarnedUpgrades
    {
        public int PendingUpgradeCount => pending;
        public bool IsUpgradeAvailable() => pending > 0;
        public bool IsUpgradePossible(Area area) => room > 0;

        public IEnumerator<Wait> TriggerUpgrade()
        {
            // Without room nothing is spent, so pending stays above zero and can't alone tell a
            // caller when to stop.
            if (room > 0) (pending, room) = (pending - 1, room - 1);
            yield return Waits.Seconds(0.1f);
        }
    }

    /// <summary>
    /// The ocean ship goes on until upgrades or room run out: of 3, room for 9 leaves 0 and room
    /// for 1 leaves 2. The space ship spends one, even with room for 9.
    /// </summary>
    [Theory]
    [InlineData(typeof(ZooAirshipOcean), 9, 0)]
    [InlineData(typeof(ZooAirshipOcean), 1, 2)]
    [InlineData(typeof(ZooAirshipSpace), 9, 2)]
    public void Three_earned_upgrades_are_spent_as_far_as_they_can_be(Type kind, int room, int left)
    {
        var ship = (ZooAirshipFarther)Scene.Add(new GameObject("ship")).Add(kind);
        ship.currentState = ZooAirshipState.INTERACTABLE;
        var earned = new Earned(pending: 3, room);
        bool ended = false;
        ship.Run(Arrive());
        Wait(2);
        Assert.Equal((true, left), (ended, earned.PendingUpgradeCount));

        IEnumerator<Wait> Arrive()
        {
            yield return Waits.All(ship.CheckForUpgrades(earned));
            // Reached only if CheckForUpgrades comes to an end, also with upgrades left over.
            ended = true;
        }
    }

    [Fact]
    public void The_special_pen_leads_the_chain_without_closing_it()
    {
        Board(0, []);
        var ship = (ZooAirshipRegular)Ship;
        int pens = ship.TotalEnclosureCount;
        ship.epicEnclosure = ship.Object.Add(new GameObject("epic")).Add<ZooEnclosureSection>();
        ship.OnSpecialEnclosureBuilt();
        ship.RelinkSpecialEnclosure();
        // Both ends of the chain must stay open, or a walk along Next or Prev would not end.
        Assert.Equal((ship.epicEnclosure, null, null), (ship.FirstEnclosure, ship.FirstEnclosure!.Prev, ship.LastEnclosure!.Next));
        Assert.Equal(pens + 1, ship.TotalEnclosureCount);
    }

    [Theory]
    [InlineData(0, 1, false, false)]
    [InlineData(5, 3, true, false)]
    [InlineData(24, 13, true, true)]
    public void A_greater_ship_has_more_balloons_and_finer_trim(int level, int fewestBalloons, bool hasFlowers, bool hasFountain)
    {
        Board(level, []);
        Wait(0.2f);
        int balloons = ((ZooAirshipRegular)Ship).rigging!.Object.All<AutoMover>().Count(static mover => mover.toPosition != default);
        // The large balloon carries three sections, and each pair of balloons three more. A new species can make the ship longer.
        Assert.Equal(1 + 2 * ((Ship.TotalSectionCount - 1) / 3), balloons);
        // The formula above would also hold for a ship that never grew, so each level has its own
        // minimum.
        Assert.True(balloons >= fewestBalloons);
        Assert.Equal((hasFlowers, hasFountain), (Ship.LastSection!.Object.Find("railFlowers")!.On, Ship.airshipBack!.Find("fountain")!.On));
    }
}
