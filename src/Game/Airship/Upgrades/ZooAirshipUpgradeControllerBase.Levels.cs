/*
 * Numbers the stops of the worlds in areaUnlockOrder from 0 as airship levels, while the levels
 * within a world start at 0 again. GetAirshipUpgradeLevel adds up the saved levels; Locate goes
 * the other way and serves the lookups by airship level. Both must count a world's level 0 as a
 * level of its own, or the two directions disagree.
 */
namespace Trovano;

// Converts levels of the worlds to levels of the airship, and back.
public abstract partial class ZooAirshipUpgradeControllerBase
{
    readonly List<GenusName> genera = [];

    /// <summary>-1 until the first lesson has unlocked a world.</summary>
    public int GetAirshipUpgradeLevel()
    {
        // The index adds 1 per unlocked world for its level 0, and the lesson's place is taken off
        // again. Lesson, world A at level 4 and world B at level 1 give 2 - 1 + 4 + 1 = 6.
        int level = LastUnlockedAreaIdx;
        foreach (var area in areaUnlockOrder)
            if (area == Area.Tutorial) level--;
            else if (IsAreaUnlocked(area)) level += GetAreaUpgradeLevel(area);
        return level;
    }

    /// <summary>The number of levels.</summary>
    public int GetAirshipMaxUpgradeLevel()
    {
        int levels = 0;
        foreach (var area in areaUnlockOrder) levels += LevelsOf(area);
        return levels;
    }

    /// <summary>The first level after those of this world.</summary>
    public int GetAirshipMaxUpgradeLevel(Area lastArea)
    {
        int levels = 0;
        for (int i = 0; i <= ConvertAreaToIndex(lastArea); i++) levels += LevelsOf(areaUnlockOrder[i]);
        return levels;
    }

    /// <summary>
    /// The maximum is the number of the highest level, so a world that ends at level 4 has 5
    /// levels.
    /// </summary>
    int LevelsOf(Area area) => GetAreaMaxUpgradeLevel(area) + (area == Area.Tutorial ? 0 : 1);

    public ShipLevelUpgrade? GetUpgradeAtLevel(int level) =>
        Locate(level, out var area, out int inArea) ? WorldManager.Instance.GetWorldMetaByArea(area)?.shipLevelUpgrades.ElementAtOrDefault(inArea) : null;

    public Area GetAreaAtLevel(int level) => Locate(level, out var area, out _) ? area : Area.None;

    /// <summary>The name of a level on the map: the world, and the number of the stop.</summary>
    public string NameOf(int level) =>
        Locate(level, out var area, out int inArea) ? $"{WorldManager.Instance.GetWorldMetaByArea(area)?.areaNameLocalized} {inArea + 1}" : "";

    bool Locate(int level, out Area found, out int inArea)
    {
        // If the lesson adds 0 and worlds have 5 levels, level 6 is level 1 of the second world. A
        // level below 0 ends in the first world with levels and a negative inArea, for which no
        // upgrade is found.
        int before = 0;
        foreach (var area in areaUnlockOrder)
        {
            int after = before + LevelsOf(area);
            if (after > 0 && level < after)
            {
                (found, inArea) = (area, level - before);
                return true;
            }
            before = after;
        }
        (found, inArea) = (Area.None, 0);
        return false;
    }

    public ShipLevelUpgrade? GetUpgradeAtLevelAndArea(int level, Area area)
    {
        int most = GetAreaMaxUpgradeLevel(area);
        string? trouble = most < 0 ? "max level < 0!" : level > most ? "upgrade level too high!" : null;
        if (trouble is null && WorldManager.Instance.GetWorldMetaByArea(area) is { } world) return world.shipLevelUpgrades.ElementAtOrDefault(level);
        Log.Error(trouble ?? "no worldMeta!");
        return null;
    }

    /// <summary>
    /// Unlike GetUpgradeAtLevelAndArea this clamps: in a world of 5 levels, 9 gives the last and -1
    /// the first.
    /// </summary>
    public ShipLevelUpgrade? GetUpgradeAtAreaLevel(Area area, int level) =>
        WorldManager.Instance.GetWorldMetaByArea(area)?.shipLevelUpgrades is { Length: > 0 } levels ? levels[Math.Clamp(level, 0, levels.Length - 1)] : null;

    public bool IsAtMaxUpgrade() => GetAirshipUpgradeLevel() >= GetAirshipMaxUpgradeLevel() - 1;
    public ShipLevelUpgrade? GetNextUpgrade() => IsAtMaxUpgrade() ? null : GetUpgradeAtLevel(GetAirshipUpgradeLevel() + 1);
    public ShipLevelUpgrade? GetPrevUpgrade() => GetAirshipUpgradeLevel() is >= 2 and var level ? GetUpgradeAtLevel(level - 1) : null;

    public int GetNextAreaIndex()
    {
        // The first unfinished world may still be locked.
        int index = areaUnlockOrder.FindIndex(a => GetAreaUpgradeLevel(a) < GetAreaMaxUpgradeLevel(a));
        return index >= 0 ? index : AreaCount - 1;
    }

    public bool IsAnimalUnlocked(GenusName genus)
    {
        // Looks only at the level reached in each world, so a level's includedAnimals must also
        // list those of the levels before it.
        foreach (var area in areaUnlockOrder)
            if (IsAreaUnlocked(area) && GetUpgradeAtAreaLevel(area, GetAreaUpgradeLevel(area))?.IsAnimalIncluded(genus) == true) return true;
        return false;
    }

    /// <summary>
    /// The species that are new at this level. At the first level of a world these are all its species, later those that the level before
    /// didn't have.
    /// </summary>
    public GenusName[] GetAnimalsUnlockedAtLevel(int level)
    {
        genera.Clear();
        if (GetUpgradeAtLevel(level) is { includedAnimals: { Length: > 0 } included } && GetAreaMaxUpgradeLevel(GetAreaAtLevel(level)) is > 0 and var most)
        {
            // Finds the first level of a world by the remainder: with a highest level of 4 these
            // are 0, 5, 10 and so on. This needs worlds of equal size.
            if (level % (most + 1) == 0) genera.AddRange(included);
            else genera.AddRange(included.Except(GetUpgradeAtLevel(level - 1)?.includedAnimals ?? []));
        }
        return [.. genera];
    }
}
