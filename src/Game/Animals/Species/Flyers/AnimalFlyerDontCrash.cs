namespace Trovano;

/// <summary>Breaks through what would stop others, but the rider does not come along.</summary>
public sealed class AnimalFlyerDontCrash : AnimalFlyer
{
    /// <summary>How strong it is in flight; beyond its own strength the rider is thrown off.</summary>
    public int dontCrashSmashStrength = 10;

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        (smashStrength, smashAnimals) = (dontCrashSmashStrength, true);
    }

    public override void SmashAnimal(Animal otherAnimal, bool wasSmashedByPlayer)
    {
        base.SmashAnimal(otherAnimal, wasSmashedByPlayer);
        ThrowClear(crashed: false);
    }

    public override void SmashObstacle(Obstacle obstacle)
    {
        base.SmashObstacle(obstacle);
        if (obstacle.type == ObstacleType.Shrub) DropCoins(Learned(UpgradeKeys.specialCoins), obstacle.Position + new Vector3(0, 2, 0));
        if (defaultSmashStrength < obstacle.smashStrength) ThrowClear(crashed: false);
    }
}
