namespace Trovano;

/// <summary>A world that comes in a package of its own: where it lies on the server, which version, and how far it has come.</summary>
public sealed partial class AssetBundleMeta
{
    public string bundlePath = "";

    /// <summary>Of the content. A package of another version on the disk is fetched anew.</summary>
    public int version = -1;

    public AssetBundleStatus status;

    Action<AssetBundleMeta>? OnBundleLoadedEventHandlers;

    /// <summary>There once the package is loaded.</summary>
    public AssetBundle? bundle { get; private set; }

    /// <summary>Who comes late hears at once.</summary>
    public void AddBundleLoadedEventHandler(Action<AssetBundleMeta> handler)
    {
        OnBundleLoadedEventHandlers += handler;
        if (status == AssetBundleStatus.Loaded) handler(this);
    }

    /// <summary>"worlds/jungle" is called "jungle".</summary>
    public string GetMapName() => bundlePath[(bundlePath.IndexOf('/') + 1)..];

    /// <summary>Every attempt to load it ends here.</summary>
    public void OnBundleLoaded(AssetBundle? loaded, AssetBundleDownloadType downloadType, string error, bool wasCanceled)
    {
        UIController.Instance.HideDownloadProgress();
        if (wasCanceled)
        {
            status = AssetBundleStatus.Unloaded;
            return;
        }
        if (error == "" && loaded is not null)
        {
            (bundle, status) = (loaded, AssetBundleStatus.Loaded);
            OnBundleLoadedEventHandlers?.Invoke(this);
            return;
        }
        status = AssetBundleStatus.Broken;
        LoadFaildAnalytic();
        Log.Warning("Failed to load bundle:" + (error == "" ? "Unknown" : error));
        UIController.Instance.DisplayDownloadFailedPrompt(this, downloadType);
    }

    public void LoadFaildAnalytic() => Tell(ResourceLoadingAnalyticConstants.MAP_FAILED);

    internal void Tell(string what) =>
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.CUSTOM_RESOURCE_ANALYTIC, new OstrixAny<string>(string.Format(System.Globalization.CultureInfo.InvariantCulture, what, GetMapName())));
}
