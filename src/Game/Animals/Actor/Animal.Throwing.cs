namespace Trovano;

// Some kinds throw their rider instead of bucking, on the ground or in the air.
public partial class Animal
{
    bool windsUp;

    // It moves in real time while it winds up, but not through a pause.
    public void GamePaused() => MoveInRealTime(false);
    public void GameUnpaused() => MoveInRealTime(windsUp && angerStage == 2);

    /// <summary>It stands still, the world slows down, and the rider has to hold on.</summary>
    protected void WindUp(float timeScale)
    {
        frontCollider?.Enabled = false;
        Player.Instance.canJumpTimer = goingWildLength;
        windsUp = true;
        MoveInRealTime(true);
        SetAnimTrigger("isWindingUp");
        Run(Auto.Sleep(goingWildLength, timeScale));
        runSpeedModifier = 0;
    }

    protected void StandReady(float runSpeed)
    {
        frontCollider?.Enabled = true;
        windsUp = false;
        MoveInRealTime(false);
        runSpeedModifier = runSpeed;
    }

    protected void Throw(bool isSuperJump)
    {
        var rider = Player.Instance;
        rider.Run(rider.Jump(Object.Euler.Y, crashed: false, ignoreJumpOverride: true, isSuperJump));
        SetAnimTrigger("isThrowing");
        Bark(100);
    }

    /// <summary>Who jumps from it only tells where to be thrown.</summary>
    protected void AimThrow(float angle)
    {
        if (angerStage > 1 || !Player.Instance.IsGroundAtLocation(Position)) return;
        currentAngle = angle;
        SetYaw(angle);
        if (model is { } body) body.LocalEuler = body.LocalEuler with { Y = 0 };
        angerStage = 2;
        EnterGoingWild();
    }

    void MoveInRealTime(bool real)
    {
        anim?.RealTime = real;
    }
}
