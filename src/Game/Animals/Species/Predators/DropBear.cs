namespace Trovano;

/// <summary>
/// Sits in a tree and drops onto the track where the rider will be. With a rider it can only eat while it falls: it leaps off obstacles and
/// lands on other animals.
/// </summary>
public sealed partial class DropBear : AnimalPredator
{
    public enum DropBearState { idle, pursuit }

    /// <summary>After it has bitten an animal in the air it falls at once.</summary>
    const float FallsLikeAStone = 2000;

    const float LeapOfAFreeOne = 25, BitesFarther = 0.6f;

    /// <summary>The strongest obstacle that it can leap off.</summary>
    public int vaultStrength = 3;

    public float jumpForce = 18, initialGrav = 40, gravity;
    public EffectsEvent? landingShockwave, landingShockwaveLarge;
    public float shockwaveRadius = 3, shockwaveRadiusLarge = 5;
    public Layers shockwaveMask = Layers.Animal | Layers.Obstacle;

    /// <summary>It can eat once it rises more slowly than this share of its first speed.</summary>
    public float jumpHeightPercentDrop = 0.2f;

    public bool canEat;
    public DropBearState dropBearState;

    /// <summary>True once it has dropped. It does so only once.</summary>
    public bool alreadyAttempted;
    public bool doesNotAttack;
    public VaultState vaultState;
    public Vector3 defaultEatRadius;

    float Gravity => initialGrav * Learned(UpgradeKeys.vaultFallMultiplier, 1);

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        gravity = Gravity;
        SetAnimBool("isIdle", false);
    }

    protected override bool JawsOpenByThemselves => false;

    public override void Ride(bool startingAnimal)
    {
        float reach = Learned(UpgradeKeys.special);
        if (reach > 0 && eatCollider is { } jaws)
        {
            defaultEatRadius = jaws.Size;
            jaws.Size *= new Vector3(reach, 1, reach);
        }
        base.Ride(startingAnimal);
        SetAnimBool("isIdle", false);
        if (dropBearState == DropBearState.idle && !startingAnimal && vaultState == VaultState.none) Run(VaultRoutine(null));
    }

    public override void LeaveAnimal(bool crashed, bool playCrashAnim)
    {
        if (defaultEatRadius != default && eatCollider is { } jaws) jaws.Size = defaultEatRadius;
        defaultEatRadius = default;
        if (crashed)
        {
            StopRoutine(nameof(VaultRoutine));
            vaultState = VaultState.none;
        }
        else if (vaultState == VaultState.jumping) Player.Instance.landingRange.Live?.UpdateLassoSize(Learned(UpgradeKeys.vaulterMidJumpLassoModifier));
        base.LeaveAnimal(crashed, playCrashAnim);
    }

    protected override void UpdateAngerTimer()
    {
        if (vaultState == VaultState.none) base.UpdateAngerTimer();
    }

    protected override void MoveAnimal(float speed)
    {
        if (vaultState != VaultState.preparing) base.MoveAnimal(speed);
    }

    protected override void CalculateCurrentAngle()
    {
        if (vaultState == VaultState.none) base.CalculateCurrentAngle();
    }

    // While it sits in its tree it must keep its height.
    protected override void DryOff(bool changeYPos)
    {
        if (state != AnimalState.idle) base.DryOff(vaultState == VaultState.none);
    }

    public override void EnterSpecialObstacle(Collider other, bool changeYPos) => base.EnterSpecialObstacle(other, vaultState == VaultState.none);

    /// <summary>Eats an animal in the air.</summary>
    protected override void AnimalCrash(Animal otherAnimal)
    {
        if (angerStage > 1 || vaultState == VaultState.preparing) return;
        if (vaultState == VaultState.none)
        {
            CrashLikeOthers(otherAnimal);
            return;
        }
        if (!canEat || Player.Instance.state != PlayerState.riding) return;
        float coins = Learned(UpgradeKeys.specialCoins);
        Digest(otherAnimal);
        EatDash(otherAnimal, BitesFarther);
        FillMouth();
        PerhapsDropCoins(coins, Position + new Vector3(0, 1, 4));
        EatAnimal(otherAnimal);
    }

    protected override void EatDash(Animal prey, float lerpValue)
    {
        if (vaultState == VaultState.jumping) gravity = FallsLikeAStone;
        AudioGlobal.AnimalBite(Object);
        base.EatDash(prey, lerpValue);
    }
}
