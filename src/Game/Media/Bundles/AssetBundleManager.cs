namespace Trovano;

/// <summary>Everything ships with the game, so nothing is ever missing.</summary>
public sealed class AssetBundleManager : Singleton<AssetBundleManager>
{
    /// <summary>How many files are fetched at the start, and which of them is on its way.</summary>
    public int downloadQueueCount, downloadQueueIdx;

    /// <summary>As players read it; in full, with the place that this copy came from.</summary>
    public static string GetVersion(bool full = false) => "v" + Application.Version + (full ? $" {OstrixLocalization.channelCode}" : "");
    public AssetBundleMeta? GetBundle(Area area) => null;
    public bool IsBundleCached(AssetBundleMeta? bundle) => bundle is not { status: AssetBundleStatus.Downloading };
    public AssetBundleMeta? DownloadBundle(AssetBundleMeta? bundle, AssetBundleDownloadType downloadType) => bundle;
}
