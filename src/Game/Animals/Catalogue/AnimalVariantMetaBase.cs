namespace Trovano;

/// <summary>One skin of a species: what the player collects. Its id is the animal's identity in saved games and purchases.</summary>
public partial class AnimalVariantMetaBase : IShared
{
    CloudBool? bred;

    public string id = "";

    /// <summary>Set when it lives in another world than its species, or moves like another species.</summary>
    public WorldAnimalMeta? worldOverride;
    public GenusName genusOverride = GenusName.none;

    public bool usedInAOTD;
    public AnimalVariantRarity animalVariantRarity;
    public float viewer3DScale = 1;

    public AnimalMeta? baseAnimalMeta { get; set; }

    AnimalMeta? Species
    {
        get
        {
            if (baseAnimalMeta is null) Log.Error("BaseAnimalMeta is null");
            return baseAnimalMeta;
        }
    }

    public GenusName genusName => Species?.genusName ?? GenusName.none;
    public Area area => Species?.area ?? Area.None;
    public WorldAnimalMeta? baseWorldMeta => worldOverride ?? Species?.baseWorldMeta;
    public UpgradeContainer? animalUpgrades => Species?.animalUpgrades;
    public AssetBundleMeta? assetBundleMeta => worldOverride?.assetBundleMeta ?? Species?.assetBundleMeta;
    public bool isUsingAssetBundle => baseWorldMeta?.isUsingAssetBundle == true || Species?.isUsingAssetBundle == true;

    public string LocalizationTermName => $"Animal/{id}Name";
    public string LocalizationTermDesc => $"Animal/{id}FlavourText";

    /// <summary>The line on its card, which is never left empty.</summary>
    public string Flavour => Texts.Find(LocalizationTermDesc) ?? Texts.Get("untoldFlavour");

    public CloudBool hasBeenBred => bred ??= new($"{id}Bred", false, PersistenceType.Highest);

    public virtual void Initialise(AnimalMeta species)
    {
        baseAnimalMeta = species;
        bred = null;
    }

    public virtual bool IsCantBeBreed() => false;
}
