namespace Trovano;

// The player can enter an airship as soon as one of its worlds is downloaded.
public abstract partial class ZooAirshipUpgradeControllerMission
{
    /// <summary>The change to another airship waits until the status is no longer "incomplete".</summary>
    public override Steps DownloadMissingBundles()
    {
        int unlocked = 0;
        var missing = new List<AssetBundleMeta>();
        foreach (var area in areaUnlockOrder)
        {
            if (!IsAreaUnlocked(area)) continue;
            unlocked++;
            if (WorldManager.Instance.GetWorldMetaByArea(area)?.assetBundleMeta is { } bundle && !AssetBundleManager.Instance.IsBundleCached(bundle))
                missing.Add(bundle);
        }
        if (missing.Count == 0 || missing.Count < unlocked)
        {
            ZooAirshipManager.Instance.missingBundleStatus = ContentDownloadStatus.complete;
            yield break;
        }
        var wanted = UnlockAreaManager.Instance.lastUnlockArea is not Area.None and var newest
            && WorldManager.Instance.GetWorldMetaByArea(newest)?.assetBundleMeta is { } its
            ? its : missing[0];
        yield return Waits.All(AssetBundleManager.Instance.Bring(wanted));
        ZooAirshipManager.Instance.missingBundleStatus = wanted.status == AssetBundleStatus.Loaded
            ? ContentDownloadStatus.complete : ContentDownloadStatus.error;
        yield return Waits.NextFrame;
    }
}
