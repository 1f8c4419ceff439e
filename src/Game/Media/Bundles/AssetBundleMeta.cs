namespace Trovano;

/// <summary>Content that comes in a file of its own.</summary>
public sealed class AssetBundleMeta
{
    public string bundlePath = "";
    public AssetBundleStatus status;

    public void AddBundleLoadedEventHandler(Action<AssetBundleMeta> handler) { }
}
