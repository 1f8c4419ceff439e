namespace Trovano;

public sealed class EvolutionDataController
{
    /// <summary>None for an animal that is no pet; a record of level 0 would make it unavailable.</summary>
    public AnimalEvolutionData? GetAnimalEvolutionData(string animalId) => null;
}
