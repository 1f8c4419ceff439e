/*
 * Plays whole races from the search for rivals to the way home, and checks places, points, tickets
 * and season prizes, also when the network fails, the game is interrupted or the month ends. A
 * typical test enters the zoo, logs in, calls SetOut and then FallAndSeeTheResult, after which the
 * result screen is open for what follows. Rules.Network cuts and restores the connection, and Pass
 * moves the calendar. OweLastMonth and Pay put an unpaid season into the shared userData and
 * settle it.
 */
namespace Game.Tests.Pvp;

public class WholeRaceTests : RacingGame
{
    [Fact]
    public void Four_set_out_and_the_farthest_has_won()
    {
        EnterTheZoo("late");
        LogIn();
        SetOut();
        // Three rivals and the player make four; the race has cost one of five tickets, and no
        // rival may ride on the player's lane.
        Assert.Equal((3, 4, false), (Races.playback!.GetRecordsCount(), Data.PlayTimesLeft, Races.IsAlone));
        Assert.All(Races.playback.records, static rival => Assert.NotEqual(Races.track, rival.trackIndex));
        FallAndSeeTheResult();

        var places = Races.record!.sortedResult;
        // The sort keeps equal distances in their order, so a tie does not fail here.
        Assert.Equal(places.OrderByDescending(static ride => ride.distance), places);
        Assert.Equal((4, 1), (places.Count, Data.PlayCount));
        Assert.True(Races.HasSentResult);
        Assert.InRange(Races.PointsWon, 2, 20);
        // Holds because this is his first race of the season; later the score would be a sum.
        Assert.Equal(Races.userData.currentScore, Races.PointsWon);

        GoHome();
        Assert.Equal((ActiveWorldState.Normal, 0), (GM.Instance.activeWorldState, Races.playback.GetRecordsCount()));
        NothingWentWrong();
    }

    /// <summary>Fallen rivals slide on a little, so their pictures used to show 123 metres and the results 120.</summary>
    [Fact]
    public void Whoever_has_fallen_shows_the_metres_that_the_results_tell()
    {
        EnterTheZoo("late");
        LogIn();
        SetOut();
        CheatOptions.Current.IsInvincible = true;
        var rivals = Races.playback!;
        int Fallen() => Enumerable.Range(0, rivals.GetRecordsCount()).Count(i => rivals.GetPlayer(i)!.state == PlayerState.crashed);
        PlayUntil(() => Fallen() > 1, atMost: 200);
        // Gives the fallen time to slide on, since only then could the shown metres move away from
        // the recorded ones.
        Frames(90);
        var faces = new List<PVPPlayerUI>();
        Scene.GetAll(faces);
        for (int i = 0; i < rivals.GetRecordsCount(); i++)
            if (rivals.GetPlayer(i) is { state: PlayerState.crashed } ghost)
                Assert.Equal($"{rivals.GetRecord(i)!.distance} m", faces.Find(face => face.PlayerTransform == ghost.Object)!.distance!.Value);
    }

    /// <summary>The race costs a ticket, and whoever leaves it gets no place.</summary>
    [Fact]
    public void Whoever_leaves_a_race_from_the_pause_is_asked_first()
    {
        EnterTheZoo("late");
        LogIn();
        SetOut();
        PlayUntil(static () => GM.Instance.MayPause, atMost: 10);
        GM.Instance.Pause();
        Frames(30);
        var menu = UIController.Instance.pauseMenu!.Get<UIPause>()!;
        menu.UICallback_GameToZoo();
        Assert.Equal(Texts.Get("leaveRace"), Scene.First<OstrixDialogUI>()!.DescTxt.Value);
        Scene.First<OstrixDialogUI>()!.OnCancelClick();
        Frames(30);
        Assert.Equal((GameState.Paused, true), (GM.Instance.gameState, PVPManager.IsRacing));
        menu.UICallback_GameToZoo();
        Scene.First<OstrixDialogUI>()!.OnConfirmClick();
        PlayUntil(static () => GM.Instance.gameState == GameState.Zoo, atMost: 20);
    }

    /// <summary>The server could not be reached when rivals were asked for, and is there again at the end.</summary>
    [Fact]
    public void A_race_against_nobody_brings_points_for_its_metres()
    {
        EnterTheZoo("late");
        LogIn();
        // Off just while the rivals are asked for, so he rides alone; on again before he falls, so
        // the result can be sent.
        PublisherLink.Publisher.Rules.Network = false;
        SetOut();
        PublisherLink.Publisher.Rules.Network = true;
        Assert.True(Races.IsAlone);
        FallAndSeeTheResult();
        Assert.True(Races.HasSentResult);
        // At most a point for 250 metres, and not over ten: 2,500 metres or more allow ten.
        Assert.InRange(Races.PointsWon, 1, Math.Min(GM.Instance.RunMetres / 250, 10));
    }

