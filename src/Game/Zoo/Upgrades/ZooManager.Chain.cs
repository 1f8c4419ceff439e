namespace Trovano;

// While the progression chain leads through the game, prices follow from how far the player has come, not from the species.
public sealed partial class ZooManager
{
    const float BuildPart = 0.75f;

    static float GetNPSDayBasedCostModifier()
    {
        float scale = 1;
        foreach (var days in npsManager.Instance.dayRangeCostScales)
            if (days is { startDay: <= 0, endDay: >= 0 }) scale *= days.costScale;
        return scale;
    }

    float GetNPSEnclosureUpgradeCostBaseValue(int animalLevel, int enclosureLevel)
    {
        if (animalLevel < 1) Log.Error("animalLevel is out of bounds!");
        var costs = npsManager.Instance.enclosureCosts;
        return costs.Length == 0 ? 0 : At(costs[Math.Clamp(enclosureLevel, 0, costs.Length - 1)], animalLevel - 1);
    }

    float GetNPSEnclosureBuildCostBaseValue(int animalLevel) => BuildPart * GetNPSEnclosureUpgradeCostBaseValue(animalLevel, 0);

    /// <summary>How many times dearer a level is than the first one. The last two levels are for collectors.</summary>
    public float GetNPSEnclosureUpgradeCostLevelModifier(int level) => level switch
    {
        7 => 5,
        8 => 15,
        _ => 1 + level / 4f + level * level / 36f,
    };

    /// <summary>Level -1 is the price of building the pen.</summary>
    public int GetNPSUnifiedBuildRounded(int enclosureLevel)
    {
        float cost = At(npsManager.Instance.enclosureCostsUnified, GetTotalUpgradeCount()) * CheaperScale;
        return GetNiceRoundedNumber(enclosureLevel == -1 ? cost / 2 : cost);
    }

    public int GetNPSEnclosureUpgradeCostRounded(int animalLevel, int enclosureLevel) => ABTesting.UnifiedUpgradeCost
        ? GetNPSUnifiedBuildRounded(enclosureLevel)
        : GetNiceRoundedNumber(GetNPSEnclosureUpgradeCostBaseValue(animalLevel, enclosureLevel) * GetNPSDayBasedCostModifier());

    public int GetEnclosureUpgradeCostSpecific(int animalLevel, int enclosureLevel) =>
        npsManager.Instance.IsActive ? GetNPSEnclosureUpgradeCostRounded(animalLevel, enclosureLevel) : 0;

    public int GetNPSEnclosureBuildCostRounded(AnimalMeta species) => ABTesting.UnifiedUpgradeCost
        ? GetNPSUnifiedBuildRounded(-1)
        : GetNiceRoundedNumber(GetNPSEnclosureBuildCostBaseValue(npsManager.Instance.GetAnimalUnlockNumber(species) + 1) * GetNPSDayBasedCostModifier());

    /// <summary>The prices of all levels of every pen, in the order in which the chain brings them.</summary>
    public List<int[]> GetEnclosureCosts()
    {
        int pens = npsManager.Instance.nodes.Where(static node => node.BringsPens).Sum(static node => node.genusNames.Length);
        return [.. Enumerable.Range(1, pens).Select(PricesOf)];

        int[] PricesOf(int animalLevel) => [.. Enumerable.Range(0, LevelsOfAPen).Select(level => GetEnclosureUpgradeCostSpecific(animalLevel, level))];
    }

    public int GetNPSZooUpgradeCost(int zooLevel) => ABTesting.NPSLegacyProgression
        ? At([.. ABTesting.NPSLegacyProgressionUpgrades.Select(static level => level.cost)], zooLevel)
        : GetNiceRoundedNumber(At(npsManager.Instance.zooUpgradeCosts, zooLevel - 1) * CheaperScale * GetNPSDayBasedCostModifier());

    static float CheaperScale => ABTesting.CheaperUnifiedUpgradeCost ? ABTesting.CheaperUnifiedUpgradeCostScale : 1;

    /// <summary>Beyond the end of a table its last price counts, and before its start the first.</summary>
    static int At(int[] prices, int index) => prices.Length == 0 ? 0 : prices[Math.Clamp(index, 0, prices.Length - 1)];
}
