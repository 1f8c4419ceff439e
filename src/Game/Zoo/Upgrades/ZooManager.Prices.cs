namespace Trovano;

// What pens cost.
public sealed partial class ZooManager
{
    /// <summary>0 once the pen has reached its highest level.</summary>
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

    /// <summary>The price of building the pen, or of its next level once it is built.</summary>
    public int GetNextStepCost(AnimalMeta species) => species.enclosureBuilt.Value ? GetGenusNextUpgradeCost(species.genusName) : GetBuildCost(species);

    /// <summary>Rounds prices so that they can be read at a glance: 1234 becomes 1250, and 4567 becomes 4600.</summary>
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
