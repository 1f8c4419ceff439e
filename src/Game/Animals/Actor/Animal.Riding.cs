namespace Trovano;

public partial class Animal
{
    /// <summary>Just after a landing other animals cannot end the ride.</summary>
    public bool immuneToAnimals;

    /// <summary>Whether the animal stops where the rider leaves it.</summary>
    public bool idleAfterJump;

    /// <summary>
    /// The rider sits on it, has jumped off it and not landed yet, or has it on his rope. Nothing may take it away from him then: the ride would
    /// end without a mistake of his.
    /// </summary>
    internal bool IsTheRiders => IsSteed || beingLandedOn;

    /// <summary>False while nobody can land on the animal.</summary>
    public virtual bool LetsRidersOn => true;

    /// <summary>Called when the rider lands on the animal, or begins the run on it.</summary>
    public virtual void Ride(bool startingAnimal)
    {
        state = AnimalState.ridden;
        eatTimer = 0;
        OpenJaws(JawsOpenByThemselves);
        (buckArray, switchBucksNextLanding) = (defaultBuckArray, false);
        // The animal keeps the direction in which it ran with the herd.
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

    /// <summary>The animal stays where it is: it can be seen but not touched, until the ride begins.</summary>
    public virtual void HoldStill()
    {
        state = AnimalState.launching;
        boxCollider?.Enabled = false;
        SeatMoves(true);
        SetAnimBool("isIdle", true);
    }

    /// <summary>Whether the seat follows the animation. Only who carries or catches the rider needs that, and then also while it is out of sight.</summary>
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

    /// <summary>Called when the rider has jumped off or crashed.</summary>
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
                // Without a rider the animal would never stop.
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

    /// <summary>Called when a predator has caught the animal.</summary>
    public void SetEaten()
    {
        state = AnimalState.eaten;
        SetAnimTrigger("eaten");
        boxCollider?.Enabled = false;
        StopRoutines();
    }
}
