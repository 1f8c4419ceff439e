/*
 * Works out which species count for the herd, from the festival or the loaded world's meta, and
 * the price of the next unlock. CalculateHerdChanceCount leaves its sum in AnimalSpawner and reads
 * the zone from the player, so EnterFirstZone sets that zone before calling it.
 */
namespace Trovano;

// How the level of the airship affects a world: which animals run there, and what the next level costs.
public sealed partial class LevelSpawner
{
    public ShipLevelUpgrade? currentWorldShipLevel => LoadedWorldMeta?.ReachedLevel;

    public bool IsInHerd(GenusName genus) => ThemeManager.Instance.ZoneConfig is not null || LoadedWorldMeta?.HasOpened(genus) == true;

    public void CalculateHerdChanceCount(bool initialSpawnWave)
    {
        // Reset before the zone is checked, so an invalid zone leaves 0 and not the sum of an
        // earlier one.
        AnimalSpawner.Instance.currentHerdChanceCount = 0;
        int zone = initialSpawnWave ? 0 : Player.Instance.currentZone;
        if (currentWorld.Live?.activeZones.ElementAtOrDefault(zone) is not { } here)
        {
            Log.Error("Zone Index out of range");
            return;
        }
        foreach (var spawn in here.herdAnimals)
            if (spawn is null) Log.Error("Animal spawn is null");
            else if (IsInHerd(spawn.genusName)) AnimalSpawner.Instance.currentHerdChanceCount += WeightOf(spawn);
    }

    /// <summary>How often a species is drawn for the herd, compared to the others. 0 for a species that does not exist.</summary>
    public static float WeightOf(AnimalSpawn spawn) =>
        AnimalManager.Instance.GetAnimalMeta(spawn.genusName) is { } species
            ? spawn.GetSpawnChance * (1 + (species.animalUpgrades.GetUpgrade(UpgradeKeys.spawnChance)?.Value ?? 0))
                * MissionManager.Instance.HerdBoost(spawn.genusName)
            : 0;

    public int GetNextUnlockCost()
    {
        if (ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController() is not { } controller) return 0;
        int last = controller.LastUnlockedAreaIdx;
        // Null if no area follows or it has no upgrades; the cost is then 0.
        var next = WorldManager.Instance.GetWorldMetaByIdx(last + 1)?.shipLevelUpgrades.FirstOrDefault();
        return GetNextUnlockCost(next, WorldManager.Instance.GetWorldMetaByIdx(last)?.area ?? Area.None);
    }

    public int GetNextUnlockCost(ShipLevelUpgrade? levelUgrade, Area area)
    {
        if (levelUgrade is null) return 0;
        int cost = EconomyManager.Instance.ProcessCostReduction(levelUgrade.cost, area);
        // The added value is a percentage: a cost of 250 with -20 gives 250 * 80 / 100 = 200, and
        // fractions are cut off. The product is a long because 30,000,000 * 100 would already
        // overflow an int.
        return (int)((long)cost * (100 + SubscribeManager.Instance.GetSubscribeAddValueByType(SubscribePlusType.UpgradeMapCost)) / 100);
    }
}
