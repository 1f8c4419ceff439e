namespace Trovano;

/// <summary>Slides on its belly when it is angry, faster and faster. It can be steered less and less.</summary>
public sealed class Penguin : AnimalZoomer
{
    public enum PenguinState { idle, sliding }

    public PenguinState penguinState;

    /// <summary>How much of the steering is left while it slides: now, at first and at last; and by how much that falls in a second.</summary>
    public float zoomingTurningMultiplier = 1, zoomingInitialTurningMultiplier = 1, zoomingMaxTurningMultiplier = 0.1f, zoomingTurningMultiplierRate = 0.2f;

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        (coinsFromGoingMaxSpeed, zoomingTurningMultiplier) = (true, zoomingInitialTurningMultiplier);
    }

    public override void Ride(bool startingAnimal)
    {
        (penguinState, zoomingTurningMultiplier) = (PenguinState.idle, zoomingInitialTurningMultiplier);
        base.Ride(startingAnimal);
    }

    protected override void GetAngry()
    {
        penguinState = PenguinState.sliding;
        base.GetAngry();
    }

    protected override void TurnOrBuck()
    {
        if (IsBucking)
        {
            BuckFunction();
            return;
        }
        if (penguinState == PenguinState.sliding)
        {
            float rate = zoomingTurningMultiplierRate * (Learned(UpgradeKeys.special) is > 0 and var learnt ? learnt : 1);
            zoomingTurningMultiplier = MathF.Max(zoomingTurningMultiplier - rate * Time.Step, zoomingMaxTurningMultiplier);
            currentAngle *= zoomingTurningMultiplier;
        }
        if (isInIce) IceTurning();
        else BaseTurning();
    }
}
