namespace Trovano;

public partial class Animal
{
    /// <summary>Seconds on its back until it goes wild, of which it warns through the last ones.</summary>
    public float runLength = 12, warningLength = 2;

    /// <summary>Seconds in which it listens to nobody before it gets angry.</summary>
    public float goingWildLength = 0.6f;

    public float angerTimer, barkTimer = SecondsBetweenBarks;

    /// <summary>0 calm, 1 warning, 2 going wild, 3 angry until the rider leaves.</summary>
    public int angerStage;

    public bool beingLandedOn;

    /// <summary>Some do not even carry their rider on when they go wild.</summary>
    protected virtual bool StopsWhenWild => false;

    /// <summary>Before every ride.</summary>
    public void Reset()
    {
        angerTimer = (runLength - warningLength + LearnedByVip(UpgradeKeys.rideLength))
            * UpgradeManager.Global(UpgradeKeys.animalAffinityRunLengthModifier)
            * UpgradeManager.Companion(UpgradeKeys.babyRideLengthMultiplier) * UpgradeManager.Global(UpgradeKeys.babyGlobalRideLengthMultiplier);
        if (BuffManager.Instance.GetBuffData(BuffType.AngryTime) is { } patience) angerTimer *= (patience.param + 100) / 100f;
        buckArrayCounter = angerStage = 0;
        beingLandedOn = finishedBucking = false;
        barkTimer = SecondsBetweenBarks;
    }

    protected virtual void UpdateAngerTimer()
    {
        angerTimer -= Time.Step;
        if (angerTimer >= 0 || angerStage > 2) return;
        angerStage++;
        if (angerStage == 1)
        {
            SetAnimTrigger("isWarning");
            angerTimer = warningLength;
        }
        else if (angerStage == 2) EnterGoingWild();
        else GetAngry();
    }

    protected virtual void EnterGoingWild()
    {
        angerTimer = goingWildLength;
        SetAnimTrigger("isGoingWild");
        UIController.Instance.radialIndicator.Live?.Get<Animator>()?.SetTrigger("resetWarning");
    }

    protected virtual void GetAngry()
    {
        if (Learned(UpgradeKeys.resistFireWhenAngry) > 0) resistFire = true;
        switchBucksNextLanding = angryBuckArray.Length > 0;
        SetAnimTrigger("isBucking");
        Bark(100);
    }
}
