namespace Trovano;

/// <summary>Angry it throws itself on its belly: ever faster, and ever straighter.</summary>
public sealed class Penguin : AnimalZoomer
{
    public enum PenguinState { idle, sliding }

    public PenguinState penguinState;

    /// <summary>The share of its steering that is left: before it slides, when it has slid for a while, and how fast it goes.</summary>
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
