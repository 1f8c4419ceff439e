namespace Trovano;

/// <summary>Too long to spin fast, even in mid-air.</summary>
public sealed class AnimalCentipede : AnimalPredator
{
    protected override (int Least, int Most) SmashedSpin => LongBody;
}
