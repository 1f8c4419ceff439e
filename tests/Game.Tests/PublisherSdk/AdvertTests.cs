/*
 * Drives the publisher's adverts frame by frame: a request is made with a callback, Frames lets
 * game time pass, and the answers gather in results in the order they arrive. StartSdk has to run
 * before an advert can open, and one test leaves it out on purpose to see the refusal. The list is
 * an instance field, and xUnit builds a new object for each test, so answers do not mix between
 * tests.
 */
using Publisher;
using static Trovano.OstrixPackage;

namespace Game.Tests.PublisherSdk;

public class AdvertTests : SdkGame
{
    readonly List<ResultCode> results = [];

    [Fact]
    public void A_request_before_the_start_is_cancelled()
    {
        // With the SDK not started, the answer comes inside the call itself: no frame passes
        // before the check.
        ShowVideo("revive", results.Add);
        Assert.Equal([ResultCode.Cancel], results);
        Assert.False(VideoIsReady());
    }

    [Fact]
    public void Each_video_answers_once_and_the_next_is_fetched()
    {
        StartSdk();
        ShowVideo("revive", results.Add);
        // 600 frames let the film run to its end, which gives Success; the second film is skipped
        // after 30 frames and gives Cancel.
        Frames(60 * 10);
        Assert.Equal([ResultCode.Success], results);

        Assert.True(VideoIsReady());
        ShowVideo("revive", results.Add);
        Frames(30);
        Window<VideoWindow>().Skip();
        Frames(60);
        Assert.Equal([ResultCode.Success, ResultCode.Cancel], results);
        Assert.True(VideoIsReady());
    }

    [Fact]
    public void A_film_is_not_stretched_by_a_window_that_changes_its_shape()
    {
        StartSdk();
        ShowVideo("revive", results.Add);
        // Other threads make what the film shows, and no time may pass meanwhile.
        Frames(20);
        // A frame of length 0 runs the loop without using up the film, while the 30 seconds are
        // real time and bound the wait.
        Assert.True(SpinWait.SpinUntil(static () =>
        {
            Loop.Frame(0);
            return Scene.First<FilmSet>() is not null;
        }, TimeSpan.FromSeconds(30)));
        Screen.Resize(1280, 720);
        Frames(2);
        Assert.Equal(1280 / 720f, Scene.First<FilmSet>()!.Object.GetInChildren<Camera>()!.Aspect, 0.01f);
    }

    [Fact]
    public void An_interstitial_succeeds_when_it_opens_and_tells_when_it_closes()
    {
        int closed = 0;
        StartSdk();
        OnInterstitialClosed += () => closed++;
        ShowInterstitial("home", results.Add);
        Frames(20);
        Assert.Equal([ResultCode.Success], results);
        Assert.Equal(0, closed);
        Window<VideoWindow>().Skip();
        Frames(20);
        Assert.Equal(1, closed);
    }

    [Fact]
    public void The_first_three_openings_of_an_installation_are_free_of_adverts()
    {
        // Two starts with two requests each make four openings. The first three are cancelled and
        // the fourth leaves a VideoWindow open, so the count has to survive Restart, and no
        // restart may follow the second round.
        for (int start = 0; start < 2; start++)
        {
            StartSdk();
            OstrixDravAppOpenAd.GetInstance.LoadAd();
            Frames(60);
            ShowOpenAds(results.Add);
            ShowOpenAds(results.Add);
            Frames(10);
            if (start == 0) Restart();
        }
        Assert.Equal([ResultCode.Cancel, ResultCode.Cancel, ResultCode.Cancel], results);
        Window<VideoWindow>();
    }

    [Fact]
    public void On_a_day_without_adverts_the_pauses_between_requests_grow()
    {
        // Loading fails while Videos is false. Four to seven failures in 3600 frames show that the
        // requests thin out, yet the next one must still fall within the following 3600.
        Publisher.Rules.Videos = false;
        int asked = 0;
        OstrixDravRewardAd.GetInstance.OnAdLoadFailedEvent += (_, _) => asked++;
        StartSdk();
        Frames(60 * 60);
        Assert.InRange(asked, 4, 7);
        Publisher.Rules.Videos = true;
        Frames(60 * 60);
        Assert.True(VideoIsReady());
    }

    /// <summary>
    /// The accepted range includes 0 and excludes 1, so 0.9999 is reported while 1 and -0.01 are
    /// dropped.
    /// </summary>
    [Theory]
    [InlineData(0.9999, 1), InlineData(0, 1), InlineData(1, 0), InlineData(-0.01, 0)]
    public void Only_a_believable_revenue_is_reported(double revenue, int reports)
    {
        StartSdk();
        OstrixDravRewardAd.GetInstance.Handle(OstrixDravAdEvent.AdPayRevenue, null, new("network", revenue, "exact", "USD"));
        Assert.Equal(reports, Reported("revenue").Length);
    }
}
