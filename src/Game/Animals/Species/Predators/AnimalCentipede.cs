namespace Trovano;

/// <summary>A predator that is too long to spin fast when it is smashed.</summary>
public sealed class AnimalCentipede : AnimalPredator
{
    protected override (int Least, int Most) SmashedSpin => LongBody;
}
