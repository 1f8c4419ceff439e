namespace Trovano;

// Things are taken out of a package once, and then handed out again.
public sealed partial class AssetBundleMeta
{
    readonly Dictionary<string, object> resourceCache = [];
    readonly Dictionary<string, AssetRequest> requestCache = [];

    /// <summary>A text, a picture or the bytes of a file. None while the package is not loaded, or when it has no such thing.</summary>
    public T? LoadAsset<T>(string assetPath) where T : class
    {
        if (Known<T>(assetPath) is { } known) return known;
        if (requestCache.GetValueOrDefault(assetPath) is { isDone: true, asset: T fetched }) return Keep(assetPath, fetched);
        return bundle?.Load<T>(NameOf(assetPath)) is { } asset ? Keep(assetPath, asset) : null;
    }

    /// <summary>Whoever asks for the same thing before it is there shares the request.</summary>
    public AssetRequest? LoadAssetAync<T>(string assetPath) where T : class
    {
        if (Known<T>(assetPath) is { } known) return new AssetRequest_Preloaded(known);
        if (requestCache.TryGetValue(assetPath, out var asked)) return asked;
        if (bundle is not { } package) return null;
        string name = NameOf(assetPath);
        return requestCache[assetPath] = new AssetRequest_Bundle(Task.Run<object?>(() => package.Load<T>(name)));
    }

    public void UnloadAsset(string assetPath)
    {
        if (resourceCache.Remove(assetPath)) requestCache.Remove(assetPath);
    }

    T? Known<T>(string assetPath) where T : class
    {
        if (!resourceCache.TryGetValue(assetPath, out object? asset)) return null;
        if (asset is not T) Log.Error($"ResourceCache: Loaded resource cann't be cast to {typeof(T).Name}");
        return asset as T;
    }

    T Keep<T>(string assetPath, T asset) where T : class
    {
        if (assetPath == "") Log.Error("ResourceCache: Asset path is empty");
        else resourceCache[assetPath] = asset;
        return asset;
    }

    static string NameOf(string assetPath) => $"Assets/ResourceBundles/{assetPath}".ToLowerInvariant();
}
