namespace Trovano;

/// <summary>
/// The bot as a keeper of its zoo. It reads the clock of the visitors, the prices and the needs of the next level, as a player
/// would, and decides what to do next; doing it is left to the finger.
/// </summary>
static class Keeper
{
    /// <summary>A pen that nothing asks for is enlarged when it costs no more than this share of the purse.</summary>
    const float PocketMoney = 0.1f;

    static ZooManager Zoo => ZooManager.Instance;
    static ZooAirshipUpgradeControllerBase? Levels => ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController();

    /// <summary>With the species whose pen it is about, if any.</summary>
    public static (Errand Errand, AnimalMeta? Pen) Decide()
    {
        if (StartScreenManager.Existing is not { status: StartStatus.COMPLETE } || !TutorialController.Instance.IsComplete) return (Errand.Ride, null);
        var homeless = Cheapest(static s => !s.enclosureBuilt.Value);
        if (homeless is not null && CanPay(homeless, share: 1)) return Visit(homeless);
        if (Zoo.TimeLeftOnCruise < 0) return (Errand.OpenTheZoo, null);
        if (homeless is not null) return (Errand.Ride, null);
        if (Levels?.IsCurrentUpgradeReady(hasMoneyAsWell: true) == true) return (Errand.GrowTheShip, null);
        if (Cheapest(IsAskedFor) is { } needed && CanPay(needed, share: 1)) return Visit(needed);
        return Cheapest(static _ => true) is { } any && CanPay(any, PocketMoney) ? Visit(any) : (Errand.Ride, null);
    }

    static (Errand, AnimalMeta) Visit(AnimalMeta species) =>
        (ZooAirshipManager.Instance.GetAirship()?.selectedEnclosure.Live?.genus == species.genusName ? Errand.PayForPen : Errand.FindPen, species);

    static bool IsAskedFor(AnimalMeta species) =>
        Levels is { } levels && levels.GetNextUpgrade() is { } next && next.requirements.Any(need => !levels.CheckUpgradeRequirement(need) && need.type switch
        {
            UpgradeRequirementType.TotalUpgradeCount => need.zone == species.area || need.zone == Area.Tutorial,
            UpgradeRequirementType.AnimalHabitatLevel => AnimalManager.Instance.GetAnimalVariant(need.animalVariantId)?.genusName == species.genusName,
            _ => false,
        });

    /// <summary>Among the pens of the ship that it stands on: it can touch no others.</summary>
    static AnimalMeta? Cheapest(Func<AnimalMeta, bool> wanted) => AnimalManager.Instance.GetAnimalsMeta()
        .Where(s => s.hasZooSlot.Value && AnimalManager.Instance.GetAnimalAirshipType(s) == ZooAirshipManager.Instance.lastAirshipLoaded
            && Zoo.GetGenusAnimalCount(s, false, true) > 0 && !Zoo.IsGenusMaxLevel(s) && wanted(s))
        .MinBy(Zoo.GetNextStepCost);

    static bool CanPay(AnimalMeta species, float share) => Zoo.GetNextStepCost(species) <= EconomyManager.Instance.CurrentMoney * share;
}
