namespace Trovano;

/// <summary>Keeps dodging by itself below the rider.</summary>
public sealed class AnimalAvoider : Animal
{
    public float dodgeAngle;

    public override void Ride(bool startingAnimal)
    {
        base.Ride(startingAnimal);
        dodgeAngle = 0;
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        // High above the track, where it waits for the ride to begin, it would take its own rider for an obstacle, and fall.
        if (!IsUnderWay || hurlstormAI is null) return;
        var wish = currentTargetVelocityFromAI = hurlstormAI.CalculateTargetVector();
        dodgeAngle = Angles.Toward(dodgeAngle, HeadingOf(wish), (wish.Z + 1) * 100 * Time.Step);
    }

    protected override void CalculateCurrentAngle()
    {
        base.CalculateCurrentAngle();
        currentAngle += dodgeAngle;
    }
}
