/*
 * Carries the animal through a leap or drop and decides what it hits. An obstacle can start a leap
 * through JumpOrSmash, and a rider who comes near an idle one starts a drop through AttackPlayer.
 * Both run VaultRoutine, which takes vaultState from preparing to jumping and ends in Land, where
 * it becomes none again. While it isn't none, no second leap can start from an obstacle.
 */
namespace Trovano;

public sealed partial class DropBear
{
    public override void ObstacleCrash(Obstacle obstacle, bool immuneToWalls) => JumpOrSmash(obstacle, immuneToWalls);

    protected override void TriggerEntered(Collider other)
    {
        base.TriggerEntered(other);
        if (state == AnimalState.running && vaultState == VaultState.none
            && other.Get<Obstacle>() is { isLevelEdge: false, isCenterEdge: false } obstacle && obstacle.type != ObstacleType.Shrub)
            JumpOrSmash(obstacle, immuneToWalls: true);
    }

    /// <summary>
    /// In the air it smashes what is neither a wall nor indestructible. On the ground it leaps off
    /// what it can vault, and only a ridden one crashes into the rest. While it prepares, the
    /// contact has no effect.
    /// </summary>
    void JumpOrSmash(Obstacle obstacle, bool immuneToWalls)
    {
        bool ridden = state == AnimalState.ridden, isWall = obstacle.isLevelEdge || obstacle.isCenterEdge;
        if (vaultState == VaultState.jumping)
        {
            if (isWall || obstacle.indestructable) base.ObstacleCrash(obstacle, isWall && ridden || immuneToWalls);
            else SmashObstacle(obstacle);
        }
        else if (vaultState == VaultState.none)
        {
            if (CanBeVaulted(obstacle, vaultStrength))
            {
                if (obstacle.smashed) return;
                if (ridden) obstacle.smashed = true;
                Run(VaultRoutine(obstacle));
            }
            else if (ridden) base.ObstacleCrash(obstacle, immuneToWalls);
        }
    }

    Steps VaultRoutine(Obstacle? obstacle)
    {
        vaultState = VaultState.preparing;
        StandOn(obstacle);
        yield return PushOff();

        vaultState = VaultState.jumping;
        float height = Position.Y;
        // A start at height 0 or below skips the loop and lands at once.
        for (float rising = state == AnimalState.ridden ? jumpForce : LeapOfAFreeOne; height > 0;)
        {
            height += rising * Time.Step;
            // Gravity is read anew in each pass, because a bite in mid-air raises it through
            // EatDash.
            rising -= gravity * Time.Step;
            Position = Position with { Y = height };
            // With a jumpForce of 18 and a share of 0.2 the jaws open once it rises more slowly
            // than 3.6. The test of canEat lets this happen once a leap.
            if (!canEat && rising < jumpForce * jumpHeightPercentDrop)
            {
                canEat = true;
                OpenJaws(true);
                TakeStance(1);
            }
            yield return NextFrame;
        }
        Land();
    }

    void Land()
    {
        Position = Position with { Y = 0 };
        gravity = Gravity;
        SetAnimTrigger("attack");
        TakeStance(0);
        if (dropBearState == DropBearState.pursuit)
        {
            dropBearState = DropBearState.idle;
            if (state != AnimalState.ridden) SetAnimBool("isIdle", true);
        }
        // The shockwave comes only if no fall begins here.
        if (!CheckAndStartFall()) SmashLanding();
        OpenJaws(false);
        (canEat, vaultState) = (false, VaultState.none);
    }

    void SmashLanding()
    {
        bool large = Learned(UpgradeKeys.vaulterLargerSmashArea) > 0;
        float reach = large ? shockwaveRadiusLarge : shockwaveRadius;
        ShowLanding(large ? landingShockwaveLarge : landingShockwave, shockwaveRadius);
        // The upgrade makes the area longer, by default 5 instead of 3, while the other two sizes
        // stay at shockwaveRadius.
        FlattenAll(Ahead(reach), new(shockwaveRadius, shockwaveRadius, reach), BelowALanding(shockwaveMask), Learned(UpgradeKeys.specialCoins));
    }

    protected override void Flatten(Animal other)
    {
        if (IsTooBigToFlatten(other)) other.ShockwaveKnockback(Position);
        else base.Flatten(other);
    }

    protected override void HurlstormBehaviour()
    {
        const float secondsAhead = 0.6f, seesWithin = 55;
        // In pursuit it gets no steering from here, as VaultRoutine carries it until Land sets
        // dropBearState back to idle.
        if (state != AnimalState.idle || dropBearState != DropBearState.idle)
        {
            if (dropBearState == DropBearState.idle) base.HurlstormBehaviour();
            return;
        }
        speed = 0;
        var rider = Player.Instance;
        if (alreadyAttempted || doesNotAttack || rider is not { state: PlayerState.riding, steed: { } mount }) return;
        // With a steed at speed 20 this holds once it is less than 12 metres ahead of the rider,
        // or behind him.
        bool comesBelow = Position.Z < rider.Position.Z + mount.speed * secondsAhead;
        if (comesBelow && Vector3.Distance(Position, rider.Position) < seesWithin - Learned(UpgradeKeys.reduceAIAttackRadius)) AttackPlayer();
    }

    void AttackPlayer()
    {
        const float degreesAMetre = 5;
        SetYaw(currentAngle = (Player.Instance.Position.X - Position.X) * degreesAMetre);
        (alreadyAttempted, dropBearState) = (true, DropBearState.pursuit);
        SetAnimBool("isIdle", false);
        // With 10 learnt it moves at half the rider's speed instead of 60 percent.
        speed = Player.Instance.speed * (0.6f - Learned(UpgradeKeys.reduceAIAttackRadius) / 100);
        Run(VaultRoutine(null));
    }
}
