namespace Trovano;

/// <summary>Runs straight until it is angry; then it sways from side to side, wider and wider.</summary>
public class AnimalWobbler : AnimalZoomer
{
    /// <summary>Degrees by which it is off its way at the moment, and where in a wave it is.</summary>
    public float wobbleAngle, wobbleCounter;

    /// <summary>The most that it is off, at first, at last, and how many degrees more each second.</summary>
    public float wobbleMagnitude, wobbleMin = 8, wobbleMax = 22, wobbleAccelerationRate = 3;

    /// <summary>Waves for each metre; or for each second.</summary>
    public float wobbleRate = 0.014f;
    public bool wobbleRateIsIndependentOfSpeed;

    /// <summary>How much of the sway the rider makes up for when he jumps.</summary>
    public float wobbleJumpInfluence = 1;

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        wobbleCounter = World.Dice.Value > 0.5f ? 0 : 180;
        wobbleMagnitude = wobbleMin;
    }

    public override void Ride(bool startingAnimal)
    {
        base.Ride(startingAnimal);
        (wobbleAngle, wobbleMagnitude) = (0, wobbleMin);
    }

    protected override void GetAngry()
    {
        base.GetAngry();
        Run(WobbleLoop());
    }

    protected virtual Steps WobbleLoop()
    {
        const float betweenCoins = 2;
        float coins = Learned(UpgradeKeys.specialCoins), gain = Learned(UpgradeKeys.zoomSpeedMultiplier, 1), steadiness = Learned(UpgradeKeys.special);
        float coinsIn = betweenCoins;
        for (; state == AnimalState.ridden; coinsIn -= Time.Step)
        {
            if (wobbleMagnitude < wobbleMax) wobbleMagnitude += wobbleAccelerationRate * gain * Time.Step;
            wobbleCounter = (wobbleCounter + Time.Step * wobbleRate * 360 * (wobbleRateIsIndependentOfSpeed ? 1 : speed)) % 360;
            wobbleAngle = wobbleMagnitude * Sin(wobbleCounter) * (1 - steadiness);
            if (coins > 0 && coinsIn < 0)
            {
                coinsIn = betweenCoins;
                CoinEffectsManager.Instance.SpawnCurrency(coins, Position + new Vector3(0, 3, 3), CoinSource, isFromAnimal: true);
            }
            yield return NextFrame;
        }
    }

    protected override void CalculateCurrentAngle()
    {
        base.CalculateCurrentAngle();
        currentAngle += wobbleAngle;
    }

    /// <summary>Ice does not make it any worse.</summary>
    protected override void TurnOrBuck()
    {
        if (IsBucking) BuckFunction();
        else BaseTurning();
    }

    public override float JumpAngleOverride(float angle)
    {
        if (angerStage < 3) return angle;
        base.CalculateCurrentAngle();
        return currentAngle - wobbleAngle * wobbleJumpInfluence;
    }
}
