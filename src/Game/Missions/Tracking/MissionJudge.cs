using static Trovano.MissionModifierType;

namespace Trovano;

/// <summary>Decides whether what has just happened to the rider counts for a mission.</summary>
static class MissionJudge
{
    static Player Rider => Player.Instance;
    static AnimalVariantMetaBase? Steed => Rider.steed.Live?.animalVariantMeta;
    static bool IsRiding => Rider.state == PlayerState.riding;

    public static bool Passes(Mission mission, MissionModifier modifier, List<GenusName> ridden) => modifier.type switch
    {
        onAnimalType => IsRiding && IsOf(modifier, Steed),
        onSpecificBreed => IsRiding && Steed is { } steed && modifier.FirstVariant is { } wanted && Prize(steed) == wanted.id,
        withoutJumping => StartsAnewAfterAJump(mission, modifier),
        jumpDistanceTravelled => JumpLength >= modifier.availableFloat,
        smashedObstacleIs => IsOf(modifier, Rider.lastObstacleSmashed),
        smashedAnimalIs => IsOf(modifier, Rider.lastAnimalSmashed?.animalVariantMeta),
        beforeTimeReaches => Rider.GetRunTimer() <= modifier.availableFloat,
        obstacleJumpedTypeIs => IsOf(modifier, Rider.lastObstacleJumped),
        inAreaReq => LevelSpawner.Instance.LoadedArea == mission.areaReq,
        jumpedFromAnimalType => IsOf(modifier, Rider.lastAnimalRidden?.animalVariantMeta),
        onDifferentAnimals => Steed is { } steed && RiddenSpecies.Counts(mission, ridden, steed.genusName),
        eatenAnimalIs => IsOf(modifier, Rider.lastAnimalEaten?.animalVariantMeta),
        _ => false,
    };

    /// <summary>
    /// In whole metres, from where the rider left the last animal; 0 for somebody who has come down from the sky, at the start or after a fall.
    /// </summary>
    public static int JumpLength => Rider.lastJumpPosition == Vector3.Zero ? 0 : (int)MathF.Ceiling(Vector3.Distance(Rider.lastJumpPosition, Rider.Position));

    /// <summary>A boss that was caught lives in the zoo as another skin, which is what the mission asks for.</summary>
    static string Prize(AnimalVariantMetaBase steed) => steed is BossAnimalVariantMeta { captureReplacementId: not "" and var prize } ? prize : steed.id;

    static bool IsOf(MissionModifier modifier, AnimalVariantMetaBase? animal) =>
        animal is not null && modifier.FirstVariant is { } wanted && animal.genusName == wanted.genusName;

    static bool IsOf(MissionModifier modifier, Obstacle? obstacle) =>
        obstacle is not null && (modifier.obstacleType == ObstacleType.AnyObstacle || obstacle.type == modifier.obstacleType);

    static bool StartsAnewAfterAJump(Mission mission, MissionModifier modifier)
    {
        float jump = Rider.lastJumpPosition.Z;
        if (jump > modifier.availableFloat || !IsRiding) (mission.progress, modifier.availableFloat) = (0, jump);
        return true;
    }
}
