namespace Trovano;

// How the pen fills: one animal after another, and never many at a time over the whole ship.
public partial class ZooEnclosureSection
{
    const int MostLoadingAtOnce = 5;
    const float LoadingRest = 0.1f;

    /// <summary>How many animals are being loaded at the moment, over all pens.</summary>
    static readonly PerGame<int> spawningAnimals = new(static () => 0);
    int enclouseSpawningAnimals;

    public float minSpawnDelayTimer = 1.2f, maxSpawnDelayTimer = 3.6f;
    protected float spawnDelayTimer;
    protected int spawnedCount;

    /// <summary>Once all animals are here, the pen may be switched off while it is out of sight.</summary>
    public bool allAnimalsSpawned { get; protected set; }

    readonly List<AnimalVariantMetaBase> _SpawnInitialAnimals_animalsToSpawn = [];

    public virtual int GetMaxInitialAnimalCount() => ZooManager.Instance.GetMaxInitialAnimalCount();

    public virtual Steps SpawnInitialAnimals()
    {
        if (spawnedCount > 0) yield break;
        SetActiveBounds();
        spawnDelayTimer = 0;
        spawnedCount = 0;
        allAnimalsSpawned = false;
        int queued = 0;
        var unlocked = ZooManager.Instance.GetGenusUnlockedVariantsMeta(genus) ?? [];
        ChooseAnimals(unlocked);
        foreach (var variant in _SpawnInitialAnimals_animalsToSpawn.ToArray())
        {
            queued++;
            if (IsBreeding(variant)) continue;
            if (Find(variant.id) is not null)
            {
                spawnedCount++;
                continue;
            }
            yield return All(SpawnStaggered(variant, Math.Max(Array.IndexOf(unlocked, variant), 0), checkForDuplicates: true));
        }
        while (spawnedCount != queued) yield return NextFrame;
        allAnimalsSpawned = true;
    }

    void ChooseAnimals(AnimalVariantMetaBase[] unlocked)
    {
        var chosen = _SpawnInitialAnimals_animalsToSpawn;
        chosen.Clear();
        int most = GetMaxInitialAnimalCount();
        if (most >= unlocked.Length) chosen.AddRange(unlocked);
        else if (atHome is not null) chosen.Add(atHome);
        while (chosen.Count < Math.Min(most, unlocked.Length))
            if (World.Dice.Pick(unlocked) is { } variant && !chosen.Contains(variant)) chosen.Add(variant);
    }

    static bool IsBreeding(AnimalVariantMetaBase variant) => BreedingManager.Instance.breedingData.IsActiveBreedVariant(variant);

    /// <summary>Only queues the animal: it comes out after those before it, a few seconds apart.</summary>
    protected Steps SpawnStaggered(AnimalVariantMetaBase? variant, int spawnPointIdx, bool checkForDuplicates)
    {
        if (variant is null)
        {
            Log.Error("Animal Variant meta is null");
            yield break;
        }
        if (AnimalManager.Instance.IsAnimalLocked(variant.id, true)) yield break;
        AnimalLook.Prepare(genus.Name, variant.id);
        spawnDelayTimer += World.Dice.Range(minSpawnDelayTimer, maxSpawnDelayTimer);
        Run(SpawnDelayed(variant, spawnPointIdx, spawnDelayTimer, checkForDuplicates));
    }

    public Steps SpawnDelayed(AnimalVariantMetaBase? variant, int spawnPointIdx, float delay, bool checkForDuplicates)
    {
        if (variant is null) yield break;
        while (GM.Instance.gameState != GameState.Zoo || !ZooAirshipManager.Instance.IsAtRest)
            yield return NextFrame;
        yield return Seconds(delay);
        while (spawningAnimals.Value >= MostLoadingAtOnce) yield return NextFrame;
        TakeLoadingPlaces(1);
        if (AnimalSpawner.Instance.LoadAnimalPrefabAsync(variant) is not { } loading)
        {
            Log.Error($"{variant.id} prefab load request failed");
            TakeLoadingPlaces(-1);
            yield break;
        }
        while (!loading.Done) yield return NextFrame;
        SpawnAnimalImmediate(out _, out _, variant, spawnPointIdx, checkForDuplicates);
        yield return Seconds(LoadingRest);
        TakeLoadingPlaces(-1);
    }

    void TakeLoadingPlaces(int count)
    {
        enclouseSpawningAnimals += count;
        spawningAnimals.Value += count;
    }

    /// <summary>A pen that is switched off loses its routines, which would have given back their places in the loading queue.</summary>
    void GiveBackLoadingPlaces() => TakeLoadingPlaces(-enclouseSpawningAnimals);
}
