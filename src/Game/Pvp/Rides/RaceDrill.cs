using static Engine.Waits;

namespace Trovano;

/// <summary>Rides races without rivals, matching and results, again and again. Used by the program that rides the rivals, by scenes and by tests.</summary>
sealed class RaceDrill : Component
{
    public PVPSceneData Scene = null!;
    public int Lane;

    /// <summary>The animal to race on, as if it stood in the player's zoo. Null takes the player's own.</summary>
    public string? Steed;

    public bool IsRunning { get; private set; }

    public override void OnStart() => Run(Begin());

    Steps Begin()
    {
        yield return Until(static () => StartScreenManager.Instance.status == StartStatus.COMPLETE);
        ZooAirshipManager.Instance.UnloadAirship();
        QuickRun.OpenAll(Scene.TargetArea);
        Prepare();
        yield return All(LevelSpawner.Instance.LoadWorld(ZooAirshipType.REGULAR, ActiveWorldState.PVP, retry: false));
        GM.Instance.SetGameState(GameState.Game);
        CameraTarget.Instance.SnapToState(CameraTargetState.leadPlayer);
        CameraController.Instance.anim?.SetTrigger("transitionToGame");
        CameraController.Instance.SetupLights(true);
        Player.Instance.RestartPlayer(waitToStart: true);
        yield return All(Drop());
    }

    void Prepare()
    {
        var races = PVPManager.Instance;
        races.data.Prepare(Scene, Lane, Steed);
        races.DressTheTrack();
    }

    Steps Drop()
    {
        AnimalSpawner.Instance.InitialSpawnWave();
        yield return All(Player.Instance.StartRunLanding());
        IsRunning = true;
    }

    /// <summary>Starts the same track again.</summary>
    public void Again()
    {
        IsRunning = false;
        StopRoutines();
        // These would still show the offer to go on, and the results after it.
        UIController.Instance.StopRoutines();
        GM.Instance.StopRoutines();
        Player.Instance.StopRoutines();
        TimeManager.Instance.Resume();
        TimeManager.Instance.ResetScales();
        // The old track takes the animal away. That is no fall, and must not end the next race.
        GM.Instance.SetGameState(GameState.Transitioning);
        Prepare();
        Run(Anew());
    }

    Steps Anew()
    {
        LevelSpawner.Instance.PackUpWorld(retry: true);
        Player.Instance.RestartPlayer(waitToStart: true);
        yield return All(LevelSpawner.Instance.LoadWorld(ZooAirshipType.REGULAR, ActiveWorldState.PVP, retry: true));
        PlayerProximity.Instance.Retry();
        GM.Instance.SetGameState(GameState.Game);
        yield return All(Drop());
    }
}
