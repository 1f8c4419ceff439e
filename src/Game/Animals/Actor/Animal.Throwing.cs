namespace Trovano;

// Species that throw their rider into the air instead of bucking.
public partial class Animal
{
    bool windsUp;
    float ranAt;
    Routine? slowMotion;

    /// <summary>True until the very frame in which it throws its rider, or is no longer angry enough for that.</summary>
    internal bool IsWindingUp => windsUp && angerStage == 2;

    // While it prepares its throw the animal moves in real time, but not when the game is paused.
    public void GamePaused() => MoveInRealTime(false);
    public void GameUnpaused() => MoveInRealTime(IsWindingUp);

    /// <summary>The animal stops to prepare its throw. Game time slows down, and the rider cannot jump off.</summary>
    protected void WindUp(float timeScale)
    {
        frontCollider?.Enabled = false;
        Player.Instance.canJumpTimer = goingWildLength;
        windsUp = true;
        MoveInRealTime(true);
        SetAnimTrigger("isWindingUp");
        slowMotion = Run(Auto.Sleep(goingWildLength, timeScale));
        (ranAt, runSpeedModifier) = (runSpeedModifier, 0);
    }

    /// <summary>Its rider has let go only to pause: it does not throw him, and runs on as before.</summary>
    internal void TakeBackTheThrow(Mood before)
    {
        if (!windsUp) return;
        slowMotion?.Stop();
        StandReady(ranAt);
        Player.Instance.canJumpTimer = 0;
        SetAnimTrigger("forceRidden");
        SetAnimTrigger("isResetShaders");
        Feeling = before;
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

    /// <summary>When the rider jumps off he only sets the direction, and the animal throws him.</summary>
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
