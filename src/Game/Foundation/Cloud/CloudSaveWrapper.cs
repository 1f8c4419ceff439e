using Names = Trovano.ThinkingDataCloudConstants;

namespace Trovano;

/// <summary>
/// The one object through which the game is saved. It guards the cloud's copy: nothing is uploaded before that copy was
/// read, so that a fresh device never replaces years of progress.
/// </summary>
public sealed partial class CloudSaveWrapper : ICloudStorageProvider
{
    const string c_saveGameFileName = OstrixPackage.GameDataFile;

    static readonly PerGame<CloudSaveWrapper?> waiting = new(static () => null);

    public event Action? Saving;

    bool uploads;
    bool saveFailReported;

    // What is known of the cloud holds for one player only: the next one's copy must not be replaced unread.
    GameData? uploadable, merged;

    static CloudSaveWrapper() => Loop.FrameEnded += static () => WriteWaiting();

    public bool IsLoadCloudSuccess
    {
        get => uploadable == DataManager.Document;
        private set => uploadable = value ? DataManager.Document : null;
    }

    // Without the server's time our stamps cannot be trusted, and could win over newer progress for ever.
    public void Save()
    {
        uploads |= EventTimer.SyncTimeStatus >= 2;
        waiting.Value = this;
    }

    public void SaveToDisk() => waiting.Value = this;

    /// <summary>
    /// Hundreds of places ask for saving, often several in a frame: the document is written once, after it. Whoever is
    /// about to replace the document asks for it earlier.
    /// </summary>
    internal static void WriteWaiting(bool mayUpload = true)
    {
        if (waiting.Value is not { } asked) return;
        waiting.Value = null;
        asked.Saving?.Invoke();
        DataManager.SaveToDisk();
        if (asked.uploads && mayUpload) asked.Upload();
        asked.uploads = false;
    }

    void Upload()
    {
        if (!IsLoadCloudSuccess || IsLoading || !DataManager.IsLocalDataDirty) return;
        DataManager.IsLocalDataDirty = false;
        OstrixPackage.SaveToCloud(c_saveGameFileName, DataManager.GetSerializeBase64Str());
    }

    public void OnCloudSaveResult(bool success, int errorCode, string errorMsg)
    {
        if (success)
        {
            // What lies there now is our own: at the next start it is no other zoo to be asked about.
            if (CloudManager.Instance.IsFirstLoadCloudData) CloudManager.Instance.IsFirstLoadCloudData = false;
            return;
        }
        DataManager.IsLocalDataDirty = true;
        if (saveFailReported) return;
        saveFailReported = true;
        Report.Event(Names.CLOUD_SAVE_FAILED, (Names.KEY_ERROR_CODE, errorCode), (Names.KEY_ERROR_MSG, Reason(errorMsg)));
    }

    public void Clear() => OstrixPackage.DeleteFromCloud(c_saveGameFileName);

    static string Reason(string text)
    {
        const int most = 120;
        if (text.Length == 0) return "unknown";
        return text.Length > most ? text[..most] : text;
    }
}
