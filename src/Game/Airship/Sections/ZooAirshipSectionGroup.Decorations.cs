/*
 * Passes decoration changes from the group to its sections, which pass them on to their pens.
 * Searches follow the order on the deck.
 */
namespace Trovano;

// Hands the player's decorations on to the sections.
public partial class ZooAirshipSectionGroup
{
    /// <summary>
    /// Stops at the first section that returns an object, so later sections are not called.
    /// </summary>
    public virtual GameObject? UpdateSelectDecoration(DecorationData decoration, ZooEnclosureSection selected) =>
        enclosureSections.Select(section => section.UpdateSelectDecoration(decoration, selected)).FirstOrDefault(static home => home is not null);

    public virtual void UpdateSelectFences(DecorationData decoration, ZooEnclosureSection selected)
    {
        foreach (var section in enclosureSections) section.UpdateSelectFences(decoration, selected);
    }

    public void UpdateSelectGround(DecorationData decoration, ZooEnclosureSection selected)
    {
        foreach (var section in enclosureSections) section.UpdateSelectGround(decoration, selected);
    }

    /// <summary>
    /// Takes the first match of any kind. A call through IHoldsPens reaches the extension in
    /// PenDecorations instead, which prefers pens whose genus is no group.
    /// </summary>
    public ZooEnclosureSection? GetFirstEnclosureBuiltedInArea(DecorationData? decoration) =>
        enclosureSections.Select(section => section.GetFirstEnclosureBuiltedInArea(decoration)).FirstOrDefault(static pen => pen is not null);

    public bool IsHasEnclosureBuiltedInArea(DecorationData? decoration) => GetFirstEnclosureBuiltedInArea(decoration) is not null;
}
