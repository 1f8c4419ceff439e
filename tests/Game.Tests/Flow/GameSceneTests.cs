namespace Game.Tests.Flow;

public class GameSceneTests : FreshGame
{
    [Theory]
    [InlineData("Splash")]
    [InlineData("GameScene")]
    public void The_game_comes_up_from_either_scene_without_a_complaint(string scene)
    {
        Trovano.Game.Start(new GameOptions { Scene = scene, Seed = 1 });
        for (int frame = 0; frame < 600 && !InTheZoo(); frame++) Loop.Frame();
        Assert.Equal("", string.Join("\n", Log.FirstErrors));
        Assert.True(InTheZoo());
    }

    static bool InTheZoo() => Scene.First<StartScreenManager>()?.status == StartStatus.COMPLETE;
}
