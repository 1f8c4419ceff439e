namespace Trovano;

public partial class Animal
{
    /// <summary>While the rider settles down, other animals cannot end the ride.</summary>
    public bool immuneToAnimals;

    /// <summary>Some kinds stay where the rider leaves them.</summary>
    public bool idleAfterJump;

    /// <summary>Some have no room on their backs at times.</summary>
    public virtual bool LetsRidersOn => true;

    /// <summary>The rider has landed on it, or begins the run on it.</summary>
    public virtual void Ride(bool startingAnimal)
    {
        state = AnimalState.ridden;
        eatTimer = 0;
        OpenJaws(JawsOpenByThemselves);
        (buckArray, switchBucksNextLanding) = (defaultBuckArray, false);
        // The steering goes on from where the herd was heading.
        inputThisFrame = currentAngle * 0.6f;
        if (!startingAnimal && !isPvpAnimal) Run(LandingBoost());
        SeatMoves(true);
        if (model is { } body) body.LocalEuler = body.LocalEuler with { Y = 0 };
        boxCollider?.Enabled = false;
        if (frontCollider is { } front && !GM.Instance.godModeActive) front.Object.On = true;
        SetAnimTrigger("isLandedOn");
        if (!startingAnimal)
        {
            AnimalCaptureController.Instance.Land(this);
            Bark(100);
            AudioGlobal.AnimalLand(Object, weight);
            AudioGlobal.EmitSpecialStart(this);
        }
        SpecialEventManager.Instance.OnRide(this, startingAnimal);
        foreach (var follower in animalFollowerList) follower.AnimalLandedOn();
        animalFollowerList.Clear();
        OxygenManager.Instance.CheckForBonusOxygen(this, startingAnimal);
    }

    /// <summary>It stays where it is put, seen by everybody and touched by nobody, until somebody lets it go.</summary>
    public virtual void HoldStill()
    {
        state = AnimalState.launching;
        boxCollider?.Enabled = false;
        SeatMoves(true);
        SetAnimBool("isIdle", true);
    }

    /// <summary>
    /// The rider goes up and down with the back below him, seen or not. Nobody else has to work out where that is; a free
    /// animal's seat stays where it was.
    /// </summary>
    internal void SeatMoves(bool moves)
    {
        anim?.OnlyWhenSeen = !moves;
        playerJoint?.Get<RigSocket>()?.Enabled = moves;
    }

    protected virtual Steps LandingBoost()
    {
        const float boost = 5;
        (landingBoost, immuneToAnimals) = (boost, true);
        yield return Seconds(UpgradeManager.Global(UpgradeKeys.animalImmunityLength) * (Learned(UpgradeKeys.landingBoostLengthModifier) + 1));
        (landingBoost, immuneToAnimals) = (0, false);
    }

    /// <summary>The rider jumped off, or fell.</summary>
    public virtual void LeaveAnimal(bool crashed, bool playCrashAnim)
    {
        Requires.SingletonExists(BreedingManager.Instance, "BreedingManager");
        Requires.SingletonExists(AnimalCaptureController.Instance, "AnimalCaptureController");
        Requires.SingletonExists(UIController.Instance, "UIController");
        Requires.NotNull(anim, "Animator");
        Requires.NotNull(model, "Model");
        Requires.NotNull(boxCollider, "Box collider");
        Requires.NotNull(frontCollider, "Front collider");
        if (isBreedingMatch && !crashed) isBreedingMatch = BreedingManager.Instance.hasMarkedAnimalForBreeding = false;
        UIController.Instance.radialIndicator.Live?.Get<Animator>()?.SetTrigger("reset");
        anim.RealTime = false;
        if (crashed)
        {
            SetAnimTrigger(playCrashAnim ? "isCrashed" : "isResetEffects");
            SetAnimBool("isIdle", true);
            state = AnimalState.crashed;
            model.LocalEuler = model.LocalEuler with { Z = 0 };
        }
        else
        {
            SetAnimTrigger("isReset");
            state = idleAfterJump ? AnimalState.idle : AnimalState.running;
            if (idleAfterJump)
            {
                SetAnimBool("isIdle", true);
                // Nobody drives it any more, and it would glide on for ever.
                speed = 0;
            }
        }
        SeatMoves(false);
        Reset();
        buckBuildUpCount = 1;
        model.LocalEuler = model.LocalEuler with { Y = 0 };
        frontCollider.Object.On = false;
        OpenJaws(false);
        boxCollider.Enabled = true;
        AnimalCaptureController.Instance.LeaveAnimal();
    }

    /// <summary>A predator has it.</summary>
    public void SetEaten()
    {
        state = AnimalState.eaten;
        SetAnimTrigger("eaten");
        boxCollider?.Enabled = false;
        StopRoutines();
    }
}
