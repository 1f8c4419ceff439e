namespace Trovano;

/// <summary>Stands between the saved game and the publisher's cloud: it passes on questions and answers, and keeps the last answer on the device.</summary>
public sealed partial class CloudManager : OstrixSingleton<CloudManager>
{
    /// <summary>Returns true if the text changed the player's progress.</summary>
    public delegate bool SaveCallback(bool success, string msg);

    SaveCallback? mCallBack;

    public void LoadFromCloud(string name, SaveCallback call)
    {
        mCallBack = call;
        OstrixPackage.LoadFromCloud(name);
    }

    /// <summary>Called with the publisher's answer.</summary>
    public void LoadDataCallback(bool success, string name, string data)
    {
        if (success) CheckIsFirstLoadCloudData(data);
        else ProcessCloudData(false, data);
    }

    public void LoadFromCache(string name, SaveCallback call)
    {
        mCallBack = call;
        ProcessCloudData(true, name == "" ? "" : OstrixPrefs.GetString(CacheKey(name)));
    }

    public void SavaToLocalCache(string name, string data)
    {
        if (name != "") OstrixPrefs.SetString(CacheKey(name), data);
    }

    static string CacheKey(string name) => name.Replace('.', '_');

    bool ProcessCloudData(bool bState, string data)
    {
        if (mCallBack is not { } call) return false;
        mCallBack = null;
        if (!call(bState, data)) return false;
        Cloud.Provider.Storage.SaveToDisk();
        return true;
    }
}
