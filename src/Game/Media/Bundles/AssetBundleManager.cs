using System.Globalization;

namespace Trovano;

/// <summary>
/// Downloads worlds that are not part of the game's own files. Each version is downloaded once and then loaded from the disk. At present all worlds
/// come with the game, so none of them names a package.
/// </summary>
public sealed partial class AssetBundleManager : Singleton<AssetBundleManager>
{
    static readonly string[] units = ["B", "KB", "MB", "GB"];

    readonly AssetBundleRecord mABRecord = new();

    /// <summary>How many packages are downloaded one after another, and which of them is next.</summary>
    public int downloadQueueCount, downloadQueueIdx;

    /// <summary>True while data arrives. A dead connection ends by itself, so others may wait for as long as this is true.</summary>
    public bool IsFetching { get; private set; }

    /// <summary>The version as players read it; with <c>full</c> also the build number.</summary>
    public static string GetVersion(bool full = false) =>
        "v" + OstrixPackage.GetVersionName() + (full ? "_" + OstrixPackage.GetVersionExt() : "");

    /// <summary>Packages exist for kinds of phones. A computer gets the ones for no phone in particular.</summary>
    public static string GetPlatformId() => "Unsupported";

    public static string BuildBundleUrl(string bundlePath) =>
        $"{OstrixPackage.GetContentServer()}/{GetPlatformId()}/{GetVersion()}/{bundlePath}";

    static string FileOf(AssetBundleMeta bundle) => $"DownloadRes/{GetPlatformId()}/{bundle.bundlePath}";

    public AssetBundleMeta? GetBundle(Area area) => WorldManager.Instance.GetWorldMetaByArea(area)?.assetBundleMeta;

    public bool IsBundleCached(AssetBundleMeta? bundle) =>
        bundle is not null && mABRecord.IsVersionCached(bundle.bundlePath, bundle.version) && Files.Exists(FileOf(bundle));

    /// <summary>Does nothing for a package that is loaded or being downloaded.</summary>
    public AssetBundleMeta? DownloadBundle(AssetBundleMeta? bundle, AssetBundleDownloadType downloadType)
    {
        if (bundle is { status: AssetBundleStatus.Unloaded or AssetBundleStatus.Broken }) LoadAssetBundle(bundle, downloadType);
        return bundle;
    }

    /// <summary>Downloads a package and waits until it is loaded or has failed. Its status tells which.</summary>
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

    /// <summary>The size of a file as text: 1536 bytes are "1.50 KB".</summary>
    public static string FileSizeString(long bytes)
    {
        const int step = 1024;
        double size = bytes;
        int unit = 0;
        for (; size > step && unit < units.Length - 1; unit++) size /= step;
        return string.Create(CultureInfo.InvariantCulture, $"{size:0.00} {units[unit]}");
    }
}
