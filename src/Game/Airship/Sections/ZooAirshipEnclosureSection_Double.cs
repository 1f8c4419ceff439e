/*
 * Fills the right place, then the left, and refuses a third pen through NoRoom. The base list
 * therefore holds the right pen first, and the chain of pens runs from right to left.
 */
namespace Trovano;

/// <summary>A section for two small pens. The right place is filled first.</summary>
public sealed class ZooAirshipEnclosureSection_Double : ZooAirshipEnclosureSection
{
    /// <summary>Stands there until the left pen is built.</summary>
    public GameObject? missingEnclosureVisual;

    public ZooEnclosureSection? leftEnclosure, rightEnclosure;

    public override bool IsSectionFull() => leftEnclosure is not null && rightEnclosure is not null;

    public override ZooEnclosureSection? AddEnclosure(GameObject? enclosurePrefab)
    {
        if (enclosurePrefab is null) return null;
        if (rightEnclosure is null)
        {
            missingEnclosureVisual?.On = true;
            return rightEnclosure = Place(enclosurePrefab, airship.ENCLOSURE_RIGHT);
        }
        if (leftEnclosure is not null) return NoRoom();
        leftEnclosure = Place(enclosurePrefab, airship.ENCLOSURE_LEFT);
        // Joins the two pens inside the section. Relink only joins pens across the borders of
        // sections.
        leftEnclosure.LinkPrev(rightEnclosure, reverseLink: true);
        (leftEnclosure.adjacentEnclosure, rightEnclosure.adjacentEnclosure) = (rightEnclosure, leftEnclosure);
        rightEnclosure.isRightEnclosure = true;
        missingEnclosureVisual?.On = false;
        return leftEnclosure;
    }
}
