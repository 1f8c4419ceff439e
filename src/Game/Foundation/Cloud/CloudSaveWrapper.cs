using Names = Trovano.ThinkingDataCloudConstants;

namespace Trovano;

/// <summary>
/// The one object through which the game is saved. It protects the cloud's copy: nothing is uploaded before that copy was read, so that a new device
/// never replaces years of progress.
/// </summary>
public sealed partial class CloudSaveWrapper : ICloudStorageProvider
{
    const string c_saveGameFileName = OstrixPackage.GameDataFile;

    static readonly PerGame<CloudSaveWrapper?> waiting = new(static () => null);

    public event Action? Saving;

    bool uploads;
    bool saveFailReported;

    // The document for which the cloud's copy was read. After another player logs in it is another document, and his copy has to be read first.
    GameData? uploadable, merged;

    static CloudSaveWrapper() => Loop.FrameEnded += static () => WriteWaiting();

    public bool IsLoadCloudSuccess
    {
        get => uploadable == DataManager.Document;
        private set => uploadable = value ? DataManager.Document : null;
    }

    // Uploads only if the server's time is known. With a wrong clock our timestamps could win over newer progress for ever.
    public void Save()
    {
        uploads |= EventTimer.SyncTimeStatus >= 2;
        waiting.Value = this;
    }

    public void SaveToDisk() => waiting.Value = this;

    /// <summary>
    /// Called after each frame. Hundreds of places ask for saving, often several in one frame, and the document is written once for all of them.
    /// Before the document is replaced this is called early.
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
            // The cloud now holds our own copy, so the next start need not ask whether to take it over.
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
