namespace Trovano;

// The ways in which a ride ends while the player sits on an animal.
public sealed partial class Player
{
    /// <summary>Nobody crashes on the first metres of a run.</summary>
    const float SafeMetres = 25;

    const float CrashDelay = 0.2f;

    /// <summary>Seconds that the rider stays spread against what he hit before he has slid to the ground.</summary>
    const float ClingsFor = 0.6f;

    public const string Burnt = "BURNT";

    public static string HitBy(GameObject obstacle) => "HIT_OBSTACLE:" + obstacle.Name.Replace("(Clone)", "");

    /// <param name="szObstacleType">What he hit: "HIT_ANIMAL", or what <see cref="HitBy"/> returns. The report counts them.</param>
    /// <param name="withoutCrashAnim">True if the steed is unharmed and only its rider is lost.</param>
    public void MountedCrash(bool hitHighObstacle, string szObstacleType, bool withoutCrashAnim)
    {
        if (CheatOptions.Current.IsInvincible || GM.Instance.gameState != GameState.Game || TutorialController.Instance.stopAnimal) return;
        if (steed is not { Alive: true } mount || mount.Position.Z <= SafeMetres || TutorialController.Instance.IsOnFoot) return;
        if (!withoutCrashAnim)
        {
            Show(effectMountedCrash);
            mount.MoveToGround();
        }
        mount.LeaveAnimal(!withoutCrashAnim, !withoutCrashAnim);
        SlideTo(withoutCrashAnim ? Below(Position) : Beside(mount), hitHighObstacle ? ClingsFor : SlideSeconds, Ease.ExpoIn);
        SetAnimTrigger(hitHighObstacle ? "isDeadBack" : "isDead");
        if (szObstacleType == Burnt) AudioGlobal.FireCrash();
        else AudioGlobal.MountedCrash();
        AudioGlobal.EmitSpecialStop(mount);
        EndRide(CrashDelay, szObstacleType);
        if (TutorialController.Instance.activeState == eTutorialState.Active && mount.animalVariantMeta?.id == "buffalo0")
            Report.Step(ThinkingDataTutorialConstants.STEP_FAILED_TO_TAMED_BUFFALO, ThinkingDataTutorialNewConstants.STEP_FAILED_TO_TAMED_BUFFALO);
    }

    Vector3 Below(Vector3 place) => place with { Y = MathF.Min(place.Y, FloorAt(place) ?? 0) };

    /// <summary>
    /// A place beside the steed, towards the middle of the track. Behind the steed that sits there dazed nobody would see the rider, nor below
    /// the wings that a bird has spread.
    /// </summary>
    Vector3 Beside(Animal mount)
    {
        const float room = 1.1f;
        float wide = mount.IsFlyer() && mount.skinnedMeshRenderer is { Mesh: { } wings } body
            ? wings.Bounds.Size.X * body.Object.LossyScale.X
            : mount.boxCollider?.Bounds.Size.X ?? 0;
        float aside = wide / 2 + room;
        bool isRight = Position.X > LevelSpawner.Instance.GetPathStateAt(Position.Z).pathMiddle;
        var place = Position + new Vector3(isRight ? -aside : aside, 0, 0);
        return Below(IsGroundAtLocation(place) ? place : Position);
    }

    public void FallCrash()
    {
        AudioGlobal.FallCrash();
        AudioGlobal.EmitSpecialStop(steed);
        EndRide(CrashDelay, "FELL");
    }

    /// <summary>The rider was eaten, perhaps together with his steed.</summary>
    public void EatenCrash()
    {
        if (steed?.animalVariantMeta?.genusName.IsAnyOf(GenusName.lion, GenusName.tiger) == true) AudioGlobal.AnimalPurr();
        AudioGlobal.EmitSpecialStop(steed);
        Position = Position with { Y = -100 };
        steed.Live?.LeaveAnimal(crashed: true, playCrashAnim: false);
        EndRide(0, "EATEN");
    }

    void EndRide(float delay, string reason)
    {
        yVelocity = 0;
        GM.Instance.Crash(delay, reason);
        // The lasso may still aim at an animal, if flames end the ride in the air. That animal would glow and hum behind the results.
        CloseLandingRange();
    }

    void Show(EffectsEvent? effect) => effect.Live?.AppearAt(Position);
}
