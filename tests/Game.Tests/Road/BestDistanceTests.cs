namespace Game.Tests.Road;

public class BestDistanceTests : RoadGame
{
    static CloudInt Best => LevelSpawner.Instance.bestDistances[(int)Area.Savannah];

    [Theory]
    [InlineData(0, 450, 0, null, 0.1)]
    [InlineData(0, 501, 501, "501 m: your first record here!", 0.6)]
    [InlineData(0, 1234.9f, 1235, "1,235 m: your first record here!", 0.6)]
    [InlineData(900, 850, 900, "Only 50 m short of your record!", 0.6)]
    [InlineData(900, 700, 900, null, 0.1)]
    public void Only_rides_of_some_length_are_kept_and_told_before_the_results(int best, float metres, int kept, string? told, double seconds)
    {
        OpenTheZoo();
        Ride();
        Best.Value = best;
        Fall(metres);
        PlayUntil(static () => HudState() == "UI_gameOverBars", atMost: 10);
        double barsAt = Time.Real;
        PlayUntil(static () => HudState() == "UI_gameOver", atMost: 1);

        Assert.Equal(seconds, Time.Real - barsAt, 0.04);
        Assert.Equal((kept, told), (Best.Value, Hud.offerBarList!.GetInChildren<OfferBar>()?.offerText!.Value));
        Assert.Equal((long)metres, PublisherLink.Publisher.Leaderboards.Best("Savannah"));
    }
}
