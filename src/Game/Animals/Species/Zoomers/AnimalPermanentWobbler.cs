namespace Trovano;

/// <summary>A ship on legs: it rolls from side to side from the first step on, and wider when it is angry.</summary>
public sealed class AnimalPermanentWobbler : AnimalZoomer
{
    protected override bool SlipsOnIce => false;

    public override void Ride(bool startingAnimal)
    {
        base.Ride(startingAnimal);
        Run(WobbleLoop());
    }

    Steps WobbleLoop()
    {
        while (state == AnimalState.ridden)
        {
            if (angerStage == 3) Widen();
            Sway(speed);
            yield return NextFrame;
        }
    }

    protected override void MoveAnimal(float speed)
    {
        base.MoveAnimal(speed);
        if (state != AnimalState.falling && model is { } body) body.LocalEuler = body.LocalEuler with { Z = -(currentAngle * leanScale + wobbleAngle / 2) };
    }
}
