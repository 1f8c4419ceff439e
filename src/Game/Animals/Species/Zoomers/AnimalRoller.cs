namespace Trovano;

/// <summary>Angry it rolls up, with its rider on top: fast, and almost deaf. Once taught, it goes through one thing, and he flies on.</summary>
public sealed class AnimalRoller : AnimalZoomer
{
    public enum RollerState { idle, sliding }

    public RollerState rollerState;

    /// <summary>The share of its steering that is left: before it rolls, when it has rolled for a while, and how fast it goes; less of both once it has learned to listen.</summary>
    public float zoomingTurningMultiplier = 1, zoomingInitialTurningMultiplier = 1;
    public float zoomingMaxTurningMultiplier = 0.1f, zoomingMaxTurningMultiplierUpgraded = 0.2f;
    public float zoomingTurningMultiplierRate = 0.2f, zoomingTurningMultiplierRateUpgraded = 0.1f;

    /// <summary>What a taught one breaks as a ball.</summary>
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
        // He runs on top of the ball, and does not go round with it.
        playerJoint?.Get<RigSocket>()?.Enabled = false;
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
            // Nobody's number is 0: what is not learned is 1.
            bool listens = LearnedByVip(UpgradeKeys.vaultFallMultiplier, 1) > 1;
            float least = listens ? zoomingMaxTurningMultiplierUpgraded : zoomingMaxTurningMultiplier;
            float rate = listens ? zoomingTurningMultiplierRateUpgraded : zoomingTurningMultiplierRate;
            zoomingTurningMultiplier = MathF.Max(zoomingTurningMultiplier - rate * Time.Step, least);
            // In a long frame it would turn the other way.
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
