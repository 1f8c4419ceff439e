namespace Game.Tests.Road;

public class NoEnergyTests : RoadGame
{
    /// <summary>Only the ships that are paid for in energy or air can run out of rides.</summary>
    [Theory]
    [InlineData(ZooAirshipType.REGULAR, 0, true, false)]
    [InlineData(ZooAirshipType.SPACE, 0, false, false)]
    [InlineData(ZooAirshipType.SPACE, 9, true, false)]
    [InlineData(ZooAirshipType.OCEAN, 0, false, true)]
    [InlineData(ZooAirshipType.OCEAN, 9, true, false)]
    public void The_results_offer_what_can_be_paid(ZooAirshipType ship, int stock, bool again, bool dive)
    {
        OpenTheZoo();
        Ride();
        ZooAirshipManager.Instance.lastAirshipLoaded = ship;
        (EnergyManager.Instance.Energy, EnergyManager.Instance.Cannisters) = (stock, stock);
        FallAndSeeTheResults();
        var results = Hud.uiAnim!.Object.Find("Results")!;
        Assert.Equal((again, dive), (results.Find("bar_bot/Next/Retry")!.Shown, results.Find("bar_bot/Next/NoEnergy/Play")!.Shown));
    }
}
