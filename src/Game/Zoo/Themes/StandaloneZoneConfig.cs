namespace Trovano;

/// <summary>A festival's own map: a world with other herds and a theme of its own. Rides go there instead of to the world that the player chose.</summary>
public sealed class StandaloneZoneConfig
{
    public string name = "";
    public WorldMeta? targetWorld;
    public LevelChunk? startingChunk;
    public ZoneDef[] zoneDefs = [];
    public AnimalSpwanerReplacements? animalSpwanerReplacements;
    public WorldThemeConfig? zoneGameOjbectConfig;

    /// <summary>Whether the map can be played: it needs a world, a first piece of track and a zone.</summary>
    public bool IsWhole => targetWorld is not null && startingChunk is not null && zoneDefs.Length > 0;

    IEnumerable<LevelPrefabSpawner> Waiting => animalSpwanerReplacements?.All ?? [];

    // Asked for each animal in reach of the lasso, so both are computed once.
    HashSet<GenusName>? species;
    HashSet<string>? skins;

    public bool IsZoneGenus(GenusName genusName) => (species ??= [.. Herd.Select(static row => row.Who)]).Contains(genusName);
    public bool IsZoneAnimal(AnimalVariantMeta? animalVariantMeta) =>
        animalVariantMeta is not null && (skins ??= [.. Herd.SelectMany(SkinsOf)]).Contains(animalVariantMeta.id);

    /// <summary>The species that live on the map, with the numbers of their skins. No numbers mean all skins.</summary>
    IEnumerable<(GenusName Who, int[] Skins)> Herd =>
    [
        .. zoneDefs.SelectMany(static zone => zone.herdAnimals).Select(static herd => (herd.genusName, herd.specifySkin)),
        .. Waiting.Select(static place => (place.genusName, place.skinIntInGenus < 0 ? Array.Empty<int>() : [place.skinIntInGenus])),
    ];

    static IEnumerable<string> SkinsOf((GenusName Who, int[] Skins) row) => (AnimalManager.Instance.GetAnimalMeta(row.Who)?.animalVariantsMeta ?? [])
        .Where((_, number) => row.Skins.Length == 0 || row.Skins.Contains(number)).Select(static skin => skin.id);
}
