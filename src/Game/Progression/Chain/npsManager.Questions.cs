/*
 * Answers what the player has unlocked and whether the next node may be opened, all derived from
 * the saved level and the order of nodes. Count turns the opened nodes into lists of animals and
 * areas and rebuilds them only when the level changes, which keeps frequent questions cheap. The
 * requirement checks compare running totals with the targets that were saved when the previous
 * node was opened.
 */
namespace Trovano;

// What is unlocked in the progression chain. A run asks for this for every animal.
public sealed partial class npsManager
{
    readonly List<GenusName> animals = [];
    readonly List<Area> areas = [];
    /// <summary>
    /// The level for which the lists were built. It starts at -1, which UnlockLevel can't be, so
    /// the first question fills them.
    /// </summary>
    int counted = Undecided;

    /// <summary>
    /// The saved number is held within the chain, so it can serve as a count of nodes even if the
    /// chain is shorter than the save expects.
    /// </summary>
    public int UnlockLevel => Math.Clamp(unlocked.Value, 0, nodes.Length);
    public int NodeCount => nodes.Length;
    public bool IsAtLevelMax => UnlockLevel >= nodes.Length;

    /// <summary>The node that was opened last, and the next one.</summary>
    public ProgressionNode? lastNode => nodes.ElementAtOrDefault(UnlockLevel - 1);
    public ProgressionNode? activeNode => nodes.ElementAtOrDefault(UnlockLevel);
    public Area LastNodeArea => lastNode?.area ?? Area.Savannah;

    /// <summary>
    /// Hands out the cached list itself, in order of unlocking. Callers must not change it, and its
    /// contents are replaced when the level rises.
    /// </summary>
    public List<GenusName> unlockedAnimals
    {
        get
        {
            Count();
            return animals;
        }
    }

    public List<Area> unlockedAreas
    {
        get
        {
            Count();
            return areas;
        }
    }

    void Count()
    {
        if (counted == UnlockLevel) return;
        counted = UnlockLevel;
        animals.Clear();
        areas.Clear();
        foreach (var node in nodes.AsSpan(0, counted))
        {
            // Skins nodes name species that an earlier node has brought, so adding them would list
            // those animals twice.
            if (node.BringsPens) animals.AddRange(node.genusNames);
            if (!areas.Contains(node.area)) areas.Add(node.area);
        }
    }

    public bool IsAreaUnlocked(Area area) => unlockedAreas.Contains(area);
    public bool IsAnimalUnlocked(GenusName genus) => unlockedAnimals.Contains(genus);
    /// <summary>
    /// The place in the order of unlocking, from 0, or -1 for a locked animal.
    /// </summary>
    public int GetAnimalUnlockNumber(AnimalMeta species) => unlockedAnimals.IndexOf(species.genusName);

    public bool IsAirshipUnlocked(ZooAirshipType type) => type == ZooAirshipType.REGULAR
        || unlockedAreas.Exists(area => ZooAirshipUpgradeManager.Instance.GetZooAirshipTypeByArea(area) == type);

    /// <summary>Rare skins are unlocked by nodes of their own, not together with their species.</summary>
    public bool IsAnimalVariantUnlocked(AnimalVariantMetaBase variant)
    {
        if (!IsAnimalUnlocked(variant.genusName)) return false;
        // Counts down once for each opened skins node that names the species. A variant that needs
        // 2 stays locked after the first such node; one that needs 0 comes with its species.
        int needed = (variant as AnimalVariantMeta)?.npsUpgradeLevelRequired ?? 0;
        for (int i = 0; i < UnlockLevel && needed > 0; i++)
            if (nodes[i].nodeType == ProgressionNode.Skins && Array.IndexOf(nodes[i].genusNames, variant.genusName) >= 0) needed--;
        return needed <= 0;
    }

    public int GetAreaLevel(Area area)
    {
        int opened = 0;
        for (int i = 0; i < UnlockLevel; i++) opened += nodes[i].area == area ? 1 : 0;
        int levels = WorldManager.Instance.GetWorldMetaByArea(area)?.shipLevelUpgrades.Length ?? 1;
        // The node that opens a world gives level 0. Four opened nodes in a world with three
        // levels give 3, held to 2.
        return Math.Clamp(opened - 1, 0, Math.Max(levels - 1, 0));
    }

    public bool CheckRequirementsMissions() =>
        GlobalDebugOptions.DisableMissions || !CheatOptions.Current.checkRequirement
        || LevelSpawner.Instance.TotalMissionCount >= CloudUnlockRequirementMissionTarget.Value;

    public bool CheckRequirementsEnclosureUpgrades() =>
        !CheatOptions.Current.checkRequirement || PenLevels >= CloudUnlockRequirementEnclosureTarget.Value;

    /// <summary>By the older rules only the pens of the newest world count.</summary>
    int PenLevels => ABTesting.NPSLegacyProgression ? ZooManager.Instance.GetTotalUpgradeCount(LastNodeArea) : ZooManager.Instance.GetTotalUpgradeCount();

    /// <summary>
    /// Has to count the same pens as PenLevels under either set of rules, because AskForTheNext
    /// uses it as the ceiling for that number.
    /// </summary>
    int HighestPenLevels => nodes.Take(UnlockLevel).Where(node => node.BringsPens && (!ABTesting.NPSLegacyProgression || node.area == LastNodeArea))
        .SelectMany(static node => node.genusNames).Sum(static genus => ZooManager.Instance.GetGenusMaxUpgradeLevel(genus));

    public int Price => ZooManager.Instance.GetNPSZooUpgradeCost(UnlockLevel);

    public bool UnlockRequirementsMet(bool checkCost) => activeNode is not null && CheckRequirementsMissions() && CheckRequirementsEnclosureUpgrades()
        && (!checkCost || EconomyManager.Instance.CurrentMoney >= Price);
}
