namespace Trovano;

public partial class Animal
{
    /// <summary>What remains of the speed after each frame, for as long as the animal moves ahead while it falls.</summary>
    const float FallSlowdown = 0.982f;

    const float MovesAheadFor = 0.6f, RiderCrashesAfter = 0.3f;

    public float fallTimer, fallSpeed;

    /// <summary>False for species that fly or walk over every gap.</summary>
    protected virtual bool NeedsGround => !IsFlyer();

    /// <summary>How many metres beyond the edge the animal must be before it falls.</summary>
    protected virtual float GetFallOffset() => 0.3f;

    /// <summary>True when there is no ground below; a ridden animal then begins to fall.</summary>
    protected bool CheckAndStartFall()
    {
        var path = LevelSpawner.Instance.GetPathStateAt(Position.Z);
        bool left = !path.isValid || Position.X < path.pathMiddle;
        float toTheMiddle = !path.isValid ? 0 : left ? GetFallOffset() : -GetFallOffset();
        if (Player.Instance.IsGroundAtLocation(Position + new Vector3(toTheMiddle, 0, 0))) return false;
        if (CarriesRider && !PassesThings) StartFall(left, fromCollision: false, isFrontEdge: false);
        return true;
    }

    public virtual void StartFall(bool isLeftSide, bool fromCollision, bool isFrontEdge)
    {
        if (!IsSteed)
        {
            // Only an animal without a rider: it disappears, and another one can join the herd.
            if (!IsFlyer() && state is AnimalState.running or AnimalState.idle or AnimalState.knockback) Run(Plunge());
            else if (state != AnimalState.crashed) RecycleAnimal();
            return;
        }
        if (!isFrontEdge && (isLeftSide ? currentAngle > 0 : currentAngle < 0))
        {
            currentAngle = 0;
            Object.Euler = Object.Euler with { Y = 0 };
        }
        state = AnimalState.falling;
        fallTimer = 0;
        fallSpeed = speed;
        CameraTarget.Instance.Crashed();
        AnimalCaptureController.Instance.CancelCapturing();
        AudioGlobal.StartFallCrash();
        Run(FallPunt(isLeftSide, isFrontEdge));
        Run(ResetWarning());
        if (buckWhenAngry && angerStage == 3) StandStill();
    }

    /// <summary>An animal of the herd falls over an edge that it could not avoid.</summary>
    Steps Plunge()
    {
        const float seconds = 1.2f;
        state = AnimalState.crashed;
        SetAnimTrigger("isSmashed");
        var start = Position;
        for (float time = 0; time < seconds; time += Time.Step)
        {
            Position = new(start.X, Player.Instance.edgeFallCurve.At(time), start.Z + speed * MathF.Min(time, MovesAheadFor));
            yield return NextFrame;
        }
        RecycleAnimal();
    }

    protected virtual void HandleFall()
    {
        if (fallTimer < MovesAheadFor)
        {
            fallSpeed *= FallSlowdown;
            MoveAnimal(fallSpeed);
        }
        fallTimer += Time.Step;
        Position = Position with { Y = Player.Instance.edgeFallCurve.At(fallTimer) };
        if (isPvpAnimal || fallTimer <= RiderCrashesAfter) return;
        // The rider may have jumped off. Then his flight goes on, and this animal is no longer needed.
        if (!IsSteed) RecycleAnimal();
        else if (Player.Instance.state is not (PlayerState.crashed or PlayerState.UI or PlayerState.flying or PlayerState.landing)) Player.Instance.FallCrash();
    }

    /// <summary>The animal tips over the edge while it falls.</summary>
    protected virtual Steps FallPunt(bool isLeft, bool isFrontEdge)
    {
        const float degrees = 90, metres = 5;
        var tip = isFrontEdge ? new Vector3(degrees, 0, 0) : new(0, 0, isLeft ? degrees : -degrees);
        float aside = isLeft || isFrontEdge ? -metres : metres;
        while (state == AnimalState.falling)
        {
            Object.LocalRotation *= Angles.FromEuler(tip * Time.Step);
            Position += Object.Right * (aside * Time.Step);
            yield return NextFrame;
        }
    }

    /// <summary>Flying animals don't tip over when they fall: they sink and turn aside.</summary>
    protected Steps SailDown(bool isLeft)
    {
        const float steepest = 45, perSecond = 45;
        while (state == AnimalState.falling)
        {
            currentAngle = Angles.Toward(currentAngle, isLeft ? -steepest : steepest, perSecond * Time.Step);
            Object.Euler = Object.Euler with { Y = currentAngle };
            yield return NextFrame;
        }
    }

    protected static void CrashOnPillar(Collider pillar) =>
        Player.Instance.MountedCrash(hitHighObstacle: true, Player.HitBy(pillar.Object), withoutCrashAnim: false);

    protected Steps ResetWarning()
    {
        yield return Seconds(1);
        SetAnimTrigger("isResetWarning");
    }

    /// <summary>Lays the animal on the ground after a crash in the air.</summary>
    public virtual void MoveToGround()
    {
        float floor = Player.Instance.FloorAt(Position) ?? 0;
        if (Position.Y > floor || floor > 0) Run(Auto.MoveTo(Object, Position with { Y = floor }, 0.3f, Ease.ExpoIn));
    }
}
