/*
 * Brings progress from the cloud, from its cached answer and from an older save into the current
 * document. Load and LoadCache ask CloudManager, which calls back one of the OnSavedGameOpened
 * methods; the one for the cloud uses the other for the merge, then decides whether uploads are
 * allowed. The changed keys and the corrupt reason describe the latest merge only.
 */
namespace Trovano;

public sealed partial class CloudSaveWrapper
{
    string[] lastMergeChangedKeys = [];

    /// <summary>Why the last text from the cloud could not be used; null if it could.</summary>
    string? corruptReason;

    public bool IsLoading { get; private set; }

    public void Load()
    {
        DataManager.InitDataManager();
        // The cloud was already read for this very document, so uploads are allowed without asking
        // again. A different document fails this test and is read anew.
        if (merged == DataManager.Document)
        {
            IsLoadCloudSuccess = true;
            return;
        }
        if (IsLoading) return;
        IsLoading = true;
        CloudManager.Instance.LoadFromCloud(c_saveGameFileName, OnSavedGameOpenedForCloud);
    }

    public void LoadCache()
    {
        if (IsLoading) return;
        // Must be set before the call: the cache answers within it and clears the flag, so setting
        // it afterwards would block every later load.
        IsLoading = true;
        CloudManager.Instance.LoadFromCache(c_saveGameFileName, OnSavedGameOpenedForLoad);
    }

    public void SaveCache(string data)
    {
        CloudManager.Instance.SavaToLocalCache(c_saveGameFileName, data);
        IsLoadCloudSuccess = true;
    }

    /// <summary>Merges a text into the progress. Returns true if that changed something.</summary>
    public bool OnSavedGameOpenedForLoad(bool status, string data)
    {
        IsLoading = false;
        lastMergeChangedKeys = [];
        corruptReason = null;
        // An empty text is not corrupt: the reason stays null, so a successful but empty answer
        // still opens the way for uploads.
        if (!status || data.Length == 0) return false;
        if (VellicoreUtils.IsJson(data))
        {
            corruptReason = "raw json payload";
            Log.Warning("Unable to use cloud data: raw JSON payload, expected Base64");
            return false;
        }
        try
        {
            string document = VellicoreUtils.FromBase64StringToString(data);
            // A waiting save is written first, so that counts which features add on Saving are in
            // the document before it is compared and merged.
            WriteWaiting();
            if (document != DataManager.SerializeLocalData()) lastMergeChangedKeys = DataManager.MergeLocalDataWith(document);
        }
        catch (Exception error)
        {
            corruptReason = error.Message;
            Log.Warning("Unable to deserialize cloud data! " + error.Message);
        }
        return lastMergeChangedKeys.Length > 0;
    }

    public bool OnSavedGameOpenedForCloud(bool status, string data)
    {
        bool changed = OnSavedGameOpenedForLoad(status, data);
        // Unreadable text adds a strike and keeps uploads closed until the third one. A failed
        // answer closes them too, but adds no strike.
        if (corruptReason is not null)
        {
            CountCorruptStrike(data);
        }
        else if (status)
        {
            ForgetTrouble();
            if (changed) ReportMergeAfterStart();
            IsLoadCloudSuccess = true;
            // Set only after a readable answer, so after a corrupt one the next Load asks the
            // cloud again.
            merged = DataManager.Document;
        }
        else
        {
            IsLoadCloudSuccess = false;
        }
        return changed;
    }

    public bool LoadCloudDefaultData(bool isUpdetaDataStatus, bool isRemoveDefaultData)
    {
        string older = Preferences.GetText(DataManager.DevStringKey);
        if (older.Length == 0) return false;
        bool changed = OnSavedGameOpenedForLoad(true, older);
        if (isUpdetaDataStatus) DataStatus.UpdateDataType(DataStatusType.olderMerged);
        // The older text is deleted only if it changed something; one that could not be read is
        // kept.
        if (changed && isRemoveDefaultData) Preferences.SetText(DataManager.DevStringKey, "");
        return changed;
    }

    public bool IsNeedMergeOldData() =>
        DataStatus.IsDataType(DataStatusType.older) && Preferences.GetText(DataManager.DevStringKey).Length > 0;
}
