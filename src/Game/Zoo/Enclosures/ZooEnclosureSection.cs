namespace Trovano;

/// <summary>A pen on an airship.</summary>
public class ZooEnclosureSection : Component
{
    public AnimalMeta? animalMeta;
    public ZooEnclosureSection? nextEnclosure, previousEnclosure;

    public virtual bool HasAnimal(string animalId) => false;
    public virtual ZooAnimal? GetAnimalFromList(string animalId) => null;
    public virtual void SpawnAnimalImmediate(out ZooAnimal? zooAnimal, out BabyAnimal? babyAnimal, AnimalVariantMetaBase animalVariantMeta, int spawnPointIdx, bool checkForDuplicates) =>
        (zooAnimal, babyAnimal) = (null, null);
    public virtual void AnimalAdded() { }
}
