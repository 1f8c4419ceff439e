namespace Trovano;

/// <summary>The species of one world.</summary>
public sealed class WorldAnimalMeta
{
    public ZooAirshipType airshipType;
    public WorldMeta? worldMeta;
    public AnimalMeta[] animalsMeta = [];
}
