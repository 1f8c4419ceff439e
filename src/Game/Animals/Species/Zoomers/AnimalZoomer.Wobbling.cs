namespace Trovano;

// Some sway from side to side, and the rider has to steer against it.
public partial class AnimalZoomer
{
    /// <summary>Degrees by which it is off its way at the moment, and where in a wave it is.</summary>
    public float wobbleAngle, wobbleCounter;

    /// <summary>The most that it is off: now, at first, at last, and how many degrees more each second.</summary>
    public float wobbleMagnitude, wobbleMin, wobbleMax, wobbleAccelerationRate = 3;

    /// <summary>Waves for each metre.</summary>
    public float wobbleRate;

    protected void Widen(float gain = 1)
    {
        if (wobbleMagnitude < wobbleMax) wobbleMagnitude += wobbleAccelerationRate * gain * Time.Step;
    }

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
