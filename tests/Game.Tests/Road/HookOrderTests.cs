/*
 * Fixes the order in which features are told of the start of a ride, its end and the arrival at
 * the zoo. Three HookTrace objects wrap the hook lists of GM and write down the callee of each
 * hook before running it. The test then plays one round from the zoo through a ride and a fall
 * back home, and looks at the state of the game when the first hooks have run. At the end the
 * three records are compared with the expected names.
 */
namespace Game.Tests.Road;

public class HookOrderTests : RoadGame
{
    [Fact]
    public void Every_feature_hears_once_and_in_its_turn_of_a_start_an_end_and_a_homecoming()
    {
        OpenTheZoo();
        using HookTrace start = new("runStart"), end = new("runEnd"), arrival = new("zooArrival");

        Touch("Zoo/bar_bot/PlayPlace/Play");
        PlayUntil(() => start.Calls.Count > 0, atMost: 10);
        // The start is told while the screen is still covered, the game is Transitioning and the
        // airship is gone. Features that hear of it may depend on each of these three.
        Assert.Equal((false, GameState.Transitioning, null), (IsUncovered, State.gameState, ZooAirshipManager.Instance.GetAirship()));
        PlayUntil(static () => Rider.state == PlayerState.riding && State.gameState == GameState.Game, atMost: 10);
        Assert.Empty(end.Calls);

        FallAndSeeTheResults();
        Assert.Empty(arrival.Calls);
        Touch("Results/bar_bot/Button_Zoo");
        PlayUntil(() => arrival.Calls.Count > 0, atMost: 10);
        // The arrival is told before the player can see the zoo, but with the airship already
        // there.
        Assert.False(IsUncovered);
        Assert.NotNull(ZooAirshipManager.Instance.GetAirship());
        PlayUntil(static () => HudState() == "UI_zooOpen" && IsUncovered, atMost: 10);

        // The lists must match in length and order, so a feature called twice, left out or moved
        // fails. Whoever adds a hook to GM has to add its name at the same place here. A hook that
        // tells all travellers appears once, under ITraveller.
        Assert.Equal(
        [
            "SpecialEventManager.OnGameTransition", "UIController.OnGameTransition", "BoostedRunManager.OnZooToGame",
            "SpecialBossManager.OnGameTransition", "PVPManager.OnGameTransition", "UIPopupManager.OnZooToGame",
            "ITraveller.OnGameTransition",
        ], start.Calls);
        Assert.Equal(
        [
            "AnimalSpawner.ResetNewIndicators", "SpecialEventManager.OnGameEnd", "EnergyManager.OnGameEndConsumeEnergy",
            "EnergyManager.OnGameEndConsumeCannister", "BreedingManager.OnGameEnd", "PVPManager.OnGameEnd",
            "ITraveller.OnGameEnd", "ZooAirshipUpgradeControllerBase.OnGameEnd",
        ], end.Calls);
        Assert.Equal(
        [
            "Player.OnZooTransition", "SpecialEventManager.OnZooTransition", "BreedingManager.OnZooTransition",
            "DailyEventManager.OnZooTransition", "AOTDManager.OnZooTransition", "TraderManager.OnZooTransition",
            "EnergyManager.OnZooTransition", "UIController.OnZooTransition", "OxygenManager.OnZooTransition",
            "PVPManager.OnZooTransition", "EvolutionManager.OnZooTransition", "ITraveller.OnZooTransition",
        ], arrival.Calls);
        NothingWentWrong();
    }
}
