namespace Trovano;

[Option("PVP & Clan")]
static class Races
{
    static PVPDataController Data => PVPManager.Instance.data;

    public static bool PVPDebugServer { get => PVPManager.DebugServer; set => PVPManager.DebugServer = value; }
    public static bool DebugPlayWithLocalData { get => PVPManager.DebugPlayWithLocalData; set => PVPManager.DebugPlayWithLocalData = value; }
    public static bool DebugPlayWithMoreScore { get => PVPManager.DebugPlayWithMoreScore; set => PVPManager.DebugPlayWithMoreScore = value; }
    public static int DebugLockTrack { get => PVPManager.DebugLockTrack; set => PVPManager.DebugLockTrack = value; }
    public static int TutorialStep { get => Data.TutorialStep; set => Data.TutorialStep = value; }
    public static string GameUserId => PVPManager.Instance.userData.gameUserId;

    public static void ActiveUnlimitTime() => Data.ActiveUnlimitTime(PVPDataController.PVP_PLAY_UNLIMIT_DAY);
    public static void FillTickets() => Data.UpdatePlayTime(PVPDataController.PVP_MAX_PLAY_TIMES, save: true);
    public static void DebugResetData() => Data.DebugResetData();
    public static void DebugClearLocalData() => PVPManager.DebugClearLocalData();
    public static void DebugCheckPVPDataList() => PVPManager.Instance.DebugCheckPVPDataList(Application.Clipboard);
    public static void HideAllUI() => PVPManager.Instance.ui.HideAllUI(null);

    public static void DeleteAccount() => PVPManager.Instance.net.DeleteAccount(static done =>
    {
        if (done) Data.DeleteAccount();
    });
}
