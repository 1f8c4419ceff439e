namespace Trovano;

/// <summary>Hops from the first step on. The rider only chooses where it comes down, until it has learned to be steered in the air.</summary>
public class AnimalPermanentBucker : Animal
{
    protected override void TurnOrBuck()
    {
        bool listensInTheAir = Genus.IsAnyOf(GenusName.grasshopper, GenusName.kangaroo, GenusName.seal) && Learned(UpgradeKeys.special) > 0;
        if (listensInTheAir && angryBuckTimer >= 0.5f * buckSize) TurnSlowly(0.2f);
        BuckFunction();
    }

    /// <summary>A kangaroo passes below whatever flies.</summary>
    protected override void AnimalCrash(Animal otherAnimal)
    {
        if (Genus != GenusName.kangaroo || !otherAnimal.IsFlyer()) base.AnimalCrash(otherAnimal);
    }
}
