namespace Trovano;

/// <summary>A ship on legs: it rolls from side to side from the first step on, and wider when it is angry.</summary>
public sealed class AnimalPermanentWobbler : AnimalZoomer
{
    /// <summary>Degrees by which it is off its way at the moment, and where in a wave it is.</summary>
    public float wobbleAngle, wobbleCounter;

    /// <summary>The most that it is off, at first, at last, and how many degrees more each second in its anger.</summary>
    public float wobbleMagnitude, wobbleMin = 9, wobbleMax = 24, wobbleAccelerationRate = 3;

    /// <summary>Waves for each metre.</summary>
    public float wobbleRate = 0.022f;

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        wobbleCounter = World.Dice.Value > 0.5f ? 0 : 180;
        wobbleMagnitude = wobbleMin;
    }

    public override void Ride(bool startingAnimal)
    {
        base.Ride(startingAnimal);
        // As it sets out, whatever its last rider had driven it to.
        (wobbleAngle, wobbleMagnitude) = (0, wobbleMin);
        Run(WobbleLoop());
    }

    Steps WobbleLoop()
    {
        while (state == AnimalState.ridden)
        {
            if (angerStage == 3 && wobbleMagnitude < wobbleMax) wobbleMagnitude += wobbleAccelerationRate * Time.Step;
            wobbleCounter = (wobbleCounter + Time.Step * wobbleRate * speed * 360) % 360;
            wobbleAngle = wobbleMagnitude * Sin(wobbleCounter);
            yield return NextFrame;
        }
    }

    protected override void CalculateCurrentAngle()
    {
        base.CalculateCurrentAngle();
        currentAngle += wobbleAngle;
    }

    protected override void TurnOrBuck()
    {
        if (IsBucking) BuckFunction();
        else BaseTurning();
    }

    protected override void MoveAnimal(float speed)
    {
        base.MoveAnimal(speed);
        if (state != AnimalState.falling && model is { } body) body.LocalEuler = body.LocalEuler with { Z = -(currentAngle * leanScale + wobbleAngle / 2) };
    }
}
