/*
 * Lets a ridden animal leap over obstacles that are too strong to run through. LeapingCollision
 * picks the obstacle and starts LeapRoutine, which moves leapState through its stages and sets the
 * height frame by frame. The overrides for moving, steering, anger and water read leapState, so
 * that nothing disturbs a crouch or a flight. leapCollider is switched on by Ride, off in the air
 * and on again after recovery if the rider is still there.
 */
namespace Trovano;

/// <summary>
/// Crouches before obstacles that would stop other animals, leaps over them and smashes everything where it lands. When it has had enough
/// it eats its rider.
/// </summary>
public class AnimalLeaper : Animal
{
    /// <summary>It runs through obstacles that are not stronger than this, and only leaps over others.</summary>
    const int WorthALeap = 3;

    public int leapStrength = 5;

    /// <summary>A collider far ahead that finds obstacles to leap over.</summary>
    public Collider? leapCollider;

    /// <summary>
    /// Times are in seconds. landTime counts from take-off and must stay below jumpTime, or the
    /// landing animation is never triggered.
    /// </summary>
    public float prepareTime = 0.2f, recoveryTime = 0.3f, jumpTime = 1, jumpHeight = 8, landTime = 0.8f, jumpCounter;
    public Curve jumpCurve = new((0, 0), (0.15f, 0.7f), (0.45f, 1), (0.8f, 0.7f), (1, 0));

    /// <summary>How much faster it gets in the air while it has no rider.</summary>
    public float jumpSpeedMultiplier = 0.5f;

    public EffectsEvent? landingShockwave;
    public float shockwaveRadius = 4;
    public Layers shockwaveMask = Layers.Animal | Layers.Obstacle;
    public LeapState leapState;

    public AnimalLeaper() => buckWhenAngry = false;

    protected override bool StopsWhenWild => true;

    bool IsDown => leapState is LeapState.none or LeapState.recovering;

    void Look(bool ahead)
    {
        leapCollider?.Enabled = ahead;
    }

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        Look(false);
        base.Init(startPos, rotation, startAnimal);
        leapState = LeapState.none;
    }

    public override void Ride(bool startingAnimal)
    {
        base.Ride(startingAnimal);
        Look(true);
    }

    public virtual void LeapingCollision(Obstacle obstacle)
    {
        // With the default leapStrength, strengths 4 and 5 are worth a leap: 3 is run through, and
        // 6 is too much for it.
        bool worthIt = obstacle.smashStrength > WorthALeap && obstacle.smashStrength <= leapStrength;
        // Demanding LeapState.none keeps a second leap from starting before the first has fully
        // recovered.
        if (leapState == LeapState.none && angerStage == 0 && worthIt && obstacle is { isLevelEdge: false, isCenterEdge: false, smashed: false })
            Run(LeapRoutine());
    }

    protected virtual Steps LeapRoutine()
    {
        leapState = LeapState.preparing;
        ResetAnimTrigger("forceBuck");
        SetAnimTrigger("forceBuck");
        if (state == AnimalState.ridden) AudioGlobal.AnimalJump();
        yield return Seconds(prepareTime);

        leapState = LeapState.jumping;
        // Obstacles that it flies over must not be reported as new ones to leap.
        Look(false);
        bool isLanding = false;
        for (jumpCounter = 0; jumpCounter < jumpTime;)
        {
            // isLanding makes the trigger fire once, not in each frame after landTime.
            if (jumpCounter > landTime && !isLanding)
            {
                isLanding = true;
                SetAnimTrigger("attack");
            }
            jumpCounter += Time.Step;
            // The last step can carry jumpCounter past jumpTime, so the share is capped at 1. By
            // default the peak is 8 high at 0.45 seconds, and at 0.8 seconds it is still 5.6 high.
            Position = Position with { Y = jumpHeight * jumpCurve.At(MathF.Min(jumpCounter / jumpTime, 1)) };
            yield return NextFrame;
        }
        // Puts it on the ground even if jumpCurve is changed to end above 0.
        Position = Position with { Y = 0 };
        // A leap that ends in a fall smashes nothing, and neither does one whose rider has left on
        // the way.
        if (CarriesRider && !CheckAndStartFall()) SmashLanding();
        leapState = LeapState.recovering;
        yield return Seconds(recoveryTime);

        // The rider may have jumped off during the leap, and a free animal must not look for
        // obstacles.
        if (state == AnimalState.ridden) Look(true);
        leapState = LeapState.none;
    }

    protected virtual void SmashLanding()
    {
        // shockwaveRadius both sizes the area and sets how far ahead its middle lies, so changing
        // it moves the blow too.
        var middle = Ahead(shockwaveRadius);
        if (landingShockwave is { } shock) EffectsEvent.SpawnEffect(shock, middle, source: this);
        FlattenAll(middle, new(shockwaveRadius), shockwaveMask, Learned(UpgradeKeys.specialCoins));
    }

    protected override void MoveAnimal(float speed)
    {
        if (leapState == LeapState.preparing) return;
        bool flies = leapState == LeapState.jumping && state != AnimalState.ridden;
        // Without a rider the factor grows during the flight, by default from 1.25 at take-off to
        // 1.5 at landing.
        base.MoveAnimal(flies ? speed * (1 + jumpSpeedMultiplier * (0.5f + 0.5f * jumpCounter / jumpTime)) : speed);
    }

    protected override void CalculateCurrentAngle()
    {
        if (leapState != LeapState.preparing) base.CalculateCurrentAngle();
    }

    protected override void UpdateAngerTimer()
    {
        // Patience stands still while it crouches or flies, so it cannot turn angry in the middle
        // of a leap.
        if (IsDown) base.UpdateAngerTimer();
    }

    /// <summary>
    /// The caller's changeYPos is replaced, because during a leap the height belongs to
    /// LeapRoutine.
    /// </summary>
    protected override void DryOff(bool changeYPos) => base.DryOff(IsDown);
    public override void EnterSpecialObstacle(Collider other, bool changeYPos) => base.EnterSpecialObstacle(other, IsDown);

    public override void LeaveAnimal(bool crashed, bool playCrashAnim)
    {
        if (crashed)
        {
            // Left running, the routine would go on lifting the crashed animal. After a normal
            // jump off it runs on, and the animal finishes its leap alone.
            StopRoutine(nameof(LeapRoutine));
            leapState = LeapState.none;
        }
        else if (leapState == LeapState.jumping) Player.Instance.landingRange.Live?.UpdateLassoSize(Learned(UpgradeKeys.vaulterMidJumpLassoModifier));
        base.LeaveAnimal(crashed, playCrashAnim);
        Look(false);
    }

    protected override void EnterGoingWild()
    {
        AudioGlobal.PlayerThrown();
        TurnOnTheRider();
        base.EnterGoingWild();
        SetAnimTrigger("isHungry");
    }

    protected override void GetAngry() => Player.Instance.EatenCrash();
}
