namespace Trovano;

/// <summary>
/// Lies in wait and snaps once at a rider who passes on an animal that it can eat. With a rider it needs a moment to get to full speed.
/// </summary>
public partial class Alligator : AnimalPredator
{
    const float LongLunge = 0.6f, SecondsToFullSpeed = 2, LongAgo = 100;

    /// <summary>Keeps the herd away from the alligator while it lies there.</summary>
    public GameObject? AIAvoid;

    public float rideTimer = LongAgo;

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        AIAvoid?.On = true;
        state = AnimalState.idle;
        SetAnimBool("isIdle", true);
    }

    public override void OnUpdate()
    {
        if (state == AnimalState.ridden) rideTimer += Time.Step;
        base.OnUpdate();
    }

    public override void Ride(bool startingAnimal)
    {
        rideTimer = startingAnimal ? LongAgo : 0;
        SetAnimBool("isIdle", false);
        AIAvoid?.On = false;
        base.Ride(startingAnimal);
        SetAnimTrigger("forceRidden");
    }

    float GettingGoing(float speed) => rideTimer < SecondsToFullSpeed ? (rideTimer + 1) * speed / 3 : speed;

    protected override void MoveAnimal(float speed) => base.MoveAnimal(GettingGoing(speed));
    protected override void SetAnimationSpeedScale(float speed)
    {
        // It still counts as idle while it creeps towards its prey, but its legs must move.
        if (state == AnimalState.idle) SetAnimFloat("runAnimScale", hurlstormAnimSpeedModifier * speed);
        else base.SetAnimationSpeedScale(GettingGoing(speed));
    }

    protected override void AnimalCrash(Animal otherAnimal)
    {
        base.AnimalCrash(otherAnimal);
        AudioGlobal.AnimalBite(Object);
    }

    protected override void EatDash(Animal prey, float lerpValue) => base.EatDash(prey, LongLunge);
}
