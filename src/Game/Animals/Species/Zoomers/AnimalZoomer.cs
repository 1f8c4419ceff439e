namespace Trovano;

/// <summary>Does not buck: angry, it runs faster and faster, for as long as somebody can hold it.</summary>
public partial class AnimalZoomer : Animal
{
    /// <summary>How many times as fast it begins, gets each second, and gets at most.</summary>
    public float zoomSpeedStart = 1.1f, zoomAccelerationRate = 0.1f, zoomMax = 1.6f;

    /// <summary>Even in the herd it runs like that.</summary>
    public bool runAnimInHurlstorm;

    public bool coinsFromGoingMaxSpeed, ignoreZoomAnimation;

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
            anim?.SetLayerWeight(1, 0);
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
}
