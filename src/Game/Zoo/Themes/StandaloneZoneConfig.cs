namespace Trovano;

/// <summary>A festival's own map: a world with other herds and a theme of its own, in place of the one that the player chose.</summary>
public sealed class StandaloneZoneConfig
{
    public string name = "";
    public WorldMeta? targetWorld;
    public LevelChunk? startingChunk;
    public ZoneDef[] zoneDefs = [];
    public AnimalSpwanerReplacements? animalSpwanerReplacements;
    public WorldThemeConfig? zoneGameOjbectConfig;

    /// <summary>Without a world, a first piece and a zone there is nothing to run on.</summary>
    public bool IsWhole => targetWorld is not null && startingChunk is not null && zoneDefs.Length > 0;

    IEnumerable<LevelPrefabSpawner> Waiting => animalSpwanerReplacements?.All ?? [];

    public bool IsZoneGenus(GenusName genusName) =>
        zoneDefs.Any(zone => Array.Exists(zone.herdAnimals, herd => herd.genusName == genusName)) || Waiting.Any(place => place.genusName == genusName);

    public bool IsZoneAnimal(AnimalVariantMeta? animalVariantMeta)
    {
        if (animalVariantMeta is not { baseAnimalMeta: { } species }) return false;
        var skins = species.animalVariantsMeta;
        bool IsIt(int skin) => skin >= 0 && skin < skins.Count && skins[skin].id == animalVariantMeta.id;
        return zoneDefs.SelectMany(static zone => zone.herdAnimals).Any(herd => herd.genusName == species.genusName && (herd.specifySkin is not { Length: > 0 } told || Array.Exists(told, IsIt)))
            || Waiting.Any(place => place.genusName == species.genusName && (place.skinIntInGenus < 0 || IsIt(place.skinIntInGenus)));
    }
}
