namespace Trovano;

/// <summary>
/// Starts the whole game when its scene opens: all managers, the airship with its animals, and the zoo. It does one step a frame, so that
/// the loading bar moves.
/// </summary>
public sealed partial class StartScreenManager : Singleton<StartScreenManager>
{
    /// <summary>In seconds. The airship is made within one call; if it isn't there by then, it never will be.</summary>
    const float LongestWaitForShip = 10;

    const double FrameSeconds = 1 / 60.0;
    const int FramesBeforeTheBar = 3;

    /// <summary>When the next step would begin if no frame had been late.</summary>
    double due;

    public StartStatus status;

    /// <summary>Coins that the player got without paying since the last start.</summary>
    public readonly CloudInt TotalFreeCoin = new("TotalFreeCoin", 0, PersistenceType.Latest);

    /// <summary>Told when the camera has arrived in the zoo, unless the lesson is still to come.</summary>
    public event Action? OnGameStartTransitionCompletedEvent;

    public override void OnCreate()
    {
        FindScreen();
        GamePrefabsLoader.LoadBaseManagerPrefabs(Object.Parent);
    }

    public override void OnStart() => Run(BringUp());

    Steps BringUp()
    {
        NewDay.IsRead();
        due = Time.Real + FramesBeforeTheBar * FrameSeconds;
        // Opening the scene has taken long. This lets the title move again before the next work begins, but not for more than a few frames, because on a
        // slow computer every frame is late.
        for (int i = 0; i < FramesBeforeTheBar && Loop.IsLate; i++) yield return NextFrame;
        yield return All(GamePrefabsLoader.LoadAllManagerPrefabs(Object.Parent));
        if (Loop.IsLate) yield return NextFrame;

        GM.Try(static () => LiveOpsManager.Instance.RequestEventData());
        Splash.ReportFirstSteps(ThinkingDataTutorialConstants.STEP_PRIVACY_POLICY_GREEMEN);
        AutoTuneManager.Instance.BeginInitialLoading();
        HandleAssetBundleTextures();
        SetLoadingStepCount(17);
        yield return NextFrame;
        yield return All(Step());
        yield return All(LoadAssetBundles());
        yield return All(Step());

        bool tutorialComplete = TutorialController.Instance.IsComplete;
        foreach (var prepare in preparations)
        {
            GM.Try(prepare);
            yield return All(StepInTime());
        }
        foreach (var offer in offers)
        {
            GM.Try(offer);
            if (Loop.IsLate) yield return NextFrame;
        }
        if (tutorialComplete)
        {
            // The missions and the airship both take long to load. A frame between them keeps the title moving.
            yield return NextFrame;
            yield return All(EnterZoo());
        }
        HandOver(tutorialComplete);
    }

    /// <summary>Moves the loading bar by one step and shows it.</summary>
    Steps Step()
    {
        TriggerLoadingStep();
        due += FrameSeconds;
        yield return NextFrame;
    }

    /// <summary>Like <see cref="Step"/>, but after a frame that took long the next steps are done at once, until the bar has caught up.</summary>
    Steps StepInTime()
    {
        TriggerLoadingStep();
        due += FrameSeconds;
        if (!Screen.IsSeen || Time.Real < due || Loop.IsLate) yield return NextFrame;
    }

    /// <summary>The order matters: each may use what those before it have loaded.</summary>
    static readonly Action[] preparations =
    [
        static () =>
        {
            ZooManager.Instance.InitialiseBackwardsCompatibility();
            MissionManager.Instance.InitialiseBackwardsCompatibility();
            EconomyManager.Instance.EnsurePurchaseAbilityUnlockConsistency();
        },
        static () =>
        {
            if (npsManager.Instance.IsActive)
            {
                npsManager.Instance.Initialise();
                BoostedRunManager.Instance.Initialise();
            }
            AOTDManager.Instance.Initialise();
        },
        static () => TraderManager.Instance.Initialise(),
        static () => AnimalManager.Instance.ApplyPassiveBabyUpgrades(),
        static () => Instance.ShowBacking(!TutorialController.Instance.IsComplete),
    ];

    /// <summary>These don't count on the loading bar.</summary>
    static readonly Action[] offers =
    [
        static () => SpecialOfferManager.Instance.SetNotificationKey(),
        static () => AdManager.Instance.InitInterstitial(TutorialController.Instance.IsComplete),
        static () => SubscribeManager.Instance.notificationController.StartEventTimer(),
        static () => MissionManager.Instance.Initialise(),
    ];

    Steps EnterZoo()
    {
        var ships = ZooAirshipManager.Instance;
        yield return All(ships.GetReadyFor(ZooAirshipType.REGULAR));
        GM.Try(() => ships.LoadAirship(ZooAirshipType.REGULAR, ZooTransitionReason.None));
        for (double patience = Time.Real + LongestWaitForShip; ships.GetAirship() is null && Time.Real < patience;) yield return NextFrame;
        if (ships.GetAirship() is null) Log.Error("The airship did not come; the zoo opens without it");
        yield return All(Step());

        GM.Try(() => ships.GetAirship()?.SpawnEnclosureAnimals(forceSpawn: true));
        foreach (var arrive in GM.firstArrival)
        {
            GM.Try(arrive);
            yield return All(StepInTime());
        }
        HideLoadingStep();
        yield return All(UIController.Instance.LoadingScreenOut(ColorPalette.Instance.GetColor("transition"),
            GM.Instance.gameToZooFadeOutDuration, shouldHideMissions: false));
        AudioGlobal.TitleScreen();
        AutoTuneManager.Instance.EndInitialLoading();
        yield return NextFrame;
    }

    void HandOver(bool tutorialComplete)
    {
        if (tutorialComplete)
        {
            GM.Try(static () => RunDistenceAnalytic.Instance.resetAttemptTime());
            GM.Try(static () => PushMessageManager.Instance.PushMessage(PushMessageManager.messagePush_Day_ID, 0, "", ""));
        }
        if (OstrixLocalization.IsChinaChannel()) Run(StartChina(ColorPalette.Instance.GetColor("transition"), tutorialComplete));
        else Run(StartGlobal(tutorialComplete));
        status = StartStatus.COMPLETE;
        if (TotalFreeCoin.Value > 0)
        {
            TotalFreeCoin.Value = 0;
            Cloud.Provider.Storage.Save();
        }
        Report.Event(ThinkingDataEventConstants.GAME_START, (ThinkingDataEventConstants.START_VIP_LEVEL, VipManager.Instance.vipUserData.GetCurrentVipLevel()));
        if (ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController() is { } levels)
            Report.Event(ThinkingDataEventConstants.GAME_START, (ThinkingDataEventConstants.START_LEVEL, levels.GetAirshipUpgradeLevel()));
    }
}
