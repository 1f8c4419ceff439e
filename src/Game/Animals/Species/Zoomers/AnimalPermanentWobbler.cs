/*
 * Starts a loop with each ride that moves the sway on once a frame. The inherited
 * CalculateCurrentAngle adds that sway to the direction, and MoveAnimal tilts the body to match.
 */
namespace Trovano;

/// <summary>Sways from side to side all the time, and more when it is angry.</summary>
public sealed class AnimalPermanentWobbler : AnimalZoomer
{
    protected override bool SlipsOnIce => false;

    public override void Ride(bool startingAnimal)
    {
        base.Ride(startingAnimal);
        // Comes after base.Ride, which puts the width of the sway back to wobbleMin. The loop ends
        // at the first check that finds state other than ridden.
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
