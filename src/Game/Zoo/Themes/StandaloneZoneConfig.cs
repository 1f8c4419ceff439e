namespace Trovano;

/// <summary>A festival's own land in place of a world's zones.</summary>
public sealed class StandaloneZoneConfig
{
    public string name = "";
    public ZoneDef[] zoneDefs = [];
    public LevelChunk? startingChunk;
    public WorldMeta? targetWorld;

    public bool IsZoneGenus(GenusName genus) => false;
}
