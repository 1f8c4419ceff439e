namespace Trovano;

public sealed partial class Player
{
    public bool reviveUsed;

    /// <summary>How deep a steed has fallen after so many seconds beyond an edge.</summary>
    public Curve edgeFallCurve = new((0, 0), (0.15f, 0.5f), (0.4f, -1.5f), (1, -16), (1.6f, -40));

    public void MountedCrash(bool hitHighObstacle, string szObstacleType, bool withoutCrashAnim)
    {
        CameraTarget.Instance.Crashed();
        SetAnimTrigger(hitHighObstacle ? "isDeadBack" : "isDead");
        steed.Live?.LeaveAnimal(!withoutCrashAnim, !withoutCrashAnim);
        EndRide(0.2f, szObstacleType);
    }

    public void JumpingCrash(bool hitGround, bool hitSideWall, string obstacleType)
    {
        CameraTarget.Instance.Crashed();
        SetAnimTrigger(hitGround ? "isDead" : "isDeadBack");
        Position = Position with { Y = MathF.Max(Position.Y, 0) };
        if (landingRange is { } range) range.Object.On = false;
        timeScale?.ModifyScale(1);
        EndRide(hitGround ? 0.6f : 0.2f, obstacleType);
    }

    void EndRide(float delay, string reason)
    {
        yVelocity = 0;
        GM.Instance.Crash(delay, reason);
        state = PlayerState.crashed;
    }

    public void JumpingCrashTutorial() => JumpingCrash(hitGround: true, hitSideWall: false, "");
    public void FallCrash() => EndRide(0.2f, "");
    public void EatenCrash() => EndRide(0, "");
    public void StartFire() { }
    public void StopFire(bool supressEffects) { }
    public Vector3 FindSafeSpawnPlace(float startZ) => Vector3.Zero;
    public void SetupRevivePoint() { }
}
