namespace Trovano;

/// <summary>The screens of the zoo, each with the ways in and out. They open only while the airship rests.</summary>
public sealed partial class UIController
{
    const float MusicSeconds = 0.001f;

    static ZooAirshipBase? Ship => ZooAirshipManager.Instance.GetAirship();
    static ZooAirshipBase? RestingShip => Ship is { currentState: ZooAirshipState.INTERACTABLE } ship ? ship : null;

    readonly GameWindow airshipSwitchUI = new(nameof(AirshipSwitchUI));

    public void ShowLevelSelect()
    {
        if (npsManager.Instance.IsActive)
        {
            npsShowProgression();
            return;
        }
        // Whoever comes back from the map sees the zoo's buttons: those at the gates would be gone, and the ship at sea for good.
        if (GM.Instance.gameState != GameState.Zoo || Ship is null or { currentState: ZooAirshipState.CRUISE }) return;
        AudioGlobal.SwitchToPaused(MusicSeconds);
        AudioGlobal.UIMap();
        zoo.Live?.LayerLevelSelect(true);
        var upgrades = ZooAirshipUpgradeManager.Instance;
        upgrades.ShowUpgradeMap();
        if (upgrades.GetActiveUpgradeController() is { } levels) upgrades.ScrollToArea(levels.ConvertIndexToArea(levels.LastUnlockedAreaIdx));
    }

    public void HideLevelSelect()
    {
        if (Ship is null) return;
        // Whoever leaves without a new level is told of it another time.
        if (TutorialController.Instance.tutorialTextBox.Live is { } guide && guide.IsNpsUpgrade()) guide.HideTextBox(guide.currentKey);
        zoo.Live?.LayerLevelSelect(false);
        ZooAirshipUpgradeManager.Instance.HideUpgradeMap();
        InvokeAnimation(animTriggerZooOpen);
        AudioGlobal.SwitchToUnpaused(MusicSeconds);
    }

    /// <summary>Something is shown on the deck now.</summary>
    public void LeaveTheMap()
    {
        if (ZooAirshipUpgradeManager.Instance.ActiveUpgradeMap is not null) HideLevelSelect();
    }

    public void ShowMenu()
    {
        if (RestingShip is not { } ship) return;
        AudioGlobal.SwitchToPaused(MusicSeconds);
        ship.DeselectAll();
        InvokeAnimation(animTriggerMenu);
    }

    public void HideMenu()
    {
        InvokeAnimation(animTriggerZooOpen);
        AudioGlobal.SwitchToUnpaused(MusicSeconds);
    }

    public void ShowSettingsScreen()
    {
        // The button of a pause can still be touched while its menu goes away, and closing them would lead into the zoo's menu.
        if (GM.Instance.gameState is not GameState.Game) InvokeAnimation(animTriggerSettings);
    }

    /// <summary>Back to where they were opened: the menu of the zoo, or a ride that stands still.</summary>
    public void HideSettingsScreen()
    {
        bool pauses = GM.Instance.gameState == GameState.Paused;
        InvokeAnimation(pauses ? animTriggerGameStart : animTriggerMenu);
        if (pauses) pauseMenu.Live?.On = true;
    }

    public void ShowTrader()
    {
        if (RestingShip is null) return;
        Report.Event(TraderEventConstants.EVENT_TRADER_CLICK);
        Report.Event(ThinkingDataIapConstants.IAP_TRADER, (ThinkingDataIapConstants.TRADER_ENTER, 1));
        InvokeAnimation(animTriggerTrader);
        AOTDManagerUI.Instance.Show();
        TraderManagerUI.Instance.Show();
    }

    public void HideTrader()
    {
        AOTDManagerUI.Instance.Hide();
        TraderManagerUI.Instance.Hide();
        InvokeAnimation(animTriggerZooOpen);
    }

    public readonly GameWindow spaceNoEnergyPanel = new(nameof(ZooAirshipSpaceUI_NoEnergyPanel));

    public void UIResponse_NoEnergy() => spaceNoEnergyPanel.Open();

    public void UIResponse_SwapZoo() => airshipSwitchUI.Open();
}
