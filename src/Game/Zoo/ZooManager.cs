namespace Trovano;

/// <summary>The animals that the player owns, and what they earn.</summary>
public sealed class ZooManager : Singleton<ZooManager>
{
    public int TimeLeftOnCruise => 0;

    public AnimalVariantMeta? GetStartingAnimal() => AnimalManager.Instance.GetAnimalVariant("buffalo0");
    public AnimalVariantMeta? GetCompanionAnimal() => null;
    public void SetStartingAnimal(AnimalVariantMetaBase variant, bool isRandom) { }
    public bool CanCaptureAnimal(Animal? animal, bool fromRevive = false) => false;
    public int AnimalCountTotal_AlreadyGet() => 0;
    public int AnimalCount(AnimalVariantMetaBase variant) => 0;
    public int GetGenusAnimalCount(GenusName genus, bool ignoreSubscribeAnimal = false, bool ignoreIapAnimal = false) => 0;
    public bool HasAnimal(AnimalVariantMetaBase? variant) => variant is not null && HasAnimalById(variant.id);
    public bool IsAnimalTamed(AnimalVariantMetaBase variant) => HasAnimal(variant);
    public int GetNPSEnclosureBuildCostRounded(AnimalMeta species) => species.enclosureCost;
    public bool HasAnimalById(string variantId) => false;
    public bool IsAniamlAvailable(string animalId) => HasAnimalById(animalId);
    public ZooAnimal? AddIndividualAnimal(AnimalVariantMetaBase variant, string animalName, bool constructEnclosure) => null;
    public ZooAnimal? AddAnimalByAnimalId(string variantId) => null;
    public void AddDatabaseAnimal(string variantId) { }
    public int GetAverageTourValue() => 0;
    public int GetAverageTourValueForIAP() => 0;
    public int GetNiceRoundedNumber(int startingValue) => startingValue;
    public int GetTotalUpgradeCount(Area area) => 0;
    public int GetPassengerCount() => 0;
    public int GetFamilyCount(int passengers) => 0;
    public bool HasAnimalName(string id) => false;
    public string GetAnimalName(string id) => "";
    public string GetAnimalGenderString(string id) => "M";
    public void AddNameToDatabase(string id, string nameKey) { }
    public void RenameAnimal(AnimalVariantMetaBase animal, string nameKey) { }
    public void UIResponse_StartCruise() { }
    public void InitialiseBackwardsCompatibility() { }
}
