namespace Trovano;

// What pens cost.
public sealed partial class ZooManager
{
    /// <summary>0 once the pen is as large as it gets.</summary>
    public int GetGenusNextUpgradeCost(GenusName genus)
    {
        if (AnimalManager.Instance.GetAnimalMeta(genus) is not { } species)
        {
            Log.Error($"Animal meta '{genus}' cannot be found");
            return 0;
        }
        return IsGenusMaxLevel(species) ? 0 : GetGenusUpgradeCost(species.upgradeModifiers[GetGenusUpgradeLevel(genus)], species.area, species);
    }

    public int GetGenusUpgradeCost(AnimalUpgradeModifier? modifier, Area area, AnimalMeta species)
    {
        if (npsManager.Instance.IsActive)
            return GetNPSEnclosureUpgradeCostRounded(npsManager.Instance.GetAnimalUnlockNumber(species) + 1, GetGenusUpgradeLevel(species.genusName));
        if (modifier is null) return 0;
        long cost = EconomyManager.Instance.ProcessCostReduction(modifier.cost, area);
        return (int)(cost * (100 + SubscribeManager.Instance.GetSubscribeAddValueByType(SubscribePlusType.UpgradeEnclosureCost)) / 100);
    }

    public int GetBuildCost(AnimalMeta species) => EconomyManager.Instance.ProcessCostReduction(species.EnclosureCost, species.area);

    /// <summary>Building the pen, or its next level once it stands.</summary>
    public int GetNextStepCost(AnimalMeta species) => species.enclosureBuilt.Value ? GetGenusNextUpgradeCost(species.genusName) : GetBuildCost(species);

    /// <summary>1234 becomes 1250, and 4567 becomes 4600: prices that can be read at a glance.</summary>
    public int GetNiceRoundedNumber(float startingValue)
    {
        if (startingValue <= 0) return 0;
        float digits = MathF.Log10(startingValue);
        int step = (int)MathF.Pow(10, MathF.Floor(digits) - 1), size = (int)MathF.Pow(10, MathF.Truncate(digits));
        if ((int)(startingValue / size) < 3) step /= 2;
        if (step < 6) step = 5;
        return step * (int)MathF.Round(startingValue / step);
    }
}
