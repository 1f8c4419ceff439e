namespace Trovano;

/// <summary>
/// The player changes places behind a screen wipe. If something goes wrong meanwhile, he must not be stuck behind it: he is taken back to
/// the zoo then, and told so.
/// </summary>
public sealed partial class GM
{
    /// <summary>Time in which a world is downloaded doesn't count. Nothing else takes this long.</summary>
    const float LongestTravelSeconds = 45, LongestWaitForShip = 10, NewsSeconds = 5;

    Routine? travel;

    /// <summary>True while the wipe covers the screen, or is about to.</summary>
    bool covered;

    /// <summary>A time limit that counts only time in which the game runs. If the computer sleeps for a minute, that minute doesn't count.</summary>
    sealed class Patience(float seconds)
    {
        /// <summary>True until the time is over. Must be read once a frame.</summary>
        public bool Lasts => (seconds -= MathF.Min(Time.RealStep, Time.LongestStep)) > 0;
    }

    static Colour WipeColour => ColorPalette.Instance.GetColor("transition");

    void Travel(Steps way)
    {
        // The player may already be on his way to another place. If both routines went on, each would replace the world of the other.
        travel?.Stop();
        UIController.Instance.ForgetTheRide();
        // A pause ends here. Otherwise its menu, or the countdown after it, would still be shown in the next place.
        if (gameState == GameState.Paused) Resume(isTransition: true);
        travel = Run(WatchOver(way));
    }

    Steps WatchOver(Steps way)
    {
        var going = Run(way);
        var patience = new Patience(LongestTravelSeconds);
        try
        {
            while (!going.Done && (!IsBetweenPlaces || AssetBundleManager.Instance.IsFetching || patience.Lasts)) yield return NextFrame;
        }
        finally
        {
            going.Stop();
        }
        if (IsBetweenPlaces) yield return All(ReturnAfterTrouble());
    }

    /// <summary>True on the way from one place to another, when the player can neither pause nor go back.</summary>
    internal bool IsBetweenPlaces => covered || gameState == GameState.Transitioning;

    /// <summary>Also true before that, while the player settles what his ride has brought, and afterwards, until he has arrived.</summary>
    internal bool IsOnTheWay => IsBetweenPlaces || travel is { Done: false };

    Steps Cover(float seconds, bool showMissions = false)
    {
        covered = true;
        Run(ShowHintIfItTakesLong());
        return UIController.Instance.LoadingScreenIn(WipeColour, seconds, showMissions, showHint: false);
    }

    /// <summary>Most places are ready at once, so that nobody could read the hint.</summary>
    Steps ShowHintIfItTakesLong()
    {
        const float longer = 1;
        yield return RealSeconds(longer);
        if (covered) UIController.Instance.ShowHint();
    }

    Steps Uncover(float seconds, bool hideMissions = false)
    {
        covered = false;
        return UIController.Instance.LoadingScreenOut(WipeColour, seconds, hideMissions);
    }

    Steps ReturnAfterTrouble()
    {
        Log.Warning("The way there is blocked; the player goes back to the zoo");
        Try(static () => LevelSpawner.Instance.PackUpWorld(false));
        Try(HideSpecialRun);
        Try(SpecialEventManager.Instance.Deactivate);
        Try(SpecialBossManager.Instance.DeactivateSpecialBossMission);
        var ships = ZooAirshipManager.Instance;
        Try(() => ships.LoadAirship(ships.lastAirshipLoaded, ZooTransitionReason.None));
        if (ships.GetAirship<ZooAirshipBase>() is null) Try(() => ships.LoadAirship(ZooAirshipType.REGULAR, ZooTransitionReason.None));
        for (var patience = new Patience(LongestWaitForShip); ships.GetAirship() is null && patience.Lasts;) yield return NextFrame;

        TimeManager.Instance.Resume();
        TimeManager.Instance.ResetScales();
        SetGameState(GameState.Zoo);
        activeWorldState = ActiveWorldState.Normal;
        Engine.Environment.ShadowReach = ShadowDistZoo;
        if (ships.GetAirship() is { } ship) AudioGlobal.GameToZoo(ship);
        Try(static () => CameraController.Instance.SetAmbientPfx(inGame: false));
        Try(static () => CameraTargetZoo.Instance.ResetCameraToDefaultPos());
        Try(static () => CameraTarget.Instance.SnapToState(CameraTargetState.zoo));
        Try(static () => CameraController.Instance.SetupLights(inGame: false));
        Tell(zooArrival);
        Try(static () => CameraTargetZoo.Instance.EnterZoo());
        UIController.Instance.Run(Uncover(gameToZooFadeOutDuration));
        Apologise("wayBlocked");
    }

    static void Apologise(string term) => UIToast.ShowToast(Texts.Get(term), NewsSeconds);

    /// <summary>Runs a feature's part in a change of place. If it fails, the error is logged and the player goes on.</summary>
    internal static void Try(Action action)
    {
        try { action(); }
        catch (Exception error) { Log.Error($"{action.Method.Name} failed on the way; the player goes on without it", error); }
    }

    /// <summary>Loads an airship and waits until it is there. After <see cref="LongestWaitForShip"/> seconds it goes on without one.</summary>
    static Steps ShipIsThere(ZooAirshipType type, ZooTransitionReason reason)
    {
        var ships = ZooAirshipManager.Instance;
        yield return All(ships.GetReadyFor(type));
        ships.LoadAirship(type, reason);
        // The first airship can always be loaded. Without any airship the zoo would have no buttons.
        if (ships.GetAirship<ZooAirshipBase>() is null) ships.LoadAirship(ZooAirshipType.REGULAR, reason);
        for (var patience = new Patience(LongestWaitForShip); ships.GetAirship() is null && patience.Lasts;) yield return NextFrame;
        yield return All(UntilAllIsMade());
    }

    /// <summary>
    /// Waits until all models of the place are made, but not for long. On a busy computer the wipe would otherwise open over a rider on
    /// bare ground, or over people who walk in an empty sky.
    /// </summary>
    internal static Steps UntilAllIsMade()
    {
        const float patience = 4;
        double until = Time.Real + patience;
        if (!Screen.IsSeen) yield break;
        do yield return NextFrame;
        while (!Screen.IsWhole && Time.Real < until);
    }
}
