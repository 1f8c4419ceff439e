namespace Trovano;

/// <summary>A zoo that was built in one moment, for those who want to look at it.</summary>
static class ReadyZoo
{
    /// <summary>Brings the whole game up with an airship of this level, on which every species of the deck is owned and has a pen.</summary>
    public static void Open(int airshipLevel, int skins = 3, Func<int, int>? penLevel = null, GenusName[]? only = null)
    {
        BringUp(airshipLevel);
        Settle(skins, penLevel ?? Mixed, AnimalManager.Instance.GetAnimalsMeta()
            .Where(species => species.hasZooSlot.Value && species.area >= Area.Savannah && only?.Contains(species.genusName) != false));
    }

    /// <summary>A farther ship with so many levels in each of its worlds, and the first one at the level that opens them.</summary>
    public static void OpenFarther(ZooAirshipType ship, int firstShip, int[] levels, int skins = 3)
    {
        BringUp(firstShip);
        var own = ZooAirshipUpgradeManager.Instance.GetUpgradeController(ship)!;
        for (int i = 0; i < levels.Length; i++) own.UpdateAreaLevel(i, levels[i]);
        Settle(skins, Mixed, own.areaUnlockOrder.SelectMany(AnimalManager.Instance.SpeciesOf).Where(species => own.IsAnimalUnlocked(species.genusName)));
    }

    static int Mixed(int pen) => pen % 10;

    static void BringUp(int airshipLevel)
    {
        Preferences.SetInt("PrivacyPopUpShown", 1);
        Scene.Add(Resources.Build("Scenes/GameScene")!);
        Grow(airshipLevel);
    }

    static void Settle(int skins, Func<int, int> penLevel, IEnumerable<AnimalMeta> all)
    {
        foreach (var (pen, species) in all.Index())
        {
            foreach (var skin in species.animalVariantsMeta.Take(skins)) ZooManager.Instance.AddDatabaseAnimal(skin.id);
            int levels = penLevel(pen);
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
            if (ship.GetAreaUpgradeLevel(area) < ship.GetAreaMaxUpgradeLevel(area)) ship.UpdateAreaLevel(last, ship.GetAreaUpgradeLevel(area) + 1);
            else ship.UnlockedAreaIdx.Value++;
        }
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta()) species.HasZooSlotVerified();
        ZooAirshipManager.Instance.SkipNotices();
    }
}
