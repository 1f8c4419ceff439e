/*
 * Init grants the shield if the upgrade is learned, OnUpdate passes its state to Arm in every
 * frame, and a smash that uses it up runs EndShield, after which only Init brings it back.
 */
namespace Trovano;

/// <summary>Carries a shield that breaks one thing which is too strong for the animal itself. Then the shield is gone.</summary>
public sealed class AnimalShield : AnimalAngryThrower
{
    public bool shieldActive, endingShield;

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        shieldActive = Learned(UpgradeKeys.special) > 0;
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        Arm(shieldActive && state == AnimalState.ridden, width: 2);
    }

    public override void SmashAnimal(Animal otherAnimal, bool wasSmashedByPlayer)
    {
        base.SmashAnimal(otherAnimal, wasSmashedByPlayer);
        Run(EndShield());
    }

    public override void SmashObstacle(Obstacle obstacle)
    {
        base.SmashObstacle(obstacle);
        // Compares with the default strength, not the current one: with a default of 2, an
        // obstacle of 2 leaves the shield and one of 3 ends it.
        if (obstacle.smashStrength > defaultSmashStrength) Run(EndShield());
    }

    Steps EndShield()
    {
        if (endingShield) yield break;
        (shieldActive, endingShield) = (false, true);
        yield return RealSeconds(0.2f);
        endingShield = false;
    }
}
