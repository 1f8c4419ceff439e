namespace Trovano;

// Which animals the player owns. Every skin has one saved number, 0 or 1.
public sealed partial class ZooManager
{
    readonly Dictionary<string, CloudInt> animalDatabase = [];

    public void CreateDatabase()
    {
        animalDatabase.Clear();
        animalNameDatabase.Clear();
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
        {
            foreach (var variant in species.animalVariantsMeta)
                if (variant.id != "" && !animalDatabase.TryAdd(variant.id, Counter(variant.id)))
                    Log.Warning($"Duplicate entries of {variant.id} are being added to animal database");
            foreach (var boss in species.bossVariantMeta)
                if (boss.id != "") animalDatabase[boss.id] = Counter(boss.id);
        }
    }

    static CloudInt Counter(string id) => new(id, 0, PersistenceType.Highest);

    /// <summary>Whether the save contains this animal, for code that runs before the zoo exists.</summary>
    internal static bool IsSaved(string id) => DataManager.HasKey(id) && DataManager.GetInt(id) > 0;

    public bool IsAnimalTamed(AnimalVariantMetaBase variant) => AnimalCount(variant) > 0;
    public int AnimalCount(AnimalVariantMetaBase variant) => Owned(variant.id);
    public bool HasAnimal(AnimalVariantMetaBase? variant) => variant is not null && HasAnimalById(variant.id);

    int Owned(string id) => animalDatabase.TryGetValue(id, out var counter) ? counter.Value : 0;

    /// <summary>A gift of "any animal" counts as owned once there is none left to give.</summary>
    public bool HasAnimalById(string id) => id switch
    {
        "" => false,
        "random_animal" => GetRandomList().Count == 0,
        "random_epic_animal" => GetEpicRandomList().Count == 0,
        _ => animalDatabase.TryGetValue(id, out var counter) && (SubscribeManager.Instance.IsActiveSubscribeAnimal(id) || counter.Value > 0),
    };

    /// <summary>Whether it can be ridden: owned, or lent for a while. Pets have to hatch first.</summary>
    public bool IsAniamlAvailable(string animalId) =>
        (HasAnimalById(animalId) || TryManager.Instance.IsRewardTarget(animalId)) && !IsStillAnEgg(animalId);

    internal static bool IsStillAnEgg(string id) => EvolutionManager.Instance.data.GetAnimalEvolutionData(id) is { Level: < 1 };

    public int AnimalCountTotal() => animalDatabase.Count;

    public int AnimalCountTotal_AlreadyGet()
    {
        int count = 0;
        foreach (var counter in animalDatabase.Values) count += counter.Value;
        return count;
    }

    public List<string> AllGetAnimals() => [.. animalDatabase.Where(static a => a.Value.Value >= 1).Select(static a => a.Key)];
    public List<string> GetAvailableAnimals() => AllGetAnimals().FindAll(static id => !IsStillAnEgg(id));

    /// <summary>Marks the animal as owned, but gives it no name and no pen, and celebrates nothing.</summary>
    public void AddDatabaseAnimal(string id)
    {
        if (animalDatabase.TryGetValue(id, out var counter)) counter.Value = 1;
    }

    public void Debug_AddIndividualAnimal(AnimalVariantMetaBase variant) => AddDatabaseAnimal(variant.id);

    public void AddMissingAnimal(AnimalVariantMetaBase variant)
    {
        if (!animalDatabase.TryGetValue(variant.id, out var counter) || counter.Value >= 1) return;
        counter.Value = 1;
        Cloud.Provider.Storage.Save();
    }

    public void RemoveAnimalDatabase(string id)
    {
        if (!animalDatabase.TryGetValue(id, out var counter)) return;
        counter.Reset();
        animalNameDatabase.Remove(id);
        Cloud.Provider.Storage.Save();
    }
}
