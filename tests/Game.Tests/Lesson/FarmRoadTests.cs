namespace Game.Tests.Lesson;

public sealed class FarmRoadTests : LessonGame
{
    /// <summary>On foot the player can only go straight ahead. With some seeds the road used to be eight metres beside him.</summary>
    [Theory]
    [InlineData(8)]
    [InlineData(9)]
    [InlineData(19)]
    public void The_road_lies_under_the_new_player(int seed)
    {
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = (ulong)seed, Calendar = FirstDay, Lesson = true });
        TellAge(30);
        AwaitTheTitle();
        PlayUntil(static () => Lesson.activeState == eTutorialState.CharacterSelect && GM.Instance.gameState == GameState.Game, atMost: 30);
        Frames(10);
        for (int metres = 0; metres <= 120; metres += 20) Assert.Equal(Rider.Position.X, LevelSpawner.Instance.GetPathStateAt(metres).pathMiddle, 1f);
    }
}
