namespace Game.Tests.Road;

/// <summary>Whatever fails behind the wipe, the player is back in the zoo and can go on.</summary>
public class TroubleTests : RoadGame
{
    [Fact]
    public void A_world_that_does_not_come_leads_back_to_the_zoo()
    {
        OpenTheZoo();
        var worlds = WorldManager.Instance.WorldList;
        var savannah = worlds[(int)Area.Savannah];
        worlds[(int)Area.Savannah] = new() { area = (Area)99 };
        Touch("Zoo/bar_bot/PlayPlace/Play");
        PlayUntil(static () => State.gameState == GameState.Transitioning, atMost: 1);
        PlayUntil(static () => State.gameState == GameState.Zoo && IsUncovered && HudState() == "UI_zooOpen", atMost: 20);
        Assert.NotNull(ZooAirshipManager.Instance.GetAirship());
        Assert.NotNull(Scene.First<UIToast>());

        worlds[(int)Area.Savannah] = savannah;
        Ride();
    }

    [Fact]
    public void A_ride_that_cannot_be_repeated_ends_in_the_zoo()
    {
        OpenTheZoo();
        Ride();
        Fall();
        PlayUntil(static () => HudState() == "UI_gameOver", atMost: 10);
        Frames(60);
        LevelSpawner.Instance.currentWorld!.Object.Destroy();
        Touch("Results/bar_bot/Retry");
        PlayUntil(static () => State.gameState == GameState.Zoo && IsUncovered && HudState() == "UI_zooOpen", atMost: 20);
        Ride();
    }
}
