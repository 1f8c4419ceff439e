namespace Trovano;

/// <summary>Sheep that have learned it bounce off each other.</summary>
public sealed class AnimalBouncer : Animal
{
    protected override void AnimalCrash(Animal otherAnimal)
    {
        bool bounces = Genus == GenusName.sheep && otherAnimal.animalVariantMeta?.genusName == GenusName.sheep && Learned(UpgradeKeys.special) > 0;
        if (bounces) otherAnimal.BounceKnockback(Position);
        else base.AnimalCrash(otherAnimal);
    }
}
