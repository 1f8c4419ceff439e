/*
 * Puts switches and commands for the race mode into the developer options. The switches only pass
 * values to and from static members of PVPManager and keep nothing themselves. ClearLocalData is
 * static too, whereas the other commands go through Manager and so work on the current PVPManager
 * instance.
 */
namespace Trovano;

[Option("PVP & Clan")]
static class Races
{
    const int DaysWithoutTickets = 3, GuideOver = 2;

    static PVPManager Manager => PVPManager.Instance;

    public static bool PVPDebugServer { get => PVPManager.DebugServer; set => PVPManager.DebugServer = value; }

    /// <summary>Whether the rivals are the player's own rides.</summary>
    public static bool PlayWithLocalData { get => PVPManager.DebugPlayWithLocalData; set => PVPManager.DebugPlayWithLocalData = value; }
    public static bool PlayWithMoreScore { get => PVPManager.DebugPlayWithMoreScore; set => PVPManager.DebugPlayWithMoreScore = value; }
    public static int PlayWithLockTrack { get => PVPManager.DebugLockTrack; set => PVPManager.DebugLockTrack = value; }

    public static void ClearLocalData() => PVPManager.DebugClearLocalData();
    public static void ActiveUnlimitPlay() => Manager.data.ActiveUnlimitTime(DaysWithoutTickets);

    public static void UnlockPVPTutorial()
    {
        Manager.data.TutorialStep = GuideOver;
        Cloud.Provider.Storage.Save();
        Scene.Load("GameScene");
    }

    /// <summary>Deletes the player's race account on the server and on this device.</summary>
    public static void ResetPVPAccount()
    {
        // The empty callback drops the server's answer, so the local steps below do not depend on
        // it and run whatever it turns out to be.
        Manager.net.DeleteAccount(static _ => { });
        Manager.data.DebugResetData();
        Manager.ui.HideAllUI(null);
        HomeButtons.Refresh();
    }

    public static void CheckPVPDataList() => Manager.DebugCheckPVPDataList(CheatOptions.Current.PVPDataList);
}
