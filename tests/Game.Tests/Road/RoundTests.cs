namespace Game.Tests.Road;

public class RoundTests : RoadGame
{
    [Fact]
    public void A_player_rides_falls_rides_again_and_comes_home_by_touches_alone()
    {
        OpenTheZoo();
        Ride();
        Assert.True(IsUncovered);

        FallAndSeeTheResults();
        Touch("Results/bar_bot/Next/Retry");
        Travel(static () => Rider.state == PlayerState.riding && HudState() == "UI_gameStart");
        Assert.True(IsUncovered);

        FallAndSeeTheResults();
        Touch("Results/bar_bot/Button_Zoo");
        Travel(static () => HudState() == "UI_zooOpen" && IsUncovered);
        Assert.Equal(GameState.Zoo, State.gameState);
        NothingWentWrong();
        Ride();
    }
}
