/*
 * Fetches the bundles of the unlocked worlds one after another, skips worlds that have none or
 * whose bundle is cached, and leaves the result in ZooAirshipManager.
 */
namespace Trovano;

public sealed partial class ZooAirshipUpgradeControllerRegular
{
    /// <summary>Downloads all unlocked worlds, because the airship needs them before it can be shown again.</summary>
    public override Steps DownloadMissingBundles()
    {
        // One failed bundle makes the whole outcome an error, but the remaining ones are still
        // fetched.
        var outcome = ContentDownloadStatus.complete;
        for (int i = 0; i <= LastUnlockedAreaIdx; i++)
        {
            if (WorldManager.Instance.GetWorldMetaByArea(areaUnlockOrder[i])?.assetBundleMeta is not { } bundle
                || AssetBundleManager.Instance.IsBundleCached(bundle)) continue;
            yield return Waits.All(AssetBundleManager.Instance.Bring(bundle));
            if (bundle.status != AssetBundleStatus.Loaded) outcome = ContentDownloadStatus.error;
        }
        ZooAirshipManager.Instance.missingBundleStatus = outcome;
        yield return Waits.NextFrame;
    }
}
