namespace Trovano;

public sealed partial class ZooAirshipUpgradeControllerRegular
{
    /// <summary>Before the airship comes back on screen, all its worlds have to be there.</summary>
    public override Steps DownloadMissingBundles()
    {
        var outcome = ContentDownloadStatus.complete;
        for (int i = 0; i <= LastUnlockedAreaIdx; i++)
        {
            if (WorldManager.Instance.GetWorldMetaByArea(areaUnlockOrder[i])?.assetBundleMeta is not { } bundle || AssetBundleManager.Instance.IsBundleCached(bundle)) continue;
            var loading = AssetBundleManager.Instance.DownloadBundle(bundle, AssetBundleDownloadType.NewContent);
            while (loading is { status: AssetBundleStatus.Downloading }) yield return Waits.NextFrame;
            if (loading is not { status: AssetBundleStatus.Loaded }) outcome = ContentDownloadStatus.error;
        }
        ZooAirshipManager.Instance.missingBundleStatus = outcome;
        yield return Waits.NextFrame;
    }
}
