/*
 * Selects the condition that a MissionModifier stands for; withoutJumping, for one, gives its
 * availableFloat a meaning of its own.
 */
namespace Trovano;

/// <summary>The kinds of these conditions.</summary>
public enum MissionModifierType
{
    onAnimalType, onSpecificBreed, withoutJumping, jumpDistanceTravelled, smashedObstacleIs, smashedAnimalIs, beforeTimeReaches,
    obstacleJumpedTypeIs, inAreaReq, jumpedFromAnimalType, onDifferentAnimals, eatenAnimalIs,
}
