/*
 * Checks when the game may break in with an unasked film. The constructor opens the zoo, has a
 * film loaded and switches the rules on, so a test starts with a film ready to show. Most tests
 * then choose a pace, by Try (a preset as override) or Pace (JSON as if sent from outside), let
 * game time go by with Pass, and read from AfterARun why a film is refused. Others run the
 * coroutine that shows a film after a fall, or count retries with the separate trial data.
 */
using Game.Tests.Road;
using Publisher;

namespace Game.Tests.Shop;

/// <summary>These films are switched off as the game is shipped. When switched on, they follow these rules.</summary>
public class InterstitialTests : RoadGame
{
    static AdManager Adverts => AdManager.Instance;

    /// <summary>
    /// xUnit builds a new instance for each test, so this runs before each one. The film is
    /// requested after the zoo is open and videos are offered, and the wait of at most 5 makes a
    /// later refusal a matter of rules, not of a missing film.
    /// </summary>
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

    static void Try(int preset) => Adverts.pacing.SetOverride(InterstitialPacingController.Presets[preset].Json);

    /// <summary>
    /// With two dollar signs only doubled braces are filled in, so single ones stay JSON. The
    /// argument is a bare member: "run_interval": 0 becomes {"variant": "test", "run_interval": 0}.
    /// </summary>
    static void Pace(string more) => Adverts.pacing.ApplyRemote($$"""{"variant": "test", {{more}}}""");

    /// <summary>
    /// Null means that nothing stands against a film; otherwise the answer is the name of the rule
    /// that refuses. Calling this is not free of effects, as it plays a whole run that the pace
    /// counts.
    /// </summary>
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
    public void Nobody_is_interrupted_who_has_only_one_animal()
    {
        // An interval of 0 and 61 seconds of waiting take the run count and the warm-up out of
        // play, so that the number of animals is the reason left.
        Pace("\"run_interval\": 0");
        Pass(TimeSpan.FromSeconds(61));
        foreach (string animal in (string[])["zebra0", "ostrich0"]) ZooManager.Instance.RemoveAnimalDatabase(animal);
        Assert.Equal((1, "no_second_animal"), (ZooManager.Instance.AnimalCountTotal_AlreadyGet(), AfterARun()));
        // Evaluate has only given an opinion so far. This goes the way of the game itself, and the
        // frames leave a window time to appear.
        Adverts.ShowAdInterstitial("test", InterstitialTrigger.GameRetry);
        Frames(5);
        Assert.Null(PublisherLink.Publisher.Windows.Top);
    }

    /// <summary>The other film pays, begins by itself, and comes five times a day.</summary>
    [Fact]
    public void A_film_between_runs_can_give_way_to_one_that_pays()
    {
        OnlineParameter.RewardedToInterstitial_AD = true;
        (RewardManager.Instance.coinBase, RewardManager.Instance.coinPercent) = (20, 0);
        // Without a cooldown the five films can follow one another at once.
        Pace("\"cooldown_seconds\": 0");
        Pass(TimeSpan.FromSeconds(61));
        // The rounds are films of one and the same day, since the date moves on only after the
        // loop.
        for (int day = 0; day < 5; day++)
        {
            int before = EconomyManager.Instance.CurrentMoney;
            PlayUntil(OstrixPackage.VideoIsReady, atMost: 10);
            Adverts.RequestInterstitial("test", InterstitialTrigger.GameRetry);
            // The film must open 4.5 to 6 seconds after the request, not at once. PlayUntil waits
            // up to 7, so a late film fails at the range check with its time.
            double asked = Time.Real;
            PlayUntil(static () => PublisherLink.Publisher.Windows.Top is VideoWindow, atMost: 7);
            Assert.InRange(Time.Real - asked, 4.5, 6);
            PlayUntil(() => EconomyManager.Instance.CurrentMoney == before + 30, atMost: 10);
        }
        // IsNumberEnough tells whether the day still has films left: false after the fifth, true
        // again a day later.
        Assert.False(Adverts.interstitialData.IsNumberEnough());
        Pass(TimeSpan.FromDays(1));
        Assert.True(Adverts.interstitialData.IsNumberEnough());
    }

    [Fact]
    public void A_pace_counts_runs_after_the_first_minute()
    {
        Try(5);
        // The first run falls within the first minute. After 61 seconds the second run passes, and
        // the third comes too soon after it. The order of these calls matters, because each adds a
        // run.
        Assert.Equal("session_warmup", AfterARun());
        Pass(TimeSpan.FromSeconds(61));
        Assert.Null(AfterARun());
        Assert.Equal("run_interval", AfterARun());
        Assert.Equal("placement", AfterARun(InterstitialTrigger.EndGame));
    }

    [Fact]
    public void A_pace_has_a_most_for_each_start_and_for_each_day()
    {
        // Five starts with five films each make 25. A sixth film within a start meets session_cap;
        // once the count of the start is cleared after the 25th, daily_cap is what remains, and a
        // new day lifts it.
        Try(6);
        for (int start = 0; start < 5; start++)
        {
            // What a new start of the game does.
            ByName.Write(Adverts.pacing, "sessionShows", 0);
            for (int i = 0; i < 5; i++)
            {
                // The films are 61 seconds apart, and TryShow must accept each without a run
                // between them.
                Pass(TimeSpan.FromSeconds(61));
                Assert.True(Adverts.pacing.TryShow("test", InterstitialTrigger.GameRetry));
            }
            Pass(TimeSpan.FromSeconds(61));
            Assert.Equal("session_cap", AfterARun());
        }
        ByName.Write(Adverts.pacing, "sessionShows", 0);
        Assert.Equal("daily_cap", AfterARun());
        Pass(TimeSpan.FromDays(1));
        Assert.Null(AfterARun());
    }

