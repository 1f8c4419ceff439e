namespace Trovano;

/// <summary>Walks on clouds, above the herd and over every gap. It can turn only between two steps.</summary>
public sealed class AnimalKirin : AnimalThrower
{
    /// <summary>Small clouds where there is no ground below it, and a larger puff for a step that begins there.</summary>
    public Particles? cloudSingle, cloudBurst;

    /// <summary>A cloud below each hoof. They are shown during a step.</summary>
    public GameObject[] clouds = [];

    const int PuffsOfAStep = 9;

    public bool stopBucking;

    bool IsOverNothing => !Player.Instance.IsGroundAtLocation(Position);

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        (stopBucking, idleAfterJump) = (false, true);
    }

    public override void Ride(bool startingAnimal)
    {
        stopBucking = false;
        base.Ride(startingAnimal);
    }

    public override void OnUpdate()
    {
        bool puffs = state switch
        {
            AnimalState.running or AnimalState.idle => Position.Y <= 0,
            AnimalState.ridden => angerStage >= 2,
            _ => false,
        };
        if (puffs && IsOverNothing) cloudSingle.Live?.Emit(2);
        base.OnUpdate();
        Tread(state == AnimalState.ridden && angerStage <= 1 && !finishedBucking ? t : 1);
    }

    /// <summary>Shows the clouds below the hooves: they grow at the beginning of a step and disappear at its end.</summary>
    void Tread(float step)
    {
        float size = Wave.Plateau(0, 0.12f, 0.75f, 1, step);
        foreach (var cloud in clouds)
        {
            cloud.On = size > 0.02f;
            cloud.LocalScale = new(size);
        }
    }

    protected override void TurnOrBuck()
    {
        if (angerStage > 1) return;
        if (Learned(UpgradeKeys.special) > 0) TurnSlowly(0.22f * angryBuckTimer / MathF.Max(buckSize, 0.1f));
        BuckFunction();
    }

    protected override void BuckFunction()
    {
        if (finishedBucking) return;
        angryBuckTimer -= Time.Step;
        buckSize = LengthOfStep();
        if (angryBuckTimer <= 0 && !stopBucking) BeginNextStep();
        t = MathF.Min((buckSize - angryBuckTimer) / buckSize, 1);
        SetBuckAnimTime(t);
        Player.Instance.SetPlayerBuckAnim(t);
        Position = Position with { Y = buckArc.At(t) * buckSize * buckArray[buckArrayCounter].heightModifier - waterDepth * maxWaterDepth };
        FaceTo(currentAngle);
    }

    float LengthOfStep() =>
        buckArray[buckArrayCounter].maxBuckLength * Learned(UpgradeKeys.buckLengthMultiplier, 1) * UpgradeManager.Companion(UpgradeKeys.babyBuckSizeMultiplier);

    void BeginNextStep()
    {
        buckArrayCounter = (buckArrayCounter + 1) % buckArray.Length;
        if (buckArrayCounter == 0 && Learned(UpgradeKeys.shockwaveOnBuck) > 0) Player.Instance.SendBuckShockWave();
        float yaw = Object.LocalEuler.Y;
        SetYaw(isInIce ? yaw + Angles.Difference(yaw, currentAngle) / 2 : currentAngle);
        angryBuckTimer = buckSize = LengthOfStep();
        if (IsOverNothing) cloudBurst.Live?.Play();
        else cloudSingle.Live?.Emit(PuffsOfAStep);
        AudioGlobal.KirinBuck(Object);
    }

    /// <summary>Before it prepares its throw, it finishes its step.</summary>
    protected override void UpdateAngerTimer()
    {
        angerTimer -= Time.Step;
        if (angerTimer >= 0 || angerStage > 2) return;
        if (angerStage == 1)
        {
            stopBucking = true;
            if (angryBuckTimer > 0) return;
        }
        base.UpdateAngerTimer();
    }

    protected override void EnterGoingWild()
    {
        ResetAnimTrigger("isBucking");
        base.EnterGoingWild();
    }

    public override void JumpOverride(float angle)
    {
        if (angerStage > 1) return;
        currentAngle = angle;
        SetYaw(angle);
        if (model is { } body) body.LocalEuler = body.LocalEuler with { Y = 0 };
        angerStage = 2;
        EnterGoingWild();
    }

    public override void LeaveAnimal(bool crashed, bool playCrashAnim)
    {
        base.LeaveAnimal(crashed, playCrashAnim);
        MoveToGround();
    }

    // Water and blows on the ground don't reach it, so these methods do nothing.
    protected override void DryOff(bool changeYPos) { }
    public override void HandleEffectObstacle(Water water, EffectObstacleBase.EVENT_TYPE eventType, bool changeYPos) { }
    public override void ShockwaveKnockback(Vector3 shockwavePos) { }

    /// <summary>It cannot turn away before its next step, so a wall leads it along instead of ending the ride.</summary>
    public override void ObstacleCrash(Obstacle obstacle, bool immuneToWalls) => base.ObstacleCrash(obstacle, immuneToWalls: true);

    protected override bool AdditionalBounceCheck() => false;
    protected override bool NeedsGround => false;
    protected override float GetFallOffset() => 2.5f;

    public override void StartFall(bool isLeftSide, bool fromCollision, bool isFrontEdge)
    {
        if (!fromCollision) base.StartFall(isLeftSide, fromCollision: false, isFrontEdge);
    }

    protected override Steps FallPunt(bool isLeft, bool isFrontEdge) => SailDown(isLeft);
    protected override void AlpinePillarCollision(Collider other) => CrashOnPillar(other);
}
