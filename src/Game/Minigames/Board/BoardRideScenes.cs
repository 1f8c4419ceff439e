namespace Trovano;

/// <summary>What a ride shows right after pieces were smashed.</summary>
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
            // The ride begins as soon as the game is up, and then no board opens any more.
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
