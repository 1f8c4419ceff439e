/*
 * Keeps the pens of one piece of deck and ties them into the ship's chain of pens. Subclasses
 * decide in AddEnclosure where a pen goes and call Place to create it. Links between sections also
 * join the pens at their borders, so they have to be renewed with Relink once a pen is added.
 */
namespace Trovano;

/// <summary>A section of the deck with room for one pen or two.</summary>
public abstract class ZooAirshipEnclosureSection : Component, IHoldsPens
{
    protected ZooAirshipBase airship = null!;
    protected readonly List<ZooEnclosureSection> sectionEnclosures = [];

    /// <summary>Parts that flash when the ship reaches a level, by level.</summary>
    public ShipLevelUpgradeItems[] mapUpgradeElements = [];

    /// <summary>The neighbours on the deck. They may belong to another world.</summary>
    public ZooAirshipEnclosureSection? Next { get; private set; }
    public ZooAirshipEnclosureSection? Prev { get; private set; }

    public IEnumerable<ZooEnclosureSection> Pens => sectionEnclosures;
    public ZooEnclosureSection? FirstEnclosure => sectionEnclosures.FirstOrDefault();
    public ZooEnclosureSection? LastEnclosure => sectionEnclosures.LastOrDefault();
    public int EnclosureCount => sectionEnclosures.Count;

    /// <summary>
    /// Has to run before AddEnclosure, since the places of the pens are read from the airship.
    /// </summary>
    public void Initialise(ZooAirshipBase zooAirship) => airship = zooAirship;

    public abstract bool IsSectionFull();
    public abstract ZooEnclosureSection? AddEnclosure(GameObject? enclosurePrefab);

    public void LinkNext(ZooAirshipEnclosureSection? other, bool reverseLink)
    {
        // Null is stored too, which marks the end of the row. The former neighbour keeps its own
        // link.
        Next = other;
        if (other is null) return;
        // An empty section has no pen to join, so this step is skipped until a later Relink.
        if (LastEnclosure is { } last && other.FirstEnclosure is { } first) last.LinkNext(first, reverseLink: true);
        // Passing false stops the two methods from calling each other forever.
        if (reverseLink) other.LinkPrev(this, reverseLink: false);
    }

    public void LinkPrev(ZooAirshipEnclosureSection? other, bool reverseLink)
    {
        Prev = other;
        if (other is null) return;
        if (other.LastEnclosure is { } last && FirstEnclosure is { } first) first.LinkPrev(last, reverseLink: true);
        if (reverseLink) other.LinkNext(this, reverseLink: false);
    }

    public void Relink()
    {
        LinkNext(Next, reverseLink: true);
        LinkPrev(Prev, reverseLink: true);
    }

    protected ZooEnclosureSection Place(GameObject enclosurePrefab, int x)
    {
        var pen = enclosurePrefab.Copy(parent: Object);
        (pen.LocalPosition, pen.LocalRotation, pen.LocalScale) = (new(x, 0, airship.ENCLOSURE_Z), Quaternion.Identity, Vector3.One);
        var enclosure = pen.Get<ZooEnclosureSection>()!;
        // The list keeps the order of building, and FirstEnclosure and LastEnclosure depend on it
        // when sections are linked.
        sectionEnclosures.Add(enclosure);
        return enclosure;
    }

    protected static ZooEnclosureSection? NoRoom()
    {
        Log.Error("No room in section to add an enclosure");
        return null;
    }

    public void TriggerMapUpgradeFlash(ZooAirshipBase ship, int currentLevelIdx) => ship.FlashWhatIsNew(mapUpgradeElements, currentLevelIdx);
}
