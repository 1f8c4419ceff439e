namespace Trovano;

/// <summary>Simpler fences for slow computers, by the level of the pen. Where there is none, the normal fence is used.</summary>
public sealed class ZooAirShipRegularFenceOpt : Component
{
    public GameObject?[] fencePrefabs = [];
}
