namespace Trovano;

public sealed partial class WorldManager
{
    /// <summary>What the regular airship must have reached, and in which world, before another airship's world may open.</summary>
    static readonly Dictionary<Area, (Area World, int Level)> prerequisites = new()
    {
        [Area.jurassic] = (Area.jungle, 2),
        [Area.olympus] = (Area.alpine, 2),
        [Area.insect] = (Area.outback, 2),
        [Area.greatwall] = (Area.arctic, 2),
        [Area.ocean] = (Area.Savannah, 3),
    };

    /// <summary>Whether the area may open. Bought and lent worlds need nothing else.</summary>
    public bool IsAreaUnlockPrerequisiteComplete(Area area)
    {
        if (ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR) is not { } airship) return false;
        return UnlockAreaManager.Instance.IsPurchasedUnlockArea(area) || TryManager.Instance.IsRewardTarget(area.ToString())
            || !prerequisites.TryGetValue(area, out var needed) || airship.GetAreaUpgradeLevel(needed.World) >= needed.Level;
    }

    public bool IsAreaUnlockPrerequisiteComplete(WorldMeta? world) => world is not null && IsAreaUnlockPrerequisiteComplete(world.area);
}
