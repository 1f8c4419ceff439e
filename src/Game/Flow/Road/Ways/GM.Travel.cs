namespace Trovano;

/// <summary>
/// A change of place happens behind the wipe. Whatever goes wrong there, the player must not stay behind it: the way ends
/// in the zoo then, with a word about it.
/// </summary>
public sealed partial class GM
{
    /// <summary>Worlds that have to be fetched first take a while; nothing takes this long.</summary>
    const float LongestTravelSeconds = 45, LongestWaitForShip = 10, NewsSeconds = 5;

    Routine? travel;

    /// <summary>The wipe lies over the screen, or is about to.</summary>
    bool covered;

    /// <summary>Counts what the game itself takes. Who looks away for a minute has not waited for it.</summary>
    sealed class Patience(float seconds)
    {
        /// <summary>Asked once a frame.</summary>
        public bool Lasts => (seconds -= MathF.Min(Time.RealStep, Time.LongestStep)) > 0;
    }

    static Colour WipeColour => ColorPalette.Instance.GetColor("transition");

    void Travel(Steps way)
    {
        // Left from inside another change of place: two of them would swap the world under each other.
        travel?.Stop();
        UIController.Instance.ForgetTheRide();
        // A pause ends where it began. Its menu, or the seconds that are counted after it, would come along.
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

    /// <summary>Nothing can be paused there, nor gone back on.</summary>
    internal bool IsBetweenPlaces => covered || gameState == GameState.Transitioning;

    Steps Cover(float seconds, bool showMissions = false)
    {
        covered = true;
        Run(ShowHintIfItTakesLong());
        return UIController.Instance.LoadingScreenIn(WipeColour, seconds, showMissions, showHint: false);
    }

    /// <summary>Most places are there at once, and nobody could read it.</summary>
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

    /// <summary>For what others do on the way: one feature that fails must not keep the player from all others.</summary>
    internal static void Try(Action action)
    {
        try { action(); }
        catch (Exception error) { Log.Error($"{action.Method.Name} failed on the way; the player goes on without it", error); }
    }

    /// <summary>The ship stands there at once, or on a later frame; without one the way is at its end.</summary>
    static Steps ShipIsThere(ZooAirshipType type, ZooTransitionReason reason)
    {
        var ships = ZooAirshipManager.Instance;
        yield return All(ships.GetReadyFor(type));
        ships.LoadAirship(type, reason);
        // The first ship is always there. A zoo without any would leave the player without a button.
        if (ships.GetAirship<ZooAirshipBase>() is null) ships.LoadAirship(ZooAirshipType.REGULAR, reason);
        for (var patience = new Patience(LongestWaitForShip); ships.GetAirship() is null && patience.Lasts;) yield return NextFrame;
        yield return All(UntilAllIsMade());
    }

    /// <summary>
    /// A busy computer is still making a place when all of it is there, and the wipe would open over a rider on bare ground, or over
    /// people who walk in an empty sky.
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
