namespace Trovano;

// Which pen the player should spend his coins on, as the bars at the end of a ride suggest.
public sealed partial class ZooManager
{
    const int LastSmallLevel = 3;

    /// <summary>The dearest pen that can be built now.</summary>
    public AnimalMeta? GetExpensiveRequiredHabitat() => Lived()
        .Where(s => !s.enclosureBuilt.Value && CanPayNextStep(s))
        .MaxBy(GetBuildCost);

    /// <summary>The dearest level that can be paid now, of pens that are still small.</summary>
    public AnimalMeta? GetExpensiveAffordableUpgrade() => Lived()
        .Where(s => s.enclosureBuilt.Value && IsStillSmall(s) && CanPayNextStep(s))
        .MaxBy(GetNextStepCost);

    /// <summary>The cheapest pen or level that the player cannot pay yet, so that he can save for it.</summary>
    public AnimalMeta? GetCheapestUnaffordableUpgradeOrHabitat() => AnimalManager.Instance.GetAnimalsMeta()
        .Where(s => Tamed(s) > 0 && (!s.enclosureBuilt.Value || IsStillSmall(s)) && !CanPayNextStep(s))
        .MinBy(GetNextStepCost);

    /// <summary>The pen in this world that grows for the fewest coins; <see cref="Area.None"/> and <see cref="Area.Tutorial"/> stand for all worlds.</summary>
    public AnimalMeta? GetCheapestStep(Area area) => Lived()
        .Where(s => (area is Area.None or Area.Tutorial || s.area == area) && !IsGenusMaxLevel(s))
        .MinBy(GetNextStepCost);

    bool IsStillSmall(AnimalMeta species) => GetGenusUpgradeLevel(species.genusName) <= LastSmallLevel && !IsGenusMaxLevel(species);
    public bool CanPayNextStep(AnimalMeta species) => EconomyManager.Instance.CheckIfCanMakePayment(GetNextStepCost(species));

    /// <summary>The player's species whose pens are for sale: neither those of the farther ships, nor those that still wait for their place.</summary>
    IEnumerable<AnimalMeta> Lived() => AnimalManager.Instance.GetAnimalsMeta()
        .Where(s => !AnimalManager.Instance.IsStandaloneAnimal(s) && s.hasZooSlot.Value && Tamed(s) > 0
            && (npsManager.Instance.IsActive || AnimalManager.Instance.GetAnimalAirshipType(s) == ZooAirshipType.REGULAR));

    // Where all pens cost the same, the advice is any of those that can be paid.

    public AnimalMeta? GetUnifiedEnclosureBuilds() =>
        EconomyManager.Instance.CheckIfCanMakePayment(GetNPSUnifiedBuildRounded(-1)) ? AnyOf([.. Lived().Where(static s => !s.enclosureBuilt.Value)]) : null;

    public AnimalMeta? GetUnifiedEnclosureUpgrades()
    {
        var open = Lived().Where(s => s.enclosureBuilt.Value && !IsGenusMaxLevel(s))
            .ToLookup(s => GetNPSUnifiedBuildRounded(GetGenusUpgradeLevel(s.genusName)));
        var cheapest = open.MinBy(static prices => prices.Key);
        return cheapest is not null && EconomyManager.Instance.CheckIfCanMakePayment(cheapest.Key) ? AnyOf([.. cheapest]) : null;
    }

    static AnimalMeta? AnyOf(AnimalMeta[] species) => species.Length > 0 ? World.Dice.Pick(species) : null;
}
