namespace Trovano;

// How long it puts up with its rider, for kinds whose ride does not simply run out.
public partial class Animal
{
    /// <summary>Who eats, grazes or hugs on its way is patient for longer. Even a warning may end with it, but nobody gets more patient than he set out.</summary>
    protected void StayLonger(float seconds, float calmAtMost)
    {
        angerTimer += seconds;
        if (angerStage == 1 && angerTimer > warningLength) CalmDown(angerTimer - warningLength);
        if (angerStage == 0) angerTimer = MathF.Min(angerTimer, calmAtMost);
    }

    void CalmDown(float seconds)
    {
        (angerStage, angerTimer) = (0, seconds);
        SetAnimTrigger("isResetShaders");
    }

    /// <summary>From 1 for a fresh one down to 0 for one that has had enough.</summary>
    protected float ShareOfPatience()
    {
        float left = angerStage == 0 ? angerTimer + warningLength : angerTimer;
        float whole = (runLength + goingWildLength) * UpgradeManager.Companion(UpgradeKeys.babyRideLengthMultiplier) * UpgradeManager.Global(UpgradeKeys.babyGlobalRideLengthMultiplier);
        return MathF.Min(left, whole) / whole;
    }

    /// <summary>The same stages by the time for which its energy lasts. Energy comes back, and so does its patience.</summary>
    /// <param name="grace">Seconds more than it takes to warn, so that it does not waver.</param>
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

    /// <summary>By how much slower its energy goes once it has learned to spare it.</summary>
    protected float Thrift => Learned(UpgradeKeys.stopperEnergyDeclineRateMultiplier, 1) is > 0 and var thrift ? 1 / thrift : 1;

    /// <summary>Nobody gets off any more, and nobody is caught.</summary>
    protected void TurnOnTheRider()
    {
        Player.Instance.canJumpTimer = goingWildLength + 1;
        Player.Instance.rope.Live?.Object.On = false;
        AnimalCaptureController.Instance.CancelCapturing();
    }
}
