namespace Trovano;

/// <summary>What has to hold for an event to count.</summary>
public enum MissionModifierType
{
    onAnimalType, onSpecificBreed, withoutJumping, jumpDistanceTravelled, smashedObstacleIs, smashedAnimalIs, beforeTimeReaches,
    obstacleJumpedTypeIs, inAreaReq, jumpedFromAnimalType, onDifferentAnimals, eatenAnimalIs,
}
