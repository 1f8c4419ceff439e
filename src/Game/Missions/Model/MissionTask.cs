/*
 * Chosen in Mission.task and counted towards taskTarget; distanceTravelled can also change the
 * number the player is told.
 */
namespace Trovano;

/// <summary>What a mission can count.</summary>
public enum MissionTask
{
    timePassed, distanceTravelled, jumpLanded, animalSmashed, obstacleSmashed, trickJumpHit, animalTamed, animalEaten,
    fireExtinguished, eggsCollected, customSecret, eggsCollectBasic_event,
}
