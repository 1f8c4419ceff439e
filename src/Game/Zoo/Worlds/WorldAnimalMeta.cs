/*
 * Ties species to a world's area and ship type, and looks up the world's own data through
 * WorldManager at each access. A variant belongs here only if its base species is listed and
 * itself lists that variant.
 */
namespace Trovano;

/// <summary>The species of one world.</summary>
public sealed class WorldAnimalMeta
{
    public Area area = Area.None;
    public ZooAirshipType airshipType;
    public AnimalMeta[] animalsMeta = [];

    /// <summary>
    /// An area without a world logs an error and gives null.
    /// </summary>
    public WorldMeta? worldMeta => WorldManager.Instance.GetWorldMetaByArea(area);
    public AssetBundleMeta? assetBundleMeta => worldMeta?.assetBundleMeta;
    public bool isUsingAssetBundle => assetBundleMeta is not null;
    public int animalCount => animalsMeta.Length;

    public bool ContainsAnimal(AnimalMeta? species) => species is not null && Array.IndexOf(animalsMeta, species) >= 0;
    public bool ContainsAnimal(AnimalVariantMetaBase? variant) =>
        variant?.baseAnimalMeta is { } species && ContainsAnimal(species) && species.animalVariantsMeta.Contains(variant);
}
