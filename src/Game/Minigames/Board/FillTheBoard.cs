namespace Trovano;

/// <summary>The bot opens the board when a line is complete, and takes the prize of a round.</summary>
sealed class FillTheBoard : Errand
{
    static ChessboardManager? Board => ChessboardManager.Existing;

    public override int Urgency => 66;
    public override bool IsDue => GM.Instance.gameState == GameState.Zoo && Board is { IsOpen: true, chessboardCtr.ThingsToTake: > 0 };

    public override Wish[] Way =>
    [
        .. Board!.chessboardCtr!.roundRewardCtr.chessboardRoundRewardItemDataList
            .Where(static round => round.Prize.IsWaiting).Select(static round => new Wish($"Round{round.About.id}", 90)),
        new("RightPanel/Chessboard", 40),
    ];
}
