/*
 * Rides far enough to earn something of each kind, leaves the ride along a scripted way, and
 * checks what has been credited. RideFar prepares the state and has to come first, since the steps
 * presume a ride under way. A way is a comma separated string whose steps Take plays in order, and
 * Arrive plays frames while it answers the pages that come up. The field settled records each
 * match and mission as it is answered, and the tests compare it at the end.
 */
namespace Game.Tests.Road;

/// <summary>Every way out of a ride settles all that it has brought: its record, a challenge, a mission, a match and the clan's metres.</summary>
public class WaysOutTests : RoadGame
{
    const int Metres = 3_100, SomeMission = 1045;

    /// <summary>
    /// Filled by Arrive in the order of answering. xUnit makes a new instance of the class for each
    /// case, so it starts empty.
    /// </summary>
    readonly List<string> settled = [];

    [Theory]
    [InlineData("fall, home"), InlineData("fall, back key"), InlineData("fall, again"),
        InlineData("fall, hunt"), InlineData("pause, home"), InlineData("pause, hunt")]
    [InlineData("photo, home"), InlineData("photo, ride on, pause, home"), InlineData("photo, ride on, fall, again")]
    public void Each_way_settles_all_of_it_once(string way)
    {
        var (challenge, mission) = RideFar();
        // Both are read before the first step, because the mission is paid on the way. With 100 in
        // the purse and a pay of 50, exactly 150 is expected at the end; a mission paid twice
        // would give 200.
        int pay = mission.missionInstance!.missionValue, purse = EconomyManager.Instance.CurrentMoney;
        using var heard = new HookTrace("runEnd");
        foreach (string step in way.Split(", ")) Take(step);

        // The order counts too: the match is answered before the mission is paid. A part that
        // never came would be missing here, and a match asked twice would give "match, match,
        // mission".
        Assert.Equal("match, mission", string.Join(", ", settled));
        // The distance was set to 3100 by hand, and the 200 above it leave room for what he still
        // covers before the ride ends.
        Assert.InRange(LevelSpawner.Instance.bestDistances[(int)Area.Savannah].Value, Metres, Metres + 200);
        Assert.True(challenge.IsFinish);
        Assert.Equal(purse + pay, EconomyManager.Instance.CurrentMoney);
        Assert.InRange(PVPManager.Instance.clanTournamentController.Unsent.Single().Progress, Metres, Metres + 200);
        // CountBy pairs each call's name with how often it was heard, so a run that ended twice
        // would show a 2. Assert.All passes on an empty list, which is why the next line asks for
        // one call by name.
        Assert.All(heard.Calls.CountBy(static call => call), static call => Assert.Equal(1, call.Value));
        Assert.Contains("SpecialEventManager.OnGameEnd", heard.Calls);
        Assert.False(TimeManager.Instance.Paused);
        NothingWentWrong();
    }

    /// <summary>A hat given while he rides is shown at home. The show used to begin while his mission was paid in the pause, and never ended.</summary>
    [Theory, InlineData("pause, home"), InlineData("photo, home")]
    public void Whoever_comes_home_sees_the_hat_that_he_was_given_on_his_ride(string way)
    {
        RideFar();
        HatManager.Instance.RewardRandomHat(isTransition: true);
        foreach (string step in way.Split(", ")) Take(step);
        PlayUntil(static () => Hud.hatRewardRoot!.Shown, atMost: 5);
        Assert.Equal("match, mission", string.Join(", ", settled));
        NothingWentWrong();
    }

    /// <summary>The match is accepted without asking, and the clan's metres are lost without the server. All else is there at the next start.</summary>
    [Theory]
    [InlineData(false), InlineData(true)]
    public void Whoever_closes_the_game_in_the_middle_of_a_ride_keeps_what_it_has_brought(bool asksToRideOn)
    {
        RideFar();
        // With true he has fallen and the question of a revive is still open when the game closes;
        // with false he is still riding.
        if (asksToRideOn)
        {
            Rider.FallCrash();
            PlayUntil(static () => Hud.IsAskingForRevive, atMost: 5);
        }
        ComeBack(daysLater: 0);
        Assert.InRange(LevelSpawner.Instance.bestDistances[(int)Area.Savannah].Value, Metres, Metres + 200);
        // The challenge is looked up anew instead of being taken from RideFar, since an object
        // held from before would tell nothing about what was kept.
        Assert.Contains(DailyMissionManager.Instance.dataController.GetUnselectedMissions(),
            static challenge => challenge is { missionType: DailyMissionType.RunDistance, IsFinish: true });
        // Here the mission need not be paid yet; it is enough that the screen still owes it.
        Assert.True(Hud.missionRewardScreen!.HasToPay);
        Assert.True(BreedingManager.Instance.breedingData.IsActiveBreedVariant(AnimalManager.Instance.GetAnimalVariant("zebra1")));
    }

