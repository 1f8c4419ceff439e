namespace Trovano;

/// <summary>A pen on an airship.</summary>
public class ZooEnclosureSection : Component
{
    public AnimalMeta? animalMeta;
    public ZooEnclosureSection? nextEnclosure, previousEnclosure;
}
