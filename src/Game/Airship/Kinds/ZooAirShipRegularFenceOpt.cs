namespace Trovano;

/// <summary>Plainer fences for slow machines, by level like those of the ship; a gap keeps the ship's own.</summary>
public sealed class ZooAirShipRegularFenceOpt : Component
{
    public GameObject?[] fencePrefabs = [];
}
