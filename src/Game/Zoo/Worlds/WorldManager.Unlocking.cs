namespace Trovano;

// When a world of another ship may open.
public sealed partial class WorldManager
{
    /// <summary>Whether the area may open. Bought and lent worlds need nothing else.</summary>
    public bool IsAreaUnlockPrerequisiteComplete(Area area) => IsOpenForGood(area) || TryManager.Instance.IsRewardTarget(area);

    /// <summary>On trial, and closed again after it.</summary>
    public bool IsOnlyLent(Area area) => TryManager.Instance.IsRewardTarget(area) && !IsOpenForGood(area);

    /// <summary>Open now, and for good: there is nothing left to sell.</summary>
    public bool IsOwned(Area area) => ZooAirshipUpgradeManager.Instance.IsAreaUnlocked(area) && !IsOnlyLent(area);

    bool IsOpenForGood(Area area) => UnlockAreaManager.Instance.IsPurchasedUnlockArea(area)
        || ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR) is { } airship
        && (Find(area)?.opensAfter is not { } stop || airship.GetAreaUpgradeLevel(stop.World) >= stop.Level - 1);

    /// <summary>The stop that the first airship must have reached, as its map names it.</summary>
    public string DescribePrerequisite(Area area) =>
        Find(area)?.opensAfter is { } stop ? $"{Find(stop.World)?.areaNameLocalized} {stop.Level}" : "";

    public bool IsAreaUnlockPrerequisiteComplete(WorldMeta? world) => world is not null && IsAreaUnlockPrerequisiteComplete(world.area);
}
