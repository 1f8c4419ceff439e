/*
 * Plays whole rides and checks what they leave behind for the next ride or the zoo: offers to ride
 * on, hat stages, open pages, missions and sounds. A test opens the zoo, sets out and usually
 * makes the rider fall; then it answers the question, rides again or goes home. The helpers build
 * on each other: Answer needs a fall before it, RideOn needs an accepted offer, and
 * OffersUntilTheResults plays on until the results and reports the questions it met. The tests
 * drive the game through shared objects such as State, Hud and Rider, so the order of the steps
 * matters.
 */
namespace Game.Tests.Road;

/// <summary>Nothing of a ride is left over in the next one, or in the zoo.</summary>
public class NextRideTests : RoadGame
{
    /// <summary>A film has saved the rider once, and after his next fall he is asked again.</summary>
    [Fact]
    public void No_thanks_is_an_answer_after_a_film_too()
    {
        OpenTheZoo("zoo");
        OfferVideos();
        AnswerGreetings();
        RideOut();
        Fall(1_200);
        Answer("yesAd");
        RideOn();
        Fall(1_300);
        Answer("no");
        // The question just refused must already be gone at the first check, because the helper
        // starts as if nothing had been asked and would count it as a new offer.
        Assert.Equal("", OffersUntilTheResults());
    }

    /// <summary>The stage used to take the rider off his steed and to return him as if he had not started yet.</summary>
    [Fact]
    public void A_hat_won_while_the_player_sets_out_has_its_stage_after_the_ride()
    {
        OpenTheZoo();
        var hats = HatManager.Instance;
        hats.UnlockHat("cowboy");
        Touch("Zoo/bar_bot/PlayPlace/Play");
        // The stage is requested only after the play button is touched, so the request falls into
        // the departure. It must stay hidden through the ride and come within the limit after the
        // fall.
        hats.Run(hats.ShowWon([hats.GetHatIndexByName("cowboy")]));
        ArriveOnTheTrack();
        Frames(60);
        Assert.False(Hud.hatRewardRoot!.Shown);
        Fall();
        PlayUntil(static () => Hud.hatRewardRoot!.Shown, atMost: 15);
        NothingWentWrong();
    }

    /// <summary>Rivals are found while he looks at his hat. He used to sit on his steed in the pose of the stage.</summary>
    [Fact]
    public void A_hats_stage_ends_when_the_player_is_taken_elsewhere()
    {
        OpenTheZoo();
        var hats = HatManager.Instance;
        hats.UnlockHat("cowboy");
        hats.Run(hats.ShowWon([hats.GetHatIndexByName("cowboy")]));
        // The stage has to be open before the ride starts, or the test would not show that leaving
        // closes it.
        PlayUntil(static () => Hud.hatRewardRoot!.Shown, atMost: 3);
        Frames(30);
        State.TransitionZooToGame();
        ArriveOnTheTrack();
        Frames(60);
        Assert.False(Hud.hatRewardRoot!.Shown);
        Assert.True(Rider.IsUnderWay);
        NothingWentWrong();
    }

    /// <summary>A link or a newly bought animal can start a ride from any page. The wardrobe used to keep the rider on its stage.</summary>
    [Theory, InlineData("shop"), InlineData("wardrobe"), InlineData("new lasso")]
    public void No_page_of_the_zoo_comes_along(string page)
    {
        OpenTheZoo("zoo");
        AnswerGreetings();
        // The "new lasso" case opens the wardrobe too, and is given its lasso while that page is
        // up.
        if (page == "shop") Hud.ShowShop();
        else Hud.ShowHatSelection();
        Frames(30);
        var lassos = LassoManager.Instance;
        if (page == "new lasso") lassos.Give(lassos.GetLassoData("lasso1002")!);
        Frames(60);
        State.RideHere();
        ArriveOnTheTrack();
        Frames(60);
        Assert.False(UIControllerManager.Instance.uIBackController.HasWindow);
        Assert.True(Rider.IsUnderWay && Rider.Position.Y > 0);
        Assert.True(Hud.hatRewardRoot!.Get<HatRewardScreen>()!.options!.Find("button_Continue")!.On);
        NothingWentWrong();
    }

