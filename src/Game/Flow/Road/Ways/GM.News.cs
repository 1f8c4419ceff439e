namespace Trovano;

// Who hears when the player changes places, in the order in which it happens. A feature that wants to know adds itself to the travellers.
public sealed partial class GM
{
    /// <summary>They hear of every way, each after those whom the lists below name before them.</summary>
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

    /// <summary>Who hears first that the player is in his zoo, whether he has just started the game or comes from a ride.</summary>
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

    /// <summary>Who hears that the game has started and the ship lies there. The bar moves on after each.</summary>
    internal static readonly Action[] firstArrival =
    [
        .. inTheZoo,
        Travellers(static t => t.OnZooTransition()),
        static () =>
        {
            OxygenManager.Instance.OnZooTransition();
            CameraController.Instance.SetupLights(inGame: false);
            CameraController.Instance.SetAmbientPfx(inGame: false);
            // The title shows the whole ship, and the first touch flies on from there.
            CameraTargetZoo.Instance.SetDefaultCameraState();
        },
    ];

    /// <summary>Who hears that the player leaves the zoo.</summary>
    static readonly Action[] departure = [Travellers(static t => t.OnTransitionZooToGame())];

    /// <summary>Who hears that a run is coming, before its world stands. Each may use what those before it have set.</summary>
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

    /// <summary>Who hears that the world of the run stands.</summary>
    static readonly Action[] runReady =
    [
        static () => BreedingManager.Instance.OnGameTransition(),
        static () => EnergyManager.Instance.OnGameTransition(),
        static () => OxygenManager.Instance.OnGameTransition(),
        static () => AnimalCaptureController.Instance.CancelCapturing(),
    ];

    /// <summary>Like <see cref="runStart"/>, for a rider who does not come from an airship.</summary>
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

    /// <summary>Who hears that the player turns home.</summary>
    static readonly Action[] wayHome =
    [
        static () => Instance.ZooButtonPressed(),
        static () => SpecialEventManager.Instance.AnalyticTokensCollect(),
        static () => AdManager.Instance.RequestInterstitial("GameToZoo", InterstitialTrigger.GameToZoo),
        static () => UIController.Instance.HideMissions(),
    ];

    /// <summary>Who hears that the player is in the zoo.</summary>
    static readonly Action[] zooArrival =
    [
        static () => Player.Instance.OnZooTransition(),
        .. inTheZoo,
        static () => OxygenManager.Instance.OnZooTransition(),
        static () => PVPManager.Instance.OnZooTransition(),
        static () => EvolutionManager.Instance.OnZooTransition(),
        Travellers(static t => t.OnZooTransition()),
    ];

    /// <summary>Who hears that he can see it, and may speak to him.</summary>
    static readonly Action[] zooReady =
    [
        static () => RewardManager.Instance.CheckUnlockAnimal(),
        static () => UIPopupManager.Instance.OnGameToZooTransition(),
    ];

    /// <summary>Who hears that another ship lies there.</summary>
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

    /// <summary>Every ride into a new land goes through here: who dresses it, counts in it or shows something over it has to know before it is laid.</summary>
    Steps LayTheLand(ZooAirshipType ship, Action[] whoHears)
    {
        Tell(whoHears);
        return LevelSpawner.Instance.LoadWorld(ship, activeWorldState, retry: false);
    }

    /// <summary>One feature that stumbles must not keep the news from the others, nor the player from going on.</summary>
    static void Tell(Action[] features)
    {
        foreach (var tell in features) Try(tell);
    }
}
