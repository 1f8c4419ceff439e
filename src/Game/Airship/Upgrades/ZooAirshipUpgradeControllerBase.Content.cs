namespace Trovano;

// Worlds that are not part of the game's own files are fetched before they open.
public abstract partial class ZooAirshipUpgradeControllerBase
{
    public bool IsWorldDownloadRequired(Area area)
    {
        // The number of a world, not its place: they are the same for the newest one.
        if ((int)area == LastUnlockedAreaIdx) return false;
        if (WorldManager.Instance.GetWorldMetaByArea(area) is not { } world)
        {
            Log.Error($"World Meta for {area} couldn't be found");
            return false;
        }
        if (!world.isUsingAssetBundle) return false;
        if (!AssetBundleManager.Instance.IsBundleCached(world.assetBundleMeta)) return true;
        Log.Warning("New world is using bundles but already cached, maybe cause for concern");
        return false;
    }

    public Steps DownloadWorldContent(Area area)
    {
        var bundle = WorldManager.Instance.GetWorldMetaByArea(area)?.assetBundleMeta;
        if (bundle is null or { status: AssetBundleStatus.Unloaded or AssetBundleStatus.Broken })
            bundle = AssetBundleManager.Instance.DownloadBundle(bundle, AssetBundleDownloadType.NewContent);
        while (bundle is { status: AssetBundleStatus.Downloading }) yield return Waits.NextFrame;
        if (bundle is not { status: AssetBundleStatus.Loaded })
        {
            contentDownloadStatus = ContentDownloadStatus.error;
            yield break;
        }
        TextureQualityManager.Instance.OnAssetBundleLoaded(bundle);
        contentDownloadStatus = ContentDownloadStatus.complete;
    }
}
