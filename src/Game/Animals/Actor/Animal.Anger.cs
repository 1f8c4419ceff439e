namespace Trovano;

public partial class Animal
{
    /// <summary>Seconds from the rider's landing until the animal goes wild, and how many of them, at the end, it warns.</summary>
    public float runLength = 12, warningLength = 2;

    /// <summary>Seconds between going wild and getting angry. Meanwhile it cannot be steered.</summary>
    public float goingWildLength = 0.6f;

    public float angerTimer, barkTimer = SecondsBetweenBarks;

    /// <summary>0: calm. 1: warning. 2: going wild. 3: angry, until the rider leaves.</summary>
    public int angerStage;

    public bool beingLandedOn;

    /// <summary>Whether the animal stops when it goes wild, instead of running on.</summary>
    protected virtual bool StopsWhenWild => false;

    /// <summary>Seconds for which it stays calm by itself, and to which meals can fill its patience up again.</summary>
    float OwnPatience => (runLength - warningLength + LearnedByVip(UpgradeKeys.rideLength)) * UpgradeManager.Global(UpgradeKeys.animalAffinityRunLengthModifier);

    /// <summary>Called before every ride: the animal is calm again and has its full patience.</summary>
    public void Reset()
    {
        angerTimer = OwnPatience * UpgradeManager.Companion(UpgradeKeys.babyRideLengthMultiplier) * UpgradeManager.Global(UpgradeKeys.babyGlobalRideLengthMultiplier);
        if (BuffManager.Instance.GetBuffData(BuffType.AngryTime) is { } patience) angerTimer *= (patience.param + 100) / 100f;
        buckArrayCounter = angerStage = 0;
        beingLandedOn = finishedBucking = false;
        barkTimer = SecondsBetweenBarks;
        angryBuckTimer = 0;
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
