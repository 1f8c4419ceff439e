namespace Trovano;

// Builds the airship: a group of sections for each world, in the order of the worlds, and the parts on the hull.
public partial class ZooAirshipBase
{
    public virtual void PreConstruct() { }

    public virtual void Construct()
    {
        Construct_SectionsAndEnclosures();
        Construct_SideDetails();
        Construct_Cannon();
    }

    /// <summary>The worlds of this airship that the player has unlocked, and those from which somebody lives here because they were lent to him.</summary>
    public virtual List<WorldMeta> GetAssignedWorlds()
    {
        var controller = ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController();
        return WorldManager.Instance.WorldList.FindAll(world =>
            world is { worldAnimalMeta: { } species, area: not (Area.None or Area.Tutorial) } && species.airshipType == airshipType
            && (controller?.IsAreaUnlocked(world.area) == true || Array.Exists(species.animalsMeta, LivesHere)));
    }

    static bool LivesHere(AnimalMeta species) => species.hasZooSlot.Value && ZooManager.Instance.Tamed(species) > 0;

    public virtual void Construct_SectionsAndEnclosures()
    {
        foreach (var world in GetAssignedWorlds())
        {
            if (world.worldAnimalMeta is not { animalsMeta.Length: > 0 }) continue;
            var group = ConstructWorldSectionGroup(world);
            group.ConstructAllEnclosures();
            FindChainEnds(group);
        }
        ConstructBreedingEnclosure();
    }

    public ZooAirshipWorldSectionGroup ConstructWorldSectionGroup(WorldMeta world)
    {
        var group = Object.Add(new GameObject($"{world.area}Enclosures")).Add<ZooAirshipWorldSectionGroup>();
        group.Initialise(this, world);
        int index = 0;
        for (int i = 0; i < sectionGroups.Count; i++)
            if (sectionGroups[i] is ZooAirshipWorldSectionGroup other && other.worldMeta!.area < world.area) index = i + 1;
        sectionGroups.Insert(index, group);
        if (index == 0) return group;
        var before = sectionGroups[index - 1];
        var after = before.Next;
        group.LinkPrev(before, reverseLink: true);
        group.LinkNext(after, reverseLink: true);
        return group;
    }

    public virtual void Construct_SideDetails()
    {
        for (var group = FirstSectionGroup; group is not null; group = group.Next)
            if (group is ZooAirshipWorldSectionGroup) AddSide();
    }

    void AddSide()
    {
        if (airshipSidesPrefab is { } side) shipSides.Add(side.Copy(parent: Object));
    }

    public virtual void Construct_Cannon()
    {
        if (cannonPrefab is null || cannonRoot is null) return;
        var cannon = cannonPrefab.Copy(parent: cannonRoot);
        (cannon.LocalPosition, cannon.LocalRotation, cannon.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
        cannonInstance = cannon.Get<ZooAirshipCannon>();
    }

    /// <summary>Adds a pen for a species that has just been unlocked.</summary>
    public virtual ZooEnclosureSection? ConstructEnclosure(AnimalMeta? species)
    {
        if (species?.baseWorldMeta?.worldMeta is not { } world) return null;
        var group = GetWorldSectionGroupFromWorldMeta(world) ?? ConstructWorldSectionGroup(world);
        var enclosure = group.ConstructEnclosure(species);
        JoinToNeighbours(group);
        PostConstruct();
        return enclosure;
    }

    /// <summary>Links the pens of a group with those before and after it. Otherwise the chain of pens would end at the new one.</summary>
    protected void JoinToNeighbours(ZooAirshipSectionGroup grown)
    {
        grown.Relink();
        FindChainEnds(grown);
    }

    /// <summary>Finds the first and the last pen of the ship again, because new pens may have been added before or after them.</summary>
    void FindChainEnds(ZooAirshipSectionGroup grown)
    {
        _firstEnclosure ??= grown.FirstEnclosure;
        _lastEnclosure ??= grown.LastEnclosure;
        while (_firstEnclosure?.prevEnclosure is { } before) _firstEnclosure = before;
        while (_lastEnclosure?.nextEnclosure is { } behind) _lastEnclosure = behind;
    }

    public ZooAirshipWorldSectionGroup? GetWorldSectionGroupFromWorldMeta(WorldMeta? world)
    {
        if (world is null) return null;
        foreach (var group in sectionGroups)
            if (group is ZooAirshipWorldSectionGroup own && own.worldMeta == world) return own;
        return null;
    }

    public virtual ZooEnclosureSection? GetEnclosureForAnimalMeta(AnimalMeta? species) =>
        species?.baseWorldMeta?.worldMeta is { } world ? GetWorldSectionGroupFromWorldMeta(world)?.GetEnclosureFromAnimalMeta(species) : null;
}
