namespace Trovano;

/// <summary>Everything ships with the game, so nothing is ever missing.</summary>
public sealed class AssetBundleManager : Singleton<AssetBundleManager>
{
    public int downloadQueueCount => 0;
    public int downloadQueueIdx => 0;

    public string GetVersion(bool full = false) => "v" + Application.Version;
    public AssetBundleMeta? GetBundle(Area area) => null;
    public bool IsBundleCached(AssetBundleMeta? bundle) => true;
    public AssetBundleMeta? DownloadBundle(AssetBundleMeta? bundle, AssetBundleDownloadType downloadType) => bundle;
}
