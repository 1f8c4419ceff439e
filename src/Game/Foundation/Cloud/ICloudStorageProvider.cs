namespace Trovano;

/// <summary>Saves and loads the player's progress, on the device and in the cloud.</summary>
public interface ICloudStorageProvider
{
    /// <summary>True while a read of the cloud, or of its copy on this device, has not been answered yet.</summary>
    bool IsLoading { get; }

    /// <summary>True once the cloud's copy was read, so that ours may replace it.</summary>
    bool IsLoadCloudSuccess { get; }

    /// <summary>Raised before the progress is written. Features that keep frequent counts in memory write them into saved values now.</summary>
    event Action? Saving;

    /// <summary>Saves all progress at the end of the frame and uploads it. Calling this several times in a frame costs nothing more.</summary>
    void Save();

    /// <summary>Reads the cloud's copy and merges it in.</summary>
    void Load();

    /// <summary>Merges in the cloud's last answer, which is kept on this device.</summary>
    void LoadCache();

    void SaveCache(string data);

    /// <summary>Deletes the cloud's copy.</summary>
    void Clear();

    /// <summary>Like <see cref="Save"/>, but without the cloud.</summary>
    void SaveToDisk();

    void OnCloudSaveResult(bool success, int errorCode, string errorMsg);

    /// <summary>Merges in the save of the versions in which all players of a device shared one. Returns true if that changed something.</summary>
    bool LoadCloudDefaultData(bool isUpdetaDataStatus, bool isRemoveDefaultData);

    bool IsNeedMergeOldData();
}
