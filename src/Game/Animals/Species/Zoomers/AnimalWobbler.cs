namespace Trovano;

/// <summary>Runs straight until it is angry. Then it sways from side to side, more and more.</summary>
public class AnimalWobbler : AnimalZoomer
{
    /// <summary>When set, wobbleRate counts for each second and not for each metre.</summary>
    public bool wobbleRateIsIndependentOfSpeed;

    /// <summary>By how much of the sway a jump is corrected, from 0 to 1.</summary>
    public float wobbleJumpInfluence = 1;

    protected override bool SlipsOnIce => false;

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
            Widen(gain);
            Sway(wobbleRateIsIndependentOfSpeed ? 1 : speed, 1 - steadiness);
            if (coins > 0 && coinsIn < 0)
            {
                coinsIn = betweenCoins;
                DropCoins(coins, Position + new Vector3(0, 3, 3));
            }
            yield return NextFrame;
        }
    }

    public override float JumpAngleOverride(float angle)
    {
        if (angerStage < 3) return angle;
        SteerStraight();
        return currentAngle - wobbleAngle * wobbleJumpInfluence;
    }
}
