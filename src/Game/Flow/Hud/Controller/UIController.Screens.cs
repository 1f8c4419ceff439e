namespace Trovano;

/// <summary>Opens and closes the screens of the zoo. They only open while the airship is at rest.</summary>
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
        // Not while the ship is at the gates or on a cruise: when the map closes it shows the zoo's usual buttons, and those of the cruise would be
        // lost.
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
        // If the player leaves without buying the next level, the hint about it will come again later.
        if (TutorialController.Instance.tutorialTextBox.Live is { } guide && guide.IsNpsUpgrade()) guide.HideTextBox(guide.currentKey);
        zoo.Live?.LayerLevelSelect(false);
        ZooAirshipUpgradeManager.Instance.HideUpgradeMap();
        InvokeAnimation(animTriggerZooOpen);
        AudioGlobal.SwitchToUnpaused(MusicSeconds);
    }

    /// <summary>Closes the map, because something is shown on the deck.</summary>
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
        // In a pause, its settings button can still be touched while the menu disappears. The settings would then lead to the zoo's menu when they are
        // closed.
        if (GM.Instance.gameState is not GameState.Game) InvokeAnimation(animTriggerSettings);
    }

    /// <summary>Returns to where the settings were opened: the menu of the zoo, or a paused ride.</summary>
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
