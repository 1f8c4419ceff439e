namespace Trovano;

/// <summary>The sections of one world. Small pens come before big ones, and each kind is sorted by the slots of the species.</summary>
public sealed class ZooAirshipWorldSectionGroup : ZooAirshipSectionGroup
{
    readonly List<AnimalMeta> _GetUnlockedAnimalsSorted_worldUnlockedAnimals = [];

    public WorldMeta? worldMeta { get; private set; }

    public void Initialise(ZooAirshipBase zooAirship, WorldMeta animalWorldMeta)
    {
        Initialise(zooAirship);
        worldMeta = animalWorldMeta;
    }

    /// <summary>Returns the same list each time: the next call fills it anew.</summary>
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

    /// <summary>How many pens come before that of this species.</summary>
    int PlaceOf(AnimalMeta species, bool isBig)
    {
        int place = 0;
        foreach (var other in enclosures)
            if (isBig && !other.isBig || other.isBig == isBig && other.animalMeta is { } own && own.zooSlot < species.zooSlot) place++;
        return place;
    }

    /// <summary>The section in which the new pen fits at this place. If there is none, one is added.</summary>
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

    /// <summary>The park of a world is always its last section.</summary>
    public override void ConstructParkEnclosure()
    {
        if (worldMeta?.enclosurePrefab is not { } park || ConstructSectionAtIndex(true, enclosureSections.Count) is not { } section) return;
        if (section.AddEnclosure(park) is { } enclosure) enclosures.Add(enclosure);
        section.Relink();
    }
}
