/*
 * Brings the zoo's managers to a chosen state for a scene. Both entry points call Grow to raise
 * the regular airship, then Settle to add animals and upgrade the pens of the chosen species. Grow
 * has to come first, because the species queries are lazy and run inside Settle, where they read
 * the slots as Grow left them.
 */
namespace Trovano;

/// <summary>Makes a finished zoo at once, for scenes.</summary>
static class ReadyZoo
{
    public static void Build(int airshipLevel, int skins, Func<int, int>? penLevel, GenusName[]? only)
    {
        Grow(airshipLevel);
        // With only left null the test reads null != false, which is true, so no species is
        // dropped by name.
        Settle(skins, penLevel ?? Mixed, AnimalManager.Instance.GetAnimalsMeta()
            .Where(species => species.hasZooSlot.Value && species.area >= Area.Savannah && only?.Contains(species.genusName) != false));
    }

    public static void BuildFarther(ZooAirshipType ship, int firstShip, int[] levels, int skins)
    {
        Grow(firstShip);
        var own = ZooAirshipUpgradeManager.Instance.GetUpgradeController(ship)!;
        for (int i = 0; i < levels.Length; i++) own.UpdateAreaLevel(i, levels[i]);
        Settle(skins, Mixed, own.areaUnlockOrder.SelectMany(AnimalManager.Instance.SpeciesOf).Where(species => own.IsAnimalUnlocked(species.genusName)));
    }

    static int Mixed(int pen) => pen % 10;

    static void Settle(int skins, Func<int, int> penLevel, IEnumerable<AnimalMeta> all)
    {
        foreach (var (pen, species) in all.Index())
        {
            foreach (var skin in species.animalVariantsMeta.Take(skins)) ZooManager.Instance.AddDatabaseAnimal(skin.id);
            int levels = penLevel(pen);
            // Counting from -1 gives one upgrade more than the level: level 0 takes one call,
            // level 3 takes four.
            for (int level = -1; level < levels; level++) ZooManager.Instance.UpgradeGenus(species.genusName, true);
        }
    }

    internal static void Grow(int level)
    {
        var ship = ZooAirshipUpgradeManager.Instance.GetUpgradeControllerTyped<ZooAirshipUpgradeControllerRegular>(ZooAirshipType.REGULAR)!;
        while (ship.GetAirshipUpgradeLevel() < level)
        {
            int last = ship.LastUnlockedAreaIdx;
            var area = ship.areaUnlockOrder[last];
            // The newest area is raised to its maximum before the next one is unlocked.
            if (ship.GetAreaUpgradeLevel(area) < ship.GetAreaMaxUpgradeLevel(area)) ship.UpdateAreaLevel(last, ship.GetAreaUpgradeLevel(area) + 1);
            else ship.UnlockedAreaIdx.Value++;
        }
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta()) species.HasZooSlotVerified();
        ZooAirshipManager.Instance.SkipNotices();
    }
}
