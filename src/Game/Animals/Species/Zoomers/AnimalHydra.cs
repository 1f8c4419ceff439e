namespace Trovano;

/// <summary>Its heads quarrel about the way, and whoever is weaker gets between them.</summary>
public sealed class AnimalHydra : AnimalWobbler
{
    public AnimalHydra() => maxWaterDepth = 0.6f;

    protected override (int Least, int Most) SmashedSpin => LongBody;

    protected override void AnimalCrash(Animal otherAnimal)
    {
        if (otherAnimal.smashStrength < smashStrength) SmashAnimal(otherAnimal, wasSmashedByPlayer: true);
        else base.AnimalCrash(otherAnimal);
    }
}
