/*
 * Remembers the animal on which the next ride begins and the baby that comes along, each with one
 * saved value for the ocean and one for elsewhere. SetStartingAnimal puts the previous choice into
 * OwnSteed before it overwrites the saved id. GetStartingAnimal turns that id into a skin, goes
 * back to the remembered choice if the animal is no longer available, and draws a new skin if the
 * ride may begin on any of the pen. StartingAnimalMeta caches the result, so it has to change
 * together with StartingID.
 */
namespace Trovano;

// Which animal the next ride begins on, and which baby comes along. The ocean has its own choice of both.
public sealed partial class ZooManager
{
    const string FirstAnimal = "buffalo0";

    public string firstStartingAnimalId = FirstAnimal, firstStartingAnimalIdOcean = "clownfish0";

    /// <summary>Stands behind an animal's id if the rides began on any animal of its pen.</summary>
    const char OrAnother = '*';

    AnimalVariantMeta? startingAnimalMeta, startingAnimalMetaOcean;
    OwnBefore? ownRegular, ownOcean;

    /// <summary>
    /// Created on first use, since a field initialiser cannot read another instance field. A later
    /// change of firstStartingAnimalId no longer reaches this default.
    /// </summary>
    CloudString startingIdRegular => field ??= new("startingID", firstStartingAnimalId, PersistenceType.Latest);
    CloudString startingIdOcean => field ??= new("startingIDOcean", firstStartingAnimalIdOcean, PersistenceType.Latest);
    readonly CloudInt randomRegular = new("startingAnimalIsRandom", 0, PersistenceType.Latest);
    readonly CloudInt randomOcean = new("startingAnimalIsRandomOcean", 0, PersistenceType.Latest);
    readonly CloudString regularCompanionID = new("companionID", PersistenceType.Latest);
    readonly CloudString oceanCompanionID = new("ocean_companionID", PersistenceType.Latest);

    static bool Ocean => WorldManager.Instance.IsOcean;

    public CloudString StartingID => Ocean ? startingIdOcean : startingIdRegular;
    OwnBefore OwnSteed => Ocean ? ownOcean ??= new("startingIDOcean", firstStartingAnimalIdOcean) : ownRegular ??= new("startingID", firstStartingAnimalId);
    public CloudInt StartingAnimalIsRandom => Ocean ? randomOcean : randomRegular;

    public AnimalVariantMeta? StartingAnimalMeta
    {
        get => Ocean ? startingAnimalMetaOcean : startingAnimalMeta;
        set
        {
            if (Ocean) startingAnimalMetaOcean = value;
            else startingAnimalMeta = value;
        }
    }

    public AnimalVariantMeta? GetStartingAnimal()
    {
        var animals = AnimalManager.Instance;
        // A race with a known animal of its own wins over the saved choice and leaves both the
        // saved values and the cache untouched.
        if (PVPManager.IsRacing && PVPManager.Instance.data.StartingAnimal is { Length: > 0 } racer
            && animals.GetAnimalVariant(racer) is { } chosen) return chosen;
        StartingAnimalMeta ??= animals.GetAnimalVariant(StartingID.Value);
        // The saved id is tested, not the cached skin, because after a random draw the two may
        // differ.
        if (StartingAnimalMeta is { } gone && !IsAniamlAvailable(StartingID.Value))
        {
            // The animal was only lent, or not even the first one is caught yet.
            string before = OwnSteed.Value.TrimEnd(OrAnother);
            // If OwnSteed holds "zebra3*", before is "zebra3", which differs from the stored text,
            // so the random flag becomes 1; a stored "zebra3" gives 0. If that animal is not
            // available either, the first unlocked skin of the lost animal's species steps in,
            // then a random owned one.
            if (IsAniamlAvailable(before))
                (StartingAnimalMeta, StartingAnimalIsRandom.Value) = (animals.GetAnimalVariant(before), OwnSteed.Value == before ? 0 : 1);
            else StartingAnimalMeta = Unlocked(gone.baseAnimalMeta, false, true).FirstOrDefault() as AnimalVariantMeta
                ?? GetRandomCapturedAnimal(gone.baseAnimalMeta);
            if (StartingAnimalMeta is { } next) StartingID.Value = next.id;
        }
        // Reached without a skin when the saved id is unknown to AnimalManager. Only the cache
        // falls back here; StartingID keeps its value.
        StartingAnimalMeta ??= animals.GetAnimalVariant(FirstAnimal);
        // Drawn anew on each call that gets this far. The drawn skin goes into the cache only,
        // while StartingID goes on standing for the pen.
        if (StartingAnimalIsRandom.Value > 0) StartingAnimalMeta = GetRandomCapturedAnimal(StartingAnimalMeta?.baseAnimalMeta);
        return StartingAnimalMeta;
    }