    [Theory]
    [InlineData(true, 110), InlineData(false, 30)]
    public void Only_developers_get_a_hundred_points_more(bool isForDevelopers, int points)
    {
        Application.IsForDevelopers = isForDevelopers;
        try
        {
            EnterTheZoo("late");
            LogIn();
            // The debug server and the switch for more points are on in both cases, so the
            // developers' flag alone makes the difference.
            Preferences.SetInt("PVPManager_DebugServer", 1);
            PVPManager.DebugPlayWithMoreScore = true;
            // The server checks how long a distance took, so time must pass before 2,600 metres
            // are believed.
            Pass(TimeSpan.FromMinutes(5));
            Races.net.UploadRaceResult(Races.seasonData.id, new() { sceneName = Data.sceneData[0].name, rank = 1, distance = 2600 }, "", static _ => { });
            Frames(5);
            Assert.Equal(points, Races.userData.currentScore);
        }
        finally { Application.IsForDevelopers = false; }
    }

    /// <summary>The player has signed out during the pause, so he has no name.</summary>
    [Fact]
    public void Whoever_wants_no_name_after_a_race_comes_home()
    {
        EnterTheZoo("late");
        LogIn();
        SetOut();
        var result = FallAndSeeTheResult();
        // Without a name the button asks for one first; closing that window has to lead home and
        // must not strand him at the result.
        Races.userData.playerName = "";
        result.ButtonBattleRoom();
        PlayUntil(static () => Scene.First<PVPChangeUsernameUI>() is not null, atMost: 5);
        Frames(30);
        Scene.First<PVPChangeUsernameUI>()!.Close();
        ArriveAtHome();
        PlayUntil(static () => HudState() == "UI_zooOpen", atMost: 20);
        NothingWentWrong();
    }

    /// <summary>The player presses the button to go home again while his mission is being paid.</summary>
    [Fact]
    public void Whoever_asks_twice_for_the_way_home_finds_nothing_lying_over_the_zoo()
    {
        const int someMission = 1045;
        EnterTheZoo("late");
        LogIn();
        var missions = MissionManager.Instance.GetActiveMissionController()!;
        // Cleared, so that the mission added next is the one at index 0, which is completed below
        // during the race.
        missions.trackedMissions.Clear();
        missions.TrackMission(someMission, verifyMission: false);
        SetOut();
        missions.trackedMissions[0].OnComplete();
        FallAndSeeTheResult().ButtonHome();
        var pay = UIController.Instance.missionRewardScreen!;
        PlayUntil(() => pay.continueButton.Shown, atMost: 10);
        GM.Instance.TransitionGameToZoo();
        PlayUntil(static () => HudState() == "UI_zooOpen", atMost: 20);
        Assert.False(pay.Object.Shown);
        Assert.Null(Scene.First<PVPResultUI>());
        NothingWentWrong();
    }

    [Fact]
    public void Whoever_is_interrupted_loses_one_ticket_at_most_and_rides_on_as_ever()
    {
        EnterTheZoo("late");
        LogIn();
        Races.StartMatching();
        Frames(30);
        // Copies of the disk from the search, the race and the result; coming back with one of
        // them is like the game being cut off at that moment.
        byte[] matching = Disk;
        SetOut();
        byte[] race = Disk;
        FallAndSeeTheResult();
        byte[] result = Disk;
        // Cut off while searching he still has five tickets; once he rides one is gone, and the
        // result takes no second one.
        foreach (var (disk, tickets) in ((byte[], int)[])[(matching, 5), (race, 4), (result, 4)])
        {
            ComeBack(0, disk);
            Assert.Equal((tickets, ActiveWorldState.Normal, GameState.Zoo), (Data.PlayTimesLeft, GM.Instance.activeWorldState, GM.Instance.gameState));
            Assert.Null(Scene.First<PVPResultUI>());
        }
    }

