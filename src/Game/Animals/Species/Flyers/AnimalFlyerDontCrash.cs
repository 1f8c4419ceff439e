namespace Trovano;

/// <summary>Breaks through things that would stop others, but its rider is thrown off.</summary>
public sealed class AnimalFlyerDontCrash : AnimalFlyer
{
    /// <summary>Its strength in flight. If it breaks something that is too strong for its usual strength, the rider is thrown off.</summary>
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
