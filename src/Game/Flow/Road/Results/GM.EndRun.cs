using NewStep = Trovano.ThinkingDataTutorialNewConstants;

namespace Trovano;

/// <summary>What happens at a crash and at the end of a run.</summary>
public sealed partial class GM
{
    /// <summary>In metres. Shorter rides are never saved as a record.</summary>
    public const int ShortestRecord = 501;

    /// <summary>The metres of this run, rounded up, as they are shown and counted everywhere.</summary>
    public int RunMetres => (int)MathF.Ceiling(finalRunDist);

    public static int BestMetres => BestDistance?.Value ?? 0;

    /// <summary>Only ordinary rides can be records. Races, boss missions and festivals have other goals.</summary>
    public bool IsForTheRecord => activeWorldState == ActiveWorldState.Normal;

    /// <summary>Counts the reasons for which rides have ended since the game was started.</summary>
    readonly Tally endedBy = [];
    [Reported] static Tally EndedBy => Existing?.endedBy ?? [];

    /// <summary>Counts the same reasons in words, more precisely: for example whether the rider hit an animal ahead or beside him.</summary>
    readonly Tally falls = [];
    [Reported] static Tally Falls => Existing?.falls ?? [];

    static CloudInt? BestDistance => LevelSpawner.Instance.bestDistances.ElementAtOrDefault((int)LevelSpawner.Instance.LoadedArea);

    /// <summary>Ends the ride, unless the player is on his way home: the results would otherwise appear over the zoo.</summary>
    public void Crash(float uiDelay, string reason)
    {
        if (gameState != GameState.Game || IsBetweenPlaces) return;
        endedBy.Add(reason);
        var (rider, capture, hud) = (Player.Instance, AnimalCaptureController.Instance, UIController.Instance);
        Ride.Fell(Fall.Of(reason, rider.Culprit, rider.steed.Live) with
        {
            NeverHeldOn = NeverHeldOn, Trick = BossMissionManager.Hunted is { } boss ? Texts.Get(boss.TrickTerm) : null,
        });
        falls.Add(Ride.Fall!.How);
        rider.state = PlayerState.crashed;
        CameraTarget.Instance.Crashed();
        if (capture.currentState == CaptureState.capturing) capture.CancelCapturing();
        rider.StopEffects();
        capture.CaptureHighScorePicture();
        rider.Crash();
        GameEndRunTimeStamp = (int)EventTimer.Instance.GetCurrTimeLocal();
        hud.AfterTheRide(OfferAfterTheFall(hud, uiDelay));
        MissionManager.Instance.ResetStreakMissions();
    }

    /// <summary>Waits before the offer, so that the player can see what he hit.</summary>
    static Steps OfferAfterTheFall(UIController hud, float uiDelay)
    {
        yield return Waits.RealSeconds(ThisRide.FallIsSeenFor);
        yield return Waits.All(hud.OfferReviveCoroutine(uiDelay, isGameOver: false));
    }

    /// <summary>
    /// Saves what the ride has brought. It can be called several times, but does so only once. It must come before anything else changes,
    /// because what counts depends on the kind of ride.
    /// </summary>
    public void EndRun()
    {
        if (Ride.IsOver || gameState is not (GameState.Game or GameState.Paused) || Player.Instance.state == PlayerState.waitingForStart) return;
        Ride.IsOver = true;
        // Messages that have not been shown yet are out of date.
        NotificationBar.Existing?.CancelNotifications();
        if (Player.Instance.state != PlayerState.crashed) GameEndRunTimeStamp = (int)EventTimer.Instance.GetCurrTimeLocal();
        Try(static () => MissionManager.Instance.EndRun());
        Try(static () => AdManager.Instance.OnRunEnd());
        RideBook.Add(RunMetres, AdManager.Instance.EachRunMoney);
        Try(static () => RecordVideoManager.Instance.StopScreenRecorder());
        ReportIncome(AdManager.Instance.EachRunMoney);
        if (IsForTheRecord) KeepDistance();
        Deeds.RodeToTheEnd(RunMetres);
        Tell(runEnd);
    }

    static void ReportIncome(int coins)
    {
        if (coins <= 0) return;
        var area = LevelSpawner.Instance.LoadedArea;
        string value = CustomAnalyticUtils.Instance.getRunIncomeGameCoinsValue(coins);
        Report.Event(GameCoinRewardAnalyticConstants.INCOME_RUN, ($"{(int)area}", value));
        Report.Event(VirtualCurrencyEventConstants.SWRVE_EVENT_VIRTUAL_CURRENCY_GET,
            (SwrvePreloadKey.VIRTUAL_CURRENCY_GET_COUNT, value), (SwrvePreloadKey.VIRTUAL_CURRENCY_GET_SOURCE, "inGame"), (SwrvePreloadKey.AREA_TYPE, area));
    }

    void KeepDistance()
    {
        const int worthTelling = 800, nearlyABest = -99;
        int metres = RunMetres;
        RateManager.Instance.AddUpGameTimeCount();
        LeaderboardManager.Instance.UpdateScore((int)LevelSpawner.Instance.LoadedArea, metres);
        OstrixDataManager.Instance.mScore = metres;
        SubscribeManager.Instance.notificationController.UpdateEndGameCount(metres);
        if (BestDistance is not { } best) return;

        int ahead = metres - best.Value;
        if (ahead >= 1 && metres >= ShortestRecord)
        {
            MissionOfferBars.Instance.ProposeOffer_NewRecord(ahead);
            best.Value = metres;
            Ride.RecordBeatenBy = ahead;
        }
        else if (ahead is >= nearlyABest and <= 0 && metres > worthTelling)
        {
            MissionOfferBars.Instance.ProposeOffer_NewRecord(ahead);
            Ride.IsNearRecord = true;
        }
        if (RateManager.Instance.IsSupportRateUsBar() && metres > best.Value / 2 && metres > worthTelling) MissionOfferBars.Instance.ProposeOffer_RateUs();
    }

    /// <summary>For a player who left his ride by the pause or the photo, and has not seen its results.</summary>
    static void TellOfTheRecord()
    {
        if (Instance.Ride is { RecordBeatenBy: > 0, HasResults: false })
            UIToast.ShowToast($"{Texts.Get("newHighScore")} {Instance.RunMetres:N0} {Texts.Get("Meter")}", NewsSeconds);
    }

    public void ShowGameOverUI()
    {
        var lesson = TutorialController.Instance;
        if (lesson.activeState == eTutorialState.Active)
        {
            Travel(LessonAgain());
            return;
        }
        if (lesson.activeState == eTutorialState.Savannah && Player.Instance.steed.Live?.animalVariantMeta?.genusName == GenusName.zebra)
        {
            Report.Step(ThinkingDataTutorialConstants.STEP_FAILED_CAPTURE_ZEBRA);
            Report.Event(NewStep.TUTORIAL_COMPLETION, (NewStep.STEP, NewStep.STEP_FAILED_CAPTURE_ZEBRA));
        }
        UIController.Instance.EndGame();
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.GAME_END);
    }
}
