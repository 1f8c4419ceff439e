namespace Trovano;

/// <summary>How the bot decides what to buy for its zoo. It reads prices and the requirements of the next level, as a player would.</summary>
static class Keeper
{
    const float MostOfThePrice = 0.7f, PocketPart = 0.1f;

    static ZooManager Zoo => ZooManager.Instance;
    static ZooAirshipBase? Ship => ZooAirshipManager.Instance.GetAirship();

    /// <summary>True if the game has started and the first lesson is over.</summary>
    public static bool IsOnDuty => StartScreenManager.Existing is { status: StartStatus.COMPLETE } && TutorialController.Instance.IsComplete;

    /// <summary>The species without a pen that is cheapest to house; null if all have one.</summary>
    public static AnimalMeta? Homeless => Cheapest(static species => !species.enclosureBuilt.Value);

    /// <summary>True if an animal has no pen yet. The bot then buys nothing else.</summary>
    public static bool SavesForAPen => Homeless is not null;

    /// <summary>True if the next level of the ship requires nothing but coins, and the bot already has most of them.</summary>
    public static bool SavesForTheShip =>
        ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController() is { } levels && levels.IsCurrentUpgradeReady(hasMoneyAsWell: false)
        && EconomyManager.Instance.CurrentMoney >= levels.CostOf(levels.GetNextUpgrade()) * MostOfThePrice;

    /// <summary>How much the bot may spend on other things: a tenth of its coins, or what is left after the next level of the ship.</summary>
    public static float PocketMoney
    {
        get
        {
            int coins = EconomyManager.Instance.CurrentMoney;
            int saved = OnTheMap.Levels is { } levels && levels.GetNextUpgrade() is { } next ? levels.CostOf(next) : 0;
            return Math.Max(coins * PocketPart, coins - saved);
        }
    }

    /// <summary>
    /// The wanted species whose pen is cheapest to build or enlarge. Only pens of the ship where the bot is can be touched, and only the regular ship
    /// has any for sale.
    /// </summary>
    public static AnimalMeta? Cheapest(Func<AnimalMeta, bool> wanted) =>
        ZooAirshipManager.Instance.lastAirshipLoaded != ZooAirshipType.REGULAR ? null : AnimalManager.Instance.GetAnimalsMeta()
            .Where(s => s.hasZooSlot.Value && AnimalManager.Instance.GetAnimalAirshipType(s) == ZooAirshipType.REGULAR
                && Zoo.Tamed(s) > 0 && !Zoo.IsGenusMaxLevel(s) && wanted(s))
            .MinBy(Zoo.GetNextStepCost);

    /// <summary>
    /// The buttons that lead from the open pen to another one. While an animal is shown the arrows only lead to the next animal, so the pen's tab has
    /// to be opened first.
    /// </summary>
    public static Wish[] WayTo(ZooEnclosureSection? pen) =>
        [new("tabEnclosure", 110), new("tabSpecial", 110), new(IsToTheRight(pen) ? "Zoo/Right" : "Zoo/Left", 100)];

    public static Wish[] WayTo(AnimalMeta? species) => WayTo(species is null ? null : Ship?.GetEnclosureForAnimalMeta(species));

    /// <summary>Whether the way to the right is shorter. The first pen follows after the last one.</summary>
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
