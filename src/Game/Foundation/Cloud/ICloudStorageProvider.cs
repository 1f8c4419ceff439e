namespace Trovano;

/// <summary>Saves and loads the player's progress, on the device and in the cloud.</summary>
public interface ICloudStorageProvider
{
    /// <summary>A read of the cloud, or of its copy on this device, has not been answered yet.</summary>
    bool IsLoading { get; }

    /// <summary>The cloud's copy is known, so it may be replaced by ours.</summary>
    bool IsLoadCloudSuccess { get; }

    /// <summary>Told before the progress is written. Who counts in memory, because it happens often, writes it down now.</summary>
    event Action? Saving;

    /// <summary>Keeps all progress when the frame is over, however often it was asked for.</summary>
    void Save();

    /// <summary>Fetches the cloud's copy and merges it in.</summary>
    void Load();

    /// <summary>Merges in what the cloud said last time.</summary>
    void LoadCache();

    void SaveCache(string data);

    /// <summary>Deletes the cloud's copy.</summary>
    void Clear();

    /// <summary>As <see cref="Save"/>, without the cloud.</summary>
    void SaveToDisk();

    void OnCloudSaveResult(bool success, int errorCode, string errorMsg);

    /// <summary>Takes over the save from before each player had his own. True when that changed something.</summary>
    bool LoadCloudDefaultData(bool isUpdetaDataStatus, bool isRemoveDefaultData);

    bool IsNeedMergeOldData();
}
