/*
 * Runs the animal for one frame. OnUpdate first dries it, then chooses by state: HandleFall for a
 * falling animal, plain movement for a PVP animal, and Live for others that are not launching or
 * waiting for recycling. Live settles anger, speed and direction before it moves the animal, so
 * that the step uses this frame's values. IsUnderWay is asked again between the steps, because one
 * of them can change the state, as StartFall does.
 */
namespace Trovano;

public partial class Animal
{
    /// <summary>Metres from the middle of the track. A flying animal that is farther away falls.</summary>
    const float LostAt = 50;

    const float SecondsBetweenBarks = 2;

    protected static bool RiderWaits => Player.Instance.state == PlayerState.waitingForStart;

    /// <summary>Ridden, and the ride has begun.</summary>
    protected bool IsUnderWay => state == AnimalState.ridden && !RiderWaits;

    public override void OnUpdate()
    {
        DryOff(changeYPos: true);
        DryOffIce();
        DryOffWeb();
        if (state == AnimalState.falling) HandleFall();
        else if (state is not (AnimalState.waitingForRecycle or AnimalState.launching))
        {
            if (!isPvpAnimal) Live();
            else if (state is not (AnimalState.crashed or AnimalState.idle)) MoveAnimal(speed);
        }
        OnUpdateSpecialEvent();
    }

    void Live()
    {
        newRandomComponentTimer -= Time.Step;
        if (IsUnderWay)
        {
            FeelAnger();
            Chew();
        }
        SetSpeed();
        if (IsUnderWay)
        {
            SteerRidden();
            TurnOrBuck();
        }
        OnUpdateSpeedBasePlayer();
        if (IsFlyer()) FallWhenLost();
        if (IsUnderWay && PassesThings) RunRoundThings();
        if (IsUnderWay) StayOnTheTrack();
        // StartFall may have been called just above. Going on would add a normal step to a fall
        // that HandleFall carries out from the next frame.
        if (state is AnimalState.falling or AnimalState.waitingForRecycle) return;
        bool stands = StopsWhenWild && angerStage >= 2;
        // The part in brackets holds back only a ridden animal, until the ride has begun and while
        // the tutorial stops it. Others keep moving.
        if (!stands && state != AnimalState.crashed && (state != AnimalState.ridden || !RiderWaits && !TutorialController.Instance.stopAnimal))
            MoveAnimal(speed);
        if (HasLeftTheRun())
        {
            RecycleAnimal();
            return;
        }
        SetAnimationSpeedScale(stands ? 0 : speed);
        TouchTheGround();
    }

    void FeelAnger()
    {
        UpdateAngerTimer();
        if (angerStage > 2)
        {
            // The timer runs only above stage 2, so what is left of it delays the first bark.
            barkTimer -= Time.Step;
            if (barkTimer < 0)
            {
                Bark(100);
                barkTimer = SecondsBetweenBarks;
            }
        }
        if (angerStage == 0) return;
        var capture = AnimalCaptureController.Instance;
        SetAnimBool("isSelfie", capture.supressWarningFlash || capture.currentState == CaptureState.captured);
        if (angerStage == 1) SetAnimFloat("warningDelayScale", Helper2D.Map(MathF.Min(angerTimer / warningLength, 1), 1, 0.25f, 1, 8));
    }

    void SetSpeed()
    {
        if (state is AnimalState.running or AnimalState.idle)
        {
            SteerFree();
            speed += speed * wetness * waterSpeedMultiplier;
        }
        else if (IsUnderWay)
        {
            float ridden = GetRunSpeedBeforeModifiers()
                * UpgradeManager.Companion(UpgradeKeys.babyRideSpeedMultiplier) * UpgradeManager.Companion(UpgradeKeys.babyRideSlowdownMultiplier);
            // The bonuses scale only the share that comes from water, so a dry animal gets none of
            // them. With ridden at 10, wetness 0.5, waterSpeedMultiplier 0.2 and the bonuses at 1,
            // the speed is 11.
            speed = ridden + ridden * wetness * waterSpeedMultiplier
                * LearnedByVip(UpgradeKeys.waterSpeedMultiplier, 1) * UpgradeManager.Companion(UpgradeKeys.babyWaterSpeedMultiplier)
                * Learned(UpgradeKeys.kelpSpeedMultiplier, 1) * UpgradeManager.Companion(UpgradeKeys.babyKelpSpeedMultiplier);
        }
        speed *= webSlowdownMultiplier;
    }

    void FallWhenLost()
    {
        float aside = Position.X - LevelSpawner.Instance.GetCenterFix(Position.Z);
        // The distance is taken from the centre at the animal's own depth. For a flyer that is not
        // the steed, StartFall starts no fall but recycles it, unless it has crashed.
        if (MathF.Abs(aside) > LostAt) StartFall(isLeftSide: aside < 0, fromCollision: false, isFrontEdge: false);
    }

    bool HasLeftTheRun()
    {
        const float grace = 20;
        if (IsTheRiders) return false;
        var window = AnimalSpawner.Instance;
        float ahead = Position.Z - Player.Instance.Position.Z;
        // Ahead is negative behind the player. The grace applies only in front: with
        // animalSpawnPosition at 100, an animal is dropped beyond 120, so one that appears at the
        // limit can run on a little.
        return ahead < window.animalDespawnPosition || ahead > window.animalSpawnPosition + grace;
    }
}
