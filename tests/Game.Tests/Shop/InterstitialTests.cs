using Game.Tests.Road;
using Publisher;

namespace Game.Tests.Shop;

/// <summary>This edition shows no films between runs. Whoever switches them on gets them by these rules.</summary>
public class InterstitialTests : RoadGame
{
    static AdManager Adverts => AdManager.Instance;

    public InterstitialTests()
    {
        OpenTheZoo();
        OfferVideos();
        PublisherLink.Publisher.Adverts.Load(AdKind.Interstitial);
        PlayUntil(OstrixPackage.InterstitialIsReady, atMost: 5);
        var rules = Adverts.interstitialData;
        rules.enable = rules.gameRetry = rules.gameToZooEnable = true;
        rules.PlayStartEventTimer();
    }

    static void Pace(string more) => Adverts.pacing.ApplyRemote($$"""{"variant": "test", {{more}}}""");

    static string? AfterARun(InterstitialTrigger trigger = InterstitialTrigger.GameRetry)
    {
        Adverts.pacing.OnRunStart();
        Adverts.pacing.OnRunEnd();
        return Adverts.pacing.Evaluate(trigger);
    }

    [Fact]
    public void None_comes_while_the_publisher_names_none()
    {
        Adverts.interstitialData.enable = false;
        foreach (var trigger in Enum.GetValues<InterstitialTrigger>()) Adverts.RequestInterstitial("test", trigger);
        Assert.Null(PublisherLink.Publisher.Windows.Top);
    }

    [Fact]
    public void A_pace_counts_runs_after_the_first_minute()
    {
        Pace("\"run_interval\": 2");
        Assert.Equal("session_warmup", AfterARun());
        Pass(TimeSpan.FromSeconds(61));
        Assert.Null(AfterARun());
        Assert.Equal("run_interval", AfterARun());
        Assert.Equal("placement", AfterARun(InterstitialTrigger.EndGame));
    }

    [Fact]
    public void A_pace_has_a_most_for_each_start()
    {
        Pace("\"cooldown_seconds\": 0, \"session_cap\": 5, \"daily_cap\": 25");
        Pass(TimeSpan.FromSeconds(61));
        for (int i = 0; i < 5; i++) Assert.True(Adverts.pacing.TryShow("test", InterstitialTrigger.GameRetry));
        Assert.Equal("session_cap", AfterARun());
    }

    [Fact]
    public void Who_has_paid_is_left_in_peace()
    {
        Pace("\"run_interval\": 0");
        Pass(TimeSpan.FromSeconds(61));
        Assert.Null(AfterARun());
        Adverts.SetIniterstitialPayment();
        Assert.Equal("exempt", AfterARun());
    }

    [Fact]
    public void The_results_wait_for_the_one_after_a_fall()
    {
        Pace("\"placement\": \"death\"");
        Pass(TimeSpan.FromSeconds(61));
        Adverts.Run(Adverts.ShowInterstitialOnDeathCoroutine());
        Frames(5);
        Assert.True(Adverts.isDisplayInterstitial);
        Assert.IsType<VideoWindow>(PublisherLink.Publisher.Windows.Top).Skip();
        PlayUntil(static () => !Adverts.isDisplayInterstitial, atMost: 2);
    }

    [Fact]
    public void A_trial_shows_one_after_the_fourth_and_the_seventh_retry()
    {
        var trial = OnlineABTestInterstitialProData.Create("""{"GAMES": 3, "GAMESFirstTimes": 2, "GAMESDailylimit": 2}""");
        Assert.Equal([4, 7], Enumerable.Range(1, 12).Where(_ => trial.IsDue(InterstitialTrigger.GameRetry)));
    }
}
