namespace Trovano;

// Nobody comes home to empty pens: the animals are there already. Those for whom there is no place yet come out of their house.
public partial class ZooEnclosureSection
{
    AnimalVariantMetaBase[] atHome = [];

    /// <summary>Begins to make the models of the animals that stand there first, while other pens make theirs.</summary>
    public void ExpectAnimalsAtHome()
    {
        atHome = [.. AtHome(genus).Take(animalSpawnPoints.Length)];
        foreach (var variant in atHome) AnimalLook.Prepare(genus.Name, variant.id);
    }

    /// <summary>The animals that may stand in the pen as soon as it can be seen.</summary>
    public static IEnumerable<AnimalVariantMetaBase> AtHome(GenusName genus) =>
        (ZooManager.Instance.GetGenusUnlockedVariantsMeta(genus) ?? [])
            .Where(static variant => !IsBreeding(variant) && !AnimalManager.Instance.IsAnimalLocked(variant.id, true))
            .Take(ZooManager.Instance.GetMaxInitialAnimalCount());

    public void HaveAnimalsAtHome()
    {
        if (ZooAirshipManager.Instance.GetAirship()?.breedingEnclosure == this) return;
        foreach (var (place, variant) in atHome.Index())
        {
            SpawnAnimalImmediate(out var animal, out _, variant, place, checkForDuplicates: true);
            animal?.BeAtHome();
        }
        spawnedCount = 0;
    }
}
