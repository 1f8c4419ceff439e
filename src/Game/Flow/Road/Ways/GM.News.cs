namespace Trovano;

// Who is told when the player changes places, in this order. A feature that wants to know it adds itself to the travellers.
public sealed partial class GM
{
    /// <summary>Features that are told of every change of place. The lists below say when their turn is.</summary>
    static readonly Func<ITraveller>[] travellers =
    [
        static () => ChessboardManager.Instance,
        static () => DailyMissionManager.Instance,
        static () => BoostEventManager.Instance,
        static () => MediumEventsManager.Instance,
        static () => AdToIAP_DoubleCoins.Instance,
    ];

    static Action Travellers(Action<ITraveller> hear) => () =>
    {
        foreach (var traveller in travellers) Try(() => hear(traveller()));
    };

    /// <summary>Told first when the player is in his zoo, at the start of the game and after a ride.</summary>
    static readonly Action[] inTheZoo =
    [
        static () => SpecialEventManager.Instance.OnZooTransition(),
        static () => BreedingManager.Instance.OnZooTransition(),
        static () => DailyEventManager.Instance.OnZooTransition(),
        static () => AOTDManager.Instance.OnZooTransition(),
        static () => TraderManager.Instance.OnZooTransition(),
        static () => EnergyManager.Instance.OnZooTransition(),
        static () => UIController.Instance.OnZooTransition(),
    ];

    /// <summary>Told when the game has started and the airship is there. The loading bar grows after each.</summary>
    internal static readonly Action[] firstArrival =
    [
        .. inTheZoo,
        Travellers(static t => t.OnZooTransition()),
        static () =>
        {
            OxygenManager.Instance.OnZooTransition();
            CameraController.Instance.SetupLights(inGame: false);
            CameraController.Instance.SetAmbientPfx(inGame: false);
            // The title screen shows the whole airship, and the camera moves on from there.
            CameraTargetZoo.Instance.SetDefaultCameraState();
        },
    ];

    /// <summary>Told when the player leaves the zoo.</summary>
    static readonly Action[] departure = [Travellers(static t => t.OnTransitionZooToGame())];

    /// <summary>Told before the world of a run is built. The order matters: each may use what those before it have set.</summary>
    static readonly Action[] runStart =
    [
        static () => SpecialEventManager.Instance.OnGameTransition(),
        static () => UIController.Instance.OnGameTransition(),
        static () => BoostedRunManager.Instance.OnZooToGame(),
        static () => SpecialBossManager.Instance.OnGameTransition(),
        static () => PVPManager.Instance.OnGameTransition(),
        static () => UIPopupManager.Instance.OnZooToGame(),
        Travellers(static t => t.OnGameTransition()),
    ];

    /// <summary>Told when the world of a run is built.</summary>
    static readonly Action[] runReady =
    [
        static () => BreedingManager.Instance.OnGameTransition(),
        static () => EnergyManager.Instance.OnGameTransition(),
        static () => OxygenManager.Instance.OnGameTransition(),
        static () => AnimalCaptureController.Instance.CancelCapturing(),
    ];

    /// <summary>Like <see cref="runStart"/>, for a run that doesn't begin on an airship.</summary>
    static readonly Action[] nextRunStart =
    [
        static () => SpecialEventManager.Instance.OnGameTransition(),
        static () => UIController.Instance.OnGameTransition(),
        static () => EnergyManager.Instance.OnGameTransition(),
        static () => SpecialBossManager.Instance.OnGameTransition(),
        static () => OxygenManager.Instance.OnGameTransition(),
        static () => PVPManager.Instance.OnGameTransition(),
        Travellers(static t => t.OnGameTransition()),
        static () => Instance.LeaveTheFestivalsMap(),
    ];

    static readonly Action[] nextRunReady =
    [
        static () => BreedingManager.Instance.OnGameTransition(),
        static () => AnimalCaptureController.Instance.CancelCapturing(),
    ];

    static readonly Action[] runAgain =
    [
        static () => SpecialEventManager.Instance.AnalyticTokensCollect(),
        static () => SpecialEventManager.Instance.OnGameRetry(),
        static () => SpecialBossManager.Instance.OnGameRetry(),
        static () => BreedingManager.Instance.OnGameRetry(),
        static () => PVPManager.Instance.OnGameRetry(),
        Travellers(static t => t.OnGameRetry()),
        static () => PlayerProximity.Instance.Retry(),
        static () => UIController.Instance.Retry(),
    ];

    static readonly Action[] paused =
    [
        static () => SpecialEventManager.Instance.OnGamePaused(),
        static () => PVPManager.Instance.OnGamePaused(),
        Travellers(static t => t.OnGamePaused()),
    ];

    static readonly Action[] resumed =
    [
        static () => SpecialEventManager.Instance.OnGameResumed(),
        static () => PVPManager.Instance.OnGameResumed(),
        Travellers(static t => t.OnGameResumed()),
    ];

    static readonly Action[] runEnd =
    [
        static () => AnimalSpawner.Instance.ResetNewIndicators(),
        static () => SpecialEventManager.Instance.OnGameEnd(),
        static () => EnergyManager.Instance.OnGameEndConsumeEnergy(),
        static () => EnergyManager.Instance.OnGameEndConsumeCannister(),
        static () => BreedingManager.Instance.OnGameEnd(),
        static () => PVPManager.Instance.OnGameEnd(),
        Travellers(static t => t.OnGameEnd()),
        static () => ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController()?.OnGameEnd(),
    ];

    /// <summary>Told when the player starts on his way home.</summary>
    static readonly Action[] wayHome =
    [
        static () => Instance.ZooButtonPressed(),
        static () => SpecialEventManager.Instance.AnalyticTokensCollect(),
        static () => AdManager.Instance.RequestInterstitial("GameToZoo", InterstitialTrigger.GameToZoo),
        static () => UIController.Instance.HideMissions(),
    ];

    /// <summary>Told when the player has arrived in the zoo.</summary>
    static readonly Action[] zooArrival =
    [
        static () => Player.Instance.OnZooTransition(),
        .. inTheZoo,
        static () => OxygenManager.Instance.OnZooTransition(),
        static () => PVPManager.Instance.OnZooTransition(),
        static () => EvolutionManager.Instance.OnZooTransition(),
        Travellers(static t => t.OnZooTransition()),
    ];

    /// <summary>Told when the player can see the zoo. They may open windows.</summary>
    static readonly Action[] zooReady =
    [
        TellOfTheRecord,
        static () => RewardManager.Instance.CheckUnlockAnimal(),
        static () => UIPopupManager.Instance.OnGameToZooTransition(),
    ];

    /// <summary>Told when the player has changed to another airship.</summary>
    static readonly Action[] shipArrival =
    [
        static () => SpecialEventManager.Instance.OnZooTransition(),
        static () => BreedingManager.Instance.OnZooTransition(),
        static () => EnergyManager.Instance.OnZooTransition(),
        static () => UIController.Instance.OnZooTransition(),
        static () => TraderManager.Instance.OnZooTransition(),
        static () => OxygenManager.Instance.OnZooTransition(),
        Travellers(static t => t.OnZooTransition()),
        static () => EconomyManager.Instance.ShopButtonsInteractible(),
    ];

    static readonly Action[] shipReady =
    [
        static () => UIPopupManager.Instance.OnZooToZooTransition(),
        static () => DecorationManager.Instance.HideShipInfo(),
        static () => PVPManager.Instance.OnZooTransition(),
    ];

    /// <summary>Tells all features. If one of them fails, the others are still told.</summary>
    static void Tell(Action[] features)
    {
        foreach (var tell in features) Try(tell);
    }
}
