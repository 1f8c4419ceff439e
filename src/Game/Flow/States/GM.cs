namespace Trovano;

/// <summary>Knows where the player is: in the zoo, in a run, between the two, or paused. Every change of place goes through this class.</summary>
public sealed partial class GM : Singleton<GM>
{
    ActiveWorldState storedWorldState;
    readonly CloudInt totalGameCount = new("luckydraw_PlayNumber", 0, PersistenceType.HighestAndLatest);

    public GameState gameState { get; private set; } = GameState.Zoo;

    /// <summary>True if a page of the zoo was opened from the results of a run.</summary>
    public bool fromGameOpenEnclosure;

    /// <summary>How many seconds the wipe takes to cover the screen, and to uncover it.</summary>
    public float gameToZooFadeInDuration = 0.3f, gameToZooFadeOutDuration = 0.25f;
    public float zooToGameFadeInDuration = 0.3f, zooToGameFadeOutDuration = 0.25f;
    public float zooToZooFadeInDuration = 0.3f, zooToZooFadeOutDuration = 0.25f;

    /// <summary>True if the rider cannot crash. For tests.</summary>
    public bool godModeActive;

    /// <summary>How far shadows reach, in metres.</summary>
    public float ShadowDistZoo => SettingsManager.Instance.RequiresPadding ? 205 : 180;
    public float ShadowDistGame => SettingsManager.Instance.RequiresPadding ? 185 : 160;

    /// <summary>How many runs were played since the game was started, and in total.</summary>
    public int PerDayGameCount { get; private set; }
    public int TotalGameCount => totalGameCount.Value;

    /// <summary>
    /// The kind of the current or next run. A boss that was chosen on the regular airship is kept while the player visits another airship,
    /// but doesn't count there.
    /// </summary>
    public ActiveWorldState activeWorldState
    {
        get =>
            storedWorldState == ActiveWorldState.Special_Boss && ZooAirshipManager.Instance.IsOnFartherShip && !SpecialBossManager.Instance.bossMissionActivated
                ? ActiveWorldState.Normal
                : storedWorldState;
        set => storedWorldState = value;
    }

    public void SetGameState(GameState state)
    {
        if (state == gameState) Log.Warning($"[GM] State already set to {state} ignoreing.");
        gameState = state;
    }

    /// <summary>Starts a run: time goes on, and the HUD of a run is shown.</summary>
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

    /// <summary>Sends the best distance in each area to the leaderboards.</summary>
    public void updateScore()
    {
        if (LeaderboardManager.Existing is not { } boards || LevelSpawner.Existing is not { } world) return;
        for (int area = 0; area < world.bestDistances.Count; area++) boards.UpdateScore(area, world.bestDistances[area].Value);
    }
}
