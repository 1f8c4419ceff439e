namespace Trovano;

public partial class Animal
{
    protected const float LengthOfFirstBuck = 0.2f;
    const float GrowthOfBucks = 1.45f;

    public bool buckWhenAngry = true, finishedBucking;

    /// <summary>Height over the time of one leap, both from 0 to 1.</summary>
    public Curve buckArc = new((0, 0), (0.45f, 1), (1, 0));

    /// <summary>The leaps of a bucking animal, which are taken in turn. There is always at least one.</summary>
    [Filled] public Buck[] buckArray = [new(0.9f, 1.6f), new(1.1f, 2), new(1.4f, 2.2f)];
    public int buckArrayCounter;

    /// <summary>
    /// For species that leap all the time: other leaps, which they change to at the next landing when they are angry; and the ones that
    /// they begin with.
    /// </summary>
    public Buck[] angryBuckArray = [], defaultBuckArray = [];
    public bool switchBucksNextLanding;

    public float angryBuckTimer, buckSize, buckBuildUpCount = 1;

    /// <summary>How far the current leap has come, from 0 to 1.</summary>
    public float t;

    protected bool IsBucking => angerStage > 2 && buckWhenAngry;

    /// <summary>False for species that run on ice as on firm ground.</summary>
    protected virtual bool SlipsOnIce => true;

    protected virtual void TurnOrBuck()
    {
        if (IsBucking) BuckFunction();
        else if (isInIce && SlipsOnIce) IceTurning();
        else BaseTurning();
    }

    public void BaseTurning() => SetYaw(currentAngle);

    protected virtual void BuckFunction()
    {
        if (finishedBucking) return;
        angryBuckTimer -= Time.Step;
        if (switchBucksNextLanding && angryBuckTimer <= 0)
        {
            (buckArray, switchBucksNextLanding) = (angryBuckArray, false);
            // There may be fewer angry leaps than calm ones.
            buckArrayCounter = Math.Min(buckArrayCounter, buckArray.Length - 1);
        }
        buckSize = LengthOfBuck();
        if (angryBuckTimer <= 0 && !BeginNextBuck()) return;
        if (finishedBucking) return;
        t = (buckSize - angryBuckTimer) / buckSize;
        SetBuckAnimTime(t);
        Player.Instance.SetPlayerBuckAnim(t);
        FaceTo(currentAngle);
        Position = Position with { Y = buckArc.At(t) * buckSize * buckArray[buckArrayCounter].heightModifier - waterDepth * maxWaterDepth };
    }

    protected virtual float LengthOfBuck() => MathF.Min(
        buckArray[buckArrayCounter].maxBuckLength * Learned(UpgradeKeys.buckLengthMultiplier, 1) * UpgradeManager.Companion(UpgradeKeys.babyBuckSizeMultiplier),
        buckBuildUpCount * LengthOfFirstBuck);

    /// <summary>False if the animal has come down where there is no ground.</summary>
    bool BeginNextBuck()
    {
        if (CheckAndStartFall()) return false;
        buckArrayCounter = (buckArrayCounter + 1) % buckArray.Length;
        if (buckArrayCounter == 0 && Learned(UpgradeKeys.shockwaveOnBuck) > 0) Player.Instance.SendBuckShockWave();
        buckBuildUpCount *= GrowthOfBucks;
        float yaw = Object.LocalEuler.Y;
        SetYaw(isInIce ? yaw + Angles.Difference(yaw, currentAngle) / 2 : currentAngle);
        angryBuckTimer = buckSize = LengthOfBuck();
        DropBuckCoins();
        if (TutorialController.Instance.stopAnimal) StandStill();
        return true;
    }

    void DropBuckCoins()
    {
        float coins = LearnedByVip(UpgradeKeys.specialCoins);
        if (angerStage >= 2 && Genus != GenusName.seal) PerhapsDropCoins(coins, SeatPosition + new Vector3(0, 1, 1));
    }

    protected Vector3 SeatPosition => (playerJoint ?? Object).Position;

    protected void StandStill()
    {
        finishedBucking = true;
        SetAnimBool("isIdle", true);
        SetAnimTrigger("isResetIdle");
        anim?.Speed = 1;
        Position = Position with { Y = 0 };
    }

    public void SetBuckAnimTime(float t) => anim.Live?.Play("3D_buck", -1, t);
}
