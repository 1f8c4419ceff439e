namespace Trovano;

/// <summary>Some weeks a year a chessboard lies open: sixteen tasks, and a prize for each line of them. Its pieces stand about in all lands.</summary>
public sealed class ChessboardManager : Singleton<ChessboardManager>, ITraveller
{
    HomeButton button = null!;

    internal OnlineChessboardData onlineEventData { get; private set; } = new();

    /// <summary>None until a board opens.</summary>
    internal ChessboardCtr? chessboardCtr { get; private set; }

    internal bool IsOpen => chessboardCtr is not null && onlineEventData.IsEnable();

    public override void OnCreate()
    {
        onlineEventData = OnlineParameter.Record<OnlineChessboardData>(OnlineParameConstants.CHESSBOARD_DATA);
        HomeButtons.Add(button = new("Chessboard", HomePlace.Live, 1, "chessboard")
        {
            Activity = ActivityType.ChessboardEvent, Shown = () => IsOpen, ToTake = () => chessboardCtr?.ThingsToTake ?? 0,
            SecondsLeft = () => onlineEventData.GetRemindSeconds(), Version = () => onlineEventData.startTimeStr, Click = () => chessboardCtr?.screens.ShowMenuUI(),
        });
    }

    /// <summary>A board that the player has not looked at shows itself, once.</summary>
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

    /// <summary>With the game, or at its hour; but never in the middle of a ride.</summary>
    Steps Open()
    {
        yield return Until(() => onlineEventData.IsEnable() && GM.Instance.gameState is not (GameState.Game or GameState.Paused));
        chessboardCtr = new(onlineEventData);
    }

    static void SendEventNotiCheck(OnlineChessboardData record) =>
        PushMessageManager.Instance.TellOfEvent(record, record.event_name_key, record.event_animal_name_key);

    public void UpdateMissionData(int value, bool save, string target, EventMissionType type) => chessboardCtr?.missionCtr.UpdateMissionData(value, target, type);

    /// <summary>One of the pieces was smashed: 1 is a pawn, 2 a knight, 3 a rook.</summary>
    public void UpdateGameSavePropsCount(int prop, int count) => chessboardCtr?.missionCtr.UpdateGameSavePropsCount(prop, count);

    public void OnTransitionZooToGame() => chessboardCtr?.screens.ShowGameUI();

    /// <summary>Pieces stand in ordinary rides only, and to the end of one that began in time.</summary>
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
