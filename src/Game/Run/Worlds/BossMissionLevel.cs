namespace Trovano;

/// <summary>The same world for a boss: other zones, another beginning, another first animal.</summary>
public sealed class BossMissionLevel
{
    public ZoneDef[] zones = [];
    public LevelChunk? startChunkOverride;
    public string startingAnimal = "";

    public bool hasStartingAnimal => startingAnimal != "";
    public AnimalVariantMeta? GetStartingAnimalOverride() => hasStartingAnimal ? AnimalManager.Instance.GetAnimalVariant(startingAnimal) : null;
}
