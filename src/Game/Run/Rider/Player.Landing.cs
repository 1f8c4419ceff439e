namespace Trovano;

public sealed partial class Player
{
    /// <summary>
    /// The three parts of a landing, in seconds: the arm swings, the rope flies, and it pulls the rider onto the animal. Recorded rivals
    /// land in the same time.
    /// </summary>
    internal const float CastSeconds = 0.06f, ThrowSeconds = 0.06f, PullSeconds = 0.05f;

    const float UntargetSeconds = 0.17f;

    /// <summary>More than maxSpeed, so that the first stride on a new animal is at full speed.</summary>
    const float SpeedAfterLanding = 30;

    /// <summary>True in the first moment of a landing, in which the rider still flies on.</summary>
    public bool willBeLanding;

    public void Land()
    {
        if (landingRange is not { Object.Shown: true, Enabled: true } range) return;
        target = range.targetedAnimal.Live;
        if (target is { isPvpAnimal: false } && CanBeMounted(target)) Run(LandingSequence(target));
    }

    /// <summary>While the rider flies, the animal may have been eaten or smashed.</summary>
    static bool CanBeMounted(Animal animal) => animal is { Alive: true, state: AnimalState.running or AnimalState.idle or AnimalState.knockback };

    public Steps LandingSequence(Animal target)
    {
        bool sparesTheLasso = OfSteed(UpgradeKeys.landingOnDoesntHarmLassoo, 0) > 0;
        target.beingLandedOn = willBeLanding = true;
        jumpCount++;
        if (sparesTheLasso) lassooNotEffectingJumpCount++;
        coinsInAir = false;
        state = PlayerState.landing;
        SetAnimTrigger("isCasting");
        // In the herd the seat stays where its last ride has left it, and he would land beside the back.
        target.SeatMoves(true);
        var seat = target.playerJoint ?? target.Object;
        Object.LookAt(seat.Position);
        canJumpTimer = canJumpDelay;
        landingRange?.LetGo(UntargetSeconds);
        steed.Live?.SetAnimBool("isIdle", false);
        yield return Seconds(CastSeconds);

        willBeLanding = false;
        StatsManager.Instance.jumpsLanded.Value++;
        AudioGlobal.LassoWhip(rope);
        if (rope is { } line) yield return All(line.GrabAnimal(seat, ThrowSeconds));
        SetAnimTrigger("isGrappeling");
        yield return All(Auto.MoveToTransform(Object, seat, PullSeconds, Ease.CubeIn));
        target.beingLandedOn = false;
        if (state == PlayerState.crashed) yield break;
        if (CanBeMounted(target)) Mount(target);
        else FlyOn();
    }

    void FlyOn()
    {
        state = PlayerState.flying;
        SetAnimTrigger("isJumping");
        Object.Euler = Object.Euler with { X = 0, Z = 0 };
        landingRange?.Object.On = true;
    }

    void Mount(Animal target)
    {
        Object.LocalRotation = Quaternion.Identity;
        Ride(target, false);
        rope.Live?.SwitchOffRope();
        state = PlayerState.riding;
        Deeds.Landed(target);
        SetAnimTrigger("isLanded");
        speed = SpeedAfterLanding;
        LandingShockwave(true);
        ClearTheWay();
        startImmunityTimer = RunFeel.Tuned.Landing.SafeSeconds;
        timeScale?.ModifyScale(1);
        landingRange.Live?.UpdateLassoSize(OfSteedWithVip(UpgradeKeys.lassooExtraSizeModifier, 0));
    }

    public void Ride(Animal a, bool startingAnimal)
    {
        (steed, wombatCapturing) = (a, false);
        a.Ride(startingAnimal);
        anim?.Controller = a.ridingOverrideController ?? defaultController;
        BreedingManager.Instance.OnAnimalRidden(a);
        if (a.animalVariantMeta is { id: "elephant0" } elephant && !ZooManager.Instance.HasAnimal(elephant))
            Report.Step(ThinkingDataTutorialConstants.FTUE_CAPTURE_ELEPHANT);
    }
}
