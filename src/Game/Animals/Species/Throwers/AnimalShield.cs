namespace Trovano;

/// <summary>Carries a shield that goes through one thing too strong for it, and then is gone.</summary>
public sealed class AnimalShield : AnimalAngryThrower
{
    public bool shieldActive, endingShield;
    public int chargingSmashStrength = 6, defaultSmashStrength;
    public Particles? chargeParticles;
    public Vector3 defaultFrontColliderScale = Vector3.One;

    public override void OnCreate()
    {
        defaultSmashStrength = smashStrength;
        if (frontCollider is { } front) defaultFrontColliderScale = front.Object.LocalScale;
        base.OnCreate();
    }

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        shieldActive = Learned(UpgradeKeys.special) > 0;
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        bool up = shieldActive && state == AnimalState.ridden;
        anim?.SetLayerWeight(1, up ? 1 : 0);
        (smashAnimals, smashStrength) = (up, up ? chargingSmashStrength : defaultSmashStrength);
        if (frontCollider is { } front) front.Object.LocalScale = up ? defaultFrontColliderScale * new Vector3(2, 1, 1) : defaultFrontColliderScale;
        if (chargeParticles.Live is { } shine && shine.Object.On != up) shine.Object.On = up;
    }

    public override void SmashAnimal(Animal otherAnimal, bool wasSmashedByPlayer)
    {
        base.SmashAnimal(otherAnimal, wasSmashedByPlayer);
        Run(EndShield());
    }

    public override void SmashObstacle(Obstacle obstacle)
    {
        base.SmashObstacle(obstacle);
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
