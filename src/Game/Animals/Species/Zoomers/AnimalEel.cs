namespace Trovano;

/// <summary>Wriggles by the clock, quick and narrow.</summary>
public sealed class AnimalEel : AnimalWobbler
{
    protected override (int Least, int Most) SmashedSpin => LongBody;

    protected override void AnimalCrash(Animal otherAnimal)
    {
        if (!NudgesAside(otherAnimal)) base.AnimalCrash(otherAnimal);
    }
}
