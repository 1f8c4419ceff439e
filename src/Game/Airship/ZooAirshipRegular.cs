namespace Trovano;

public class ZooAirshipRegular : ZooAirshipBase
{
    public ZooEnclosureSection? ConstructEnclosure(AnimalMeta species) => null;
}
