namespace Trovano;

// Which pen to spend the coins of a run on, as the bars at its end suggest.
public sealed partial class ZooManager
{
    /// <summary>The dearest pen that can be built now.</summary>
    public AnimalMeta? GetExpensiveRequiredHabitat() => Lived()
        .Where(s => !s.enclosureBuilt.Value && EconomyManager.Instance.CheckIfCanMakePayment(GetBuildCost(s)))
        .MaxBy(GetBuildCost);

    /// <summary>The dearest level that can be paid now, of pens that are still small.</summary>
    public AnimalMeta? GetExpensiveAffordableUpgrade()
    {
        const int highest = 3;
        return Lived()
            .Where(s => s.enclosureBuilt.Value && GetGenusUpgradeLevel(s.genusName) <= highest && !IsGenusMaxLevel(s)
                && EconomyManager.Instance.CheckIfCanMakePayment(GetGenusNextUpgradeCost(s.genusName)))
            .MaxBy(s => GetGenusNextUpgradeCost(s.genusName));
    }

    /// <summary>What to save for.</summary>
    public AnimalMeta? GetCheapestUnaffordableUpgradeOrHabitat()
    {
        const int highest = 3;
        return AnimalManager.Instance.GetAnimalsMeta()
            .Where(s => GetGenusAnimalCount(s, false, true) > 0 && !IsGenusMaxLevel(s)
                && (!s.enclosureBuilt.Value || GetGenusUpgradeLevel(s.genusName) <= highest)
                && !EconomyManager.Instance.CheckIfCanMakePayment(NextStep(s)))
            .MinBy(NextStep);
    }

    int NextStep(AnimalMeta species) => species.enclosureBuilt.Value ? GetGenusNextUpgradeCost(species.genusName) : GetBuildCost(species);

    IEnumerable<AnimalMeta> Lived() => AnimalManager.Instance.GetAnimalsMeta()
        .Where(s => !AnimalManager.Instance.IsStandaloneAnimal(s) && GetGenusAnimalCount(s, false, true) > 0);

    // Where all pens cost the same, chance decides among those that can be paid.

    public AnimalMeta? GetUnifiedEnclosureBuilds() =>
        EconomyManager.Instance.CheckIfCanMakePayment(GetNPSUnifiedBuildRounded(-1)) ? AnyOf([.. Lived().Where(static s => !s.enclosureBuilt.Value)]) : null;

    public AnimalMeta? GetUnifiedEnclosureUpgrades()
    {
        var open = Lived().Where(s => s.enclosureBuilt.Value && !IsGenusMaxLevel(s)).ToLookup(s => GetNPSUnifiedBuildRounded(GetGenusUpgradeLevel(s.genusName)));
        var cheapest = open.MinBy(static prices => prices.Key);
        return cheapest is not null && EconomyManager.Instance.CheckIfCanMakePayment(cheapest.Key) ? AnyOf([.. cheapest]) : null;
    }

    static AnimalMeta? AnyOf(AnimalMeta[] species) => species.Length > 0 ? World.Dice.Pick(species) : null;
}
