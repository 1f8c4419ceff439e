namespace Trovano;

/// <summary>As strong as an elephant, and faster and faster.</summary>
public sealed class Rhino : Elephant
{
    /// <summary>Its speed over a ride, which goes from 0 to 1.</summary>
    public Curve speedCurve = new((0, 0.8f), (1, 1.35f));

    /// <summary>How far each smashed thing brings it along that curve, once it has learned this.</summary>
    public float smashTIncrease = 0.05f;

    public float rideTime;

    internal override Mood Feeling
    {
        get => base.Feeling with { Energy = rideTime };
        set => (base.Feeling, rideTime) = (value, value.Energy);
    }

    public override void Ride(bool startingAnimal)
    {
        rideTime = 0;
        runSpeedModifier = speedCurve.At(0);
        base.Ride(startingAnimal);
    }

    public override void OnUpdate()
    {
        if (Player.Instance.state == PlayerState.riding && state == AnimalState.ridden && angerStage <= 1)
        {
            rideTime += Time.Step;
            float part = rideTime / (2 * runLength);
            if (Learned(UpgradeKeys.special) > 0) part += smashTIncrease * thingsSmashed;
            runSpeedModifier = speedCurve.At(MathF.Min(part, 1));
        }
        base.OnUpdate();
    }
}
