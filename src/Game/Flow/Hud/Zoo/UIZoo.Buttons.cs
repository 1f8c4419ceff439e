/*
 * Passes presses on the zoo's screen to the managers that do the work. ZooScreen ties its own
 * buttons to some of these methods. Three of them can start a ride by TransitionZooToGame, each
 * after a check of its own.
 */
namespace Trovano;

/// <summary>What the buttons of the zoo do.</summary>
public sealed partial class UIZoo
{
    public void StartCruise() => ZooManager.Instance.UIResponse_StartCruise();
    public void FinishCruiseSequence() => ZooAirshipManager.Instance.UIResponse_FinishCruiseSequence();
    public void RideAdultAnimal() => ZooAirshipManager.Instance.UIResponse_RideAdultAnimal();
    public void RideBabyAnimal() => ZooAirshipManager.Instance.UIResponse_RideBabyAnimal();

    public void DeselectAll()
    {
        // Show opens the pen's panel again while this flag is set, so it has to be cleared when
        // the player leaves the pen.
        GM.Instance.fromGameOpenEnclosure = false;
        ZooAirshipManager.Instance.UIResponse_DeselectAll();
    }

    public void UpgradeSelected()
    {
        // Cleared here too, or the next Show would still count the pen's panel as open.
        GM.Instance.fromGameOpenEnclosure = false;
        ZooAirshipManager.Instance.UIResponse_UpgradeSelected();
    }

    public void ShowMenu() => UIController.Instance.ShowMenu();
    public void ShowHatSelection() => UIController.Instance.ShowHatSelection();
    public void ShowSwapZoo() => UIController.Instance.UIResponse_SwapZoo();
    public void ShowTrader() => UIController.Instance.ShowTrader();
    public void ShowShop() => UIController.Instance.MainMenuToShowShop();
    public void ShowLevelSelect() => UIController.Instance.ShowLevelSelect();
    public void HideLevelSelect() => UIController.Instance.HideLevelSelect();

    /// <summary>
    /// Does nothing if no ride is allowed. While the boost event is switched on, its screen opens
    /// and the ride does not start from here.
    /// </summary>
    public void StartGame()
    {
        // The button may have been pressed after the energy ran out.
        if (!PlayPlace.MayRide()) return;
        if (OnlineParameter.GetBoostEventSwitch()) BoostEventManager.Instance.ShowMainUI();
        else GM.Instance.TransitionZooToGame();
    }

    /// <summary>Doubles the visitors after a film.</summary>
    public void UICallback_DoublePassengers() => AdManager.Instance.ShowAd_DoublePassengers();

    /// <summary>
    /// The ride starts in the callback, and only if AdWatchOceanRun returns true.
    /// </summary>
    public void UICallback_FastForwardOceanCooldown() => AdManager.Instance.GiveForVideo("ocean_add_times", static () =>
    {
        if (EnergyManager.Instance.AdWatchOceanRun()) GM.Instance.TransitionZooToGame();
    });

    /// <summary>
    /// The order of the conditions matters: GoldfishOceanRun is not called at all unless the ship
    /// is at rest.
    /// </summary>
    public void UICallback_GoldfishOceanRun()
    {
        // Not while the ship is busy.
        if (ZooAirshipManager.Instance.IsAtRest && EnergyManager.Instance.GoldfishOceanRun()) GM.Instance.TransitionZooToGame();
    }
}
