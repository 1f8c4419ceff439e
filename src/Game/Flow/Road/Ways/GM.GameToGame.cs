/*
 * Leads from a run into the next without a stop in the zoo. TransitionGameToGame starts
 * GameToGame, which leaves the ride, covers the screen, clears the old track, lays the new world
 * and hands over to BeginNextRun. TransitionToNormalGame first ends the run and switches off boss
 * missions and festival. The wipe has to stay closed from the clearing until the new run is set
 * up.
 */
namespace Trovano;

/// <summary>The way from one run directly into another world, when a boss mission begins or ends.</summary>
public sealed partial class GM
{
    const float ShortWipe = 0.1f, Breath = 0.02f;

    public void TransitionGameToGame()
    {
        // Passes itself along, so that the whole way can start again after the reading.
        if (!HasToReadFirst(TransitionGameToGame)) Travel(GameToGame());
    }

    public void TransitionToNormalGame()
    {
        EndRun();
        SpecialBossManager.Instance.DeactivateSpecialBossMission();
        BossMissionManager.Instance.DeactivateBossMission();
        SpecialEventManager.Instance.Deactivate();
        activeWorldState = ActiveWorldState.Normal;
        // From the ocean the way leads back to the zoo, not into another run.
        if (ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.OCEAN) TransitionGameToZoo();
        else TransitionGameToGame();
    }

    Steps GameToGame()
    {
        // Checked before anything is touched: without an animal the player is told and the current
        // ride stays as it is.
        if (StartingAnimal() is not { } animal) yield break;
        AutoTuneManager.Instance.BeginWorldLoading("GameToGame", ZooAirshipManager.Instance.lastAirshipLoaded, activeWorldState);
        yield return All(LeaveTheRide());
        UIController.Instance.HideMissions();
        RecordVideoManager.Instance.ShowRecordVideoButton(false);
        SetGameState(GameState.Transitioning);
        yield return All(Cover(ShortWipe));
        yield return All(ClearTheTrack());
        // On a festival's own map nobody can be caught, not even a boss.
        SpecialEventManager.Instance.Deactivate();
        yield return All(LayTheLand(ZooAirshipManager.Instance.lastAirshipLoaded, nextRunStart));
        if (LevelSpawner.Instance.WorldIsReady) BeginNextRun(animal);
    }

    /// <summary>A festival's map can only be reached from the zoo.</summary>
    void LeaveTheFestivalsMap()
    {
        if (activeWorldState == ActiveWorldState.Special_Event) activeWorldState = ActiveWorldState.Normal;
    }

    /// <summary>
    /// Clean-up comes after the old world is packed up, with a breath of 0.02 seconds on either
    /// side. The player returns to the start only when the old track is gone.
    /// </summary>
    static Steps ClearTheTrack()
    {
        HideSpecialRun();
        Player.Instance.cannonDist = 0;
        TimeManager.Instance.Resume();
        LevelSpawner.Instance.PackUpWorld(retry: false);
        yield return Seconds(Breath);
        yield return Resources.CleanUp();
        yield return Seconds(Breath);
        Player.Instance.Position = Vector3.Zero;
    }

    static void HideSpecialRun()
    {
        SpecialEventManager.Instance.HideGameUI();
        SpecialBossManager.Instance.HideGameUI();
    }

    /// <summary>
    /// Needs a finished world and a closed wipe. The animal pool comes before the rider and the
    /// first wave, and the landing is started last, because the rider was told to wait.
    /// </summary>
    void BeginNextRun(AnimalVariantMetaBase animal)
    {
        var hud = UIController.Instance;
        AudioGlobal.GameToGame(LevelSpawner.Instance.LoadedArea);
        AudioGlobal.StartHurlstorm();
        AnimalSpawner.Instance.CreateStartingPool(animal);
        PutRiderOnTrack();
        UseStartFromBuffs(fromBoostEvent: false);
        hud.Retry();
        RecordVideoManager.Instance.ShowRecordVideoButton(false);
        AnimalSpawner.Instance.InitialSpawnWave();
        PlayerProximity.Instance.Retry();
        AutoTuneManager.Instance.EndZooLoading();
        Tell(nextRunReady);
        SetGameState(GameState.Game);
        OpenTheRun();
        hud.Run(Uncover(ShortWipe));
        AntiAddictionManager.Instance.PopupAntiAddictionUI(false);
        AutoTuneManager.Instance.EndWorldLoading();
        Report.Event(RunConstants.EVENT_RUN, (RunConstants.PK_RUN_MAP, LevelSpawner.Instance.LoadedArea));
        Player.Instance.Run(Player.Instance.StartRunLanding());
    }

    /// <summary>The camera is behind the rider from the first frame on.</summary>
    static void PutRiderOnTrack()
    {
        Player.Instance.RestartPlayer(waitToStart: true);
        // Measured after the restart, so that the distance belongs to the new place.
        Instance.MeasureDistance();
        CameraTarget.Instance.SnapToState(CameraTargetState.leadPlayer);
    }
}
