namespace Trovano;

/// <summary>What a world is like in a boss mission: it has other zones, another first piece and another steed.</summary>
public sealed class BossMissionLevel
{
    public ZoneDef[] zones = [];
    public LevelChunk? startChunkOverride;
    public string startingAnimal = "";

    public bool hasStartingAnimal => startingAnimal != "";
    public AnimalVariantMeta? GetStartingAnimalOverride() => hasStartingAnimal ? AnimalManager.Instance.GetAnimalVariant(startingAnimal) : null;
}
