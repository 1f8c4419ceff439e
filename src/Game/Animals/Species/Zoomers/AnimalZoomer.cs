namespace Trovano;

/// <summary>Does not buck: angry, it runs faster and faster, for as long as somebody can hold it.</summary>
public class AnimalZoomer : Animal
{
    /// <summary>How many times as fast it begins, gets each second, and gets at most.</summary>
    public float zoomSpeedStart = 1.1f, zoomAccelerationRate = 0.1f, zoomMax = 1.6f;

    /// <summary>Even in the herd it runs like that.</summary>
    public bool runAnimInHurlstorm;

    public bool coinsFromGoingMaxSpeed, ignoreZoomAnimation;

    /// <summary>Some sway: the degrees by which they are off their way at the moment, and where in a wave they are.</summary>
    public float wobbleAngle, wobbleCounter;

    /// <summary>The most that it is off: now, at first, at last, and how many degrees more each second.</summary>
    public float wobbleMagnitude, wobbleMin, wobbleMax, wobbleAccelerationRate = 3;

    /// <summary>Waves for each metre.</summary>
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
        // As it sets out, whatever its last rider had driven it to.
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
            coinsFromGoingMaxSpeed = VipManager.Instance.animalPropertyController.GetCoinsFromGoingMaxSpeed(skin.id, UpgradeKeys.specialCoins, coinsFromGoingMaxSpeed);
        return GetEverFaster(zoomSpeedStart, zoomAccelerationRate, zoomMax, coinsFromGoingMaxSpeed, share => ignoreZoomAnimation ? 1 : share);
    }

    protected void Widen(float gain = 1)
    {
        if (wobbleMagnitude < wobbleMax) wobbleMagnitude += wobbleAccelerationRate * gain * Time.Step;
    }

    /// <summary>From side to side, and the rider has to steer against it.</summary>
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
