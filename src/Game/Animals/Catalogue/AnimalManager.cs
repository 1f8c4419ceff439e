namespace Trovano;

/// <summary>Knows every species and every skin. Nearly everyone asks here: the herd, the zoo, the shop, the missions.</summary>
public sealed partial class AnimalManager : Singleton<AnimalManager>
{
    // One ordered dictionary would be slower: until the program has been optimised, it allocates memory at each look-up.
    readonly Dictionary<GenusName, AnimalMeta> animalsMeta = [];
    readonly List<AnimalMeta> inOrder = [], standalone = [];
    AnimalMeta[]? all;

    /// <summary>The species of each world, and those that live in none.</summary>
    public WorldAnimalMeta[] worldAnimalsMeta = [];
    public AnimalMeta[] standaloneAnimalsMeta = [];

    /// <summary>The species for guided progress, which has its own order of the worlds.</summary>
    public WorldAnimalMeta[] npsWorldAnimalsMeta = [];

    public WorldAnimalMeta[] WorldAnimalsMetas => npsManager.Existing?.IsActive == true ? npsWorldAnimalsMeta : worldAnimalsMeta;

    static AnimalManager() => Resources.Register(AnimalAnimations.Find);

    public override void OnCreate()
    {
        (worldAnimalsMeta, standaloneAnimalsMeta) = SpeciesBook.Read();
        npsWorldAnimalsMeta = worldAnimalsMeta;
        foreach (var world in WorldAnimalsMetas)
            foreach (var species in world.animalsMeta) Register(species, world);
        foreach (var species in standaloneAnimalsMeta) Register(species, null);
        standalone.AddRange(standaloneAnimalsMeta);
    }

    void Register(AnimalMeta species, WorldAnimalMeta? world)
    {
        if (!animalsMeta.TryAdd(species.genusName, species))
        {
            Log.Error($"Duplicate animal '{species.genusName}' found");
            return;
        }
        inOrder.Add(species);
        all = null;
        species.Initialise(world);
    }

    public AnimalMeta? GetAnimalMeta(GenusName genus)
    {
        if (genus == GenusName.none) return null;
        if (animalsMeta.TryGetValue(genus, out var species)) return species;
        Log.Warning($"Animal meta for genus {genus} does not exist");
        return null;
    }

    /// <summary>All species. The array is kept, because marks on buttons ask for it in every frame.</summary>
    public AnimalMeta[] GetAnimalsMeta() => all ??= [.. inOrder];
    public int GetAnimalMetaCount() => animalsMeta.Count;

    public AnimalVariantMeta? GetAnimalVariant(string? variantId)
    {
        if (!string.IsNullOrEmpty(variantId)) return Find(variantId);
        Log.Error("Looking for null string");
        return null;
    }

    AnimalVariantMeta? Find(string variantId)
    {
        foreach (var species in inOrder)
            if (species.GetVariant(variantId) is { } variant) return variant;
        return null;
    }

    /// <summary>A loop, because this is called in every frame and must not allocate memory.</summary>
    public WorldAnimalMeta? GetWorldAnimalMeta(Area area)
    {
        foreach (var world in WorldAnimalsMetas)
            if (world.area == area) return world;
        return null;
    }

    public AnimalMeta[] SpeciesOf(Area area) => GetWorldAnimalMeta(area)?.animalsMeta ?? [];

    public ZooAirshipType GetAnimalAirshipType(AnimalMeta? species) =>
        Array.Find(WorldAnimalsMetas, w => w.ContainsAnimal(species))?.airshipType ?? ZooAirshipType.REGULAR;

    public ZooAirshipType GetAnimalAirshipType(AnimalVariantMetaBase? variant) =>
        Array.Find(WorldAnimalsMetas, w => w.ContainsAnimal(variant))?.airshipType ?? ZooAirshipType.REGULAR;

    public ZooAirshipType GetAnimalAirshipTypeById(string animalId) =>
        animalId == "" ? ZooAirshipType.REGULAR : GetAnimalAirshipType(Find(animalId));

    public bool IsStandaloneAnimal(AnimalMeta species) =>
        standalone.Contains(species) || ThemeManager.Instance.ZoneConfig?.IsZoneGenus(species.genusName) == true;

    public bool IsEpicAnimal(string animalId) =>
        animalId != "" && animalsMeta.GetValueOrDefault(GenusName.epic)?.ContainsVariant(animalId) == true;

    /// <summary>The animal that a purchase is about: "iap_animal_zebra3_sale" sells zebra3.</summary>
    public string GetAnimalIdByPurchaseId(string purchaseId)
    {
        string rest = purchaseId.Replace("iap_animal_", "");
        int end = rest.IndexOf('_');
        return end < 0 ? rest : rest[..end];
    }

    public void ApplyPassiveBabyUpgrades()
    {
        foreach (var species in inOrder) species.ApplyPassiveBabyUpgrades();
    }
}
