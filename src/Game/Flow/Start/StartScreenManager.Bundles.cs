/*
 * Loads the asset bundles of the areas that the player can enter, as one stage of BringUp.
 * HandleAssetBundleTextures runs earlier, so that its handlers are in place before
 * LoadAssetBundles starts a load. That method gets its areas from UnlockedAreas and passes their
 * bundles one at a time to Load, which waits until the status is no longer Downloading.
 */
namespace Trovano;

/// <summary>Loads the worlds that come in a file of their own, before the zoo shows their animals.</summary>
public sealed partial class StartScreenManager
{
    static void HandleAssetBundleTextures()
    {
        foreach (var world in WorldManager.Instance.WorldList)
            if (world is { isUsingAssetBundle: true, assetBundleMeta: { } bundle })
                bundle.AddBundleLoadedEventHandler(TextureQualityManager.Instance.OnAssetBundleLoaded);
    }

    static Steps LoadAssetBundles()
    {
        if (npsManager.Instance.IsActive) yield break;
        var bundles = AssetBundleManager.Instance;
        var missing = new List<AssetBundleMeta>();
        foreach (var area in UnlockedAreas())
        {
            if (bundles.GetBundle(area) is not { } bundle) continue;
            if (bundles.IsBundleCached(bundle)) yield return All(Load(bundle));
            else missing.Add(bundle);
        }
        // The count is set before the first download, and the index starts at 0: three missing
        // bundles give 0, 1 and 2 of 3, then both go back to 0.
        bundles.downloadQueueCount = missing.Count;
        for (int i = 0; i < missing.Count; i++)
        {
            bundles.downloadQueueIdx = i;
            yield return All(Load(missing[i]));
            yield return Seconds(1);
        }
        bundles.downloadQueueCount = bundles.downloadQueueIdx = 0;
    }

    /// <summary>
    /// Starts with the areas from VipManager and adds the unlocked areas of each unlocked airship,
    /// skipping those already in the list.
    /// </summary>
    static List<Area> UnlockedAreas()
    {
        var areas = VipManager.Instance.GetDownloadAreas();
        foreach (var ship in ZooAirshipUpgradeManager.Instance.UpgradeControllers)
        {
            if (!ZooAirshipManager.Instance.IsAirshipUnlocked(ship.airshipOwnerType)) continue;
            for (int i = 0; i < ship.AreaCount; i++)
                if (ship.ConvertIndexToArea(i) is var area && ship.IsAreaUnlocked(area) && !areas.Contains(area)) areas.Add(area);
        }
        return areas;
    }

    /// <summary>If a world cannot be loaded, the game goes on with the others.</summary>
    internal static Steps Load(AssetBundleMeta bundle)
    {
        AssetBundleManager.Instance.DownloadBundle(bundle, AssetBundleDownloadType.MissingContent);
        while (bundle.status == AssetBundleStatus.Downloading) yield return NextFrame;
        if (bundle.status != AssetBundleStatus.Loaded) Log.Error($"{bundle.bundlePath} is broken; the game starts without it");
    }
}
