namespace Trovano;

/// <summary>Doesn't buck. When it is angry it runs faster and faster for as long as the rider stays on.</summary>
public class AnimalZoomer : Animal
{
    /// <summary>How many times faster than usual it runs in its anger: at first, how much more with each second, and at most.</summary>
    public float zoomSpeedStart = 1.1f, zoomAccelerationRate = 0.1f, zoomMax = 1.6f;

    /// <summary>When set, it also runs in its angry pose in the herd.</summary>
    public bool runAnimInHurlstorm;

    public bool coinsFromGoingMaxSpeed, ignoreZoomAnimation;

    /// <summary>For species that sway: by how many degrees they are off their direction now, and where in the wave they are.</summary>
    public float wobbleAngle, wobbleCounter;

    /// <summary>By how many degrees they are off at most: now, at first and at last; and how many degrees more with each second.</summary>
    public float wobbleMagnitude, wobbleMin, wobbleMax, wobbleAccelerationRate = 3;

    /// <summary>How many waves there are to a metre.</summary>
    public float wobbleRate;

    public AnimalZoomer() => (buckWhenAngry, angryRunSpeedModifier) = (false, 0);

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        if (wobbleMin > 0) (wobbleCounter, wobbleMagnitude) = (World.Dice.Value > 0.5f ? 0 : 180, wobbleMin);
        if (runAnimInHurlstorm) Run(BuildUpToRun());
    }

    public override void Ride(bool startingAnimal)
    {
        if (runAnimInHurlstorm)
        {
            StopRoutine(nameof(BuildUpToRun));
            TakeStance(0);
        }
        // Without what was left from its last ride.
        (wobbleAngle, wobbleMagnitude) = (0, wobbleMin);
        base.Ride(startingAnimal);
    }

    protected override void GetAngry()
    {
        base.GetAngry();
        if (Genus == GenusName.reindeer) SetAnimTrigger("isSprinting");
        Run(AngryLoop());
    }

    protected virtual Steps AngryLoop()
    {
        if (animalVariantMeta is { } skin)
            coinsFromGoingMaxSpeed = VipManager.Instance.animalPropertyController.GetCoinsFromGoingMaxSpeed(skin.id,
                UpgradeKeys.specialCoins, coinsFromGoingMaxSpeed);
        return GetEverFaster(zoomSpeedStart, zoomAccelerationRate, zoomMax, coinsFromGoingMaxSpeed, share => ignoreZoomAnimation ? 1 : share);
    }

    protected void Widen(float gain = 1)
    {
        if (wobbleMagnitude < wobbleMax) wobbleMagnitude += wobbleAccelerationRate * gain * Time.Step;
    }

    /// <summary>Turns the animal from side to side. The player has to steer against it.</summary>
    protected void Sway(float speed, float share = 1)
    {
        wobbleCounter = (wobbleCounter + Time.Step * wobbleRate * speed * 360) % 360;
        wobbleAngle = wobbleMagnitude * Sin(wobbleCounter) * share;
    }

    protected override void CalculateCurrentAngle()
    {
        SteerStraight();
        currentAngle += wobbleAngle;
    }

    protected void SteerStraight() => base.CalculateCurrentAngle();
}
