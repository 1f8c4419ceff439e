namespace Trovano;

/// <summary>Is so long that its head turns first and the body follows.</summary>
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
