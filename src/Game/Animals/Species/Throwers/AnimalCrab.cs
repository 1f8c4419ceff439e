namespace Trovano;

/// <summary>Walks from side to side across the track and faces the rider. With a rider it needs a second to get to full speed.</summary>
public sealed class AnimalCrab : AnimalThrower
{
    public enum CrabState { left, right }

    const float LongAgo = 100;

    /// <summary>Keeps the herd away from the crab while it walks there.</summary>
    public GameObject? AIAvoid;

    public CrabState crabState;
    public float rideTimer = LongAgo;

    /// <summary>
    /// How many metres it walks to the side, in how many seconds, and at which second it is now. The curve gives its place for that time.
    /// </summary>
    public float walkingRadius = 4, walkingTime = 4, walkingTimer = 4;
    public Curve walkingCurve = new((0, 0), (0.5f, 0.5f), (1, 1));
    public Vector3 startingPosition;

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        crabState = World.Dice.Chance(0.5f) ? CrabState.left : CrabState.right;
        AIAvoid?.On = true;
        state = AnimalState.idle;
        SetAnimBool("isIdle", false);
        (walkingTimer, startingPosition) = (walkingTime / 2, Position);
    }

    protected override void HurlstormBehaviour()
    {
        if (state != AnimalState.idle) return;
        walkingTimer += crabState == CrabState.right ? Time.Step : -Time.Step;
        if (walkingTimer >= walkingTime) (walkingTimer, crabState) = (walkingTime, CrabState.left);
        else if (walkingTimer <= 0) (walkingTimer, crabState) = (0, CrabState.right);
    }

    protected override void MoveAnimal(float speed)
    {
        if (state != AnimalState.idle)
        {
            base.MoveAnimal(rideTimer < 1 ? speed * (rideTimer + 1) / 2 : speed);
            return;
        }
        SetYaw(180);
        Position = startingPosition + new Vector3(walkingRadius * walkingCurve.At(walkingTimer / walkingTime), 0, 0);
    }

    public override void OnUpdate()
    {
        if (state == AnimalState.ridden) rideTimer += Time.Step;
        base.OnUpdate();
    }

    protected override void SetAnimationSpeedScale(float speed)
    {
        // Its feet move as fast as it walks sideways.
        if (state == AnimalState.idle) SetAnimFloat("runAnimScale", hurlstormAnimSpeedModifier * walkingRadius / walkingTime * 3);
        else base.SetAnimationSpeedScale(rideTimer < 2 ? speed * (rideTimer + 1) / 3 : speed);
    }

    public override void Ride(bool startingAnimal)
    {
        rideTimer = startingAnimal ? LongAgo : 0;
        SetAnimBool("isIdle", false);
        AIAvoid?.On = false;
        SetYaw(currentAngle = 0);
        base.Ride(startingAnimal);
        SetAnimTrigger("forceRidden");
    }

    protected override void AnimalCrash(Animal otherAnimal)
    {
        base.AnimalCrash(otherAnimal);
        AudioGlobal.AnimalBite(Object);
    }
}
