namespace Game.Tests.Road;

public class BestDistanceTests : RoadGame
{
    static CloudInt Best => LevelSpawner.Instance.bestDistances[(int)Area.Savannah];

    [Theory]
    [InlineData(0, 450, 0, 0, false)]
    [InlineData(0, 501, 501, 501, false)]
    [InlineData(0, 1234.9f, 1235, 1235, false)]
    [InlineData(900, 850, 900, 0, true)]
    [InlineData(900, 700, 900, 0, false)]
    public void Only_rides_of_some_length_are_kept(int best, float metres, int kept, int beatenBy, bool soClose)
    {
        OpenTheZoo();
        Ride();
        Best.Value = best;
        Fall(metres);
        PlayUntil(static () => HudState() == "UI_gameOver", atMost: 10);
        Assert.Equal((kept, beatenBy, soClose), (Best.Value, State.RecordBeatenBy, State.IsNearRecord));
    }
}
