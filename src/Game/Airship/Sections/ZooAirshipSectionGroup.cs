/*
 * Keeps a row of sections and a separately ordered list of their pens, and joins both to the
 * neighbouring groups. Linking goes down from group to section to pen, and moves the ship's first
 * and last pen outwards as groups are joined. Initialise has to come before linking or building,
 * because both read the parent airship. The base class builds no pens itself; subclasses override
 * the Construct methods for that.
 */
namespace Trovano;

/// <summary>
/// Sections of an airship that belong together: those of a world, or the one of a special pen. Linking two groups also links their pens.
/// </summary>
public class ZooAirshipSectionGroup : Component, IHoldsPens
{
    protected ZooAirshipBase parentZooAirship = null!;

    protected readonly List<ZooAirshipEnclosureSection> enclosureSections = [];

    /// <summary>
    /// In a world small pens come before big ones, and then they are sorted by their slots. On the deck they may stand in another order.
    /// </summary>
    protected readonly List<ZooEnclosureSection> enclosures = [];

    public ZooAirshipSectionGroup? Next { get; private set; }
    public ZooAirshipSectionGroup? Prev { get; private set; }

    public ZooAirshipEnclosureSection? FirstSection => enclosureSections.FirstOrDefault();
    public ZooAirshipEnclosureSection? LastSection => enclosureSections.LastOrDefault();
    public ZooEnclosureSection? FirstEnclosure => enclosures.FirstOrDefault();
    public ZooEnclosureSection? LastEnclosure => enclosures.LastOrDefault();
    public int SectionCount => enclosureSections.Count;

    // The chain of pens follows the order on the deck, which may differ from that of the list.
    ZooEnclosureSection? ChainStart => FirstSection?.FirstEnclosure;
    ZooEnclosureSection? ChainEnd => LastSection?.LastEnclosure;

    public int EnclosureCount => enclosures.Count;
    /// <summary>
    /// Follows the sections on the deck, not the sorted list of enclosures.
    /// </summary>
    public IEnumerable<ZooEnclosureSection> Pens => enclosureSections.SelectMany(static section => section.Pens);

    public virtual void Initialise(ZooAirshipBase zooAirship) => parentZooAirship = zooAirship;
    public virtual void ConstructAllEnclosures() { }
    public virtual ZooEnclosureSection? ConstructEnclosure(AnimalMeta? species) => null;
    public virtual void ConstructParkEnclosure() { }

    public void LinkNext(ZooAirshipSectionGroup? other, bool reverseLink)
    {
        // Unlike in a section, null is ignored here and an existing link stays. So Relink can pass
        // on a missing neighbour without harm.
        if (other is null) return;
        Next = other;
        if (LastSection is { } here && other.FirstSection is { } there) here.LinkNext(there, reverseLink: true);
        // If the ship's chain ended with this group, it now ends with the last pen of the other
        // one. An empty group leaves the end where it was.
        if (ChainEnd == parentZooAirship.LastEnclosure && other.ChainEnd is { } end) parentZooAirship.LastEnclosure = end;
        if (reverseLink) other.LinkPrev(this, reverseLink: false);
    }

    public void LinkPrev(ZooAirshipSectionGroup? other, bool reverseLink)
    {
        if (other is null) return;
        Prev = other;
        if (other.LastSection is { } there && FirstSection is { } here) here.LinkPrev(there, reverseLink: true);
        // The same at the front: the ship's first pen moves back to the start of the group before
        // this one.
        if (ChainStart == parentZooAirship.FirstEnclosure && other.ChainStart is { } start) parentZooAirship.FirstEnclosure = start;
        if (reverseLink) other.LinkNext(this, reverseLink: false);
    }

    /// <summary>
    /// Repeats the links to both neighbours, so that pens built since then are joined and the
    /// ship's ends are moved again.
    /// </summary>
    public void Relink()
    {
        LinkNext(Next, reverseLink: true);
        LinkPrev(Prev, reverseLink: true);
    }

    /// <summary>
    /// The cast turns -1 into a huge number, so one comparison rejects indexes on both sides of the
    /// range.
    /// </summary>
    public ZooAirshipEnclosureSection? GetSectionAtIndex(int index) => (uint)index < (uint)enclosureSections.Count ? enclosureSections[index] : null;

    public ZooEnclosureSection? GetEnclosureFromAnimalMeta(AnimalMeta? species)
    {
        // Without this check, null would match a pen that has no species of its own.
        if (species is null) return null;
        foreach (var enclosure in enclosures)
            if (enclosure.animalMeta == species) return enclosure;
        return null;
    }

    public void AddEnclosureSection(ZooAirshipEnclosureSection? section, bool addEnclosures)
    {
        if (section is null) return;
        // Has to come before Add, while LastSection is still the former last one.
        LastSection?.LinkNext(section, reverseLink: true);
        enclosureSections.Add(section);
        // With false, the caller has to enter the pens in the sorted list itself.
        if (addEnclosures) enclosures.AddRange(section.Pens);
    }

    /// <summary>
    /// Copies a template into the row and returns null if there is none to copy. The index may run
    /// from 0 to the current count. Put at 1 between A and B, the new section is linked to A at 0
    /// and B at 2.
    /// </summary>
    public ZooAirshipEnclosureSection? ConstructSectionAtIndex(bool isSingleSection, int sectionIdx)
    {
        var template = isSingleSection ? parentZooAirship.enclosureSectionSingle : parentZooAirship.enclosureSectionDouble;
        if (template?.Copy(parent: Object).Get<ZooAirshipEnclosureSection>() is not { } section) return null;
        section.Initialise(parentZooAirship);
        enclosureSections.Insert(sectionIdx, section);
        if (enclosureSections.Count == 1) return section;
        // At either end of the row the neighbour is null. The section is still empty here, so its
        // pens are joined only by a Relink after AddEnclosure.
        section.LinkPrev(GetSectionAtIndex(sectionIdx - 1), reverseLink: true);
        section.LinkNext(GetSectionAtIndex(sectionIdx + 1), reverseLink: true);
        return section;
    }

    /// <summary>
    /// Places follow from the index, so this has to run again after a section is inserted. The
    /// third section stands at twice the section length.
    /// </summary>
    public void PositionSections()
    {
        for (int i = 0; i < enclosureSections.Count; i++)
            enclosureSections[i].LocalPosition = new(0, 0, i * parentZooAirship.SHIP_SECTION_LENGTH);
    }
}
