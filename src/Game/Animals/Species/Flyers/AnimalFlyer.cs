namespace Trovano;

/// <summary>
/// An animal with wings. It comes from behind, flies beside the rider for a while and then climbs away. With a rider it flies level until
/// it is angry. Then it swoops down to the ground and up again, faster and faster.
/// </summary>
public partial class AnimalFlyer : Animal
{
    const float RestsAt = 0.25f, SinksTo = -30;

    public FlyingState flyingState, startFlyState = FlyingState.entering;
    public float currentHeight = 2, previousHeight, startHeight = 14, cruiseHeight = 5.5f, riddenHeight = 4;
    public float crashFallSpeed, heightDiff;

    /// <summary>By how many degrees its nose points up or down.</summary>
    public float a;

    public AnimalFlyer() => buckWhenAngry = false;

    public override bool IsFlyer() => true;

    // Nothing on the ground affects a flying animal, so these methods do nothing.
    protected override float GetFallOffset() => 2.5f;
    protected override void DryOff(bool changeYPos) { }
    public override void EnterSpecialObstacle(Collider other, bool changeYPos) { }
    public override void HandleEffectObstacle(Water water, EffectObstacleBase.EVENT_TYPE eventType, bool changeYPos) { }
    public override void ShockwaveKnockback(Vector3 shockwavePos) { }
    public override void MoveToGround() { }

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        bool isPlacedForTheRider = isSpawningAndRidden;
        base.Init(startPos, rotation, startAnimal);
        flyingState = startFlyState;
        if (startFlyState != FlyingState.idle || isPlacedForTheRider)
        {
            Position = Position with { Y = startHeight };
            if (GM.Instance.gameState == GameState.Game) SetAnimTrigger("isFlapping");
        }
        currentHeight = previousHeight = Position.Y;
        if (startFlyState != FlyingState.running) SetAnimBool("isIdle", true);
    }

    public override void SpawnerPostInit()
    {
        if (startFlyState is FlyingState.entering or FlyingState.waiting or FlyingState.leaving)
            Position = Position with { Z = Player.Instance.Position.Z - distanceStartBehind };
    }

    public override void Ride(bool startingAnimal)
    {
        currentAngle = 0;
        base.Ride(startingAnimal);
        SetAnimBool("isIdle", false);
        SetYaw(0);
        flyingState = FlyingState.running;
    }

    /// <summary>Waits in the air, as high as it will fly with its rider.</summary>
    public override void HoldStill()
    {
        base.HoldStill();
        SetAnimBool("isIdle", false);
        flyingState = FlyingState.idle;
        currentHeight = previousHeight = riddenHeight;
    }

    public override void LeaveAnimal(bool crashed, bool playCrashAnim)
    {
        base.LeaveAnimal(crashed, playCrashAnim);
        flyingState = FlyingState.leaving;
        hurlstormingSpeedModifier = 0.8f;
        Pitch(Player.Instance.offset, 0);
        Pitch(model, 0);
    }

    public override void OnUpdate()
    {
        if (state == AnimalState.crashed) SinkToTheGround();
        else if (state == AnimalState.ridden && angerStage > 2) Swoop();
        else if (state == AnimalState.ridden) currentHeight += (riddenHeight - currentHeight) * Math.Clamp(Time.Step * Time.TargetRate * 0.02f, 0, 1);
        else if (state != AnimalState.falling) KeepCompany();
        base.OnUpdate();
        if (GM.Instance.gameState == GameState.Game && state != AnimalState.crashed) FollowItsNose();
        FlyAt(currentHeight);
        SetAnimFloat("runAnimScale", AnimSpeedModifier);
    }

    void SinkToTheGround()
    {
        bool ground = Player.Instance.IsGroundAtLocation(Position);
        if (currentHeight > RestsAt || !ground)
        {
            crashFallSpeed += (ground ? 1 : 1.5f) * Time.Step * 60;
            currentHeight -= crashFallSpeed * Time.Step;
        }
        currentHeight = MathF.Max(currentHeight, ground ? RestsAt : SinksTo);
    }

    /// <summary>In metres a second. At a lower speed, as when an eagle prepares its throw, the smallest climb would turn the bird straight up.</summary>
    const float SlowestFlight = 8;

    void FollowItsNose()
    {
        heightDiff = currentHeight - previousHeight;
        if (Time.Step > 0)
        {
            a = -MathF.Atan2(heightDiff / Time.Step, MathF.Max(speed, SlowestFlight)) * Angles.ToDegrees;
            Pitch(model, a);
            if (state == AnimalState.ridden && !isPvpAnimal && !RiderWaits) Pitch(Player.Instance.offset, a);
        }
        previousHeight = currentHeight;
    }

    static void Pitch(GameObject? what, float degrees)
    {
        if (what.Live is { } o) o.LocalEuler = o.LocalEuler with { X = degrees };
    }
}
