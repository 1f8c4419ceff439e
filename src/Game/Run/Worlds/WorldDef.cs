namespace Trovano;

/// <summary>A world as the run sees it.</summary>
public sealed class WorldDef : Component
{
    public WorldMeta? worldMeta;
}
