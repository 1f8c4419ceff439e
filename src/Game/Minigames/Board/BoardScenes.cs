/*
 * Stages the chessboard in chosen states. Each scene goes through Visit, which opens a zoo, loads
 * a board that is running now, and then runs the scene's own action. Those actions build on
 * Finish, which sets the progress of the tasks; Play also shows the menu, and Claim moves a full
 * board on to the next round.
 */
namespace Trovano;

/// <summary>The chessboard at its most interesting moments, in the zoo of a player's first weeks.</summary>
sealed class BoardScenes : GameScenes
{
    static ChessboardMissionCtr Tasks => ChessboardManager.Instance.chessboardCtr!.missionCtr;

    /// <summary>
    /// Places 2, 5, 8 and 11 complete no row, column or diagonal, so no line prize is waiting.
    /// </summary>
    [Scene] void Begun() => Visit(static () => Play(2, 5, 8, 11));
    [Scene] void BegunGerman() => Visit(static () => Play(2, 5, 8, 11), "de");
    [Scene] void BegunArabic() => Visit(static () => Play(2, 5, 8, 11), "ar");
    [Scene] void BegunWide() => Visit(static () => Play(2, 5, 8, 11), size: (1600, 900));
    [Scene] void BegunTall() => Visit(static () => Play(2, 5, 8, 11), size: (720, 1560));

    /// <summary>A board on which the first row, the first column and a diagonal are completed at once.</summary>
    [Scene] void LinesLightUp() => Visit(Lines, seconds: -1.1f);
    [Scene] void LinesArePaid() => Visit(Lines, seconds: 4);

    [Scene] void FullBoard() => Visit(static () => Play([.. Enumerable.Range(0, ChessboardMissionCtr.Cells)]), seconds: 1.6f);
    [Scene] void NextBoard() => Visit(static () => { Fill(); ChessboardManager.Instance.chessboardCtr!.Claim(); Play(1, 6, 12); });
    /// <summary>
    /// Claiming the last round leaves its board full, so Play needs no places here.
    /// </summary>
    [Scene]
    void BothBoards() =>
        Visit(static () => { Fill(); ChessboardManager.Instance.chessboardCtr!.Claim(); Fill(); ChessboardManager.Instance.chessboardCtr!.Claim(); Play(); });
    /// <summary>
    /// Completes the first row without opening the menu.
    /// </summary>
    [Scene] void Home() => Visit(static () => Finish(0, 1, 2, 3));

    [Scene] void Task() => Visit(() => Ask("Cell1009"));
    [Scene] void TaskGerman() => Visit(() => Ask("Cell1007"), "de");
    [Scene] void TaskArabic() => Visit(() => Ask("Cell1016"), "ar");

    void Ask(string cell)
    {
        // Play comes first because the cell is looked up in the menu that it shows; the click
        // follows 0.6 seconds later.
        Play(2, 5, 8, 11);
        UIController.Instance.Later(0.6f, () => Scene.First<ChessboardMenuUI>()!.Object.FindDescendant(cell)!.Get<Button>()!.Click.Invoke());
    }

    /// <summary>
    /// On the four by four board, 0 to 3 are the row, 0, 4, 8, 12 the column and 0, 5, 10, 15 the
    /// diagonal.
    /// </summary>
    static void Lines() => Play(0, 1, 2, 3, 4, 5, 8, 10, 12, 15);
    static void Fill() => Finish([.. Enumerable.Range(0, ChessboardMissionCtr.Cells)]);

    static void Play(params int[] done)
    {
        Finish(done);
        ChessboardManager.Instance.chessboardCtr!.screens.ShowMenuUI();
    }

    /// <summary>Completes these tasks, and a part of all others.</summary>
    static void Finish(params int[] done)
    {
        // Other tasks get zero to nine tenths of their total, so none is completed by accident:
        // place 7 gives 49 % 10 = 9 tenths, place 10 gives none.
        foreach (var (place, task) in Tasks.GetMissionDataList().Index())
            if (!task.IsFinish) task.UpdateProgress(done.Contains(place) ? task.Total : task.Total * (place * 7 % 10) / 10);
        Tasks.UpdateMissionFinishProgress();
    }

    internal static void Open()
    {
        // Starting two days ago and ending in nine keeps the board open on whatever day the scene
        // runs.
        var now = Time.Calendar + Time.LocalOffset;
        ChessboardManager.Instance.Load(Json.Fill<OnlineChessboardData>(
            $$"""{ "open": "on", "event_name_key": "boardName", "start_time": "{{now.AddDays(-2):yyyyMMddHH}}", "end_time": "{{now.AddDays(9):yyyyMMddHH}}" }"""));
    }

    /// <summary>
    /// `seconds` is added to 7.8: the default gives 9.3, and the -1.1 of LinesLightUp gives 6.7.
    /// </summary>
    void Visit(Action then, string? language = null, (int, int)? size = null, float seconds = 1.5f)
    {
        Language = language;
        OpenZoo(9, 2);
        // The board is opened in an earlier step than `then`, because chessboardCtr is null until
        // the routine started by Load has created it.
        OnBoard(
            (2, static () =>
            {
                BadgeManager.Instance.Debug_SkipTutorial();
                Open();
            }),
            (0.2f, then));
        (Size, Seconds) = (size ?? (720, 1280), 7.8f + seconds);
    }
}
