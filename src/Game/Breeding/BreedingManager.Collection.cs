namespace Trovano;

// How many babies there are, and how many there can be.
public sealed partial class BreedingManager
{
    static IEnumerable<AnimalVariantMeta> Bred(AnimalMeta species) =>
        species.animalVariantsMeta.Where(static variant => !variant.IsCantBeBreed() && variant.hasBeenBred.Value);

    public int GetBabiesCollectedInGenus(AnimalMeta species) => Bred(species).Count();
    public int GetEndangeredBabiesCollectedInGenus(AnimalMeta species) => Bred(species).Count(static variant => variant.usedInAOTD);

    /// <summary>Some count only for those who have them.</summary>
    public int GetPossibleBabiesInGenus(AnimalMeta species) => species.animalVariantsMeta.Count(
        static variant => !variant.cantBeBreed && (!variant.doNotCountUnlessCaptured || ZooManager.Instance.IsAnimalTamed(variant)));

    public int GetBabyCollectionCount() => AnimalManager.Instance.GetAnimalsMeta().Sum(GetBabiesCollectedInGenus);
    public int GetTotalPossibleBabyCount() => AnimalManager.Instance.GetAnimalsMeta().Sum(GetPossibleBabiesInGenus);

    /// <summary>Rides on which one came along.</summary>
    internal int ridesWithABaby;

    [Reported] static int Babies => Existing?.GetBabyCollectionCount() ?? 0;
    [Reported] static int RidesWithABaby => Existing?.ridesWithABaby ?? 0;
}
