namespace Trovano;

/// <summary>A species: what all its skins have in common, and what it costs and learns in the zoo.</summary>
public sealed partial class AnimalMeta : IShared
{
    public bool isForcedUnlocked;
    public GenusName genusName = GenusName.none;

    /// <summary>The first one is the natural skin.</summary>
    public List<AnimalVariantMeta> animalVariantsMeta = [];
    public List<BossAnimalVariantMeta> bossVariantMeta = [];

    /// <summary>What the species learns with each level of its pen.</summary>
    public List<AnimalUpgradeModifier> upgradeModifiers = [];

    public int zooSlot, enclosureCost, incomePerSkin, mainPoolSize = 10;

    /// <summary>Large animals need a pen twice as long.</summary>
    public bool isBig;
    public GameObject? enclosurePrefab => Resources.Template("ZooAirship/Enclosures/" + genusName);

    /// <summary>How many metres from the start the species runs, for hints to the player. If it is 0, the hint only names the world.</summary>
    public int spawnDistanceForString => Math.Max(Herds.FirstZoneOf(area, genusName), 0) * LevelSpawner.Instance.ZoneLength;

    public Sprite? stickerSprite => Resources.Load<Sprite>("Textures/Stickers/" + genusName);
    public float babyUIScale = 1, breedingUIScale = 1;
    public Vector3 babyUIOffset;

    /// <summary>Null for species that live in no world.</summary>
    public WorldAnimalMeta? baseWorldMeta { get; private set; }
    public UpgradeContainer animalUpgrades { get; } = new();

    public Area area => baseWorldMeta?.area ?? Area.Savannah;
    public AssetBundleMeta? assetBundleMeta => baseWorldMeta?.assetBundleMeta;
    public bool isUsingAssetBundle => baseWorldMeta?.isUsingAssetBundle ?? false;
    public bool isRegularAnimal => baseWorldMeta is { area: not (Area.Tutorial or Area.None) };
    public int EnclosureCost => npsManager.Instance.IsActive ? ZooManager.Instance.GetNPSEnclosureBuildCostRounded(this) : enclosureCost;

    public void Initialise(WorldAnimalMeta? worldAnimalMeta)
    {
        ForgetSavedValues();
        animalUpgrades.Clear();
        baseWorldMeta = worldAnimalMeta;
        foreach (var variant in animalVariantsMeta) variant.Initialise(this);
        foreach (var boss in bossVariantMeta) boss.Initialise(this);
    }

    public AnimalUpgradeModifier? GetAnimalUpgradeModifier(UpgradeKeys upgradeKey) => upgradeModifiers.Find(m => m.key == upgradeKey);

    public void ApplyPassiveBabyUpgrades()
    {
        foreach (var variant in animalVariantsMeta) variant.ApplyPassiveBabyUpgrades();
    }
}
