namespace Trovano;

/// <summary>What all species have in common that jump onto obstacles and leap on from there. Without a rider they do so too.</summary>
public abstract class VaultingThrower : AnimalThrower
{
    /// <summary>Metres above the ground. Higher than this it hits a wall with its legs, which ends the ride.</summary>
    const float TooHighForAWall = 3.5f;

    /// <summary>The strongest obstacle that it can leap off.</summary>
    public int vaultStrength = 3;

    public VaultState vaultState;

    protected virtual int StrengthOfVaults => vaultStrength;

    /// <summary>How many times faster than the herd it is in the air without a rider.</summary>
    protected virtual float HasteInTheAir => 3;

    protected abstract Steps VaultRoutine(Obstacle? obstacle);

    /// <summary>Called when it hits an obstacle before it has landed.</summary>
    protected abstract void MeetInTheAir(Obstacle obstacle, bool immuneToWalls);

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        vaultState = VaultState.none;
    }

    public override void ObstacleCrash(Obstacle obstacle, bool immuneToWalls) => JumpOrSmash(obstacle, immuneToWalls);

    protected override void TriggerEntered(Collider other)
    {
        base.TriggerEntered(other);
        if (state == AnimalState.running && vaultState == VaultState.none
            && other.Get<Obstacle>() is { isLevelEdge: false, isCenterEdge: false } obstacle && !Ignores(obstacle))
            JumpOrSmash(obstacle, immuneToWalls: true);
    }

    /// <summary>Obstacles that it doesn't leap off while it has no rider.</summary>
    protected virtual bool Ignores(Obstacle obstacle) => obstacle.type == ObstacleType.Shrub;

    void JumpOrSmash(Obstacle obstacle, bool immuneToWalls)
    {
        if (vaultState == VaultState.jumping) MeetInTheAir(obstacle, immuneToWalls);
        else if (vaultState == VaultState.none)
        {
            bool ridden = state == AnimalState.ridden;
            if (CanBeVaulted(obstacle, StrengthOfVaults))
            {
                if (obstacle.smashed) return;
                // With a rider it uses each obstacle only once. Several animals of the herd can use the same one.
                if (ridden) obstacle.smashed = true;
                Run(VaultRoutine(obstacle));
            }
            else if (ridden) base.ObstacleCrash(obstacle, immuneToWalls);
        }
    }

    /// <summary>What happens to other animals at an obstacle.</summary>
    protected void Crash(Obstacle obstacle, bool immuneToWalls) => base.ObstacleCrash(obstacle, immuneToWalls);

    /// <summary>True if the obstacle is a wall. While the animal is low, a wall turns it. Higher up a wall ends the leap and the ride.</summary>
    protected bool MeetsWall(Obstacle obstacle)
    {
        if (state != AnimalState.ridden || obstacle is { isLevelEdge: false, isCenterEdge: false }) return false;
        if (Position.Y <= TooHighForAWall)
        {
            Crash(obstacle, immuneToWalls: true);
            return true;
        }
        EndVault();
        Player.Instance.landingRange.Live?.UpdateLassoSize(0);
        ObstacleCrashVerified(obstacle);
        return true;
    }

    void EndVault()
    {
        StopRoutine(nameof(VaultRoutine));
        vaultState = VaultState.none;
    }

    protected override void MoveAnimal(float speed)
    {
        if (vaultState == VaultState.preparing) return;
        base.MoveAnimal(vaultState == VaultState.jumping && state != AnimalState.ridden ? HasteInTheAir * speed : speed);
    }

    protected override void CalculateCurrentAngle()
    {
        if (vaultState == VaultState.none) SteerAsOnTheGround();
    }

    protected void SteerAsOnTheGround() => base.CalculateCurrentAngle();

    protected override void UpdateAngerTimer()
    {
        if (vaultState == VaultState.none) base.UpdateAngerTimer();
    }

    protected override void DryOff(bool changeYPos) => base.DryOff(vaultState == VaultState.none);
    public override void EnterSpecialObstacle(Collider other, bool changeYPos) => base.EnterSpecialObstacle(other, vaultState == VaultState.none);

    public override void LeaveAnimal(bool crashed, bool playCrashAnim)
    {
        if (crashed) EndVault();
        else if (vaultState == VaultState.jumping) Player.Instance.landingRange.Live?.UpdateLassoSize(Learned(UpgradeKeys.vaulterMidJumpLassoModifier));
        base.LeaveAnimal(crashed, playCrashAnim);
    }
}
