namespace Trovano;

/// <summary>Hops all the time, and drops coins for what it smashes.</summary>
public sealed class AnimalBuckingSmasher : AnimalThrower
{
    protected override void TurnOrBuck()
    {
        if (angerStage < 2) BuckFunction();
    }

    /// <summary>It can prepare its throw only while its feet are on the ground, so it waits for the end of a hop.</summary>
    protected override void EnterGoingWild()
    {
        if (angryBuckTimer - Time.Step <= 0) base.EnterGoingWild();
    }

    public override void SmashObstacle(Obstacle obstacle)
    {
        base.SmashObstacle(obstacle);
        DropCoinsAbove(obstacle, Learned(UpgradeKeys.specialCoins));
    }
}
