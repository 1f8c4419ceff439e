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

    public static void AddUnlockPoint() => UnlockAreaManager.Instance.AddUnlockPoint(5);
    public static void ClearPlayerPrefs() => CheatOptions.ClearPlayerPrefs();
    public static void EarnMoney() => EconomyManager.Instance.EarnMoney(999_999, "debug", "cheating");
    public static void EarnEnergy() => EnergyManager.Instance.EarnEnergy(1000, energyCapped: false);
    public static void ResetEnclosures() => ParkManager.Instance.ResetEnclosures();
    public static void CopyOstrixDeviceID() => Application.Clipboard = OstrixPackage.GetDeviceId();
    public static void ForceDailyEvent() => DailyEventManager.Instance.OnTimeElapsed();
    public static void ClearMoney() => EconomyManager.Instance.ClearMoney();
    public static void ClearEnergy() => EnergyManager.Instance.ClearEnergy();

    public static void SkipTutorial()
    {
        BadgeManager.Instance.Debug_SkipTutorial();
        TutorialController.Instance.Debug_SkipTutorial();
    }

    public static void HideOrShowHUD()
    {
        if (UIController.Instance.uiAnim?.Object is not { } hud) return;
        var group = hud.GetOrAdd<CanvasGroup>();
        group.Alpha = group.Alpha == 0 ? 1 : 0;
    }
}
