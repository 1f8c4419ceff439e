namespace Trovano;

/// <summary>The bot as a keeper of its zoo: it reads prices and the needs of the next level, as a player would.</summary>
static class Keeper
{
    const float MostOfThePrice = 0.7f, PocketPart = 0.1f;

    static ZooManager Zoo => ZooManager.Instance;
    static ZooAirshipBase? Ship => ZooAirshipManager.Instance.GetAirship();

    /// <summary>The zoo is open to the player, and the first lesson behind him.</summary>
    public static bool IsOnDuty => StartScreenManager.Existing is { status: StartStatus.COMPLETE } && TutorialController.Instance.IsComplete;

    /// <summary>The cheapest to house of those who have no pen yet.</summary>
    public static AnimalMeta? Homeless => Cheapest(static species => !species.enclosureBuilt.Value);

    /// <summary>Nothing else is bought until everybody has a home.</summary>
    public static bool SavesForAPen => Homeless is not null;

    /// <summary>The next level of the ship asks for nothing but coins, and most of them are there.</summary>
    public static bool SavesForTheShip => ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController() is { } levels && levels.IsCurrentUpgradeReady(hasMoneyAsWell: false)
        && EconomyManager.Instance.CurrentMoney >= levels.CostOf(levels.GetNextUpgrade()) * MostOfThePrice;

    /// <summary>A tenth of all coins, or whatever the next level of the ship will leave.</summary>
    public static float PocketMoney
    {
        get
        {
            int coins = EconomyManager.Instance.CurrentMoney;
            int saved = OnTheMap.Levels is { } levels && levels.GetNextUpgrade() is { } next ? levels.CostOf(next) : 0;
            return Math.Max(coins * PocketPart, coins - saved);
        }
    }

    /// <summary>Among the pens of the ship that it stands on: it can touch no others. Only the first ship has any for sale.</summary>
    public static AnimalMeta? Cheapest(Func<AnimalMeta, bool> wanted) => ZooAirshipManager.Instance.lastAirshipLoaded != ZooAirshipType.REGULAR ? null : AnimalManager.Instance.GetAnimalsMeta()
        .Where(s => s.hasZooSlot.Value && AnimalManager.Instance.GetAnimalAirshipType(s) == ZooAirshipType.REGULAR
            && Zoo.Tamed(s) > 0 && !Zoo.IsGenusMaxLevel(s) && wanted(s))
        .MinBy(Zoo.GetNextStepCost);

    /// <summary>From the open pen to another one. Where an animal is shown the arrows lead only to the next animal, so the pen's tab comes first.</summary>
    public static Wish[] WayTo(ZooEnclosureSection? pen) => [new("tabEnclosure", 110), new("tabSpecial", 110), new(IsToTheRight(pen) ? "Zoo/Right" : "Zoo/Left", 100)];

    public static Wish[] WayTo(AnimalMeta? species) => WayTo(species is null ? null : Ship?.GetEnclosureForAnimalMeta(species));

    /// <summary>The shorter way: behind the last pen comes the first.</summary>
    static bool IsToTheRight(ZooEnclosureSection? goal)
    {
        int count = 0, here = 0, there = 0;
        foreach (var pen in new PenChain(Ship?._firstEnclosure))
        {
            if (pen == Ship?.selectedEnclosure) here = count;
            if (pen == goal) there = count;
            count++;
        }
        return (there >= here ? there - here : there - here + count) <= count / 2;
    }

    public static bool CanPay(AnimalMeta species, float share) => CanPay(Zoo.GetNextStepCost(species), share);
    public static bool CanPay(int price, float share) => price <= EconomyManager.Instance.CurrentMoney * share;

    public static bool IsAskedFor(AnimalMeta species) =>
        ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController() is { } levels && levels.GetNextUpgrade() is { } next
        && next.requirements.Any(need => !levels.CheckUpgradeRequirement(need) && need.type switch
        {
            UpgradeRequirementType.TotalUpgradeCount => need.zone == species.area || need.zone == Area.Tutorial,
            UpgradeRequirementType.AnimalHabitatLevel => AnimalManager.Instance.GetAnimalVariant(need.animalVariantId)?.genusName == species.genusName,
            _ => false,
        });
}
