/*
 * Holds one pen at the left x position. A null prefab gives null silently, while a second pen is
 * refused with a logged error.
 */
namespace Trovano;

public sealed class ZooAirshipEnclosureSection_Single : ZooAirshipEnclosureSection
{
    public ZooEnclosureSection? singleEnclosure;

    public override bool IsSectionFull() => singleEnclosure is not null;

    public override ZooEnclosureSection? AddEnclosure(GameObject? enclosurePrefab)
    {
        if (enclosurePrefab is null) return null;
        return IsSectionFull() ? NoRoom() : singleEnclosure = Place(enclosurePrefab, airship.ENCLOSURE_LEFT);
    }
}