    [Fact]
    public void A_pace_that_is_tried_wins_until_it_is_taken_back()
    {
        Pace("\"run_interval\": 0");
        Try(0);
        // Unreadable JSON leaves the source at "override" and does not fall back to the remote
        // pace; the refusal shows in the debug text. A newly built controller also answers
        // "override", so the choice outlives the object that took it.
        Adverts.pacing.SetOverride("{ no pace }");
        Assert.Equal(("override", false), (Adverts.pacing.Source, Adverts.pacing.Paced));
        Assert.StartsWith("!! override rejected", Adverts.pacing.DebugStatus());
        Assert.Equal("override", new InterstitialPacingController().Source);
        Adverts.pacing.SetOverride("");
        Assert.Equal(("remote", true), (Adverts.pacing.Source, Adverts.pacing.Paced));
        Adverts.pacing.ResetCounters();
        Assert.Null(AfterARun());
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
    public void While_the_cat_and_the_dog_are_for_sale_only_they_keep_films_away()
    {
        Pace("\"run_interval\": 0");
        Pass(TimeSpan.FromSeconds(61));
        CatAndDogTests.OpenTheSale();
        // During this sale neither the earlier payment nor the lamb exempts the player; the dog
        // does. Both the pace and the older interstitialData have to agree on that.
        Adverts.SetIniterstitialPayment();
        EconomyManager.Instance.PurchaseLuckyLamb(selectAnimal: false);
        Assert.Null(AfterARun());
        EconomyManager.Instance.PurchaseRemoveAdDog(selectAnimal: false);
        Assert.Equal(("exempt", false), (AfterARun(), Adverts.interstitialData.InterstitialIsAvailable(InterstitialTrigger.GameRetry)));
    }

    [Fact]
    public void The_results_wait_for_the_one_after_a_fall()
    {
        Try(3);
        Pass(TimeSpan.FromSeconds(61));
        Adverts.Run(Adverts.ShowInterstitialOnDeathCoroutine());
        Frames(5);
        // The flag is what the results wait for: it is up while the film is on the screen and must
        // fall within 2 seconds after the skip.
        Assert.True(Adverts.isDisplayInterstitial);
        Assert.IsType<VideoWindow>(PublisherLink.Publisher.Windows.Top).Skip();
        PlayUntil(static () => !Adverts.isDisplayInterstitial, atMost: 2);
    }

    [Fact]
    public void The_results_do_not_wait_for_ever()
    {
        // A film of 100 seconds outlasts the patience of the coroutine, which must end by itself
        // after about 60.
        PublisherLink.Publisher.Rules.VideoSeconds = 100;
        Try(3);
        Pass(TimeSpan.FromSeconds(61));
        bool isOver = false;
        double asked = Time.Real;
        Adverts.Run(Wait());
        PlayUntil(() => isOver, atMost: 62);
        Assert.InRange(Time.Real - asked, 59, 61);

        // Wraps the coroutine only to learn when it has ended, as isOver is set after the inner
        // one is done.
        Steps Wait()
        {
            yield return Waits.All(Adverts.ShowInterstitialOnDeathCoroutine());
            isOver = true;
        }
    }

    [Fact]
    public void A_trial_shows_one_after_the_fourth_and_the_seventh_retry()
    {
        var trial = OnlineABTestInterstitialProData.Create("""{"GAMES": 3, "GAMESFirstTimes": 2, "GAMESDailylimit": 2}""");
        // The breaks lie three retries apart, as GAMES says. The tenth retry would be next, but
        // the limit of two for the day is used up by then.
        Assert.Equal([4, 7], Enumerable.Range(1, 12).Where(_ => trial.CountBreak(InterstitialTrigger.GameRetry)));
    }

    /// <summary>The player began the day on another computer, and rode more there.</summary>
    [Fact]
    public void The_count_of_the_computer_that_was_played_last_holds()
    {
        var trial = OnlineABTestInterstitialProData.Create("""{"GAMES": 3, "GAMESFirstTimes": 0, "GAMESDailylimit": 2}""");
        Assert.False(trial.CountBreak(InterstitialTrigger.GameRetry));
        DataManager.SaveToDisk();
        // The merged save holds a count of 2 with a stamp from the day before, so the newer local
        // count stays. One retry before the merge and two after it make the three of GAMES, hence
        // a break at the second.
        DataManager.MergeLocalDataWith(
            """{"SIs":{"InterstitialProData_GAMES_currentGameCount":{"_vs":"2","_md":{"pT":"Latest","dT":"Int","dV":"0","tS":"BEFORE"}}},"SCs":{}}"""
                .Replace("BEFORE", FirstDay.AddDays(-1).ToBinary().ToString()));
        Assert.Equal([2], Enumerable.Range(1, 3).Where(_ => trial.CountBreak(InterstitialTrigger.GameRetry)));
    }
}
