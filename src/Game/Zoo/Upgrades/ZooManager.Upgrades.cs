using static Trovano.TutorialTextBox.TutorialKeys;

namespace Trovano;

// Pens are built once and then raised level by level. Each level teaches the species something.
public sealed partial class ZooManager
{
    readonly Dictionary<GenusName, CloudInt> genusUpgradeLevels = [];

    public void LoadGenusUpgrades()
    {
        genusUpgradeLevels.Clear();
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
        {
            var level = new CloudInt(species.genusName + "UpgradeLevels", 0, PersistenceType.Highest);
            if (!genusUpgradeLevels.TryAdd(species.genusName, level)) continue;
            if (level.Value > species.upgradeModifiers.Count)
            {
                // The saved level can only rise, so it has to be reset before a lower one is written. Earlier versions had more levels.
                level.Reset();
                level.Value = species.upgradeModifiers.Count;
            }
            for (int i = 0; i < level.Value; i++) species.animalUpgrades.ApplyModifier(species.upgradeModifiers[i]);
        }
    }

    public int GetGenusUpgradeLevel(GenusName genus) => genusUpgradeLevels.TryGetValue(genus, out var level) ? level.Value : 0;

    /// <summary>For pens that grow by themselves, without being paid for.</summary>
    public void SetGenusUpgradeLevel(GenusName genus, int level)
    {
        if (genusUpgradeLevels.TryGetValue(genus, out var own)) own.Value = level;
    }

    public int GetGenusMaxUpgradeLevel(GenusName genus) => AnimalManager.Instance.GetAnimalMeta(genus)?.upgradeModifiers.Count ?? 0;
    public bool IsGenusMaxLevel(AnimalMeta? species) => species is null || GetGenusUpgradeLevel(species.genusName) >= species.upgradeModifiers.Count;

    /// <summary>Builds the pen, or raises it by a level. False if the player cannot pay, or if the pen is complete.</summary>
    public bool UpgradeGenus(GenusName genus, bool prepaidUpgrade)
    {
        if (AnimalManager.Instance.GetAnimalMeta(genus) is not { } species)
        {
            Log.Error("Animal meta is null");
            return false;
        }
        if (!(species.enclosureBuilt.Value ? Raise(species, prepaidUpgrade) : Build(species, prepaidUpgrade))) return false;
        EconomyManager.Instance.UpdateEnclosureNotifications();
        return true;
    }

    bool Raise(AnimalMeta species, bool prepaid)
    {
        if (IsGenusMaxLevel(species)) return false;
        var level = genusUpgradeLevels[species.genusName];
        var learned = species.upgradeModifiers[level.Value];
        int price = GetGenusUpgradeCost(learned, species.area, species);
        // The old level is followed by a 1 because reports have always been written so.
        if (!prepaid && !EconomyManager.Instance.MakePayment(price, "enclosure", $"{species.genusName}Upgrade{level.Value}1", false)) return false;
        ReportPrice(price, "EnclosureUpgrade", "Animal_Type", species);
        level.Value++;
        Cloud.Provider.Storage.Save();
        species.animalUpgrades.ApplyModifier(learned);
        if (species.genusName == GenusName.buffalo) TutorialTextBox.Hide("UpgradeBuffaloEnclosure");
        return true;
    }

    bool Build(AnimalMeta species, bool prepaid)
    {
        int price = GetBuildCost(species);
        if (!prepaid && !EconomyManager.Instance.MakePayment(price, "enclosure", species.genusName + "Build", false)) return false;
        ReportPrice(price, "EnclosureBuild", "Animal_Id", species);
        species.enclosureBuilt.Value = true;
        Cloud.Provider.Storage.Save();
        if (species.genusName == GenusName.zebra) TutorialTextBox.Hide(BuildZebraEnclosure);
        if (species.genusName == GenusName.buffalo) TutorialTextBox.Hide(BuildBuffaloEnclosure);
        return true;
    }

    static void ReportPrice(int price, string source, string animalKey, AnimalMeta species)
    {
        CustomAnalyticUtils.Instance.upgradeGenusAfterEnableUpgradeShip();
        Report.CoinsSpent(price, source, (animalKey, species.genusName.Name));
    }

    /// <summary>The levels of all built pens of a world together; <see cref="Area.Tutorial"/> counts all worlds.</summary>
    public int GetTotalUpgradeCount(Area area)
    {
        int count = 0;
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
            if (species.isRegularAnimal && species.enclosureBuilt.Value && (area == Area.Tutorial || species.area == area))
                count += GetGenusUpgradeLevel(species.genusName);
        return count;
    }

    /// <summary>The levels of all pens together, built or not. A button on the zoo's screen asks for this in every frame.</summary>
    public int GetTotalUpgradeCount()
    {
        int count = 0;
        foreach (var world in WorldManager.Instance.WorldList)
            foreach (var species in world.Species) count += GetGenusUpgradeLevel(species.genusName);
        return count;
    }

    public int GetMaxUpgradeCount() => WorldManager.Instance.WorldList.Sum(static world => world.Species.Length) * LevelsOfAPen;

    const int LevelsOfAPen = 9;
}
