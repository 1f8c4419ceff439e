namespace Trovano;

/// <summary>The sections of one world. Small pens stand before big ones, each kind by the species' slots.</summary>
public sealed class ZooAirshipWorldSectionGroup : ZooAirshipSectionGroup
{
    readonly List<AnimalMeta> _GetUnlockedAnimalsSorted_worldUnlockedAnimals = [];

    public WorldMeta? worldMeta { get; private set; }

    public void Initialise(ZooAirshipBase zooAirship, WorldMeta animalWorldMeta)
    {
        Initialise(zooAirship);
        worldMeta = animalWorldMeta;
    }

    /// <summary>The same list at every call.</summary>
    public List<AnimalMeta>? GetUnlockedAnimalsSorted()
    {
        if (worldMeta?.worldAnimalMeta is not { } world) return null;
        var unlocked = _GetUnlockedAnimalsSorted_worldUnlockedAnimals;
        unlocked.Clear();
        foreach (var species in world.animalsMeta)
        {
            if (!IsUnlocked(species)) continue;
            if (species.enclosurePrefab is null) Log.Error($"{species.genusName} has no enclosure prefab");
            else unlocked.Add(species);
        }
        unlocked.Sort(SortUnlockedAnimals);
        return unlocked;
    }

    static bool IsUnlocked(AnimalMeta species) =>
        npsManager.Instance.IsActive ? npsManager.Instance.IsAnimalUnlocked(species.genusName) : species.HasZooSlotVerified();

    public int SortUnlockedAnimals(AnimalMeta? a, AnimalMeta? b)
    {
        if (a == b || a is null || b is null) return 0;
        return IsBig(a) != IsBig(b) ? IsBig(a).CompareTo(IsBig(b)) : a.zooSlot.CompareTo(b.zooSlot);
    }

    static bool IsBig(AnimalMeta species) => species.enclosurePrefab?.Get<ZooEnclosureSection>() is { isBig: true };

    public override void ConstructAllEnclosures()
    {
        foreach (var species in GetUnlockedAnimalsSorted() ?? []) ConstructEnclosure(species);
        if (ParkManager.Instance.AreParksUnlocked()) ConstructParkEnclosure();
        Relink();
    }

    public override ZooEnclosureSection? ConstructEnclosure(AnimalMeta? species)
    {
        if (species?.enclosurePrefab is not { } template || template.Get<ZooEnclosureSection>() is not { } pen) return null;
        int place = PlaceOf(species, pen.isBig);
        if (SectionFor(place, pen.isBig) is not { } section) return null;
        var enclosure = section.AddEnclosure(template);
        if (enclosure is not null) enclosures.Insert(place, enclosure);
        section.Relink();
        return enclosure;
    }

    /// <summary>How many pens stand before this species in the order of small, big and slots.</summary>
    int PlaceOf(AnimalMeta species, bool isBig)
    {
        int place = 0;
        foreach (var other in enclosures)
            if (isBig && !other.isBig || other.isBig == isBig && other.animalMeta is { } own && own.zooSlot < species.zooSlot) place++;
        return place;
    }

    /// <summary>The section that has the place free; a full one gets a neighbour.</summary>
    ZooAirshipEnclosureSection? SectionFor(int place, bool isBig)
    {
        int index = 0;
        foreach (var section in enclosureSections)
        {
            place -= section.EnclosureCount;
            if (place <= 0)
            {
                if (!section.IsSectionFull() && !isBig) return section;
                index++;
                break;
            }
            index++;
        }
        return ConstructSectionAtIndex(isBig, index);
    }

    /// <summary>The world's own park is always its last section.</summary>
    public override void ConstructParkEnclosure()
    {
        if (worldMeta?.enclosurePrefab is not { } park || ConstructSectionAtIndex(true, enclosureSections.Count) is not { } section) return;
        if (section.AddEnclosure(park) is { } enclosure) enclosures.Add(enclosure);
        section.Relink();
    }
}
