namespace Trovano;

public sealed partial class WorldManager
{
    /// <summary>What the regular airship must have reached, and in which world, before another airship's world may open.</summary>
    static (Area World, int Level) Prerequisite(Area area) => area switch
    {
        Area.jurassic => (Area.jungle, 2),
        Area.olympus => (Area.alpine, 2),
        Area.insect => (Area.outback, 2),
        Area.greatwall => (Area.arctic, 2),
        Area.ocean => (Area.Savannah, 3),
        _ => (Area.Tutorial, 0),
    };

    /// <summary>Whether the area may open. Bought and lent worlds need nothing else.</summary>
    public bool IsAreaUnlockPrerequisiteComplete(Area area) => IsOpenForGood(area) || TryManager.Instance.IsRewardTarget(area);

    /// <summary>On trial, and closed again after it.</summary>
    public bool IsOnlyLent(Area area) => TryManager.Instance.IsRewardTarget(area) && !IsOpenForGood(area);

    static bool IsOpenForGood(Area area)
    {
        if (UnlockAreaManager.Instance.IsPurchasedUnlockArea(area)) return true;
        var (world, level) = Prerequisite(area);
        return ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR) is { } airship && airship.GetAreaUpgradeLevel(world) >= level;
    }

    /// <summary>The stop that the first airship must have reached, as its map names it.</summary>
    public string DescribePrerequisite(Area area)
    {
        var (world, level) = Prerequisite(area);
        return $"{GetWorldMetaByArea(world)?.areaNameLocalized} {level + 1}";
    }

    public bool IsAreaUnlockPrerequisiteComplete(WorldMeta? world) => world is not null && IsAreaUnlockPrerequisiteComplete(world.area);
}
