using System.Runtime.InteropServices;
using static Trovano.MissionModifierType;
using static Trovano.MissionTask;

namespace Trovano;

/// <summary>What the player's missions ask of the ride under way, as their signs tell it. Asked many times a second, so it keeps no lists.</summary>
static class RideGoals
{
    /// <summary>Metres that the next jump should have; 0 when none is asked for.</summary>
    public static int JumpLength => !BossMissionManager.IsBossAbout && MissionManager.Instance.TargetJumpDist is < int.MaxValue and var metres ? metres : 0;

    /// <summary>It is worth a jump to get from this steed onto that animal.</summary>
    public static bool AskFor(Animal animal, Animal? steed)
    {
        foreach (var slot in Missions)
            if (IsOpen(slot) && AsksFor(slot, GenusOf(animal), GenusOf(steed))) return true;
        return false;
    }

    /// <summary>The more jumps the better, whoever is at their end.</summary>
    public static bool AskForJumps(Animal steed)
    {
        foreach (var slot in Missions)
            if (IsOpen(slot) && slot.missionInstance is { task: jumpLanded } mission && IsAnyJumpWelcome(mission, GenusOf(steed))) return true;
        return false;
    }

    /// <summary>Jumps count that lead over something.</summary>
    public static bool AskForHurdles => AskForThis(trickJumpHit);

    /// <summary>Only who burns can be put out.</summary>
    public static bool AskForFire => AskForThis(fireExtinguished);

    static bool AskForThis(MissionTask task)
    {
        foreach (var slot in Missions)
            if (IsOpen(slot) && slot.missionInstance!.task == task) return true;
        return false;
    }

    /// <summary>To ride through it is worth a detour, for those who can: everybody aims at what a festival pays for.</summary>
    public static bool AskToSmash(Obstacle obstacle, Animal steed)
    {
        if (obstacle is ObstacleEvent { eventId: not "" } festive && SpecialEventManager.Instance.Festival?.eventId == festive.eventId) return true;
        foreach (var slot in Missions)
            if (IsOpen(slot) && slot.missionInstance is { task: obstacleSmashed } mission && Suits(mission, steed, null, obstacle.type)) return true;
        return false;
    }

    /// <summary>The same for an animal that is bowled over or eaten.</summary>
    public static bool AskToSmash(Animal animal, Animal steed)
    {
        foreach (var slot in Missions)
            if (IsOpen(slot) && slot.missionInstance is { task: animalSmashed or animalEaten } mission && Suits(mission, steed, animal, default)) return true;
        return false;
    }

    static ReadOnlySpan<MissionProgress> Missions =>
        CollectionsMarshal.AsSpan(BossMissionManager.IsBossAbout ? null : MissionManager.Instance.GetActiveMissionController()?.trackedMissions);

    /// <summary>Still to do, and in this world.</summary>
    static bool IsOpen(MissionProgress slot) =>
        slot.missionInstance is { status: MissionStatus.active } mission && mission.areaReq == LevelSpawner.Instance.LoadedArea;

    static GenusName? GenusOf(Animal? animal) => animal?.animalVariantMeta?.genusName;

    static bool AsksFor(MissionProgress slot, GenusName? genus, GenusName? ridden)
    {
        foreach (var modifier in slot.missionInstance!.modifiers)
        {
            // Each landing counts; whatever else is done on a species is done on the one that the rider has.
            if (modifier.type is onAnimalType or jumpedFromAnimalType && modifier.FirstVariant?.genusName == genus)
                return genus != ridden || modifier.type == onAnimalType && slot.missionInstance.task == jumpLanded;
            if (modifier.type == onDifferentAnimals && genus is { } species) return !slot.HasCounted(species);
        }
        return genus != ridden && genus == Helper(slot.missionInstance);
    }

    /// <summary>Whom the player needs to smash or to feed others: a mission is only offered to who has met him.</summary>
    static GenusName? Helper(Mission mission) => mission is { task: animalSmashed or animalEaten or obstacleSmashed, availabilities: [_, var strong, ..] } ? strong.animalVariantMeta?.genusName : null;

    static bool IsAnyJumpWelcome(Mission mission, GenusName? ridden)
    {
        foreach (var modifier in mission.modifiers)
            if (modifier.type is onAnimalType or onDifferentAnimals || modifier.type == jumpedFromAnimalType && modifier.FirstVariant?.genusName != ridden) return false;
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
