namespace Trovano;

// Pens that don't belong to a species of a world: that of the epic animals, the parks, and those that other managers add.
public partial class ZooAirshipRegular
{
    public ZooEnclosureSection? epicEnclosure;

    public override void Construct_SectionsAndEnclosures()
    {
        base.Construct_SectionsAndEnclosures();
        EvolutionManager.Instance.ConstructEvolutionSectionGroup(this);
        VipManager.Instance.ConstructVipSectionGroup(this);
        if (FirstSection?.FirstEnclosure is { } first) _firstEnclosure = first;
        // Before the animals are put into all pens of the chain, which happens in this very frame.
        if (epicEnclosure is ZooSpecialEnclosure { IsLivedIn: true }) OnSpecialEnclosureBuilt();
    }

    /// <summary>Adds a group before those of the worlds.</summary>
    /// <param name="behind">The group after which it comes; null for the first one behind the gate.</param>
    public void AddSectionGroup(ZooAirshipSectionGroup? group, ZooAirshipSectionGroup? behind = null)
    {
        if (group is not null) sectionGroups.Insert(behind is null ? 0 : sectionGroups.IndexOf(behind) + 1, group);
    }

    /// <summary>Links the pen of the epic animals to the chain again after the first section has changed.</summary>
    public void RelinkSpecialEnclosure()
    {
        if (epicEnclosure is { } special && _firstEnclosure == special) special.LinkNext(FirstSection?.FirstEnclosure, reverseLink: true);
    }

    public void OnSpecialEnclosureBuilt()
    {
        if (epicEnclosure is not { } special || _firstEnclosure == special) return;
        special.LinkNext(_firstEnclosure, reverseLink: true);
        _firstEnclosure = special;
    }

    public override ZooEnclosureSection? ConstructEnclosure(AnimalMeta? species) =>
        species?.genusName == GenusName.epic ? epicEnclosure : base.ConstructEnclosure(species);

    public override ZooEnclosureSection? GetEnclosureForAnimalMeta(AnimalMeta? species)
    {
        if (species?.genusName == GenusName.epic) return epicEnclosure;
        if (species?.genusName == GenusName.vip) return VipManager.Instance.vipEnclosure.Live;
        if (species?.genusName == GenusName.evolution) return EvolutionManager.Instance.evolutionEnclosure.Live;
        return base.GetEnclosureForAnimalMeta(species);
    }

    public override void OnAirshipUpgraded(int currentLevel)
    {
        base.OnAirshipUpgraded(currentLevel);
        if (currentLevel == ParkManager.unlockShipLevel) npsUnlockParkEnclosure();
        AdjustSectionPositions();
        AdjustSidePositions();
    }

    public void npsUnlockParkEnclosure()
    {
        foreach (var group in sectionGroups)
        {
            group.ConstructParkEnclosure();
            JoinToNeighbours(group);
        }
        PostConstruct();
    }
}
