namespace Trovano;

/// <summary>What has to hold for a mission to be offered, so that nobody is asked for what he cannot do, or has done.</summary>
public enum MissionAvailabilityType
{
    animalTamedCountGreaterThan, animalTamedCountLessThan, breedTamed, breedNotTamed, genusUpgradeGreaterThan,
    BestDistanceGreaterThan, genusAvailable, numberOfGenusAvailableGreaterThan,
}