    /// <summary>The raven is bought once for all rides, however the last one ended and whatever kind the next one is.</summary>
    [Theory]
    [InlineData("again"), InlineData("home after a film"), InlineData("out of the hunt")]
    public void The_raven_comes_in_every_ride(string way)
    {
        OpenTheZoo("zoo");
        OfferVideos();
        AnswerGreetings();
        // Two cases buy the raven before the first ride. The film case buys it only at home, after
        // a ride in which it was not owned.
        if (way != "home after a film") EconomyManager.Instance.PurchaseReviveBird(selectAnimal: false);
        Frames(120);
        RideOut();
        Fall(400);
        if (way == "home after a film")
        {
            Fall(1_200);
            Answer("yesAd");
            RideOn();
            State.Pause();
            Frames(30);
            Touch("PauseMenu/Panel/Others/Zoo");
            ArriveAtHome();
            PlayUntil(static () => HudState() == "UI_zooOpen" && IsUncovered, atMost: 15);
            AnswerGreetings();
            EconomyManager.Instance.PurchaseReviveBird(selectAnimal: false);
            Frames(120);
            RideOut();
        }
        else
        {
            Answer("yesReviveBird");
            RideOn();
            Fall(450);
            // The list is dropped here; the call only plays the game on to the results.
            OffersUntilTheResults();
            Frames(60);
            if (way == "again") Touch("Results/bar_bot/Next/Retry");
            else State.TransitionToNormalGame();
            // The game state is still Game while the results are open, so that alone would be true
            // at once. A ride that is not over and a rider in the saddle show that the new one has
            // begun.
            PlayUntil(static () => State is { gameState: GameState.Game, Ride.IsOver: false } && Rider.state == PlayerState.riding, atMost: 15);
            Frames(60);
        }
        Fall(250);
        // The raven must be the first offer, but others may follow: "raven, film" passes and
        // "film, raven" does not.
        Assert.StartsWith("raven", OffersUntilTheResults(), StringComparison.Ordinal);
    }

    /// <summary>What would have followed the fall must not appear in the zoo.</summary>
    [Theory]
    [InlineData("the fall"), InlineData("the question"), InlineData("touch to ride"), InlineData("the bars")]
    public void Whoever_goes_home_in_the_middle_of_it_finds_an_ordinary_zoo(string moment)
    {
        OpenTheZoo("zoo");
        EconomyManager.Instance.EarnMoney(100_000, "", "");
        RideOut();
        // The case of the bars waits for them without answering any question, so it falls with 40
        // instead of 1,200, the value the question cases use.
        Fall(moment == "the bars" ? 40 : 1_200);
        if (moment is "the question" or "touch to ride") PlayUntil(static () => Hud.IsAskingForRevive, atMost: 5);
        if (moment == "touch to ride")
        {
            Answer("yesMoney");
            PlayUntil(static () => Hud.reviveOfferBarRestartObject!.Shown, atMost: 5);
        }
        if (moment == "the bars") PlayUntil(static () => HudState() == "UI_gameOverBars", atMost: 15);
        State.TransitionGameToZoo(animalToFocusOnArrival: null);
        ArriveAtHome();
        // Looks after each of 600 frames, so that a bar or screen that shows up for a single frame
        // is caught as well.
        for (int frame = 0; frame < 10 * 60; frame++)
        {
            Loop.Frame();
            Assert.False(
                HudState()!.StartsWith("UI_gameOver", StringComparison.Ordinal) || Hud.reviveOfferBar!.Shown || Hud.reviveOfferBarRestartObject!.Shown,
                HudState());
        }
        AnswerGreetings();
        Ride();
        NothingWentWrong();
    }

    /// <summary>
    /// A mission is completed at the results, so a reward is due when the next ride begins. Going
    /// back during the landing must still bring up the reward page, and its button must lead to an
    /// open zoo.
    /// </summary>
    [Fact]
    public void Whoever_turns_round_while_he_comes_down_can_take_his_pay()
    {
        OpenTheZoo();
        Ride();
        FallAndSeeTheResults();
        MissionManager.Instance.GetActiveMissionController()!.trackedMissions.First(static slot => slot.missionInstance is not null).OnComplete();
        Touch("Results/bar_bot/Next/Retry");
        // The back button is pressed only once the change of place is over and the landing has
        // begun, which is the moment under test.
        PlayUntil(static () => Rider is { state: PlayerState.waitingForStart, landingStarted: true } && !State.IsBetweenPlaces, atMost: 5);
        UIControllerManager.Instance.UpdateBackButton();
        PlayUntil(static () => Hud.missionRewardScreen!.continueButton.Shown, atMost: 10);
        Frames(30);
        Touch("MissionRewardsScreen/Below/Done");
        PlayUntil(static () => HudState() == "UI_zooOpen" && IsUncovered, atMost: 10);
        NothingWentWrong();
    }

