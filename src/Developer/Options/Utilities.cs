/*
 * Collects general commands for testing: switches for time and missions, gifts of money, energy
 * and upgrades, and ways past the tutorial. The one-line commands hand the work to the manager
 * concerned, and inputs such as the reward's id or the amount of energy come from
 * CheatOptions.Current. DisableNetworkTime and AddUpgrade save the storage themselves; the other
 * members make no such call here.
 */
namespace Trovano;

[Option("Utilities")]
static class Utilities
{
    public static bool DisableNetworkTime
    {
        get => EventTimer.DebugDisableNetworkTime;
        set
        {
            EventTimer.DebugDisableNetworkTime = value;
            Cloud.Provider.Storage.Save();
        }
    }

    /// <summary>Whether to show the frame time over the game.</summary>
    public static bool ShowFrameTime { get => FPSDisplay.Shown; set => FPSDisplay.Shown = value; }

    public static bool PublicTestCloudEnabled { get => GlobalDebugOptions.PublicTestCloudEnabled; set => GlobalDebugOptions.PublicTestCloudEnabled = value; }
    public static bool DisableMissions { get => GlobalDebugOptions.DisableMissions; set => GlobalDebugOptions.DisableMissions = value; }
    public static bool DisableShipUpgradeAnimation
    {
        get => GlobalDebugOptions.DisableShipUpgradeAnimation;
        set => GlobalDebugOptions.DisableShipUpgradeAnimation = value;
    }

    public static void AddUnlockPoint() => UnlockAreaManager.Instance.AddUnlockPoint(5);
    public static void AddSpaceUpgradePoint() => AddUpgrade(ZooAirshipType.SPACE);
    public static void AddOceanUpgradePoint() => AddUpgrade(ZooAirshipType.OCEAN);
    public static void ClearPlayerPrefs() => CheatOptions.ClearPlayerPrefs();
    public static void EarnMoney() => EconomyManager.Instance.EarnMoney(999_999, "debug", "cheating");
    public static void EarnEnergy() => EnergyManager.Instance.EarnEnergy(1000, energyCapped: false);
    public static void ResetEnclosures() => ParkManager.Instance.ResetEnclosures();
    public static void OpenCameraDebugUI() => CameraDebugUI.ShowCameraDebugUI();
    public static void CopyOstrixDeviceID() => Application.Clipboard = OstrixPackage.GetDeviceId();
    public static void ForceDailyEvent() => DailyEventManager.Instance.OnTimeElapsed();
    public static void ClearMoney() => EconomyManager.Instance.ClearMoney();
    public static void ClearEnergy() => EnergyManager.Instance.ClearEnergy();

    /// <summary>
    /// Ends three guides that are kept apart: badges, races and the general tutorial. The 2 is the
    /// same step that UnlockPVPTutorial sets for the races.
    /// </summary>
    public static void SkipTutorial()
    {
        BadgeManager.Instance.Debug_SkipTutorial();
        PVPManager.Instance.data.TutorialStep = 2;
        TutorialController.Instance.Debug_SkipTutorial();
    }

    public static void HideOrShowHUD()
    {
        if (UIController.Instance.uiAnim?.Object is not { } hud) return;
        // GetOrAdd keeps to one CanvasGroup however often this is called. An alpha of 0 becomes 1
        // and every other value becomes 0, so a HUD at 0.5 is hidden first and shown by the next
        // call.
        var group = hud.GetOrAdd<CanvasGroup>();
        group.Alpha = group.Alpha == 0 ? 1 : 0;
    }

    /// <summary>Shows the effects of a pen upgrade at the elephants' pen.</summary>
    public static void PreviewPenUpgrade()
    {
        // The pattern also covers a missing manager, so nothing happens then or while IsAtRest is
        // false. The ! relies on a ship being there whenever it is true.
        if (ZooAirshipManager.Instance is { IsAtRest: true } ships) ships.GetAirship()!.Run(ships.GetAirship()!.PreviewUpgradeEffects());
    }

    /// <summary>Spends one of the upgrades that the space ship has earned, without waiting for its next arrival.</summary>
    public static void ForceSpaceUpgrade()
    {
        if (ZooAirshipManager.Instance.IsAtRest) ZooAirshipManager.Instance.GetAirship<ZooAirshipSpace>()?.ForceUpgrade();
    }

    /// <summary>
    /// Gives the ship one more pending upgrade and saves it. The count is reached through the
    /// mission kind of controller, so with no controller or one of another kind this returns
    /// without saving.
    /// </summary>
    static void AddUpgrade(ZooAirshipType type)
    {
        if (ZooAirshipUpgradeManager.Instance.GetUpgradeController(type) is not ZooAirshipUpgradeControllerMission ship) return;
        ship.PendingUpgradeCount++;
        Cloud.Provider.Storage.Save();
    }
}

[Option("Input")]
static class Inputs
{
    public static bool IsDebugLog { get => Log.On; set => Log.On = value; }
}

[Option("Gyro")]
static class Gyro
{
    /// <summary>
    /// Without a GyroOffset the whole assignment is skipped, its right side included, so Existing
    /// is not read through null there. Otherwise each call turns the value round.
    /// </summary>
    public static void GyroToggleTiltType() => GyroOffset.Existing?.flip = !GyroOffset.Existing.flip;
    public static void GyroToggleEnable() => GyroOffset.Existing?.active = !GyroOffset.Existing.active;
}

[Option("ENERGY")]
static class Energy
{
    public static void AddEnergy() => EnergyManager.Instance.EarnEnergy(CheatOptions.Current.EnergyCount, energyCapped: false);
}

[Option("Reward")]
static class RewardsToTry
{
    static CheatOptions Cheats => CheatOptions.Current;

    public static void SendReward()
    {
        // An empty id is skipped, because Split would still return one entry for it. Ids are
        // divided at commas and not trimmed: "a,b" asks for "a" and "b", but "a, b" for "a" and "
        // b".
        if (Cheats.RewardID != "")
            RewardManager.Instance.HandleRewards("Test", RewardManager.Instance.GetRewards(Cheats.RewardID.Split(',')),
                Cheats.UseRewardUI, Cheats.ShowAni, null);
    }
}