    /// <summary>An error, a text that can't be read, two with wrong data, and a refusal.</summary>
    [Theory]
    [InlineData(500, ""), InlineData(200, "<html>"), InlineData(200, """{"code":0,"data":[7]}""")]
    [InlineData(200, """{"code":0,"data":{"list":3,"rivalList":"x","trackList":[null],"id":"y","scoreRewards":null}}""")]
    [InlineData(200, """{"code":7001,"data":"no"}""")]
    public void A_server_that_answers_oddly_holds_nobody_up_and_costs_no_ticket(int status, string reply)
    {
        EnterTheZoo("late");
        LogIn();
        var (season, name) = (Races.seasonData, Races.userData.playerName);
        Web.Serve(NetworkConfig.OwnHost, _ => new(status, reply));
        int answers = 0;
        void Count<T>(T answer) => answers++;
        var net = Races.net;
        net.Login("somebody", Count);
        net.UpdatePlayerName("[en]Hanna", Count);
        net.UpdateAvatar("avatar0002", Count);
        net.DeleteAccount(Count);
        net.GetRaceRivals("savannah1", 0, Count);
        net.GetUploadUrl((_, _) => answers++);
        net.UploadRaceResult(season.id, new() { sceneName = "savannah1" }, "", Count);
        net.GetLeaderboardList(season.id, Count);
        net.ClaimedScoreReward(season.id, 100, Count);
        net.ClaimedFinalReward(season.id, 1, Count);
        Frames(5);
        // Ten questions were asked. One of them may go unanswered, but more than ten answers would
        // mean that a callback ran twice.
        Assert.InRange(answers, 9, 10);

        Races.ui.ShowLeaderboardUI();
        Frames(60);
        Scene.First<PVPLeaderboardUI>()?.Close();
        Frames(60);
        SetOut();
        // This race without rivals costs no ticket, while a race with three of them leaves four.
        Assert.Equal((5, true), (Data.PlayTimesLeft, Races.IsAlone));
        FallAndSeeTheResult();
        Assert.Equal(0, Data.Victories);
        GoHome();
        Races.GetSeasonConfig(null);
        Frames(60);
        Races.ui.ShowPlayerInfoUI();
        Races.ui.ShowMainUI();
        Frames(60);
        NothingWentWrong();
    }

    [Fact]
    public void An_old_season_is_paid_once()
    {
        EnterTheZoo("late");
        LogIn();
        int before = EconomyManager.Instance.CurrentMoney;
        Pay();
        int after = EconomyManager.Instance.CurrentMoney;
        Assert.True(after > before);
        // The server does not know that the prize was paid, and sends it again.
        Pay();
        // The game starts again, so the payment must be remembered on the disk and not just in
        // memory.
        ComeBack(daysLater: 0);
        PlayUntil(Races.IsEnable, atMost: 5);
        Pay();
        Assert.Equal(after, EconomyManager.Instance.CurrentMoney);
    }

    /// <summary>Whoever has stopped racing would otherwise never learn of it.</summary>
    [Fact]
    public void The_button_in_the_zoo_tells_that_a_prize_of_last_month_waits()
    {
        EnterTheZoo("late");
        LogIn();
        var button = HomeButtons.All.First(static button => button.Name == "Race");
        // Other prizes may count on this button as well, so the check is on the difference of one.
        int before = button.ToTake();
        OweLastMonth();
        Assert.Equal(before + 1, button.ToTake());
        Pay();
        Assert.Equal(before, button.ToTake());
    }

    /// <summary>
    /// Otherwise a player who plays over midnight would see all ranks of the new month as reached, and get his prizes only after the next start.
    /// </summary>
    [Fact]
    public void A_month_ends_while_one_plays()
    {
        EnterTheZoo("late");
        LogIn();
        Races.net.UpdatePlayerName("[en]Hanna", null);
        int season = Races.seasonData.id;
        while (Races.PrizesToTake == 0) Paper.Race();
        // A number to recognise: the new season begins with score and prizes at zero, but must
        // keep this.
        Races.userData.ClanMemberNum = 5;

        // More than the longest month, so the season has ended; no screen has been opened yet, and
        // the old prizes must already be gone from the count.
        Pass(TimeSpan.FromDays(32));
        Assert.Equal((false, 0), (Races.IsSeasonRunning(), Races.PrizesToTake));
        int coins = EconomyManager.Instance.CurrentMoney;
        Races.ui.ShowMainUI();
        // Opening the lobby is what leads to the new season and to the pay for the old one.
        PlayUntil(() => Data.ReceivedFinalRewards == season, atMost: 5);
        Assert.Equal((season + 1, 0, 0, 5), (Races.seasonData.id, Races.userData.currentScore, Races.PrizesToTake, Races.userData.ClanMemberNum));
        Scene.First<PVPRewardUI>()!.Close();
        PlayUntil(static () => Races.userData.previousSeasonUnclaimedRewards is { finalRewards: null, scoreRewards.Count: 0 }, atMost: 5);
        Assert.True(EconomyManager.Instance.CurrentMoney > coins);
        NothingWentWrong();
    }

    /// <summary>The page with the prize used to open below the lobby, so the player only saw his coins jump.</summary>
    [Fact]
    public void The_prize_of_last_month_lies_over_the_lobby()
    {
        EnterTheZoo("late");
        LogIn();
        Races.net.UpdatePlayerName("[en]Hanna", null);
        AnswerGreetings();
        OweLastMonth();
        Races.ui.ShowMainUI();
        Frames(60);
        Assert.NotNull(UIBackController.Here!.Top?.Object.Get<PVPRewardUI>());
        NothingWentWrong();
    }

