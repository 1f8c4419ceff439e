namespace Trovano;

// The ways in which a jump ends.
public sealed partial class Player
{
    const float GroundCrashDelay = 0.6f, SlideSeconds = 0.3f;

    /// <param name="obstacleType">What the rider hit, if it was not the ground.</param>
    public void JumpingCrash(bool hitGround, bool hitSideWall, string obstacleType)
    {
        CameraTarget.Instance.Crashed();
        if (!hitGround) HitInFlight(hitSideWall, obstacleType);
        else if (!HitTheGround()) return;
        timeScale?.ModifyScale(1);
    }

    /// <summary>False if the rider bounces and flies on.</summary>
    bool HitTheGround()
    {
        if (FloorAt(Position) is { } floor) Position = Position with { Y = floor };
        AudioGlobal.JumpingCrash();
        AudioGlobal.EmitSpecialStop(steed);
        if (UpgradeManager.Global(UpgradeKeys.bounceCount, 0) > bounceCount)
        {
            Run(Bounce());
            return false;
        }
        // Beyond the wall he stays where he came down, because the camera has followed him there.
        if (LevelSpawner.Instance.BankHeightAt(Position) is null) SlideTo(OutOfTheBank(Position));
        SetAnimTrigger("isDead");
        Show(effectJumpCrash);
        EndRide(GroundCrashDelay, "CAUGHT_NOBODY");
        return true;
    }

    (Routine Way, Vector3 End)? slide;

    void SlideTo(Vector3 place, float seconds = SlideSeconds, Easing easing = default)
    {
        if (place != Position) slide = (Run(Auto.MoveTo(Object, place, seconds, easing)), place);
    }

    /// <summary>
    /// Ends the slide at once. Otherwise a rider who is called onto a stage while he falls would hang in the air when he comes back.
    /// </summary>
    public void EndSlide()
    {
        if (slide is not { Way.Done: false } under) return;
        under.Way.Stop();
        Position = under.End;
    }

    /// <summary>
    /// A place farther from the edge of the track. Rocks and bushes lean over it and would hide the fallen rider until the results come.
    /// </summary>
    static Vector3 OutOfTheBank(Vector3 place)
    {
        const float leansOver = 3;
        if (LevelSpawner.Instance.GetPathStateAt(place.Z) is not { isValid: true, width: > 2 * leansOver } path) return place;
        return place with { X = Math.Clamp(place.X, path.leftWallX + leansOver, path.rightWallX - leansOver) };
    }

    /// <summary>The rider slides down along what he hit, slowly enough for the player to see what it was.</summary>
    void HitInFlight(bool hitSideWall, string obstacleType)
    {
        const float sleepSeconds = 1, sleepRate = 0.2f;
        var beside = Position with { Y = MathF.Min(Position.Y, 0) };
        SlideTo(hitSideWall ? OutOfTheBank(beside) : beside);
        SetAnimTrigger("isDeadBack");
        Show(effectMountedCrash);
        Run(Auto.Sleep(sleepSeconds, sleepRate));
        AudioGlobal.WallCrash();
        EndRide(CrashDelay, obstacleType);
    }

    void CloseLandingRange()
    {
        landingRange.Live?.Object.On = false;
    }

    /// <summary>In the first lesson a failed jump doesn't end the ride: the lesson's step begins again.</summary>
    public void JumpingCrashTutorial()
    {
        var lesson = TutorialController.Instance;
        if (lesson.TutorialStage <= TutorialController.eTutorialStage.STEP_RIDE_HORSE) BackInTheSaddle(lesson);
        else
        {
            ReportFailedCatch(lesson);
            SetAnimTrigger("isDead");
            Show(effectJumpCrash);
            AudioGlobal.JumpingCrash();
            EndRide(GroundCrashDelay, "CAUGHT_NOBODY");
        }
        lesson.CancelTutorial();
    }

    void BackInTheSaddle(TutorialController lesson)
    {
        Report.Step(ThinkingDataTutorialConstants.STEP_FAILED_TO_CAPTURE_HORSE_OPT, ThinkingDataTutorialNewConstants.STEP_FAILED_TO_CAPTURE_HORSE_OPT);
        state = PlayerState.riding;
        if (steed.Live is { } mount)
        {
            mount.Position = new(Position.X, mount.Position.Y, Position.Z);
            Ride(mount, true);
        }
        Position = Position with { Y = 0 };
        // The rider stands at once, because his steed would stick through him if he lay there.
        SetAnimTrigger("isIdle");
        Show(effectJumpCrash);
        lesson.ResetTutorialState();
        AudioGlobal.WallCrash();
        CloseLandingRange();
        timeScale?.ModifyScale(1);
        startTimer = 0;
    }

    void ReportFailedCatch(TutorialController lesson)
    {
        var genus = steed?.animalVariantMeta?.genusName;
        if (genus == GenusName.horse)
            Report.Step(ThinkingDataTutorialConstants.STEP_FAILED_TO_CAPTURE_BUFFALO, ThinkingDataTutorialNewConstants.STEP_FAILED_TO_CAPTURE_BUFFALO);
        else if (genus == GenusName.buffalo && lesson.activeState == eTutorialState.Active)
            Report.Step(ThinkingDataTutorialConstants.STEP_FAILED_TO_TAMED_BUFFALO, ThinkingDataTutorialNewConstants.STEP_FAILED_TO_TAMED_BUFFALO);
    }
}
