/*
 * Puts a single animal on the track and fits it out for the run. The calls narrow down step by
 * step: a species becomes a variant through PickVariantFromAnimalMeta, a distance becomes a place
 * on the path, and both end in the SpawnAnimal that takes a variant. That one gets the animal from
 * its pool, starts it, hangs marks and followers on it and counts it. A null result means that
 * nothing was placed, and callers have to expect it.
 */
namespace Trovano;

public sealed partial class AnimalSpawner
{
    public GameObject? newAnimalPrefab, luckyLambClover;

    readonly List<AnimalFollower> finishedFollowers = [];

    /// <summary>Skins are counted from the natural one on. With AnySkin they are drawn by chance.</summary>
    const int NaturalSkin = 0, AnySkin = -1;

    /// <param name="skipSpecialEventSpawn">True if no festival may hang anything on the animal.</param>
    public Animal? SpawnAnimal(GenusName genusName, Vector3 pos, int specificSkin = AnySkin,
        bool isBoss = false, float rotation = 0, bool skipSpecialEventSpawn = false)
    {
        if (AnimalManager.Instance.GetAnimalMeta(genusName) is not { } meta)
        {
            Log.Error($"Animal meta '{genusName}' coun't be found");
            return null;
        }
        // For a boss the skin number selects among the boss variants. For other animals it may be
        // overruled by the plain skin, or be drawn by chance.
        if (PickVariantFromAnimalMeta(meta, specificSkin, isBoss) is { } variant) return SpawnAnimal(variant, pos, rotation, skipSpecialEventSpawn);
        Log.Error("Animal variant coun't be picked");
        return null;
    }

    /// <summary>
    /// Places it as far ahead of the rider as the herd appears.
    /// </summary>
    public Animal? SpawnSpecificAnimal(AnimalVariantMetaBase variant) =>
        SpawnSpecificAnimal(variant, Player.Instance.Position.Z + animalSpawnPosition, 0, false);

    /// <summary>Places the animal in the middle of the track at this distance. Null if there is no track.</summary>
    public Animal? SpawnSpecificAnimal(AnimalVariantMetaBase variant, float customSpawnPosition, float rotation, bool skipSpecialEventSpawn)
    {
        var track = LevelSpawner.Instance.GetPathStateAt(customSpawnPosition);
        return track.isValid ? SpawnAnimal(variant, new(track.pathMiddle, 0, track.zPos), rotation, skipSpecialEventSpawn) : null;
    }

    /// <summary>
    /// The order matters: the animal is started first, then old followers go, then new ones are
    /// attached, and it is counted only once it is really there.
    /// </summary>
    public Animal? SpawnAnimal(AnimalVariantMetaBase variant, Vector3 pos, float rotation, bool skipSpecialEventSpawn)
    {
        if (InstantiateAnimal(variant, true, AnimalAnimationType.game) is not { } animal) return null;
        animal.Enabled = true;
        // The same object can also live in a pen, so its pen behaviour is switched off for the
        // run.
        if (animal.zooAnimal is { } atHome) atHome.Enabled = false;
        else Log.Error($"{animal.Object.Name} is missing its zooAnimal component");
        animal.Init(pos, rotation, false);
        animal.model?.Get<Individual>()?.Vary(pos);
        animal.SpawnerPostInit();

        if (IsNewToThePlayer(variant) && newAnimalPrefab is { } mark)
            Pools.Take(mark, Vector3.Zero).Get<NewAnimalIndicator>()?.SetTargetAnimal(animal, false);
        BreedingManager.Instance.OnSpawnAnimal(animal);
        // An animal from the pool may still carry followers of its last run. They go before the
        // festival, the clover and the theme add theirs, which would otherwise be put to the same
        // test.
        SendFollowersHome(animal);
        if (!skipSpecialEventSpawn && !animal.isBreedingMatch) SpecialEventManager.Instance.OnSpawnAnimal(animal);
        // The flag was raised while the skin was drawn. It is lowered at once, so that one lucky
        // draw gives one clover.
        if (spawnedViaLuckyLamb)
        {
            spawnedViaLuckyLamb = false;
            Attach(luckyLambClover, animal);
        }
        Attach(ThemeManager.Instance.GetReplacementAnimalFollower(), animal);
        // Both counts go up together here and down together in RecycleAfterTime. If only one is
        // changed, the size of the herd and the sizes of its species drift apart.
        CurrentGenusSizeIncrease(variant);
        currentHurlstormSize++;
        PVPManager.Instance.RecordAddAnimal(animal);
        return animal;
    }

    /// <summary>
    /// Does nothing without a follower, for example when the theme has no replacement.
    /// </summary>
    static void Attach(GameObject? follower, Animal animal)
    {
        if (follower?.Get<AnimalFollower>() is { } template) animal.AttachFollower(template);
    }

    /// <summary>
    /// No mark in a race, during a festival, or while the rider waits for the start or has crashed.
    /// Standalone and special animals get none either. The variant must have its baseAnimalMeta.
    /// </summary>
    static bool IsNewToThePlayer(AnimalVariantMetaBase variant) =>
        !PVPManager.IsRacing && !AnimalManager.Instance.IsStandaloneAnimal(variant.baseAnimalMeta!)
        && ThemeManager.Instance.ZoneConfig is null && !SpecialEventManager.Instance.IsAnimalSpecial(variant)
        && Player.Instance.state is not (PlayerState.waitingForStart or PlayerState.crashed) && !ZooManager.Instance.HasAnimal(variant);

    void SendFollowersHome(Animal animal)
    {
        finishedFollowers.Clear();
        // Gathered first and removed afterwards, because a list must not change while foreach goes
        // through it.
        foreach (var follower in animal.animalFollowerList)
            if (follower.ShouldDestroyOnSpawn()) finishedFollowers.Add(follower);
        foreach (var follower in finishedFollowers)
        {
            animal.animalFollowerList.Remove(follower);
            Pools.Return(follower.Object);
        }
    }
}
