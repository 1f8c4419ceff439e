namespace Trovano;

/// <summary>
/// What the ocean and the space airship have in common: every species that the player owns gets its pen there without building it, and a
/// generator earns energy during cruises.
/// </summary>
public abstract class ZooAirshipFarther : ZooAirshipBase
{
    public ZooAirshipSpace_EnergyGenerator? energyGenerator;

    public ShipColours? upgradeColourController;

    /// <summary>How many different looks the ship has over all its levels.</summary>
    public int shipVisualLevelMaximum;

    public override void PreConstruct()
    {
        foreach (var world in GetAssignedWorlds())
            foreach (var species in world.Species)
                HouseIfOwned(species);
    }

    /// <summary>An animal that the player gets while he is on the ship also has its pen at once.</summary>
    public override ZooEnclosureSection? ConstructEnclosure(AnimalMeta? species)
    {
        if (species is not null) HouseIfOwned(species);
        return base.ConstructEnclosure(species);
    }

    static void HouseIfOwned(AnimalMeta species)
    {
        if (ZooManager.Instance.Tamed(species) > 0) species.enclosureBuilt.Value = true;
    }

    public override void PostConstruct()
    {
        base.PostConstruct();
        upgradeColourController?.SetUpgradeColours(this);
    }

    public override int ShipVisualLevel(int shipLevel) =>
        ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController() is { } levels
            ? VisualLevel(shipLevel, shipVisualLevelMaximum, levels.GetAirshipMaxUpgradeLevel()) : 0;

    public static int VisualLevel(int level, int looks, int levels) => levels == 0 ? 0 : level * looks / levels;

    protected static IEarnedUpgrades? Earned => ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController() as IEarnedUpgrades;

    protected MissionControllerBase? OwnMissions =>
        MissionManager.Instance.GetActiveMissionController() is { } missions && missions.airshipOwnerType == airshipType ? missions : null;

    public override Steps OnAirshipTransitionInCompleteCoroutine()
    {
        if (transitionReason == ZooTransitionReason.Cruise) yield break;
        yield return All(CheckForAnimalCapture());
        // The animal that was just shown may live on another airship, so that this one has been unloaded meanwhile.
        if (!this.Alive) yield break;
        yield return All(CheckForUpgrades(Earned));
        if (!this.Alive) yield break;
        yield return All(CheckForSuccessfulBreed());
    }

    public abstract Steps CheckForUpgrades(IEarnedUpgrades? upgrades);

    protected Steps SpendOne(IEarnedUpgrades upgrades)
    {
        yield return All(upgrades.TriggerUpgrade());
        while (this.Alive && currentState != ZooAirshipState.INTERACTABLE) yield return NextFrame;
    }

    /// <summary>Upgrades the pen that the player has chosen, and shows it.</summary>
    public void UpgradeEnclosure(AnimalMeta? species, bool prepaidUpgrade)
    {
        if (GetEnclosureForAnimalMeta(species) is { } pen) Run(Improve(pen, prepaidUpgrade));
    }

    Steps Improve(ZooEnclosureSection pen, bool prepaidUpgrade)
    {
        const float cameraTravels = 0.5f;
        // The upgrade counts at once, even if the player leaves during the animation.
        bool grows = pen.UpgradeCheck(prepaidUpgrade);
        if (grows) Deeds.UpgradedAPen();
        selectedEnclosure = pen;
        yield return RealSeconds(cameraTravels);
        if (grows) yield return All(ShowGrowth(pen));
        // If the pen could not be upgraded, the airship must be usable again.
        if (currentState == ZooAirshipState.UPGRADING) currentState = ZooAirshipState.INTERACTABLE;
        selectedEnclosure = null;
        SelectEnclosure(pen);
    }

    protected override float BetweenPens => 0.15f;

    public override Steps CruiseSequence_EnclosureTicketValues()
    {
        energyGenerator?.HasShown = false;
        return base.CruiseSequence_EnclosureTicketValues();
    }

    protected override void OnSweep(float depth)
    {
        if (energyGenerator is { HasShown: false } generator && depth <= generator.Position.Z + MoneyOffset) generator.ShowEnergyValue();
    }
}
