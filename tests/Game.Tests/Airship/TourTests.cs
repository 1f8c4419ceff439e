/*
 * Sends the player on tours between the ships and checks the route and the pay. The local Board
 * replaces the upgrade controllers of the two farther ships by stubs, which decide at once whether
 * a ship's content arrives. The tests then start a cruise or a transition and run frames until the
 * ship waits for its gates or the callback comes.
 */
namespace Game.Tests.Airship;

/// <summary>A cruise that visits all three ships.</summary>
public sealed class TourTests : ShipGame
{
    sealed class Levels : ZooAirshipUpgradeControllerBase
    {
        public bool Arrives;

        protected override string GetCloudKeyUpgradeLevels() => "levels" + airshipOwnerType;
        protected override string GetCloudKeyUnlockedWorld() => "worlds" + airshipOwnerType;

        public override IEnumerator<Wait> DownloadMissingBundles()
        {
            // Reports the outcome at once and loads nothing, so a ship is within reach or not just
            // as the test says.
            Ships.missingBundleStatus = Arrives ? ContentDownloadStatus.complete : ContentDownloadStatus.error;
            yield break;
        }
    }

    static EnergyManager Tanks => EnergyManager.Instance;

    static void Board(int level, ZooAirshipType outOfReach)
    {
        Board(level, ["buffalo0"], GenusName.buffalo);
        // The regular ship keeps its own controller. The others go first, so that each farther
        // type has only its stub.
        Airships.upgradeControllers.RemoveAll(static levels => levels.airshipOwnerType != ZooAirshipType.REGULAR);
        // REGULAR as outOfReach matches neither type, so both ships can be reached.
        foreach (var type in (ZooAirshipType[])[ZooAirshipType.SPACE, ZooAirshipType.OCEAN])
            Airships.upgradeControllers.Add(new GameObject("levels").Add<Levels>(levels => (levels.airshipOwnerType, levels.Arrives) =
                (type, type != outOfReach)));
        Wait(1);
    }

    [Fact]
    public void Nobody_waits_for_a_ship_that_cannot_be_reached()
    {
        Board(7, outOfReach: ZooAirshipType.SPACE);
        bool told = false;
        // The callback must come although the ship can't be reached, or whoever asked for the map
        // would wait forever.
        UnlockAreaManager.Instance.TransitioToMap(Area.jurassic, () => told = true);
        PlayUntil(() => told, atMost: 3);
        Assert.Equal(ZooAirshipType.REGULAR, Ships.lastAirshipLoaded);
    }

    /// <summary>
    /// Level 3 leaves out the space ship even though its content would arrive, and brings no
    /// energy.
    /// </summary>
    [Theory]
    [InlineData(7, ZooAirshipType.REGULAR, "SPACE OCEAN REGULAR", 2)]
    [InlineData(3, ZooAirshipType.REGULAR, "OCEAN REGULAR", 0)]
    [InlineData(7, ZooAirshipType.SPACE, "OCEAN REGULAR", 2)]
    [InlineData(7, ZooAirshipType.OCEAN, "SPACE REGULAR", 2)]
    public void Twice_the_visitors_see_every_ship_within_reach_and_pay_twice_on_the_last(int level, ZooAirshipType outOfReach, string tour, int energyTimes)
    {
        Board(level, outOfReach);
        (Tanks.Energy, Tanks.Cannisters) = (1, 1);
        // Begins with the present ship, which Skip(1) drops from the tour later. Only changes are
        // added, so the regular ship appears again when the tour returns to it.
        var visited = new List<ZooAirshipType> { Ships.lastAirshipLoaded };

        Owned.StartCruise(true);
        PlayUntil(() =>
        {
            if (visited[^1] != Ships.lastAirshipLoaded) visited.Add(Ships.lastAirshipLoaded);
            return Ships.GetAirship() is { IsWaitingForGates: true };
        }, atMost: 60);
        // Nothing is paid on the way; the coins come after the last ship.
        Assert.Equal((tour, 0), (string.Join(' ', visited.Skip(1)), EconomyManager.Instance.CurrentMoney));

        // Counted before the visitors are doubled, so the factor 2 below is the doubling itself.
        int families = Owned.GetFamilyCount(Ships.currentPunterCount.Value);
        Ship.CruiseSequence_DoublePassengers();
        Wait(2);
        Ships.UIResponse_FinishCruiseSequence();
        PlayUntil(static () => Owned.cruiseCount.Value == 1, atMost: 10);
        Assert.Equal(2 * families * Owned.GetTotalTicketCost(false), EconomyManager.Instance.CurrentMoney);
        // Both tanks began at 1, which is taken off again.
        Assert.Equal((energyTimes * Tanks.energyForOpenZoo, 2 * Tanks.cannisterForOpenZoo), (Tanks.Energy - 1, Tanks.Cannisters - 1));
    }

    /// <summary>What the tank has no room for is lost.</summary>
    [Fact]
    public void Visitors_promise_no_more_energy_than_they_bring()
    {
        Board(7, outOfReach: ZooAirshipType.SPACE);
        // Leaves room for 3, so the text must say +3 before and after doubling.
        Tanks.Energy = Tanks.energyMaximum - 3;
        Owned.StartCruise(true);
        PlayUntil(static () => Ships.GetAirship() is { IsWaitingForGates: true }, atMost: 60);
        Assert.Equal("+3", Ships.cruiseTotalEnergyValueText!.Value);
        Ship.CruiseSequence_DoublePassengers();
        Wait(2);
        Assert.Equal("+3", Ships.cruiseTotalEnergyValueText.Value);
    }
}
