namespace Trovano;

/// <summary>Leaps all the time, in and out of the water. It can be steered during a leap.</summary>
public sealed class AnimalDolphin : Animal
{
    const float FullLengthAtOnce = 50;

    public bool noBuckBuildup;

    /// <summary>How fast it turns in the air, before and after the upgrade.</summary>
    public float lerpSpeed = 0.2f, lerpSpeedUpgraded = 0.4f;

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        if (noBuckBuildup) buckBuildUpCount = FullLengthAtOnce;
    }

    protected override void TurnOrBuck()
    {
        TurnSlowly(Learned(UpgradeKeys.special) > 0.1f && angerStage < 2 ? lerpSpeedUpgraded : lerpSpeed);
        float yaw = Object.LocalEuler.Y;
        bool lands = angryBuckTimer - Time.Step <= 0;
        BuckFunction();
        if (lands && CarriesRider) AudioGlobal.AnimalJump();
        // BuckFunction turns the body at once, but a dolphin turns slowly.
        SetYaw(yaw);
        if (model is { } body) body.LocalEuler = body.LocalEuler with { Y = 0 };
    }

    protected override void AnimalCrash(Animal otherAnimal)
    {
        if (!NudgesAside(otherAnimal)) base.AnimalCrash(otherAnimal);
    }
}
