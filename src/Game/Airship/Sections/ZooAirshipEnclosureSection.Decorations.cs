/*
 * Passes decoration changes to the pens of this section and asks them whether a decoration's area
 * is built. Fences and ground reach each pen in the list.
 */
namespace Trovano;

// Hands the player's decorations on to the pens.
public abstract partial class ZooAirshipEnclosureSection
{
    /// <summary>
    /// The query is lazy, so it stops at the first pen that returns an object, and the pens after
    /// it are not called.
    /// </summary>
    public virtual GameObject? UpdateSelectDecoration(DecorationData decoration, ZooEnclosureSection selected) =>
        sectionEnclosures.Select(pen => pen.UpdateSelectDecoration(decoration, selected)).FirstOrDefault(static home => home is not null);

    public virtual void UpdateSelectFences(DecorationData decoration, ZooEnclosureSection selected)
    {
        foreach (var pen in sectionEnclosures) pen.UpdateSelectFences(decoration, selected);
    }

    public void UpdateSelectGround(DecorationData decoration, ZooEnclosureSection selected)
    {
        foreach (var pen in sectionEnclosures) pen.UpdateSelectGround(decoration, selected);
    }

    /// <summary>
    /// Searches in the order of building and gives null if no pen matches.
    /// </summary>
    public ZooEnclosureSection? GetFirstEnclosureBuiltedInArea(DecorationData? decoration) => sectionEnclosures.Find(pen => pen.IsHasEnclosureBuiltedInArea(decoration));
    public bool IsHasEnclosureBuiltedInArea(DecorationData? decoration) => GetFirstEnclosureBuiltedInArea(decoration) is not null;
}
