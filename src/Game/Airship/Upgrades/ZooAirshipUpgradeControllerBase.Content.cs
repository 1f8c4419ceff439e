namespace Trovano;

// Worlds that aren't part of the game's files are downloaded before they are unlocked.
public abstract partial class ZooAirshipUpgradeControllerBase
{
    public bool IsWorldDownloadRequired(Area area)
    {
        // Compares the number of the world with a position in the list. For the newest world they are the same.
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
        if (bundle is not null) yield return Waits.All(AssetBundleManager.Instance.Bring(bundle));
        contentDownloadStatus = bundle is { status: AssetBundleStatus.Loaded } ? ContentDownloadStatus.complete : ContentDownloadStatus.error;
        if (bundle is { status: AssetBundleStatus.Loaded }) TextureQualityManager.Instance.OnAssetBundleLoaded(bundle);
    }
}
