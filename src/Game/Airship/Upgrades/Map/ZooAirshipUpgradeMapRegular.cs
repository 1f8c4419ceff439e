namespace Trovano;

/// <summary>The map of the first airship: five worlds with five levels each. The next level can be bought here.</summary>
public sealed partial class ZooAirshipUpgradeMapRegular : ZooAirshipUpgradeMapBase
{
    public override void OnCreate()
    {
        base.OnCreate();
        OstrixEventManager.Instance.Register(OstrixEventKey.PAY_SUBSCRIBE_CHANGE, this, RefreshCostTxt);
        OstrixEventManager.Instance.Register(OstrixEventKey.REFRESH_UNLOCK_POINT, this, RefreshUnlockPoint);
    }

    /// <summary>A point may have been bought in the shop that lay over the map.</summary>
    public override void OnEnable()
    {
        base.OnEnable();
        RefreshUnlockPoint(null);
    }

    public override void RefreshMap()
    {
        if (Levels is not { } levels) return;
        CompleteOldWorlds(levels);
        int reached = levels.GetAirshipUpgradeLevel();
        mapNodeLock.Live?.Object.On = false;
        for (int i = 0; i < mapNodes.Length; i++) ShowLevel(mapNodes[i], i, reached);
        RefreshUpgradeButton(levels, reached + 1);
        RefreshUnlockPoint(null);
        ShowWorlds(levels);
        UpdateAreaName(levels);
    }

    /// <summary>Completes worlds in old saves: a world can only be unlocked when all levels before it are reached.</summary>
    static void CompleteOldWorlds(ZooAirshipUpgradeControllerBase levels)
    {
        for (int i = 0; i < levels.LastUnlockedAreaIdx; i++)
        {
            int most = levels.GetAreaMaxUpgradeLevel(levels.areaUnlockOrder[i]);
            if (levels.GetAreaUpgradeLevel(i) >= most) continue;
            levels.UpdateAreaLevel(i, most);
            Log.Warning("Missing Upgrade Fixed");
        }
    }

    // The first area is the farm of the lesson, which has no island.

    public override void ScrollToArea(Area area)
    {
        if (Levels is not { } levels || levels.ConvertAreaToIndex(area) is not (>= 0 and var index)) return;
        currentNearest = Math.Max(index - 1, 0);
        scrollRect.VerticalPosition = currentNearest / (numberOfIslands - 1f);
        UpdateAreaName(levels);
    }

    protected override void ScrollChanged(Vector2 newPos)
    {
        base.ScrollChanged(newPos);
        if (Levels is { } levels) UpdateAreaName(levels);
    }

    void UpdateAreaName(ZooAirshipUpgradeControllerBase levels)
    {
        if (WorldManager.Instance.GetWorldMetaByArea(levels.ConvertIndexToArea(currentNearest + 1)) is { } world) areaName.Value = world.areaNameLocalized;
    }
}
