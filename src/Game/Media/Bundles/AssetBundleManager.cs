using System.Globalization;

namespace Trovano;

/// <summary>
/// Fetches worlds that are not part of the game's own files, once for each version, and loads them from the disk ever after.
/// Everything ships with the game today, so no world names a package.
/// </summary>
public sealed partial class AssetBundleManager : Singleton<AssetBundleManager>
{
    static readonly string[] units = ["B", "KB", "MB", "GB"];

    readonly AssetBundleRecord mABRecord = new();

    /// <summary>How many packages are fetched in a row, and which of them is on its way.</summary>
    public int downloadQueueCount, downloadQueueIdx;

    /// <summary>Something comes in. A line that is dead ends by itself, so whoever waits for it may be patient.</summary>
    public bool IsFetching { get; private set; }

    /// <summary>As players read it; in full, with the running number of this build.</summary>
    public static string GetVersion(bool full = false) =>
        "v" + OstrixPackage.GetVersionName() + (full ? "_" + OstrixPackage.GetVersionExt() : "");

    /// <summary>Packages are made for phones; a computer gets those for no phone in particular.</summary>
    public static string GetPlatformId() => "Unsupported";

    public static string BuildBundleUrl(string bundlePath) =>
        $"{PublisherLink.Publisher.Rules.ContentServer}/{GetPlatformId()}/{GetVersion()}/{bundlePath}";

    static string FileOf(AssetBundleMeta bundle) => $"DownloadRes/{GetPlatformId()}/{bundle.bundlePath}";

    public AssetBundleMeta? GetBundle(Area area) => WorldManager.Instance.GetWorldMetaByArea(area)?.assetBundleMeta;

    public bool IsBundleCached(AssetBundleMeta? bundle) =>
        bundle is not null && mABRecord.IsVersionCached(bundle.bundlePath, bundle.version) && Files.Exists(FileOf(bundle));

    /// <summary>What is loaded or on its way is left alone.</summary>
    public AssetBundleMeta? DownloadBundle(AssetBundleMeta? bundle, AssetBundleDownloadType downloadType)
    {
        if (bundle is { status: AssetBundleStatus.Unloaded or AssetBundleStatus.Broken }) LoadAssetBundle(bundle, downloadType);
        return bundle;
    }

    /// <summary>Ends when a new package is there or will not come; its status tells which.</summary>
    public Steps Bring(AssetBundleMeta bundle)
    {
        DownloadBundle(bundle, AssetBundleDownloadType.NewContent);
        while (bundle.status == AssetBundleStatus.Downloading) yield return NextFrame;
    }

    public void LoadAssetBundle(AssetBundleMeta? bundle, AssetBundleDownloadType downloadType)
    {
        if (bundle is null)
        {
            Log.Error("Asset bundle cannot be null");
            return;
        }
        bundle.status = AssetBundleStatus.Downloading;
        Run(Fetch(bundle, downloadType));
    }

    /// <summary>1536 bytes are "1.50 KB".</summary>
    public static string FileSizeString(long bytes)
    {
        const int step = 1024;
        double size = bytes;
        int unit = 0;
        for (; size > step && unit < units.Length - 1; unit++) size /= step;
        return string.Create(CultureInfo.InvariantCulture, $"{size:0.00} {units[unit]}");
    }
}
