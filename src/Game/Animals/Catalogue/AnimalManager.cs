namespace Trovano;

/// <summary>Knows every species and skin.</summary>
public sealed class AnimalManager : Singleton<AnimalManager>
{
    public AnimalMeta?[] GetAnimalsMeta() => [];
    public AnimalMeta? GetAnimalMeta(GenusName genus) => null;
    public AnimalVariantMeta? GetAnimalVariant(string variantId) => null;
    public WorldAnimalMeta? GetWorldAnimalMeta(Area area) => WorldManager.Instance.GetWorldMetaByArea(area)?.worldAnimalMeta;
    public ZooAirshipType GetAnimalAirshipType(AnimalVariantMetaBase? variant) => ZooAirshipType.REGULAR;
    public ZooAirshipType GetAnimalAirshipTypeById(string variantId) => GetAnimalAirshipType(GetAnimalVariant(variantId));
    public bool IsAnimalLocked(string variantId, bool needBaseAnimal) => GetAnimalVariant(variantId) is null;
    public string GetAnimalUnlockedDesc(string variantId) => "";
    public void ApplyPassiveBabyUpgrades() { }
}
