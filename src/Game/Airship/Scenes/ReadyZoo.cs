namespace Trovano;

/// <summary>A zoo that was built in one moment, for those who want to look at it.</summary>
static class ReadyZoo
{
    /// <summary>Brings the whole game up with an airship of this level, on which every species of the deck is owned and has a pen.</summary>
    public static GameObject Open(int airshipLevel, int skins = 3, Func<int, int>? penLevel = null, GenusName[]? only = null)
    {
        Preferences.SetInt("PrivacyPopUpShown", 1);
        var game = Scene.Add(Resources.Build("Scenes/GameScene")!);
        Grow(airshipLevel);
        int i = 0;
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
        {
            if (!species.hasZooSlot.Value || species.area < Area.Savannah || only?.Contains(species.genusName) == false) continue;
            foreach (var skin in species.animalVariantsMeta.Take(skins)) ZooManager.Instance.AddDatabaseAnimal(skin.id);
            int levels = (penLevel ?? (static i => i % 10))(i++);
            for (int level = -1; level < levels; level++) ZooManager.Instance.UpgradeGenus(species.genusName, true);
        }
        return game;
    }

    /// <summary>A farther ship with so many levels in each of its worlds, and the first one at the level that opens them.</summary>
    public static GameObject OpenFarther(ZooAirshipType ship, int firstShip, int[] levels, int skins = 3)
    {
        Preferences.SetInt("PrivacyPopUpShown", 1);
        var game = Scene.Add(Resources.Build("Scenes/GameScene")!);
        Grow(firstShip);
        var own = ZooAirshipUpgradeManager.Instance.GetUpgradeController(ship)!;
        for (int i = 0; i < levels.Length; i++) own.UpdateAreaLevel(i, levels[i]);
        int count = 0;
        foreach (var area in own.areaUnlockOrder)
            foreach (var species in AnimalManager.Instance.SpeciesOf(area))
            {
                if (!own.IsAnimalUnlocked(species.genusName)) continue;
                foreach (var skin in species.animalVariantsMeta.Take(skins)) ZooManager.Instance.AddDatabaseAnimal(skin.id);
                for (int level = -1; level < count % 10; level++) ZooManager.Instance.UpgradeGenus(species.genusName, true);
                count++;
            }
        return game;
    }

    static void Grow(int level)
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
