namespace Trovano;

/// <summary>One skin of a species, which is what the player collects. The id stands for the animal in saved games and purchases.</summary>
public class AnimalVariantMetaBase : IShared
{
    readonly string[] movesPaths = new string[Enum.GetValues<AnimalAnimationType>().Length];
    string animalPath = "", animationPath = "", babyPath = "";
    CloudBool? bred;
    UpgradeContainer? own;

    public string id = "";

    /// <summary>Set if this skin lives in another world than its species, or moves like another species.</summary>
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

    /// <summary>The upgrades of its species. Guests of honour belong to different species, so each has its own.</summary>
    public virtual UpgradeContainer? animalUpgrades => own ?? Species?.animalUpgrades;
    public AssetBundleMeta? assetBundleMeta => worldOverride?.assetBundleMeta ?? Species?.assetBundleMeta;
    public bool isUsingAssetBundle => baseWorldMeta?.isUsingAssetBundle == true || Species?.isUsingAssetBundle == true;

    public string LocalizationTermName => $"Animal/{id}Name";
    public string Name => Texts.Find(LocalizationTermName) ?? id;
    public string LocalizationTermDesc => $"Animal/{id}FlavourText";

    /// <summary>The text on its card. It is never empty.</summary>
    public string Flavour => Texts.Find(LocalizationTermDesc) ?? Texts.Get("untoldFlavour");

    public CloudBool hasBeenBred => bred ??= new($"{id}Bred", false, PersistenceType.Highest);

    public virtual void Initialise(AnimalMeta species)
    {
        baseAnimalMeta = species;
        bred = null;
        own = species.genusName == GenusName.vip ? new() : null;
    }

    public virtual bool IsCantBeBreed() => false;

    /// <summary>The path of the template. A pet looks different at every level, so its path is not kept.</summary>
    public virtual string bundleAnimalPrefabPath
    {
        get
        {
            if (genusName == GenusName.evolution) return $"{AnimalPath()}_lvl{PetLevel()}";
            return animalPath != "" ? animalPath : animalPath = AnimalPath();
        }
    }

    string AnimalPath()
    {
        if (id.Contains("china", StringComparison.Ordinal)) return $"Worlds/{area}/Animals/China/{id}";
        return baseWorldMeta is { } world ? $"Worlds/{world.area}/Animals/{id}" : $"StandaloneAnimals/{genusName}/{id}";
    }

    int PetLevel()
    {
        int level = EvolutionManager.Instance.data.GetAnimalEvolutionData(id)?.Level ?? 0;
        return level < 1 ? World.Dice.Range(1, 4) : level;
    }

    /// <summary>The path of the animations, without the ending that tells those of a run from those of the zoo.</summary>
    public string bundleAnimalAnimationPath => animationPath != "" ? animationPath : animationPath = AnimationPath();

    /// <summary>The path of the animations with that ending. It is kept, because every animal that joins a run asks for it.</summary>
    public string GetAnimationPath(AnimalAnimationType type) => movesPaths[(int)type] ??= $"{bundleAnimalAnimationPath}_{type}";

    string AnimationPath()
    {
        var mover = genusOverride == GenusName.none ? genusName : genusOverride;
        string set = mover.IsAnyOf(GenusName.standalone, GenusName.epic, GenusName.custom, GenusName.none) ? id : mover.Name;
        return baseWorldMeta is { } world ? $"Worlds/{world.area}/Animals/Anims/{set}" : $"StandaloneAnimals/{genusName}/Anims/{set}";
    }

    public string bundleBabyAnimalPrefabPath => babyPath != "" ? babyPath : babyPath =
        baseWorldMeta is { } world ? $"Worlds/{world.area}/BabyAnimals/{id}" : $"StandaloneAnimals/Babies/{id}";
}
