namespace Trovano;

/// <summary>Hops all the time. It turns only when it lands, until an upgrade lets the rider steer it in the air.</summary>
public class AnimalPermanentBucker : Animal
{
    protected override void TurnOrBuck()
    {
        bool listensInTheAir = Genus.IsAnyOf(GenusName.grasshopper, GenusName.kangaroo, GenusName.seal) && Learned(UpgradeKeys.special) > 0;
        if (listensInTheAir && angryBuckTimer >= 0.5f * buckSize) TurnSlowly(0.2f);
        BuckFunction();
    }

    /// <summary>A kangaroo hops below flying animals without crashing into them.</summary>
    protected override void AnimalCrash(Animal otherAnimal)
    {
        if (Genus != GenusName.kangaroo || !otherAnimal.IsFlyer()) base.AnimalCrash(otherAnimal);
    }
}
