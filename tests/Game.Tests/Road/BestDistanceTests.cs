/*
 * Checks how the length of a ride is compared with the best one of its area, and what the rider is
 * told about it. The best value is written after the ride has begun and before it ends. Fall then
 * ends the ride at a given number of metres, and the tests follow the HUD from state to state
 * until the words or bars they need are there.
 */
namespace Game.Tests.Road;

public class BestDistanceTests : RoadGame
{
    static CloudInt Best => LevelSpawner.Instance.bestDistances[(int)Area.Savannah];

    /// <summary>
    /// 450 is too short for a first record and 501 is enough. 1234.9 is kept as 1235. With a best
    /// of 900, a ride that is 50 short is told so, and one that is 200 short is not.
    /// </summary>
    [Theory]
    [InlineData(0, 450, 0, null)]
    [InlineData(0, 501, 501, "501 m: your first record here!")]
    [InlineData(0, 1234.9f, 1235, "1,235 m: your first record here!")]
    [InlineData(900, 850, 900, "Only 50 m short of your record!")]
    [InlineData(900, 900, 900, "Just as far as your record!")]
    [InlineData(900, 700, 900, null)]
    public void Only_rides_of_some_length_are_kept_and_told_before_the_results(int best, float metres, int kept, string? told)
    {
        OpenTheZoo();
        KnowMissions();
        Ride();
        Best.Value = best;
        Fall(metres);
        PlayUntil(static () => HudState() == "UI_gameOverBars", atMost: 10);
        PlayUntil(static () => HudState() == "UI_gameOver", atMost: 1);

        string? record = Hud.offerBarList!.All<OfferBar>()
            .Select(static bar => bar.offerText!.Value).FirstOrDefault(static words => words.Contains("record", StringComparison.Ordinal));
        Assert.Equal((kept, told), (Best.Value, record));
        // The leaderboard gets the metres of the ride even when they are no record.
        Assert.Equal(State.RunMetres, PublisherLink.Publisher.Leaderboards.Best("Savannah"));
    }

    /// <summary>
    /// At 900 the record is only equalled, so 1 m more is still needed to beat it.
    /// </summary>
    [Theory]
    [InlineData(850, "Only 50 m more to your best ride!")]
    [InlineData(900, "Only 1 m more to your best ride!")]
    public void A_fallen_rider_reads_how_near_his_record_is(float metres, string told)
    {
        OpenTheZoo();
        Ride();
        Best.Value = 900;
        Rider.state = PlayerState.crashed;
        State.finalRunDist = metres;
        Hud.ShowReviveBar(100, ownsReviveBird: true, adReady: false, canPay: false);
        Assert.Equal(told, Hud.reviveOfferBar!.GetInChildren<NearBest>()!.Get<Text>()!.Value);
    }

    /// <summary>On a slow computer the bars are there from one frame to the next.</summary>
    [Fact]
    public void In_a_wide_window_the_offers_never_lie_over_the_distance()
    {
        OpenTheZoo();
        KnowMissions();
        Ride();
        Screen.Resize(1280, 720);
        Fall(850);
        PlayUntil(static () => HudState() == "UI_gameOverBars", atMost: 10);
        var covered = new List<string>();
        for (int i = 0; i < 12; i++)
        {
            Loop.Frame(0.3f);
            float metres = LowerEdge(Hud.endGameDistance!.Object), bars = UpperEdge(Hud.offerBarList!);
            // Overlaps of up to 1 are let pass. The others are collected, so that a failure lists
            // each bad frame with its numbers.
            if (bars > metres + 1) covered.Add($"frame {i}: {bars} over {metres}");
        }
        Assert.Empty(covered);

        // Corner 0 lies on the lower edge and corner 1 on the upper one.
        static float LowerEdge(GameObject o) => Edges(o)[0].Y;
        static float UpperEdge(GameObject o) => Edges(o)[1].Y;

        static Vector3[] Edges(GameObject o)
        {
            var corners = new Vector3[4];
            o.Rect.Corners(corners);
            return corners;
        }
    }

    [Fact]
    public void A_hat_that_is_won_at_the_end_leaves_the_ride_its_metres()
    {
        OpenTheZoo();
        Ride();
        // Just enough for the first hat level, so the fall brings up the reward screen.
        AnimalManager.Instance.GetAnimalMeta(GenusName.zebra)!.hatExperience.Value = HatManager.Instance.experienceRequiredForLevels[0];
        Fall(metres: 500);
        var stage = Hud.hatRewardRoot!.Get<HatRewardScreen>()!;
        PlayUntil(() => stage.options!.Shown, atMost: 20);
        stage.Equip();
        PlayUntil(static () => HudState() == "UI_gameOver", atMost: 15);
        Assert.Equal(500, State.RunMetres);
    }
}
