/*
 * Keeps the lists of adults and babies in a pen and brings new ones into it. SpawnAnimalImmediate
 * decides whether an animal may come, then has SpawnAnimal make the adult and SpawnBabyAnimal the
 * baby, which needs that adult as its parent. WatchAfterSpawn then holds back culling until the
 * adult has come out. Entries can outlive their animals, so the searches for adults check Alive.
 */
namespace Trovano;

// The animals that live in the pen.
public partial class ZooEnclosureSection
{
    /// <summary>
    /// Big pens measure their spawn places from the middle, 20 metres right of the pen's origin.
    /// </summary>
    const int SecondHalf = 20;

    public readonly List<Animal> animalList = [];
    public readonly List<BabyAnimal> babyAnimalList = [];

    public virtual bool HasAnimal(string animalId) => Find(animalId) is not null;

    public virtual ZooAnimal? GetAnimalFromList(string animalId) => animalId == "" ? null : Find(animalId)?.zooAnimal;

    public virtual ZooAnimal? GetAdultAnimalFromList(AnimalVariantMeta? variant)
    {
        if (variant is null) return null;
        foreach (var animal in animalList)
            if (animal.Alive && animal.animalVariantMeta == variant) return animal.zooAnimal;
        return null;
    }

    public BabyAnimal? GetBabyAnimalFromList(AnimalVariantMetaBase? variant) =>
        variant is null ? null : babyAnimalList.Find(b => b.animalVariantMeta == variant);

    /// <summary>
    /// Returns the first living match; a breeding pair shares one variant, so its second animal is
    /// not found this way.
    /// </summary>
    Animal? Find(string id)
    {
        foreach (var animal in animalList)
            if (animal.Alive && animal.animalVariantMeta?.id == id) return animal;
        return null;
    }

    /// <param name="spawnPointIdx">-1 takes the next free place.</param>
    public virtual void SpawnAnimalImmediate(out ZooAnimal? zooAnimal, out BabyAnimal? babyAnimal,
        AnimalVariantMetaBase animalVariantMeta, int spawnPointIdx, bool checkForDuplicates)
    {
        (zooAnimal, babyAnimal) = (null, null);
        // An adult found here is kept and becomes the parent below, so only a missing baby is
        // made. The breeding pen passes false, because it needs the same variant twice.
        if (checkForDuplicates)
        {
            zooAnimal = Find(animalVariantMeta.id)?.zooAnimal;
            babyAnimal = babyAnimalList.Find(b => b.animalVariantMeta?.id == animalVariantMeta.id);
            if (zooAnimal is not null && babyAnimal is not null) return;
        }
        // Only a selected pen may grow beyond its initial count.
        if (!isSelected && animalList.Count >= GetMaxInitialAnimalCount()) return;
        // The breeding test applies only in the ship's breeding pen, the awaited test in any pen.
        // The skipped animal still counts as spawned, because the breeding pen waits until
        // spawnedCount reaches the number it queued.
        if (Arrival.IsAwaited(animalVariantMeta) || ZooAirshipManager.Instance.GetAirship()?.breedingEnclosure == this && !IsBreeding(animalVariantMeta))
        {
            spawnedCount++;
            return;
        }
        // With three animals in the list this gives index 3, the fourth place.
        if (spawnPointIdx == -1) spawnPointIdx = animalList.Count;
        ZooAnimal? comingOut = null;
        if (zooAnimal is null && SpawnAnimal(animalVariantMeta, spawnPointIdx) is { } adult)
        {
            spawnedCount++;
            comingOut = zooAnimal = adult.zooAnimal;
            // The pen must stay on until the animal has come out. If it was here already, nothing changes.
            selfCulling = ZooAirshipCullingMode.NONE;
        }
        babyAnimal ??= SpawnBabyAnimal(animalVariantMeta, zooAnimal?.Get<Animal>());
        if (Object.Shown) Run(WatchAfterSpawn(comingOut));
    }

    Steps WatchAfterSpawn(ZooAnimal? animal)
    {
        if (animal is null) yield break;
        while (animal is { Alive: true, currentState: ZooState.Spawning }) yield return NextFrame;
        // Also reached when the animal dies while coming out, so the pen does not stay on for its
        // sake.
        selfCulling = ZooAirshipCullingMode.OFFSCREEN;
    }

    public Animal? SpawnAnimal(AnimalVariantMetaBase? variant, int spawnPointIdx)
    {
        if (variant is null) return null;
        if (AnimalSpawner.Instance.InstantiateAnimal(variant, false, AnimalAnimationType.zoo) is not { } animal)
        {
            Log.Error($"Cannot instantiate {variant.id}");
            return null;
        }
        var body = animal.Object;
        (body.Position, body.Euler) = (GetAnimalSpawnPoint(spawnPointIdx), new(0, World.Dice.Range(0, 360), 0));
        // The ZooAnimal part is switched on last, once it knows its pen and its target.
        animal.Enabled = false;
        if (animal.zooAnimal is { } zoo)
        {
            zoo.parentEnclosure = this;
            zoo.FitInto(this);
            // In a big pen a place at x = -12 becomes 8, counted from the pen's left side.
            zoo.spawnTargetPosition = SpawnPoint(spawnPointIdx).LocalPosition + new Vector3(isBig ? SecondHalf : 0, 0, 0);
            body.SetParent(Object);
            zoo.Enabled = true;
        }
        animalList.Add(animal);
        return animal;
    }

    /// <summary>
    /// Indexes past the end share the last place: with 8 places, 11 gives 7. There must be at least
    /// one place, or Math.Clamp throws.
    /// </summary>
    GameObject SpawnPoint(int idx) => animalSpawnPoints[Math.Clamp(idx, 0, animalSpawnPoints.Length - 1)];

    /// <summary>New animals start at the pen's home, if it has one, and walk out of it.</summary>
    public Vector3 GetAnimalSpawnPoint(int spawnIdx)
    {
        var place = SpawnPoint(spawnIdx).Position;
        // Takes the home's position but the spawn place's height.
        return Level >= 0 && shelterUpgrades?.GetShelterAtIdx(Level - 1) is { } home ? home.Position with { Y = place.Y } : place;
    }

    public BabyAnimal? SpawnBabyAnimal(AnimalVariantMetaBase? variant, Animal? parentAnimal)
    {
        // A baby needs an adult in the pen and a variant that can be bred and already has been.
        if (variant is null || parentAnimal is null || variant.IsCantBeBreed() || !variant.hasBeenBred.Value) return null;
        if (AnimalSpawner.Instance.InstantiateBabyAnimal(variant) is not { } baby)
        {
            Log.Error($"Cannot instantiate {variant.id}");
            return null;
        }
        baby.Object.SetParent(Object);
        baby.Init_Zoo(parentAnimal);
        baby.parentEnclosure = this;
        babyAnimalList.Add(baby);
        return baby;
    }

    public void SpawnFirstBredAnimal()
    {
        // No unlocked variants, or none bred yet, ends in the warning. If the adult is already
        // here, only its missing baby is added.
        var bred = Array.Find(ZooManager.Instance.GetGenusUnlockedVariantsMeta(genus) ?? [], static v => v.hasBeenBred.Value);
        if (bred is null) Log.Warning("Couldn't spawn a bred animal!");
        else SpawnAnimalImmediate(out _, out _, bred, -1, checkForDuplicates: true);
    }
}
