namespace Trovano;

/// <summary>Hops all the way, and is paid for what it smashes.</summary>
public sealed class AnimalBuckingSmasher : AnimalThrower
{
    protected override void TurnOrBuck()
    {
        if (angerStage < 2) BuckFunction();
    }

    /// <summary>It can only wind up with its feet on the ground; out of a hop it throws at once.</summary>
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
