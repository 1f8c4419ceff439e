namespace Trovano;

/// <summary>
/// In some weeks of the year there is a chessboard with sixteen tasks, and a prize for each line of them. Its pieces stand on the tracks of all
/// lands.
/// </summary>
public sealed class ChessboardManager : Singleton<ChessboardManager>, ITraveller
{
    HomeButton button = null!;

    internal OnlineChessboardData onlineEventData { get; private set; } = new();

    /// <summary>Null until a board opens.</summary>
    internal ChessboardCtr? chessboardCtr { get; private set; }

    internal bool IsOpen => chessboardCtr is not null && onlineEventData.IsEnable();

    public override void OnCreate()
    {
        onlineEventData = OnlineParameter.Record<OnlineChessboardData>(OnlineParameConstants.CHESSBOARD_DATA);
        HomeButtons.Add(button = new("Chessboard", HomePlace.Live, 1, "chessboard")
        {
            Activity = ActivityType.ChessboardEvent, Shown = () => IsOpen, ToTake = () => chessboardCtr?.ThingsToTake ?? 0,
            SecondsLeft = () => onlineEventData.GetRemindSeconds(),
            Version = () => onlineEventData.startTimeStr, Click = () => chessboardCtr?.screens.ShowMenuUI(),
        });
    }

    /// <summary>Opens a new board's page by itself, once.</summary>
    public Steps? Introduce() => IsOpen && ActivityCollectionManager.Instance.CheckIsNewVersion(button, sign: true) ? ShowPage(chessboardCtr!.screens) : null;

    static Steps ShowPage(ChessboardMainUICollect screens)
    {
        screens.ShowMenuUI();
        while (screens.IsMenuOpen) yield return NextFrame;
    }

    public override void OnStart()
    {
        Run(Open());
        SendEventNotiCheck(onlineEventData);
    }

    internal void Load(OnlineChessboardData record)
    {
        StopRoutines();
        (onlineEventData, chessboardCtr) = (record, null);
        Run(Open());
    }

    /// <summary>Opens the board when its time has come, but never during a ride.</summary>
    Steps Open()
    {
        yield return Until(() => onlineEventData.IsEnable() && GM.Instance.gameState is not (GameState.Game or GameState.Paused));
        chessboardCtr = new(onlineEventData);
    }

    static void SendEventNotiCheck(OnlineChessboardData record) =>
        PushMessageManager.Instance.TellOfEvent(record, record.event_name_key, record.event_animal_name_key);

    public void UpdateMissionData(int value, bool save, string target, EventMissionType type) =>
        chessboardCtr?.missionCtr.UpdateMissionData(value, target, type);

    /// <summary>Called when pieces were smashed: 1 is a pawn, 2 a knight, 3 a rook.</summary>
    public void UpdateGameSavePropsCount(int prop, int count) => chessboardCtr?.missionCtr.UpdateGameSavePropsCount(prop, count);

    public void OnTransitionZooToGame() => chessboardCtr?.screens.ShowGameUI();

    /// <summary>Pieces stand only on ordinary rides. They stay to the end of a ride that began in time.</summary>
    public void OnGameTransition()
    {
        if (IsOpen && GM.Instance.activeWorldState is ActiveWorldState.Normal or ActiveWorldState.Special_Event) chessboardCtr!.SetupTheme();
    }

    public void OnZooTransition() => chessboardCtr?.ResetTheme();
    public void OnGamePaused() => chessboardCtr?.screens.HideGameUI();
    public void OnGameResumed() => chessboardCtr?.screens.ShowGameUI();
    public void OnGameRetry() => chessboardCtr?.screens.ShowGameUI();
    public void OnGameEnd() => chessboardCtr?.screens.HideGameUI();
}