    /// <summary>The clans' tournament is on and a boss waits. The server is out of reach, so that reports to it can be counted.</summary>
    static (DailyMissionData Challenge, MissionProgress Mission) RideFar()
    {
        OpenTheZoo("late");
        Pass(TimeSpan.FromHours(3));
        AnswerGreetings();
        var challenges = DailyMissionManager.Instance.dataController;
        // The type is forced before SetNewDay, so that the new challenges contain one of run
        // distance, which the last line of this method looks for.
        challenges.forcedMissionType = DailyMissionType.RunDistance;
        challenges.SetNewDay();
        var missions = MissionManager.Instance.GetActiveMissionController()!;
        // Only two missions are left: the first boss mission, which the hunt needs, and the one
        // that is completed below and paid on the way out.
        missions.trackedMissions.Clear();
        missions.TrackMission(BossMissionManager.FirstId, verifyMission: false);
        missions.TrackMission(SomeMission, verifyMission: false);
        var mission = missions.trackedMissions.Find(static slot => slot.missionInstance?.id == SomeMission)!;
        PublisherLink.Publisher.Rules.GameServer = "https://nowhere.example/";
        ClanTournamentController.InitData(new() { isOn = 1, type = 1, enrollInStatus = 1 });
        // With the old record at 0, a best distance of 3100 or more can only come from this ride.
        LevelSpawner.Instance.bestDistances[(int)Area.Savannah].Value = 0;
        Ride();
        // Setting the distance saves riding it. The frames after it let the game take it in before
        // the mission is completed.
        Rider.cannonDist = Metres;
        Frames(2);
        mission.OnComplete();
        BreedingManager.Instance.breedingData.capturedBreedVariant = AnimalManager.Instance.GetAnimalVariant("zebra1");
        return (challenges.GetUnselectedMissions().Find(static challenge => challenge.missionType == DailyMissionType.RunDistance)!, mission);
    }

    /// <summary>
    /// Plays one step of a way, starting from where the step before has ended. "again" needs the
    /// results that "fall" opens, and "ride on" needs the picture that "photo" takes; "home" finds
    /// out by itself which of three pages it has to leave.
    /// </summary>
    void Take(string step)
    {
        var photo = AnimalCaptureController.Instance;
        switch (step)
        {
            case "fall":
                Rider.FallCrash();
                Arrive(static () => HudState() == "UI_gameOver");
                Frames(120);
                break;
            case "pause":
                State.Pause();
                Frames(40);
                break;
            case "photo":
                // The camera is reached from the pause menu, so this step pauses first. That is
                // why no way names "pause" before "photo".
                Take("pause");
                Touch("PauseMenu/Panel/Others/Selfie");
                PlayUntil(() => photo is { currentState: CaptureState.captured, inputTimer: < 0 }, atMost: 10);
                Touch("SelfieMode/Shutter");
                Frames(90);
                break;
            case "ride on":
                Touch("SelfieTaken/Buttons/RideOn");
                Frames(60);
                Tap(new(Screen.Width / 2, Screen.Height * 0.3f));
                // The next step may be "pause", so this one ends only when pausing is possible
                // again.
                PlayUntil(static () => State.MayPause, atMost: 5);
                break;
            case "again":
                Touch("Results/bar_bot/Next/Retry");
                ArriveOnTheTrack();
                break;
            case "hunt":
                // Read before the mission is started, as that may change the state. Only in the
                // pause is a ride still to be given up, so only there must a question come. It is
                // confirmed right here, because Arrive would refuse it.
                bool isUnderWay = State.gameState == GameState.Paused;
                UIMissionViewBossPage.UICallback_OnStartBossMission();
                Assert.Equal(isUnderWay, OstrixDialogUI.HasAnyDialog());
                if (isUnderWay) Scene.First<OstrixDialogUI>()!.OnConfirmClick();
                Arrive(static () => State is { gameState: GameState.Game, Ride.IsOver: false } && Rider.state == PlayerState.riding);
                Assert.True(BossMissionManager.Instance.bossMissionActivated);
                break;
            case "back key":
                UIControllerManager.Instance.UpdateBackButton();
                Arrive(static () => State.gameState == GameState.Zoo && IsUncovered);
                break;
            case "home":
                if (HudState() == "UI_gameOver") Touch("Results/bar_bot/Button_Zoo");
                else if (State.gameState == GameState.Paused) Touch("PauseMenu/Panel/Others/Zoo");
                else Touch("SelfieTaken/Buttons/Zoo");
                Arrive(static () => State.gameState == GameState.Zoo && IsUncovered);
                break;
        }
    }

    /// <summary>The player accepts the match, and refuses everything else that he is asked on the way.</summary>
    void Arrive(Func<bool> there) => PlayUntil(() =>
    {
        // The pages are dealt with before the goal is tested, in each pass. Shown is asked for
        // because a dialog may be in the scene while it is hidden.
        if (Scene.First<OstrixDialogUI>() is { Object.Shown: true } question) question.OnCancelClick();
        // This is tested again and again, so without IsClosing a page that takes some time to
        // close would be counted more than once.
        if (BreedingManager.Instance.endGameBreedingState == BreedingManager.EndGameBreedingState.WaitingForResponse
            && Scene.First<EndGameBreedUI>() is { Object.Shown: true, IsClosing: false } match)
        {
            settled.Add("match");
            match.UIResponse_BreedBegin();
        }
        // The button may stay visible for a while after Continue. The last entry is then "mission"
        // already, and no second one is added. Were a match to come in between, a second mission
        // would still be recorded and the comparison in the tests would fail.
        if (Hud.missionRewardScreen is { continueButton.Shown: true } pay && settled.LastOrDefault() != "mission")
        {
            settled.Add("mission");
            pay.Continue();
        }
        return there();
    }, atMost: 40);
}
