namespace Trovano;

/// <summary>Builds the world of a run, opens the wipe when it is ready, and drops the rider onto the track.</summary>
public sealed partial class GM
{
    /// <summary>
    /// Builds the world of a run. The features are told before, because some of them change how it looks or count what happens in it.
    /// </summary>
    Steps LayTheLand(ZooAirshipType ship, Action[] whoHears)
    {
        Tell(whoHears);
        return LevelSpawner.Instance.LoadWorld(ship, activeWorldState, retry: false);
    }

    void BeginRun(AnimalVariantMetaBase animal)
    {
        Tell(runReady);
        SetGameState(GameState.Game);
        OpenTheRun();
        var hud = UIController.Instance;
        hud.Run(Uncover(zooToGameFadeOutDuration, hideMissions: true));
        Player.Instance.Run(Player.Instance.StartRunLanding());
        hud.missionTimerText.Live?.Object.On = false;
        hud.radialIndicator.Live?.jumpDistText.Live?.Object.On = false;
        hud.InvokeAnimation(UIController.animTriggerGameStart);
        AutoTuneManager.Instance.EndWorldLoading();

        ReportStart();
        Try(() => CountRun(animal));
        BeginTimer();
    }

    /// <summary>Sets light, weather and time for a run.</summary>
    static void OpenTheRun()
    {
        CameraController.Instance.SetupLights(inGame: true);
        CameraController.Instance.SetAmbientPfx(inGame: true);
        SpecialEventManager.Instance.ShowGameUI();
        SpecialBossManager.Instance.ShowGameUI();
        TimeManager.Instance.ResetScales();
    }

    void ReportStart()
    {
        string area = activeWorldState == ActiveWorldState.Special_Event
            ? RunAnalyticConstants.START_WINTER_FESTIVAL
            : LevelSpawner.Instance.LoadedArea.ToString();
        Report.Event(HomeAnalyticConstants.SWRVE_EVENT_GAMECOUNT,
            (SwrvePreloadKey.ANIMAL_ID, Player.Instance.steed.Live?.animalVariantMeta?.id ?? ""), (SwrvePreloadKey.AREA_TYPE, area));
        Report.Event(RunConstants.EVENT_RUN, (RunConstants.PK_RUN_MAP, area));
    }

    /// <summary>The current ride, or the last one.</summary>
    public ThisRide Ride { get; private set; } = new(0) { IsOver = true };

    /// <summary>Begins the data of a new ride. Called for every kind of ride.</summary>
    internal void BeginRide() => Ride = new(AnimalCaptureController.Instance.recentlyCapturedAnimals.Count);

    /// <summary>True for a beginner who always jumped off before an animal was caught.</summary>
    bool NeverHeldOn
    {
        get
        {
            const int enoughToTell = 3, levelOfWhoKnows = 4;
            return Ride.LeftTooSoon >= enoughToTell && !Ride.Caught.Any() && !Progress.Reached(levelOfWhoKnows, levelOfWhoKnows);
        }
    }

    void CountRun(AnimalVariantMetaBase animal)
    {
        LassoManager.Instance.playAllNumber.Value++;
        Player.Instance.ClearTime();
        LassoManager.Instance.UpdateLassoGameData();

        totalGameCount.Value++;
        PerDayGameCount++;
        ReportCount(RunConstants.PK_ONE_TIME, PerDayGameCount);
        ReportCount(RunConstants.PK_TOTAL_GAME_COUNT, TotalGameCount);
        Deeds.SetOut(animal);
        Cloud.Provider.Storage.Save();
    }

    static void ReportCount(string what, int count) =>
        Report.Event(RunConstants.EVENT_RUN, (what, count));
}
