namespace Trovano;

// How many babies the player has, and how many he can have.
public sealed partial class BreedingManager
{
    static IEnumerable<AnimalVariantMeta> Bred(AnimalMeta species) =>
        species.animalVariantsMeta.Where(static variant => !variant.IsCantBeBreed() && variant.hasBeenBred.Value);

    public int GetBabiesCollectedInGenus(AnimalMeta species) => Bred(species).Count();
    public int GetEndangeredBabiesCollectedInGenus(AnimalMeta species) => Bred(species).Count(static variant => variant.usedInAOTD);

    /// <summary>Some variants count only if the player has caught them.</summary>
    public int GetPossibleBabiesInGenus(AnimalMeta species) => species.animalVariantsMeta.Count(
        static variant => !variant.cantBeBreed && (!variant.doNotCountUnlessCaptured || ZooManager.Instance.IsAnimalTamed(variant)));

    /// <summary>Species with a pen on the ships. The horse of the lesson and the guests of festivals have none, so they have no babies.</summary>
    static IEnumerable<AnimalMeta> AtHome => Enum.GetValues<Area>().Where(static area => area > Area.Tutorial).SelectMany(AnimalManager.Instance.SpeciesOf);

    public int GetBabyCollectionCount() => AtHome.Sum(GetBabiesCollectedInGenus);
    public int GetTotalPossibleBabyCount() => AtHome.Sum(GetPossibleBabiesInGenus);

    /// <summary>How many rides a baby has taken part in, for the play report.</summary>
    internal int ridesWithABaby;

    [Reported] static int Babies => Existing?.GetBabyCollectionCount() ?? 0;
    [Reported] static int RidesWithABaby => Existing?.ridesWithABaby ?? 0;
}
