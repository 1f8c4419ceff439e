namespace Trovano;

/// <summary>Hops from the first step on. The rider only chooses where it comes down, until it has learned to be steered in the air.</summary>
public class AnimalPermanentBucker : Animal
{
    /// <summary>Taken in turn once it is angry.</summary>
    [Filled] public Buck[] angryBuckArray = [new(0.9f, 5.5f)];

    public Buck[] defaultBuckArray = [];
    public bool switchBucksNextLanding;

    public override void OnCreate()
    {
        defaultBuckArray = buckArray;
        base.OnCreate();
    }

    public override void Ride(bool startingAnimal)
    {
        (buckArray, switchBucksNextLanding) = (defaultBuckArray, false);
        base.Ride(startingAnimal);
    }

    protected override void GetAngry()
    {
        switchBucksNextLanding = true;
        base.GetAngry();
    }

    protected override void TurnOrBuck()
    {
        bool listensInTheAir = Genus.IsAnyOf(GenusName.grasshopper, GenusName.kangaroo, GenusName.seal) && Learned(UpgradeKeys.special) > 0;
        if (listensInTheAir && angryBuckTimer >= 0.5f * buckSize) TurnSlowly(0.2f);
        BuckFunction();
    }

    protected override void BuckFunction()
    {
        if (switchBucksNextLanding && angryBuckTimer - Time.Step <= 0)
        {
            (buckArray, switchBucksNextLanding) = (angryBuckArray, false);
            // The count goes on, and the angry ones may be fewer.
            buckArrayCounter = Math.Min(buckArrayCounter, buckArray.Length - 1);
        }
        base.BuckFunction();
    }

    /// <summary>A kangaroo passes below whatever flies.</summary>
    protected override void AnimalCrash(Animal otherAnimal)
    {
        if (Genus != GenusName.kangaroo || !otherAnimal.IsFlyer()) base.AnimalCrash(otherAnimal);
    }
}
