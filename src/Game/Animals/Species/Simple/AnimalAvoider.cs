namespace Trovano;

/// <summary>Also avoids obstacles by itself while the player steers it.</summary>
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
        // Before the ride begins it waits high above the track. There it would take its own rider for an obstacle, and fall.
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
