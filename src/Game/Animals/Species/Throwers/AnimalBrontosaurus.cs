namespace Trovano;

/// <summary>So long that its head knows the way before its body does.</summary>
public sealed class AnimalBrontosaurus : AnimalThrower
{
    protected override bool BendsIntoTurns => true;

    protected override void SetupRide() { }

    public override void SmashObstacle(Obstacle obstacle)
    {
        base.SmashObstacle(obstacle);
        DropCoinsAbove(obstacle, Learned(UpgradeKeys.specialCoins));
    }
}
