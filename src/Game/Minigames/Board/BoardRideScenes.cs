namespace Trovano;

/// <summary>What the player sees on a ride right after he has smashed pieces.</summary>
sealed class BoardRideScenes : RideScenes
{
    [Scene]
    void Found()
    {
        Ride(6, static () => { });
        Show(new GameObject("finder").And<Finder>());
    }

    sealed class Finder : Component
    {
        public override void OnStart() => Run(Find());

        Steps Find()
        {
            // No board opens during a ride, so this opens one before the ride begins.
            yield return Until(static () => ChessboardManager.Existing is not null);
            yield return NextFrame;
            BoardScenes.Open();
            yield return Until(static () => ChessboardManager.Instance.chessboardCtr is not null && Player.Existing is { state: PlayerState.riding });
            var board = ChessboardManager.Instance.chessboardCtr!;
            board.screens.ShowGameUI();
            while (true)
            {
                yield return RealSeconds(0.4f);
                board.missionCtr.UpdateGameSavePropsCount(1, 1);
                board.missionCtr.UpdateGameSavePropsCount(2, 2);
            }
        }
    }
}