    /// <summary>The hunt leads into the jungle. Its second ride used to sound like the savannah.</summary>
    [Fact]
    public void Every_ride_is_heard_where_it_is()
    {
        const int rhino = 2;
        OpenTheZoo("late");
        AnswerGreetings();
        var missions = MissionManager.Instance.GetActiveMissionController()!;
        // With the other missions cleared, the boss mission added next is the only one tracked.
        missions.trackedMissions.Clear();
        missions.TrackMission(BossMissionManager.FirstId + rhino, verifyMission: false);
        RideOut();
        FallAndSeeTheResults();
        UIMissionViewBossPage.UICallback_OnStartBossMission();
        string first = Heard();
        // The first ride is compared with fixed words. Otherwise two rides that sound equally
        // wrong would pass the comparison below.
        Assert.Equal("jungle MusicBoss AmbJungle", first);
        FallAndSeeTheResults();
        Frames(150);
        Touch("Results/bar_bot/Next/Retry");
        Assert.Equal(first, Heard());

        static string Heard()
        {
            PlayUntil(static () => State is { gameState: GameState.Game, Ride.IsOver: false } && Rider.state == PlayerState.riding, atMost: 20);
            Frames(60);
            string[] sounds = ["MusicSavannah", "MusicJungle", "MusicBoss", "MusicResults", "AmbSavannah", "AmbJungle"];
            // Gives the loaded area, then the sounds now playing in the order of the array. If the
            // jungle's own music ran beside the boss music, the text would be "jungle MusicJungle
            // MusicBoss AmbJungle" and would not match.
            return $"{LevelSpawner.Instance.LoadedArea} {string.Join(' ', sounds.Where(static sound => Sounds.IsPlaying(sound)))}";
        }
    }

    /// <summary>
    /// Films are on offer and the fall is one that brings the question in other tests, so an empty
    /// list comes from the boss ride.
    /// </summary>
    [Fact]
    public void Before_a_boss_nobody_is_asked_to_ride_on()
    {
        EnterTheZoo();
        PracticeZoo.GrowTo(24);
        OfferVideos();
        // Area and boss are set before the object joins the scene, so the component has them when
        // it starts to run.
        var run = new GameObject("run").And<QuickRun>(static r => (r.area, r.boss) = (BossMissionManager.Instance.bossMissions[0].mission!.areaReq, 0));
        Scene.Add(run);
        PlayUntil(() => run.Get<QuickRun>()!.IsRunning, atMost: 10);
        Frames(60);
        Fall(1_200);
        Assert.Equal("", OffersUntilTheResults());
    }

    static void RideOut()
    {
        State.TransitionToGame();
        ArriveOnTheTrack();
        Frames(60);
    }

    /// <summary>
    /// The option is the name of a button in the offer, such as "yesAd" or "no". The question must
    /// be on its way, since this waits only briefly for it.
    /// </summary>
    static void Answer(string option)
    {
        PlayUntil(static () => Hud.IsAskingForRevive, atMost: 5);
        Frames(40);
        Touch("ReviveOfferBar/Offer/Options/" + option);
    }

    /// <summary>
    /// An accepted offer does not set the rider going by itself: the restart bar has to appear and
    /// be touched. The long first limit leaves time for a film.
    /// </summary>
    static void RideOn()
    {
        PlayUntil(static () => Hud.reviveOfferBarRestartObject!.Shown, atMost: 30);
        Frames(30);
        Touch("ReviveOfferBar/Restart");
        PlayUntil(static () => Rider.state == PlayerState.riding, atMost: 5);
        Frames(60);
    }

    /// <summary>One word for each time the player was asked to ride on.</summary>
    static string OffersUntilTheResults()
    {
        List<string> offers = [];
        bool asked = false;
        PlayUntil(() =>
        {
            bool asks = Hud.IsAskingForRevive;
            // Only the change from not asking to asking counts, so a question open for many frames
            // adds one word. No, yes, yes, no, yes makes two offers.
            if (asks && !asked) offers.Add(Hud.reviveBirdButton!.Shown ? "raven" : "film");
            asked = asks;
            return HudState() == "UI_gameOver";
        }, atMost: 40);
        return string.Join(", ", offers);
    }
}
