namespace Game.Tests.Road;

public class PowderTests : RoadGame
{
    static bool LiesReady => Hud.powderButton!.Object.On;

    /// <summary>The offer follows a ride of 1,000 metres, and pays for the next ride only.</summary>
    [Fact]
    public void Powder_bought_after_a_long_ride_begins_the_next_one_further_on()
    {
        OpenTheZoo();
        PracticeZoo.GrowTo(4);
        EconomyManager.Instance.ClearMoney();
        EconomyManager.Instance.EarnMoney(70, "", "");
        Ride();
        FallAndSeeTheResults(990);
        Assert.False(LiesReady);
        Touch("Results/bar_bot/Next/Retry");
        PlayUntil(static () => Rider.state == PlayerState.riding, atMost: 5);

        FallAndSeeTheResults(1_100);
        Assert.True(LiesReady);
        Touch("Results/Stage/Story/Powder/Card/Buy");
        Travel(static () => Rider.state == PlayerState.riding);
        Assert.Equal((20, false), (EconomyManager.Instance.CurrentMoney, Rider.powderAdded));
        Assert.InRange(State.RunMetres, 500, 560);
        // "Ride 250 m in one go" is done by that, and would be paid before the results.
        var missions = MissionManager.Instance.GetActiveMissionController()!;
        Assert.Equal(MissionStatus.complete, missions.trackedMissions.Single().missionInstance!.status);
        missions.RewardCompletedMissions();

        FallAndSeeTheResults(1_400);
        Assert.False(LiesReady);
        Touch("Results/bar_bot/Next/Retry");
        PlayUntil(static () => Rider.state == PlayerState.riding, atMost: 5);
        Assert.InRange(State.RunMetres, 0, 60);
    }
}
