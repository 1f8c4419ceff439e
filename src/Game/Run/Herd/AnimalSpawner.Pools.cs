/*
 * Fills the pools for a world and empties them afterwards. LoadWorld picks the species, and
 * CreatePoolsForAnimal makes copies for each of their variants and bosses, spread over several
 * frames if need be. PackUpWorld drops what is still queued, sets the counts to zero and then goes
 * through the variants of the world: before a retry their animals go back to the pools, otherwise
 * the pools are destroyed. StartingSpecies serves both ways, because the rider's first animal need
 * not belong to the world.
 */
namespace Trovano;

// Makes all animals that a world needs when it is entered, so that a run only takes them from pools and gives them back.
public sealed partial class AnimalSpawner
{
    readonly List<AnimalVariantMetaBase> toClean = [];

    public Steps LoadWorld()
    {
        distSinceLastSpawn = timeSinceLastSpawn = lastFrameZPos = 0;
        // Comes before the exit below, so that the boss of the last run is forgotten even if there
        // is no starting animal.
        ForgetBoss();
        if (StartingSpecies() is not { } starting) yield break;
        var companion = ZooManager.Instance.GetCompanionAnimal()?.genusName;
        var area = LevelSpawner.Instance.LoadedArea;
        foreach (var meta in AnimalManager.Instance.GetAnimalsMeta())
        {
            // The starting species, the companion's and those of a festival are made wherever they
            // live. Others must belong to the loaded area and not be standalone. Without a
            // festival the test gives null, which is not true, so the area decides.
            if (meta is null || meta.genusName != starting && meta.genusName != companion
                && ThemeManager.Instance.ZoneConfig?.IsZoneGenus(meta.genusName) != true
                && (meta.area != area || AnimalManager.Instance.IsStandaloneAnimal(meta))) continue;
            CreatePoolsForAnimal(meta);
            // Making copies takes time, so the rest waits for the next frame once this one is
            // late.
            if (Loop.IsLate) yield return NextFrame;
        }
    }

    /// <summary>
    /// The species that the rider sets out on: that of the boss mission level if it names one,
    /// otherwise the player's own choice. Null if he has no starting animal.
    /// </summary>
    static GenusName? StartingSpecies()
    {
        var variant = ZooManager.Instance.GetStartingAnimal();
        if (variant is null) return null;
        int level = SpecialBossManager.Instance.bossMissionActivated ? SpecialBossManager.Instance.bossMissionLevelID
            : BossMissionManager.Instance.bossMissionActivated ? BossMissionManager.Instance.bossMissionLevelID : -1;
        var levels = LevelSpawner.Instance.currentWorld.Live?.bossMissionLevels ?? [];
        // Without a mission the level is -1, which as a uint is larger than any length, so this
        // one comparison also rules it out.
        if ((uint)level < (uint)levels.Length) variant = levels[level].GetStartingAnimalOverride() ?? variant;
        return variant.genusName;
    }

    public void CreateStartingPool(AnimalVariantMetaBase? startingSteed)
    {
        hasNewAnimalSpawner = false;
        if (startingSteed?.baseAnimalMeta is { } meta) CreatePoolsForAnimal(meta);
        else Log.Error("Starting steed was null, cannot create starting pool");
    }

    /// <summary>
    /// Variants whose template cannot be loaded are passed over, and the others still get their
    /// pools.
    /// </summary>
    public void CreatePoolsForAnimal(AnimalMeta meta)
    {
        foreach (var variant in meta.animalVariantsMeta)
            if (!IsEgg(variant) && LoadAnimalPrefab(variant) is { } template) Prepare(template, variant, variant.objectPoolSize);
        PoolBossAnimal(meta);
    }

    void PoolBossAnimal(AnimalMeta meta)
    {
        foreach (var boss in meta.bossVariantMeta)
        {
            if (boss.id == "" || LoadAnimalPrefab(boss) is not { } template || LoadAnimalAnimation(boss, AnimalAnimationType.game) is null) return;
            // One copy is enough, as only one boss is in play at a time.
            Prepare(template, boss, 1);
        }
    }

    /// <summary>The template gets the animations of a run before it is copied, so that the copies need no change.</summary>
    void Prepare(Animal template, AnimalVariantMetaBase variant, int size)
    {
        if (template.anim is { } moves && LoadAnimalAnimation(variant, AnimalAnimationType.game) is { } controller) moves.Controller = controller;
        Pools.Create(template.Object, size);
    }

    /// <summary>An egg is a variant of its species, but it cannot run.</summary>
    static bool IsEgg(AnimalVariantMetaBase variant) => variant.bundleAnimalPrefabPath.EndsWith("_lvl0", StringComparison.Ordinal);

    public void PackUpWorld(bool retry)
    {
        queuedPositionalSpawners.Clear();
        triggeredPositionalSpawers.Clear();
        hasNewAnimalSpawner = false;
        StopRoutines();
        // Animals that were about to leave are not sent back one by one any more, as the cleaning
        // below takes whole pools.
        leaving.Clear();
        // Here, and not when the next world is loaded: if the player rides again, the first animals are placed before that.
        currentHurlstormSize = 0;
        // The counts are cleared before the exit below, so they start at zero even when no pool is
        // cleaned.
        CurrentGenusSizeReset();
        if (StartingSpecies() is not { } starting) return;
        toClean.Clear();
        if (AnimalManager.Instance.GetAnimalMeta(starting) is { } steeds) toClean.AddRange(steeds.animalVariantsMeta);
        foreach (var meta in LevelSpawner.Instance.LoadedWorldMeta?.Species ?? [])
        {
            toClean.AddRange(meta.animalVariantsMeta);
            toClean.AddRange(meta.bossVariantMeta);
        }
        // Standalone species belong to no area, so the list of the loaded world cannot be relied
        // on to name them.
        foreach (var meta in AnimalManager.Instance.standaloneAnimalsMeta)
            if (meta.genusName != GenusName.evolution) toClean.AddRange(meta.animalVariantsMeta);
        foreach (var variant in toClean)
            if (retry) RecycleAnimal(variant);
            else DestroyAnimal(variant);
        toClean.Clear();
    }

    public void RecycleAnimal(AnimalVariantMetaBase variant)
    {
        if (PooledTemplate(variant) is { } template) Pools.ReturnAll(template.Object);
    }

    public void DestroyAnimal(AnimalVariantMetaBase variant)
    {
        if (PooledTemplate(variant) is { } template) Pools.DestroyAll(template.Object);
    }

    /// <summary>
    /// Asks first whether the template is loaded, since LoadAnimalPrefab would otherwise load it
    /// just to clean a pool that was never made. Null means that there is nothing to clean.
    /// </summary>
    Animal? PooledTemplate(AnimalVariantMetaBase variant) =>
        !IsEgg(variant) && Resources.IsLoaded<GameObject>(variant.bundleAnimalPrefabPath) ? LoadAnimalPrefab(variant) : null;

    public void EndGame() { }
}
