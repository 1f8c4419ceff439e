namespace Trovano;

[Option("SpecialEvent/Chessboard")]
static class Chessboard
{
    static ChessboardMissionCtr? Tasks => ChessboardManager.Existing?.chessboardCtr?.missionCtr;

    /// <summary>How many tasks are done, and how many boards are full.</summary>
    public static string Done =>
        ChessboardManager.Existing?.chessboardCtr is { } board ? $"{board.missionCtr.finishCount} + {board.roundRewardCtr.GetRound()}" : "";

    /// <summary>On how many days the player has come since the chessboard opened.</summary>
    public static string Days => $"{ChessboardManager.Existing?.chessboardCtr?.currentOpenDays.Value}";

    /// <summary>Adds to the tasks that ask for this piece. The number that a ride shows does not change.</summary>
    public static void AddChessboardTokens() =>
        Tasks?.DebugAddProposCount((int)CheatOptions.Current.PropEnum + 1, CheatOptions.Current.AddChessboardTokensCount);

    public static void OpenChessboardNewDay()
    {
        Festivals.OpenNewDay();
        Tasks?.SetNewDay();
    }

    public static void FinishFirstLine() => Finish(ChessboardMissionCtr.Side);
    public static void FinishAll() => Finish(ChessboardMissionCtr.Cells);

    static void Finish(int tasks)
    {
        foreach (var task in Tasks?.GetMissionDataList().Take(tasks) ?? [])
            if (!task.IsFinish) Tasks!.UpdateMissionData(task.Total, task.Row.limit, task.Row.type);
        Cloud.Provider.Storage.Save();
    }
}