    [Fact]
    public void Race_again_after_the_last_hour_of_a_month_counts_in_the_new_one()
    {
        EnterTheZoo("late");
        // Moves the calendar by the difference to ten minutes before the end of January, and does
        // so before the login, so that he logs in to the old month.
        Pass(new DateTime(2026, 1, 31, 23, 50, 0, DateTimeKind.Utc) - Time.Calendar);
        LogIn();
        SetOut();
        FallAndSeeTheResult();
        int season = Races.seasonData.id;
        // Twelve minutes go past midnight, and the next race starts from the result screen,
        // without a visit to the zoo in between.
        Pass(TimeSpan.FromMinutes(12));
        Scene.First<PVPResultUI>()!.ButtonReplay();
        PlayUntil(static () => Scene.First<PVPResultUI>() is null && PVPManager.IsRacing && Player.Instance.state == PlayerState.riding, atMost: 60);
        FallAndSeeTheResult();
        // The score is that of the second race alone, since the first one counted in the old
        // month.
        Assert.Equal((season + 1, true, Races.PointsWon), (Races.seasonData.id, Races.HasSentResult, Races.userData.currentScore));
        Assert.True(Races.PointsWon > 0);
        NothingWentWrong();
    }

    [Fact]
    public void A_race_that_runs_over_the_end_of_a_month_counts_in_the_new_one()
    {
        EnterTheZoo("late");
        // Ten seconds before midnight, so that the month ends during the race.
        Pass(new DateTime(2026, 1, 31, 23, 59, 50, DateTimeKind.Utc) - Time.Calendar);
        LogIn();
        int season = Races.seasonData.id;
        SetOut();
        FallAndSeeTheResult();
        Assert.Equal((season + 1, true, Races.PointsWon), (Races.seasonData.id, Races.HasSentResult, Races.userData.currentScore));
        // Without this, two zeros would pass the check above.
        Assert.True(Races.PointsWon > 0);
        NothingWentWrong();
    }

    [Fact]
    public void Points_that_could_not_be_sent_arrive_later()
    {
        EnterTheZoo("late");
        LogIn();
        SetOut();
        // Cut off after he has set out, so the rivals are there but the result cannot be sent;
        // once the network is back, going home must get the points through.
        PublisherLink.Publisher.Rules.Network = false;
        FallAndSeeTheResult();
        Assert.Equal((false, 0), (Races.HasSentResult, Races.userData.currentScore));
        PublisherLink.Publisher.Rules.Network = true;
        GoHome();
        PlayUntil(static () => Races.userData.currentScore > 0, atMost: 5);
    }

    /// <summary>He left a race, and in the next one the server could not be reached. He used to be ranked among the rivals of the first.</summary>
    [Fact]
    public void Whoever_races_alone_wins_no_points_for_a_place()
    {
        EnterTheZoo("late");
        LogIn();
        bool? done = null;
        string track = PVPSceneData.ReadAll()[0].name;
        // Asks for rivals as the race he left did, so the server has given some out before the
        // lonely result comes.
        Races.net.GetRaceRivals(track, 0, rivals => done = rivals is not null);
        PlayUntil(() => done == true, atMost: 5);
        Pass(TimeSpan.FromMinutes(3));
        done = null;
        Races.net.UploadRaceResult(Races.seasonData.id, new() { sceneName = track, rank = 1, totalPlayers = 1, distance = 2500 }, "", sent => done = sent);
        PlayUntil(() => done == true, atMost: 5);
        // 2,500 metres at 250 a point make ten; first place among one adds nothing.
        Assert.Equal(10, Races.userData.currentScore);
    }

    /// <summary>
    /// Gives him a season with one prize for reaching 100 points and one for the second place in
    /// it.
    /// </summary>
    static void OweLastMonth() => Races.userData.previousSeasonUnclaimedRewards = new()
    {
        seasonId = 202512, scoreRewards = [new() { needScore = 100, rewards = "rewardcoinx3" }],
        finalRewards = new() { startRank = 1, endRank = 3, userFinalRank = 2, rewards = "rewardcoinx20" },
    };

    /// <summary>
    /// Owes the prizes anew, runs the payment directly and closes the page with the prize; a
    /// payment that was made before may open no page, hence the question mark.
    /// </summary>
    static void Pay()
    {
        OweLastMonth();
        Races.Run(Races.PayPreviousSeason());
        Frames(30);
        Scene.First<PVPRewardUI>()?.Close();
        Frames(60);
    }
}
