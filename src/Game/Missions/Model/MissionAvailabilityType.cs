namespace Trovano;

/// <summary>The kinds of these conditions. They make sure that nobody is asked for something that he cannot do, or has done.</summary>
public enum MissionAvailabilityType
{
    animalTamedCountGreaterThan, animalTamedCountLessThan, breedTamed, breedNotTamed, genusUpgradeGreaterThan,
    BestDistanceGreaterThan, genusAvailable, numberOfGenusAvailableGreaterThan,
}
