/*
 * Holds finished things and requests in two dictionaries, both under the path the caller gave.
 * AssetBundleMeta looks for a finished thing first, then for a request, and turns to the package
 * last. There is no lock: background tasks only read the package, and the dictionaries are left to
 * the caller's thread.
 */
namespace Trovano;

/// <summary>What was loaded from a package, and what is being loaded, so that nothing is unpacked twice.</summary>
public sealed class AssetBundleResourceCache
{
    readonly Dictionary<string, object> resourceCache = [];
    readonly Dictionary<string, AssetRequest> requestCache = [];

    /// <summary>
    /// A path that has only a request is not contained, so UnloadAsset leaves that request alone.
    /// </summary>
    public bool Contains(string assetPath) => resourceCache.ContainsKey(assetPath);
    public bool Requested(string assetPath) => requestCache.ContainsKey(assetPath);

    public void AddResource(string assetPath, object? resource) => Add(resourceCache, assetPath, resource, "Resource obj is null", "Resource is already added");
    public void AddRequest(string assetPath, AssetRequest? assetRequest) =>
        Add(requestCache, assetPath, assetRequest, "Request is null", "Resource is already requested");
    public void RemoveResource(string assetPath) => Remove(resourceCache, assetPath);
    public void RemoveRequest(string assetPath) => Remove(requestCache, assetPath);

    public AssetRequest? GetRequest(string assetPath) => requestCache.GetValueOrDefault(assetPath);

    /// <summary>
    /// A thing held as another type is logged and gives null. If a path is held as a Texture and
    /// asked for as a string, LoadAsset reads it anew, but AddResource keeps the Texture.
    /// </summary>
    public T? GetResource<T>(string assetPath) where T : class
    {
        if (!resourceCache.TryGetValue(assetPath, out object? held)) return null;
        if (held is not T) Log.Error($"ResourceCache: Loaded resource cann't be cast to {typeof(T).Name}");
        return held as T;
    }

    /// <summary>
    /// Never replaces an item: the first one under a path stays until it is removed. Mistakes are
    /// logged, not thrown.
    /// </summary>
    static void Add<T>(Dictionary<string, T> cache, string assetPath, T? item, string missing, string again) where T : class
    {
        if (assetPath == "") Log.Error("ResourceCache: Asset path is empty");
        else if (item is null) Log.Error($"ResourceCache: {missing}");
        else if (!cache.TryAdd(assetPath, item)) Log.Warning($"ResourceCache: {again} ({assetPath})");
    }

    static void Remove<T>(Dictionary<string, T> cache, string assetPath)
    {
        if (assetPath == "") Log.Error("ResourceCache: Asset path is empty");
        else if (!cache.Remove(assetPath)) Log.Warning("ResourceCache: Resource wasn't found in cache)");
    }
}
