namespace Trovano;

// The patience of species that can win some of it back during the ride.
public partial class Animal
{
    /// <param name="Stage">The stage of its anger, and the seconds until the next one.</param>
    /// <param name="Energy">
    /// The energy of species that have some, how long a rhino has been getting faster, or how far a flight has come.
    /// </param>
    internal readonly record struct Mood(int Stage, float Seconds, float Energy);

    /// <summary>How it feels about its rider. Whoever has not really jumped off finds it as he left it.</summary>
    internal virtual Mood Feeling
    {
        get => new(angerStage, angerTimer, 0);
        set
        {
            // An animal that was already wild has become calm without its rider, so it goes wild once more.
            (angerStage, angerTimer) = value.Stage > 1 ? (1, 0) : (value.Stage, value.Seconds);
            if (angerStage > 0) SetAnimTrigger("isWarning");
        }
    }

    /// <summary>
    /// Gives the animal more patience, because it has eaten, grazed or hugged. That can even end a warning, but the patience never gets
    /// longer than its own. What babies and gifts have added to that at first stays until it is used up.
    /// </summary>
    protected void StayLonger(float seconds)
    {
        float most = MathF.Max(angerTimer, OwnPatience);
        angerTimer += seconds;
        if (angerStage == 1 && angerTimer > warningLength) CalmDown(angerTimer - warningLength);
        if (angerStage == 0) angerTimer = MathF.Min(angerTimer, most);
    }

    void CalmDown(float seconds)
    {
        (angerStage, angerTimer) = (0, seconds);
        SetAnimTrigger("isResetShaders");
    }

    /// <summary>How much of its patience is left, from 1 to 0.</summary>
    protected float ShareOfPatience()
    {
        float left = angerStage == 0 ? angerTimer + warningLength : angerTimer;
        float whole = (runLength + goingWildLength) * UpgradeManager.Companion(UpgradeKeys.babyRideLengthMultiplier)
            * UpgradeManager.Global(UpgradeKeys.babyGlobalRideLengthMultiplier);
        return MathF.Min(left, whole) / whole;
    }

    /// <summary>
    /// For species with energy: sets the stage of anger by the seconds for which the energy will last. As energy comes back, the animal
    /// gets calmer again.
    /// </summary>
    /// <param name="grace">How many more seconds than for a warning it needs to become calm, so that it doesn't change its mind all the time.</param>
    protected void FeelEnergy(float secondsLeft, float grace = 0)
    {
        float warns = warningLength + goingWildLength;
        angerTimer = secondsLeft;
        if (angerStage == 0 && secondsLeft < warns)
        {
            angerStage = 1;
            SetAnimTrigger("isWarning");
        }
        else if (angerStage == 1 && secondsLeft > warns + grace) CalmDown(secondsLeft);
        else if (angerStage == 1 && secondsLeft < goingWildLength)
        {
            angerStage = 2;
            EnterGoingWild();
        }
        else if (angerStage == 2 && secondsLeft <= 0)
        {
            angerStage = 3;
            GetAngry();
        }
    }

    /// <summary>How much more slowly a species loses energy that has learned to save it.</summary>
    protected float Thrift => Learned(UpgradeKeys.stopperEnergyDeclineRateMultiplier, 1) is > 0 and var thrift ? 1 / thrift : 1;

    /// <summary>Called when the animal attacks its own rider: he can no longer jump off, and the catch is cancelled.</summary>
    protected void TurnOnTheRider()
    {
        Player.Instance.canJumpTimer = goingWildLength + 1;
        Player.Instance.rope.Live?.Object.On = false;
        AnimalCaptureController.Instance.CancelCapturing();
    }
}
