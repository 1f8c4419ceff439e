namespace Trovano;

/// <summary>Sways from side to side when it is angry. It does so quickly and by the clock.</summary>
public sealed class AnimalEel : AnimalWobbler
{
    protected override (int Least, int Most) SmashedSpin => LongBody;

    protected override void AnimalCrash(Animal otherAnimal)
    {
        if (!NudgesAside(otherAnimal)) base.AnimalCrash(otherAnimal);
    }
}
