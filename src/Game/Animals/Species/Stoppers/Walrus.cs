/*
 * Drives an animal that stands idle until a riding player comes near, leaps with part of his
 * speed, flattens what is around its landing place, and can be ridden. HurlstormBehaviour decides
 * on the leap, AttackPlayer starts VaultRoutine, and that moves the height frame by frame until
 * SmashLanding ends it. Meanwhile walrusState is jumping, which keeps other methods from changing
 * speed or height. Ride may cut the leap short, and then has to do the closing steps of
 * VaultRoutine itself.
 */
namespace Trovano;

/// <summary>
/// Waits on a block of ice and drops onto the track before the rider. With a rider it gets energy on ice. When it is tired it throws him
/// far ahead.
/// </summary>
public sealed class Walrus : AnimalStopper
{
    public enum WalrusState { idle, jumping }

    const float SeesWithin = 60, LeapOfAFreeOne = 25;

    /// <summary>
    /// gravity is a copy of Gravity, taken in Init and again when a leap ends, so its value stays
    /// the same during a leap.
    /// </summary>
    public float jumpForce = 18, initialGrav = 45, gravity;
    public EffectsEvent? landingShockwaveLarge;
    public float shockwaveRadiusLarge = 3.5f;
    public Layers shockwaveMask = Layers.Animal | Layers.Obstacle;
    public WalrusState walrusState;

    /// <summary>True once it has dropped. It does so only once.</summary>
    public bool alreadyAttempted;
    public bool doesNotAttack;

    float Gravity => initialGrav * Learned(UpgradeKeys.vaultFallMultiplier, 1);

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        gravity = Gravity;
    }

    protected override bool GetEnergyCheck() => isInIce;

    public override void OnUpdate()
    {
        base.OnUpdate();
        TakeStance(isInIce && state == AnimalState.ridden && angerStage < 2 ? 0.75f : 0);
    }

    /// <summary>While it charges it uses no additional energy, however long the ride has been.</summary>
    protected override void UpdateAngerTimer() =>
        FeelEnergy(energy / ((energyDecayRate * Thrift + (Charges ? 0 : additionalDecayRate)) * Player.Instance.speedScale), grace: 0.2f);

    protected override void GetAngry()
    {
        // With nothing learned the factor is 1.5, and a learned value of 1 makes it 2.5.
        playerJumpSpeedMultiplier = Learned(UpgradeKeys.special) + 1.5f;
        base.GetAngry();
    }

    protected override void ThrowPlayer()
    {
        const float speedOfAShot = 27;
        StandReady(defaultRunSpeedModifier);
        var rider = Player.Instance;
        // Replaces the rider's speed instead of adding to it, so the pace of the tired animal
        // doesn't matter for the throw.
        rider.speed = speedOfAShot;
        rider.Run(rider.Jump(Object.Euler.Y, crashed: false, ignoreJumpOverride: false, isSuperJump: Learned(UpgradeKeys.special) > 0));
        SetAnimTrigger("isThrowing");
        Bark(50);
    }

    public override void Ride(bool startingAnimal)
    {
        if (Position.Y > 0)
        {
            // The rider has landed on it in the middle of its leap, so they come down together.
            StopRoutines();
            Position = Position with { Y = 0 };
            (walrusState, gravity) = (WalrusState.idle, Gravity);
            if (!CheckAndStartFall()) SmashLanding();
        }
        // Has to come after SmashLanding, which sets isIdle to true as long as the state isn't
        // ridden.
        SetAnimBool("isIdle", false);
        base.Ride(startingAnimal);
    }

    public override void LeaveAnimal(bool crashed, bool playCrashAnim)
    {
        if (!crashed && angerStage > 1 && Learned(UpgradeKeys.special) > 0) Player.Instance.landingRange.Live?.UpdateLassoSize(0.25f);
        // The state is read when the second is over, not now, so an animal that is no longer idle
        // by then doesn't get the idle pose.
        if (!crashed) Later(1, () => SetAnimBool("isIdle", state == AnimalState.idle));
        base.LeaveAnimal(crashed, playCrashAnim);
    }

    protected override void HurlstormBehaviour()
    {
        // Leaves before speed is set to 0 below, or the leap would lose the forward speed that
        // AttackPlayer gave it.
        if (walrusState == WalrusState.jumping) return;
        if (state != AnimalState.idle)
        {
            base.HurlstormBehaviour();
            return;
        }
        speed = 0;
        bool comes = Player.Instance.state == PlayerState.riding && Position.Z < Player.Instance.Position.Z + SeesWithin;
        if (comes && !alreadyAttempted && !doesNotAttack) AttackPlayer();
    }

    void AttackPlayer()
    {
        (alreadyAttempted, walrusState) = (true, WalrusState.jumping);
        SetAnimBool("isIdle", false);
        // A learned value of 10 lowers the share of the player's speed from 0.6 to 0.5.
        speed = Player.Instance.speed * (0.6f - Learned(UpgradeKeys.reduceAIAttackRadius) / 100);
        Run(VaultRoutine());
    }

    Steps VaultRoutine()
    {
        yield return PushOff();
        float height = Position.Y;
        // The starting speed is chosen once, after PushOff. With 25 and a gravity of 45 it rises
        // for about 0.56 seconds and gains nearly 7 in height. At a height of 0 or less the loop
        // is skipped and it lands at once.
        for (float rising = state == AnimalState.ridden ? jumpForce : LeapOfAFreeOne; height > 0; rising -= gravity * Time.Step)
        {
            height += rising * Time.Step;
            Position = Position with { Y = height };
            yield return NextFrame;
        }
        Position = Position with { Y = 0 };
        gravity = Gravity;
        walrusState = WalrusState.idle;
        if (state != AnimalState.ridden) SetAnimBool("isIdle", true);
        // If a fall begins here there is no ground to hit, so the shockwave is left out.
        if (!CheckAndStartFall()) SmashLanding();
    }

    void SmashLanding()
    {
        ShowLanding(landingShockwaveLarge, ahead: 0);
        FlattenAll(Position, new(shockwaveRadiusLarge), shockwaveMask);
        if (state == AnimalState.ridden) return;
        SetAnimBool("isIdle", true);
        SetAnimTrigger("isResetIdle");
    }

    protected override void Flatten(Animal other)
    {
        if (IsTooBigToFlatten(other)) other.ShockwaveKnockback(Position);
        else base.Flatten(other);
    }

    // While it sits on its block of ice it must keep its height.
    protected override void DryOff(bool changeYPos)
    {
        if (state != AnimalState.idle) base.DryOff(changeYPos && walrusState != WalrusState.jumping);
    }

    /// <summary>
    /// VaultRoutine alone sets the height during a leap, so an obstacle entered in the air may not
    /// change it.
    /// </summary>
    public override void EnterSpecialObstacle(Collider other, bool changeYPos) =>
        base.EnterSpecialObstacle(other, changeYPos && walrusState != WalrusState.jumping);
}
