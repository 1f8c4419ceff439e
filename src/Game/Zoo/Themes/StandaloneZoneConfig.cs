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
}