    /// <summary>Any skin of the species that the player owns; the present animal if there is none.</summary>
    public AnimalVariantMeta? GetRandomCapturedAnimal(AnimalMeta? species)
    {
        if (species is not null && !species.genusName.IsGroup)
        {
            // The loop below passes over this many owned skins: a draw of 2 returns the third.
            // Math.Max keeps the range from being empty when nothing is unlocked.
            int left = World.Dice.Range(0, Math.Max(Unlocked(species, false, true).Count, 1));
            foreach (var variant in species.animalVariantsMeta)
                if (Owned(variant.id) >= 1 && left-- == 0) return variant;
        }
        return StartingAnimalMeta;
    }

    public void SetStartingAnimal(AnimalVariantMetaBase? variant, bool isRandom)
    {
        if (variant is null)
        {
            Log.Error("Animal has no variant meta");
            return;
        }
        // Has to run before the id and the flag are overwritten, because it reads both. Owned
        // looks at the saved number alone, so an animal that is only lent is not passed as his.
        OwnSteed.Keep(StartingAnimalIsRandom.Value > 0 ? StartingID.Value + OrAnother : StartingID.Value, isHis: Owned(StartingID.Value) > 0);
        StartingAnimalMeta = variant as AnimalVariantMeta ?? AnimalManager.Instance.GetAnimalVariant(variant.id);
        StartingID.Value = variant.id;
        StartingAnimalIsRandom.Value = isRandom ? 1 : 0;
        UIController.Instance.zooAnimalInfoPanel.Live?.SwitchActionButton(ActionButtonType.Play);
        Cloud.Provider.Storage.SaveToDisk();
    }

    public bool IsAnimalStartingAnimal(Animal animal) => animal.animalVariantMeta?.id == StartingID.Value;

    /// <summary>Whether rides begin on any animal of this pen.</summary>
    public bool IsEnclosureStartingEnclosure(ZooEnclosureSection enclosure) => StartingAnimalIsRandom.Value >= 1
        && AnimalManager.Instance.GetAnimalVariant(StartingID.Value)?.genusName == enclosure.animalMeta?.genusName;

    /// <summary>
    /// Follows the airship loaded last, not the world as the steed does. Any other airship type
    /// throws, so a new one needs a case here before companions are used with it.
    /// </summary>
    CloudString CompanionID => ZooAirshipManager.Instance.lastAirshipLoaded switch
    {
        ZooAirshipType.REGULAR or ZooAirshipType.SPACE => regularCompanionID,
        ZooAirshipType.OCEAN => oceanCompanionID,
        _ => throw new InvalidOperationException("Unsupported"),
    };

    public void SetCompanionAnimal(AnimalVariantMetaBase? variant)
    {
        if (variant is null) return;
        CompanionID.Value = variant.id;
        UIController.Instance.zooAnimalInfoPanel.Live?.SwitchActionButton(ActionButtonType.Play);
        Cloud.Provider.Storage.SaveToDisk();
    }

    /// <summary>
    /// Null if no companion was saved or its id is unknown to AnimalManager.
    /// </summary>
    public AnimalVariantMeta? GetCompanionAnimal() =>
        CompanionID.Value is { Length: > 0 } id ? AnimalManager.Instance.GetAnimalVariant(id) : null;

    public bool IsCompanionAnimal(BabyAnimal? baby) => baby is not null && baby.animalVariantMeta?.id == CompanionID.Value;
}
