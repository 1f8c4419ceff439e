namespace Trovano;

/// <summary>Some animals that the tasks ask for live in one land only. Once the easy tasks are done, the bot lets the board lead it there.</summary>
sealed class RideForTheBoard : Errand
{
    const int EasyTasks = 4;

    static ChessboardMissionItemData? Task => ChessboardManager.Existing is { IsOpen: true, chessboardCtr.missionCtr: { finishCount: >= EasyTasks } tasks }
        ? tasks.GetMissionDataList().FirstOrDefault(static task => !task.IsFinish && task.Row.type == EventMissionType.Transfer
            && EventMissionManager.AreaOf(task.Row.limit) != WorldManager.Instance.GetSelectedWorld()?.area)
        : null;

    public override int Urgency => 11;
    public override bool IsDue => GM.Instance.gameState == GameState.Zoo && Task is not null;
    public override Wish[] Way => [new("Bubble/Go", 95), new($"Cell{Task?.Row.id}", 90), new("RightPanel/Chessboard", 40)];
}
