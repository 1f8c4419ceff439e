/*
 * Opens the board's page and switches the ride counters on and off, handing both what they need
 * from the one ChessboardCtr.
 */
namespace Trovano;

/// <summary>The screens of the board: its page in the zoo, and the counters during a ride.</summary>
sealed class ChessboardMainUICollect(ChessboardCtr cbCtr)
{
    readonly GameWindow menuUI = new("Chessboard/ChessboardMenuUI");
    ChessboardGameUI? gameUI;

    public bool IsMenuOpen => menuUI.IsOpen;

    public void ShowMenuUI()
    {
        // A call while the page is open must not start its show again or report a second visit.
        if (menuUI.IsOpen) return;
        menuUI.Open<ChessboardMenuUI>()?.Initialise(cbCtr);
        Report.Event(ActivityConstants.EVENT_ID, (ActivityConstants.ACTIVITY_NAME, ChessboardConstants.cbName));
    }

    public void ShowGameUI()
    {
        // The counters are built once and then only hidden; they ask for their counts through a
        // function.
        if (!gameUI.Alive)
        {
            gameUI = GamePrefabsLoader.LoadUiPrefabs("Chessboard/ChessboardGameUI", UIController.Instance.uiAnim?.Object.Find("SpecialEventUI"))
                ?.Get<ChessboardGameUI>();
            gameUI?.Initialise(cbCtr.missionCtr);
        }
        gameUI?.Object.On = true;
    }

    public void HideGameUI() => gameUI.Live?.Object.On = false;
}
