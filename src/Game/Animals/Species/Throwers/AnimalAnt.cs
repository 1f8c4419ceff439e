namespace Trovano;

/// <summary>Ants that have learned it push each other aside and swell for a moment.</summary>
public sealed class AnimalAnt : AnimalThrower
{
    protected override void SetupRide() { }

    protected override void AnimalCrash(Animal otherAnimal)
    {
        if (Genus != GenusName.ant || Learned(UpgradeKeys.special) <= 0 || otherAnimal is not AnimalAnt ant || ant.Genus != GenusName.ant)
        {
            base.AnimalCrash(otherAnimal);
            return;
        }
        ant.Run(ant.Bounce(Position, bounceForce: 3, bounceScaleMultiplier: 1.6f));
        Deeds.BumpedAnAnt();
        DropCoinsAbove(ant, Learned(UpgradeKeys.specialCoins));
    }
}
