namespace Trovano;

/// <summary>A world that comes in a package of its own: its path on the server, its version, and its status.</summary>
public sealed class AssetBundleMeta
{
    readonly AssetBundleResourceCache resourceCache = new();

    public string bundlePath = "";

    /// <summary>The version of the content. If the package on the disk has another one it is downloaded again.</summary>
    public int version = -1;

    public AssetBundleStatus status;

    Action<AssetBundleMeta>? OnBundleLoadedEventHandlers;

    /// <summary>Null until the package is loaded.</summary>
    public AssetBundle? bundle { get; private set; }

    /// <summary>If the package is loaded already, the handler is called at once.</summary>
    public void AddBundleLoadedEventHandler(Action<AssetBundleMeta> handler)
    {
        OnBundleLoadedEventHandlers += handler;
        if (status == AssetBundleStatus.Loaded) handler(this);
    }

    /// <summary>The last part of the path: "jungle" for "worlds/jungle".</summary>
    public string GetMapName() => bundlePath[(bundlePath.IndexOf('/') + 1)..];

    /// <summary>Called at the end of every attempt to load the package.</summary>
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
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.CUSTOM_RESOURCE_ANALYTIC,
            new OstrixAny<string>(string.Format(System.Globalization.CultureInfo.InvariantCulture, what, GetMapName())));

    public AssetBundleResourceCache GetResourceCache() => resourceCache;

    /// <summary>Loads a text, a picture or the bytes of a file. Null if the package is not loaded or has no such file.</summary>
    public T? LoadAsset<T>(string assetPath) where T : class
    {
        if (resourceCache.GetResource<T>(assetPath) is { } known) return known;
        var asset = resourceCache.GetRequest(assetPath) is { isDone: true, asset: T fetched } ? fetched : bundle?.Load<T>(NameOf(assetPath));
        if (asset is not null) resourceCache.AddResource(assetPath, asset);
        return asset;
    }

    /// <summary>Loads in the background. If the same file is being loaded already, this returns the same request.</summary>
    public AssetRequest? LoadAssetAync<T>(string assetPath) where T : class
    {
        if (resourceCache.GetResource<T>(assetPath) is { } known) return new AssetRequest_Preloaded(known);
        if (resourceCache.GetRequest(assetPath) is { } asked) return asked;
        if (bundle is not { } package) return null;
        string name = NameOf(assetPath);
        var request = new AssetRequest_Bundle(Task.Run<object?>(() => package.Load<T>(name)));
        resourceCache.AddRequest(assetPath, request);
        return request;
    }

    public void UnloadAsset(string assetPath)
    {
        if (!resourceCache.Contains(assetPath)) return;
        resourceCache.RemoveResource(assetPath);
        resourceCache.RemoveRequest(assetPath);
    }

    static string NameOf(string assetPath) => $"Assets/ResourceBundles/{assetPath}".ToLowerInvariant();
}
