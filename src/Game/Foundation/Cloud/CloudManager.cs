namespace Trovano;

/// <summary>Between the saved game and the publisher's cloud: passes on what is asked and what is answered.</summary>
public sealed class CloudManager : OstrixSingleton<CloudManager>
{
    /// <summary>True when the text changed the player's progress.</summary>
    public delegate bool SaveCallback(bool success, string msg);

    const string FirstLoadKey = "CloudManager_isFirstLoadCloudData";

    SaveCallback? mCallBack;

    public bool IsFirstLoadCloudData
    {
        get => Preferences.GetInt(FirstLoadKey, 1) > 0;
        set
        {
            Preferences.SetInt(FirstLoadKey, value ? 1 : 0);
            Preferences.Save();
        }
    }

    public void LoadFromCloud(string name, SaveCallback call)
    {
        mCallBack = call;
        OstrixPackage.LoadFromCloud(name);
    }

    /// <summary>The publisher's answer.</summary>
    public void LoadDataCallback(bool success, string name, string data)
    {
        if (success) CheckIsFirstLoadCloudData(data);
        else ProcessCloudData(false, data);
    }

    void CheckIsFirstLoadCloudData(string data)
    {
        Cloud.Provider.Storage.SaveCache(data);
        if (IsFirstLoadCloudData) IsFirstLoadCloudData = false;
        ProcessCloudData(true, data);
    }

    public void LoadFromCache(string name, SaveCallback call)
    {
        mCallBack = call;
        ProcessCloudData(true, Preferences.GetText(CacheKey(name)));
    }

    public void SavaToLocalCache(string name, string data) => Preferences.SetText(CacheKey(name), data);

    static string CacheKey(string name) => name.Replace('.', '_');

    void ProcessCloudData(bool bState, string data)
    {
        if (mCallBack is not { } call) return;
        mCallBack = null;
        if (call(bState, data)) Cloud.Provider.Storage.SaveToDisk();
    }
}
