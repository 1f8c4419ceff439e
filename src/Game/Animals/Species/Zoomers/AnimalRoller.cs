namespace Trovano;

/// <summary>
/// Rolls up when it is angry, with its rider on top. It is fast then and can hardly be steered. After an upgrade it breaks one thing, and
/// the rider is thrown on.
/// </summary>
public sealed class AnimalRoller : AnimalZoomer
{
    public enum RollerState { idle, sliding }

    public RollerState rollerState;

    /// <summary>
    /// How much of the steering is left while it rolls: now, at first and at last; and by how much that falls in a second. An upgrade
    /// changes the last two.
    /// </summary>
    public float zoomingTurningMultiplier = 1, zoomingInitialTurningMultiplier = 1;
    public float zoomingMaxTurningMultiplier = 0.1f, zoomingMaxTurningMultiplierUpgraded = 0.2f;
    public float zoomingTurningMultiplierRate = 0.2f, zoomingTurningMultiplierRateUpgraded = 0.1f;

    /// <summary>How many metres lower the rider sits when it is a ball. A slender animal makes a small one.</summary>
    public float ballIsLower;

    /// <summary>The strength of a rolling animal after the upgrade.</summary>
    public int dontCrashSmashStrength = 4;

    bool BreaksThings => angerStage == 3 && LearnedByVip(UpgradeKeys.special) > 0;

    public override void Ride(bool startingAnimal)
    {
        (rollerState, zoomingTurningMultiplier) = (RollerState.idle, zoomingInitialTurningMultiplier);
        (smashAnimals, smashStrength) = (false, defaultSmashStrength);
        base.Ride(startingAnimal);
    }

    protected override void GetAngry()
    {
        rollerState = RollerState.sliding;
        // The rider runs on top of the ball, so he must not turn with it.
        playerJoint?.Get<RigSocket>()?.Enabled = false;
        playerJoint?.LocalPosition -= new Vector3(0, ballIsLower, 0);
        AudioGlobal.StartRolling();
        AudioGlobal.EmitSpecialStop(this);
        if (LearnedByVip(UpgradeKeys.special) > 0) (smashAnimals, smashStrength) = (true, dontCrashSmashStrength);
        base.GetAngry();
    }

    protected override void TurnOrBuck()
    {
        if (IsBucking)
        {
            BuckFunction();
            return;
        }
        if (rollerState == RollerState.sliding)
        {
            // Without this upgrade its value is 1, not 0.
            bool listens = LearnedByVip(UpgradeKeys.vaultFallMultiplier, 1) > 1;
            float least = listens ? zoomingMaxTurningMultiplierUpgraded : zoomingMaxTurningMultiplier;
            float rate = listens ? zoomingTurningMultiplierRateUpgraded : zoomingTurningMultiplierRate;
            zoomingTurningMultiplier = MathF.Max(zoomingTurningMultiplier - rate * Time.Step, least);
            // Without the limit it would turn the other way in a long frame.
            currentAngle *= MathF.Max(1 - 60 * Time.Step * (1 - zoomingTurningMultiplier), 0);
        }
        if (isInIce) IceTurning();
        else BaseTurning();
    }

    public override void SmashAnimal(Animal otherAnimal, bool wasSmashedByPlayer)
    {
        base.SmashAnimal(otherAnimal, wasSmashedByPlayer);
        if (BreaksThings) ThrownOff();
    }

    public override void SmashObstacle(Obstacle obstacle)
    {
        base.SmashObstacle(obstacle);
        if (obstacle.smashStrength > defaultSmashStrength && BreaksThings) ThrownOff();
    }

    void ThrownOff()
    {
        AudioGlobal.StopRolling();
        ThrowClear(crashed: false);
    }

    public override void LeaveAnimal(bool crashed, bool playCrashAnim)
    {
        base.LeaveAnimal(crashed, playCrashAnim);
        if (rollerState == RollerState.sliding) AudioGlobal.StopRolling();
    }
}
