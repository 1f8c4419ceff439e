namespace Trovano;

/// <summary>
/// What one device has earned and spent of a currency in all. The first total only grows, the second only falls. They are doubles because a float
/// loses small gains beyond 16,777,216.
/// </summary>
public sealed class CurrencyValue(double additions = 0, double subtractions = 0)
{
    public double Additions { get; private set; } = additions;

    /// <summary>Zero or negative.</summary>
    public double Subtractions { get; private set; } = subtractions;

    /// <summary>Setting a higher value counts as earning, a lower one as spending.</summary>
    public double Value
    {
        get => Additions + Subtractions;
        set
        {
            double change = value - Value;
            if (change > 0) Additions += change;
            else Subtractions += change;
        }
    }

    public bool MergeWith(CurrencyValue other)
    {
        var before = (Additions, Subtractions);
        Additions = Math.Max(Additions, other.Additions);
        Subtractions = Math.Min(Subtractions, other.Subtractions);
        return before != (Additions, Subtractions);
    }
}
