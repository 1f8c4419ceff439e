namespace Trovano;

// When a world of another ship may open.
public sealed partial class WorldManager
{
    /// <summary>Whether the world may open. One that was bought or is lent needs nothing else.</summary>
    public bool IsAreaUnlockPrerequisiteComplete(Area area) => IsOpenForGood(area) || TryManager.Instance.IsRewardTarget(area);

    /// <summary>Open only for the time of a trial.</summary>
    public bool IsOnlyLent(Area area) => TryManager.Instance.IsRewardTarget(area) && !IsOpenForGood(area);

    /// <summary>Open for good, so there is nothing left to sell.</summary>
    public bool IsOwned(Area area) => ZooAirshipUpgradeManager.Instance.IsAreaUnlocked(area) && !IsOnlyLent(area);

    bool IsOpenForGood(Area area) => UnlockAreaManager.Instance.IsPurchasedUnlockArea(area)
        || ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR) is { } airship
        && (Find(area)?.opensAfter is not { } stop || airship.GetAreaUpgradeLevel(stop.World) >= stop.Level - 1);

    /// <summary>The stop that the first airship must have reached before the world may open, as the map names it: "Jungle 3".</summary>
    public string DescribePrerequisite(Area area) =>
        Find(area)?.opensAfter is { } stop ? $"{Find(stop.World)?.areaNameLocalized} {stop.Level}" : "";

    public bool IsAreaUnlockPrerequisiteComplete(WorldMeta? world) => world is not null && IsAreaUnlockPrerequisiteComplete(world.area);
}
