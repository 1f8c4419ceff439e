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

    /// <summary>The lesson's horse and the guests of festivals have no pen here, and without a pen there is no baby.</summary>
    static IEnumerable<AnimalMeta> AtHome => Enum.GetValues<Area>().Where(static area => area > Area.Tutorial).SelectMany(AnimalManager.Instance.SpeciesOf);

    public int GetBabyCollectionCount() => AtHome.Sum(GetBabiesCollectedInGenus);
    public int GetTotalPossibleBabyCount() => AtHome.Sum(GetPossibleBabiesInGenus);

    /// <summary>Rides on which one came along.</summary>
    internal int ridesWithABaby;

    [Reported] static int Babies => Existing?.GetBabyCollectionCount() ?? 0;
    [Reported] static int RidesWithABaby => Existing?.ridesWithABaby ?? 0;
}
