namespace Trovano;

/// <summary>Can hardly be steered while it dives.</summary>
public sealed class AnimalFlyerNoSteering : AnimalFlyer
{
    /// <summary>
    /// diveControlZero: the share of the dive after which it doesn't turn at all. diveStrength: how much it turns at the beginning.
    /// </summary>
    public float diveControlZero = 0.75f, diveStrength = 0.2f;

    public float oscilateMin = 0.25f;

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        oscilateSpeed = oscilateMin;
    }

    protected override void TurnOrBuck()
    {
        LearnedByVip(UpgradeKeys.special);
        if (state != AnimalState.ridden || angerStage <= 2 || oscilateT >= bottomTimeRegular)
        {
            base.TurnOrBuck();
            return;
        }
        TurnSlowly(diveStrength * (1 - Math.Clamp(oscilateT / (bottomTimeRegular * diveControlZero), 0, 1)));
    }
}
