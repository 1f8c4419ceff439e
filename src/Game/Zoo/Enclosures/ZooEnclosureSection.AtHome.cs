namespace Trovano;

// Nobody comes home to empty pens: one animal stands there already, and the others come out of their house.
public partial class ZooEnclosureSection
{
    AnimalVariantMetaBase? atHome;

    /// <summary>Begins to make the model of the animal that stands there first, while other pens make theirs.</summary>
    public void ExpectSomebodyAtHome()
    {
        atHome = AtHome(genus);
        if (atHome is not null) AnimalLook.Prepare(genus.Name, atHome.id);
    }

    /// <summary>The animal that stands in the pen as soon as it can be seen.</summary>
    public static AnimalVariantMetaBase? AtHome(GenusName genus) =>
        (ZooManager.Instance.GetGenusUnlockedVariantsMeta(genus) ?? [])
            .FirstOrDefault(static variant => !IsBreeding(variant) && !AnimalManager.Instance.IsAnimalLocked(variant.id, true));

    public void HaveSomebodyAtHome()
    {
        if (atHome is null || ZooAirshipManager.Instance.GetAirship()?.breedingEnclosure == this) return;
        SpawnAnimalImmediate(out var animal, out _, atHome, spawnPointIdx: 0, checkForDuplicates: true);
        animal?.BeAtHome();
        spawnedCount = 0;
    }
}
