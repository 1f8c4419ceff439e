using System.Runtime.InteropServices;
using static Trovano.MissionModifierType;
using static Trovano.MissionTask;

namespace Trovano;

/// <summary>What the player's missions require on this run, as their texts tell it. This is asked many times a second, so it makes no lists.</summary>
static class RideGoals
{
    /// <summary>How many metres the next jump should have; 0 if no mission requires a long one.</summary>
    public static int JumpLength => !BossMissionManager.IsBossAbout && MissionManager.Instance.TargetJumpDist is < int.MaxValue and var metres ? metres : 0;

    /// <summary>True if a mission wants a jump from this steed onto that animal.</summary>
    public static bool AskFor(Animal animal, Animal? steed)
    {
        foreach (var slot in Missions)
            if (IsOpen(slot) && AsksFor(slot, GenusOf(animal), GenusOf(steed))) return true;
        return false;
    }

    /// <summary>True if a mission counts all jumps, whatever animal they lead to.</summary>
    public static bool AskForJumps(Animal steed)
    {
        foreach (var slot in Missions)
            if (IsOpen(slot) && slot.missionInstance is { task: jumpLanded } mission && IsAnyJumpWelcome(mission, GenusOf(steed))) return true;
        return false;
    }

    /// <summary>True if a mission counts jumps over obstacles.</summary>
    public static bool AskForHurdles => AskForThis(trickJumpHit);

    /// <summary>True if a mission wants fires to be put out, for which the rider first has to burn.</summary>
    public static bool AskForFire => AskForThis(fireExtinguished);

    static bool AskForThis(MissionTask task)
    {
        foreach (var slot in Missions)
            if (IsOpen(slot) && slot.missionInstance!.task == task) return true;
        return false;
    }

    /// <summary>True if this steed should smash the obstacle, for a mission or because the current festival pays for it.</summary>
    public static bool AskToSmash(Obstacle obstacle, Animal steed)
    {
        if (obstacle is ObstacleEvent { eventId: not "" } festive && SpecialEventManager.Instance.Festival?.eventId == festive.eventId) return true;
        foreach (var slot in Missions)
            if (IsOpen(slot) && slot.missionInstance is { task: obstacleSmashed } mission && Suits(mission, steed, null, obstacle.type)) return true;
        return false;
    }

    /// <summary>True if this steed should run over or eat the animal for a mission.</summary>
    public static bool AskToSmash(Animal animal, Animal steed)
    {
        foreach (var slot in Missions)
            if (IsOpen(slot) && slot.missionInstance is { task: animalSmashed or animalEaten } mission && Suits(mission, steed, animal, default)) return true;
        return false;
    }

    static ReadOnlySpan<MissionProgress> Missions =>
        CollectionsMarshal.AsSpan(BossMissionManager.IsBossAbout ? null : MissionManager.Instance.GetActiveMissionController()?.trackedMissions);

    /// <summary>True if the mission is still to do and belongs to this world.</summary>
    static bool IsOpen(MissionProgress slot) =>
        slot.missionInstance is { status: MissionStatus.active } mission && mission.areaReq == LevelSpawner.Instance.LoadedArea;

    static GenusName? GenusOf(Animal? animal) => animal?.animalVariantMeta?.genusName;

    static bool AsksFor(MissionProgress slot, GenusName? genus, GenusName? ridden)
    {
        foreach (var modifier in slot.missionInstance!.modifiers)
        {
            // Every landing on the right species counts. Anything else has to be done while riding that species, so the bot need not change if it
            // already does.
            if (modifier.type is onAnimalType or jumpedFromAnimalType && modifier.FirstVariant?.genusName == genus)
                return genus != ridden || modifier.type == onAnimalType && slot.missionInstance.task == jumpLanded;
            if (modifier.type == onDifferentAnimals && genus is { } species) return !slot.HasCounted(species);
        }
        return genus != ridden && genus == Helper(slot.missionInstance);
    }

    /// <summary>The species that the player needs to smash things or to eat others. A mission is only offered to players who have met it.</summary>
    static GenusName? Helper(Mission mission) =>
        mission is { task: animalSmashed or animalEaten or obstacleSmashed, availabilities: [_, var strong, ..] } ? strong.animalVariantMeta?.genusName : null;

    static bool IsAnyJumpWelcome(Mission mission, GenusName? ridden)
    {
        foreach (var modifier in mission.modifiers)
            if (modifier.type is onAnimalType or onDifferentAnimals || modifier.type == jumpedFromAnimalType && modifier.FirstVariant?.genusName != ridden)
                return false;
        return true;
    }

    static bool Suits(Mission mission, Animal steed, Animal? victim, ObstacleType obstacle)
    {
        foreach (var modifier in mission.modifiers)
        {
            bool suits = modifier.type switch
            {
                onAnimalType => modifier.FirstVariant?.genusName == GenusOf(steed),
                smashedAnimalIs or eatenAnimalIs => modifier.FirstVariant?.genusName == GenusOf(victim),
                smashedObstacleIs => modifier.obstacleType is ObstacleType.AnyObstacle || modifier.obstacleType == obstacle,
                _ => true,
            };
            if (!suits) return false;
        }
        return true;
    }
}
