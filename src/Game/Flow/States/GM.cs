namespace Trovano;

/// <summary>Knows where the player is: in the zoo, in a run, between the two, or paused. Every change of place goes through it.</summary>
public sealed partial class GM : Singleton<GM>
{
    ActiveWorldState storedWorldState;
    readonly CloudInt totalGameCount = new("luckydraw_PlayNumber", 0, PersistenceType.HighestAndLatest);

    public GameState gameState { get; private set; } = GameState.Zoo;

    /// <summary>Set by the zoo's screens when they were opened from the end of a run.</summary>
    public bool fromGameOpenEnclosure;

    /// <summary>How long the wipe takes to cover the screen and to uncover it, in seconds.</summary>
    public float gameToZooFadeInDuration = 0.3f, gameToZooFadeOutDuration = 0.25f;
    public float zooToGameFadeInDuration = 0.3f, zooToGameFadeOutDuration = 0.25f;
    public float zooToZooFadeInDuration = 0.3f, zooToZooFadeOutDuration = 0.25f;

    /// <summary>The rider cannot crash.</summary>
    public bool godModeActive;

    /// <summary>How far shadows reach, in metres.</summary>
    public float ShadowDistZoo => SettingsManager.Instance.RequiresPadding ? 205 : 180;
    public float ShadowDistGame => SettingsManager.Instance.RequiresPadding ? 185 : 160;

    /// <summary>Runs since the program was started, and ever.</summary>
    public int PerDayGameCount { get; private set; }
    public int TotalGameCount => totalGameCount.Value;

    /// <summary>
    /// The kind of run that is or will be played. A boss chosen on the regular ship waits there while another ship is
    /// visited.
    /// </summary>
    public ActiveWorldState activeWorldState
    {
        get => storedWorldState == ActiveWorldState.Special_Boss && ZooAirshipManager.Instance.IsOnFartherShip && !SpecialBossManager.Instance.bossMissionActivated
            ? ActiveWorldState.Normal
            : storedWorldState;
        set => storedWorldState = value;
    }

    public void SetGameState(GameState state)
    {
        if (state == gameState) Log.Warning($"[GM] State already set to {state} ignoreing.");
        gameState = state;
    }

    /// <summary>Time runs, and the HUD of a run is on stage.</summary>
    public void Go()
    {
        TimeManager.Instance.Resume();
        UIController.Instance.InvokeAnimation("gameStart");
    }

    public void ZooButtonPressed()
    {
        RecordVideoManager.Instance.ShowRecordVideoThumbnail(false);
        RecordVideoManager.Instance.ShowRecordVideoButton(false);
    }

    public void ResetTempVar() => fromGameOpenEnclosure = false;

    /// <summary>Tells the leaderboards how far the player ever got, area by area.</summary>
    public void updateScore()
    {
        if (LeaderboardManager.Existing is not { } boards || LevelSpawner.Existing is not { } world) return;
        for (int area = 0; area < world.bestDistances.Count; area++) boards.UpdateScore(area, world.bestDistances[area].Value);
    }
}
